/*
 * Lets the user pick the categories of a contract. The chosen names come from `useSelectCategory`
 * and the names on offer from `useCategories`, which turns from popular ones to search results
 * once there is text; rows and chips both report to the same `toggle`. A route with
 * `contractIdNav` first loads that contract and compares its account with the user's, while other
 * routes go straight to the step.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getAccountId } from '../../accounts/session/sessionSelectors';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import { useRequest } from '../../core/useRequest';
import { FailedView } from '../../lists/FailedView';
import { ListMessage } from '../../lists/ListMessage';
import type { RootParams } from '../../navigation/routes';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Chip } from '../../ui/buttons/Chip';
import { ChoiceList } from '../../ui/choices/ChoiceList';
import type { Choice } from '../../ui/choices/ChoiceRow';
import { FootBar } from '../../ui/FootBar';
import { Icon } from '../../ui/Icon';
import { SearchField } from '../../ui/SearchField';
import { Loader } from '../../ui/states/Loader';
import { Loading } from '../../ui/states/Loading';
import { Text } from '../../ui/text/Text';
import { useAfterTwin } from '../../ui/useAfterTwin';
import { useLater } from '../../ui/useLater';
import ContractActions from '../contractSlice';
import { ContractCategoryRow } from './ContractCategoryRow';
import { MOST_CATEGORIES } from './categoryChoice';
import { useSelectCategory } from './useSelectCategory';
import { MANAGE_CONTRACTS, useWizardTitle } from './useWizardTitle';
import { BELONGS_TO_OTHERS, whenSignedIn } from './whenSignedIn';

type Params = RootParams['SelectCategory'];

/** What everybody offers, until somebody searches; then what their text finds. */
const useCategories = () => {
  const dispatch = useDispatch();
  const [text, setText] = useState('');
  /** What the search in the store is about. */
  const [asked, setAsked] = useState('');
  const { later, cancel } = useLater();
  const state = useSelector(({ contract }: AppState) => contract);
  const fetchPopular = useCallback(
    () => dispatch(ContractActions.fetchPopularCategories()),
    [dispatch],
  );
  // `fetchPopular` keeps its identity, so this asks when the step mounts and not again with each
  // typed letter.
  useEffect(() => {
    fetchPopular();
  }, [fetchPopular]);
  const search = useCallback(
    (wanted: string) => {
      // Noted together with the request, so that the results in the store can be matched with the
      // text they answer.
      setAsked(wanted);
      dispatch(ContractActions.fetchCategories(wanted));
    },
    [dispatch],
  );
  useAfterTwin('found categories', () => text && search(text));
  const listed = text ? state.categories : state.popularCategories;
  // Typing runs ahead of the search: with "paint" in the field and "pai" asked last, the two
  // differ, and the list counts as loading instead of passing old results off as new ones.
  const isLoading = text
    ? text !== asked || state.isFetchingCategories
    : state.fetchingPopularCategories;
  // A failed search hides whatever the store still holds, as that may belong to another text. A
  // failed fetch of popular categories matters only when there are none to show.
  const isMissing = text
    ? state.isFetchingCategoriesError !== null
    : listed.length === 0 && state.fetchingPopularCategoriesError !== null;
  return {
    text,
    // The field changes at once, while the search is left to `later`. Clearing the field cancels
    // it, and the popular list is back without a request.
    type: (typed: string) => {
      setText(typed);
      if (typed) later(() => search(typed));
      else cancel();
    },
    choices: useMemo(
      () => (isMissing ? [] : listed.flatMap(({ name }) => (name ? [{ name }] : []))),
      [isMissing, listed],
    ),
    state: isLoading ? 'loading' : isMissing ? 'failed' : 'complete',
    retry: useCallback(() => (text ? search(text) : fetchPopular()), [text, search, fetchPopular]),
  } as const;
};

const Chosen = ({
  names,
  onRemove,
}: {
  names: readonly string[];
  onRemove: (name: string) => void;
}) => (
  <View style={styles.chosen}>
    <Text style={styles.caption}>Selected</Text>
    <ScrollView
      contentContainerStyle={styles.chips}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
    >
      {names.map((name) => (
        <Chip key={name} onCross={() => onRemove(name)} text={name} />
      ))}
    </ScrollView>
  </View>
);

