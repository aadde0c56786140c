/*
 * Lets the user tick values that the server suggests, narrowed by typed text or by a first letter.
 * The suggestions come in pages from useSuggestions, while the ticks live in the store: a press
 * goes through changeValues, comes back as a new filter prop, and is turned into a set for the
 * rows and the chips. What stands above the list is memoized on its own. For names with sub-items
 * each row is a category that opens in place, and the pages are then read on without any
 * scrolling.
 */
import { memo, useCallback, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import type { FilterKey } from '../../tenders/filters/filterTypes';
import { MFA_MEANING } from '../../tenders/filters/fundingAgencies';
import { hasSubItems, type Suggestion } from '../../tenders/lists/suggestionPages';
import TendersActions from '../../tenders/slice/tendersSlice';
import { isGlobalMode } from '../../tenders/tenderModes';
import { ChoiceList } from '../../ui/choices/ChoiceList';
import { pressChoice } from '../../ui/choices/tickRules';
import { SearchField } from '../../ui/SearchField';
import { Text } from '../../ui/text/Text';
import { useAfterFrame } from '../../ui/useAfterFrame';
import { Alphabets } from './Alphabets';
import { CategoryRow } from './CategoryRow';
import { ChosenChips } from './ChosenChips';
import { changeValues, chosenOf, removeValue } from './changeValues';
import type { EditorProps } from './editorProps';
import { useFirstQuestion, useSuggestions } from './useSuggestions';

/** They come whole, the largest first: by letter, most of the few agencies would be out of sight. */
const WITHOUT_LETTERS: readonly FilterKey[] = ['PURCHASER_NAME', 'MFA'];

/**
 * memo compares each of these by identity, so an inline callback or a freshly built set would draw
 * the head again with every render of the editor.
 */
interface HeadProps extends Pick<EditorProps['filter'], 'hintText' | 'alphabets' | 'plural'> {
  readonly query: string;
  readonly startsWith: string;
  readonly onType: (text: string) => void;
  readonly onLetter: (letter: string) => void;
  readonly values: Iterable<string>;
  readonly onRemove: (value: string) => void;
  /** Names the list that follows. */
  readonly heading?: string;
  /** Explains what is listed. */
  readonly note?: string;
}

/** What stands above the list. A tick there doesn't draw it again. */
const Head = memo(({ query, startsWith, heading, note, ...head }: HeadProps) => (
  <View style={styles.head}>
    <SearchField
      enterKeyHint="done"
      onChangeText={head.onType}
      placeholder={head.hintText ?? ''}
      value={query}
    />
    {note && <Text style={styles.note}>{note}</Text>}
    {head.alphabets && !query && <Alphabets activeChar={startsWith} callback={head.onLetter} />}
    <ChosenChips onRemove={head.onRemove} title={`Selected ${head.plural}`} values={head.values} />
    {heading && (
      <Text role="heading" style={styles.heading}>
        {heading}
      </Text>
    )}
  </View>
));

/** Values that the server suggests, by typed text or first letter, to tick in a long list. */
export const SearchListFilter = ({ name, filter, tenderMode }: EditorProps) => {
  // The store is taken whole, not through a selector: a tap reads the state of that moment, and
  // the editor isn't drawn again for changes it doesn't show.
  const { dispatch, getState } = useStore<AppState>();
  const isAuthority = name === 'PURCHASER_NAME';
  const hasLetters = filter.alphabets && !WITHOUT_LETTERS.includes(name);
  const { query, startsWith, choices, state, ask, type, pickLetter, askNext, retry } =
    useSuggestions(name);
  useFirstQuestion(ask);

  // Built anew only when the filter changes, so typing in the search field leaves the list with
  // the same set.
  const chosen = useMemo(() => chosenOf(filter), [filter]);
  // Only the chips go through this hook; the rows take the set itself, so a tick in a row doesn't
  // depend on when the chips follow.
  const listed = useAfterFrame(chosen);
  // The set given to pressChoice is read from the store at the press, not at the last render.
  // Quick taps therefore build on each other, and the callback needs no other dependency than the
  // name.
  const press = useCallback(
    (choice: Suggestion) => changeValues(name, (before) => pressChoice(before, choice.name)),
    [name],
  );
  const remove = useCallback((value: string) => removeValue(name, value), [name]);
  const toggle = useCallback(
    (category: Suggestion) => {
      // The store knows a category by its place in the content of the query's page. indexOf
      // compares by identity, so the row has to pass on the very object from the store; a copy
      // would give -1, as would a page that isn't there.
      const items = getState().tenders.suggestions[name]?.byQuery[query]?.content ?? [];
      dispatch(TendersActions.toggleSuggestionExpand(name, items.indexOf(category), query));
    },
    [dispatch, getState, name, query],
  );
  const categoryRow = useCallback(
    (category: Suggestion) => <CategoryRow category={category} onToggle={toggle} />,
    [toggle],
  );
  const isNested = hasSubItems(name, tenderMode);
  // Each page that arrives changes the choices and so runs this again, until the state is no
  // longer 'more'. Without choices among the dependencies it would stop after one page, as the
  // state can be 'more' twice in a row. With typed text, further pages wait for the end of the
  // list to be reached.
  useEffect(() => {
    // A tap on a category has to know all that lie in it, and the server sends them in any order.
    if (isNested && !query && state === 'more' && choices) askNext();
  }, [isNested, query, state, choices, askNext]);
  // A picked letter needn't be checked here, since this filter shows no letters.
  const isPopular = isAuthority && !query && !isGlobalMode(tenderMode);

  return (
    <View style={filter.fullView && styles.editor}>
      <Head
        alphabets={hasLetters}
        heading={isPopular ? 'Popular Authorities' : undefined}
        hintText={filter.hintText}
        note={name === 'MFA' ? MFA_MEANING : undefined}
        onLetter={pickLetter}
        onRemove={remove}
        onType={type}
        plural={filter.plural}
        query={query}
        startsWith={startsWith}
        values={listed}
      />
      <ChoiceList
        choices={choices}
        chosen={chosen}
        isInline={!filter.fullView}
        onEndReached={askNext}
        onPress={press}
        onRetry={retry}
        renderRow={isNested ? categoryRow : undefined}
        state={state}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  editor: { flex: 1 },
  head: { gap: 8, paddingHorizontal: 16, paddingVertical: 10 },
  note: { ...Fonts.make({ size: 13 }), lineHeight: 18, color: Colors.subText },
  heading: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.textBlack },
});