const CategoryStep = ({ page }: Pick<Params, 'page'>) => {
  const { chosen, toggle, isBusy, isWaiting, save } = useSelectCategory(page);
  const categories = useCategories();
  // The rows ask this set whether it has their name and whether it is full. It stays the same
  // object while `chosen` does, so a redraw caused by typing gives the list no new set.
  const ticked = useMemo(() => new Set(chosen), [chosen]);
  const press = useCallback(({ name }: Choice) => toggle(name), [toggle]);
  // `ContractCategoryRow` is memoized, which helps only as long as `toggle` stays the same
  // function.
  const row = useCallback(
    (choice: Choice) => <ContractCategoryRow name={choice.name} onToggle={toggle} />,
    [toggle],
  );
  // Has to stay below the hooks, which must run in the same order on each draw.
  if (isWaiting) return <Loading />;
  return (
    <View style={styles.screen}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          Select the Relevant Categories
        </Text>
        <Text style={styles.hint}>Max ({MOST_CATEGORIES}) Categories can be added</Text>
        <SearchField
          onChangeText={categories.type}
          placeholder="Search Categories"
          value={categories.text}
        />
      </View>
      {chosen.length > 0 && <Chosen names={chosen} onRemove={toggle} />}
      <ChoiceList
        choices={categories.choices}
        chosen={ticked}
        onPress={press}
        onRetry={categories.retry}
        renderRow={row}
        state={categories.state}
      />
      <FootBar
        buttons={[
          {
            text: 'Continue',
            icon: 'ForwardArrow',
            isBusy,
            isDisabled: chosen.length === 0,
            onPress: save,
          },
        ]}
      />
    </View>
  );
};

/** A link may name a contract that the phone doesn't hold yet, or somebody else's. */
const LinkedContract = ({ contractId }: { readonly contractId: string }) => {
  const { state, ask } = useRequest(() => ContractActions.fetchContractDetail(contractId));
  const user = useSelector(getAccountId);
  const contract = useSelector((app: AppState) =>
    ownValue(app.contract.editedContracts, contractId),
  );
  // The store forgets it with the session, which may end before it has come.
  const [isFound, setIsFound] = useState(false);
  // Sets state during the draw, which React allows when a condition stops it from repeating: after
  // the first find, `isFound` is true and stays so, even if the store drops the contract.
  if (contract && !isFound) setIsFound(true);
  // A missing contract or account falls back to the user's own id, so only a contract that names
  // another account is turned away.
  const { accountId = user } = contract ?? {};
  if (state === 'loading') return <Loader size="large" />;
  // The request may end without a contract in the store; that counts as a failure too.
  if (state === 'failed' || !isFound)
    return (
      <FailedView
        message="The contract could not be loaded."
        onRetry={() => whenSignedIn(() => void ask())}
      />
    );
  // Compared as text: an account of 42 matches a user of "42". Without a signed-in user there is
  // nothing to compare, and the step stays on screen.
  return user !== undefined && String(accountId) !== user ? (
    <ListMessage picture={<Icon name="Failed" width={96} />} title={BELONGS_TO_OTHERS} />
  ) : (
    <CategoryStep page={MANAGE_CONTRACTS} />
  );
};

/** The first step: what the contract is about. */
export const SelectCategory = () => {
  const { params } = useRoute<RouteProp<RootParams, 'SelectCategory'>>();
  const { page, contractId, contractIdNav } = params ?? {};
  useWizardTitle(1, contractIdNav ? { page: MANAGE_CONTRACTS, contractId: contractIdNav } : params);
  // The keys mount a fresh step for another contract, so typed text and `isFound` aren't carried
  // over from the one before.
  return contractIdNav ? (
    <LinkedContract contractId={contractIdNav} key={contractIdNav} />
  ) : (
    <CategoryStep key={contractId ?? ''} page={page} />
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  head: { gap: 6, padding: 16 },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 18 }), color: Colors.darkSlateBlue },
  hint: { ...Fonts.make({ size: 13 }), marginBottom: 6, color: Colors.subText },
  chosen: {
    gap: 6,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.colorBorder,
    backgroundColor: Colors.colorBackground,
  },
  caption: {
    ...Fonts.make({ weight: 'SemiBold', size: 13 }),
    paddingHorizontal: 16,
    color: Colors.darkSlateBlue,
  },
  chips: { gap: 8, paddingHorizontal: 16 },
});
