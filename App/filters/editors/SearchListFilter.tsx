import { memo, useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import type { Suggestion } from '../../search/lists/suggestionPages';
import TendersActions from '../../search/slice/tendersSlice';
import { INDIAN_MODES, isGlobalMode } from '../../search/tenderModes';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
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

const ANY = { query: '', startsWith: '' };
const WITH_A = { query: '', startsWith: 'A' };

interface HeadProps extends Pick<EditorProps['filter'], 'hintText' | 'alphabets' | 'plural'> {
  readonly query: string;
  readonly startsWith: string;
  readonly onType: (text: string) => void;
  readonly onLetter: (letter: string) => void;
  readonly values: Iterable<string>;
  readonly onRemove: (value: string) => void;
  /** Names the list that follows. */
  readonly heading?: string;
}

/** What stands above the list. A tick there doesn't draw it again. */
const Head = memo(({ query, startsWith, heading, ...head }: HeadProps) => (
  <View style={styles.head}>
    <SearchField
      enterKeyHint="done"
      onChangeText={head.onType}
      placeholder={head.hintText ?? ''}
      value={query}
    />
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
  const { dispatch, getState } = useStore<AppState>();
  const isAuthority = name === 'PURCHASER_NAME';
  // Without the letters to go on by, a list of the first one would be all there is.
  const hasLetters = filter.alphabets && !isAuthority;
  const first = hasLetters ? WITH_A : ANY;
  const { query, startsWith, choices, state, ask, type, pickLetter, askNext, retry } =
    useSuggestions(name, first);
  useFirstQuestion(ask, first);

  const chosen = useMemo(() => chosenOf(filter), [filter]);
  const listed = useAfterFrame(chosen);
  const press = useCallback(
    (choice: Suggestion) => changeValues(name, (before) => pressChoice(before, choice.name)),
    [name],
  );
  const remove = useCallback((value: string) => removeValue(name, value), [name]);
  const toggle = useCallback(
    (category: Suggestion) => {
      const items = getState().tenders.suggestions[name]?.byQuery[query]?.content ?? [];
      dispatch(TendersActions.toggleSuggestionExpand(name, items.indexOf(category), query));
    },
    [dispatch, getState, name, query],
  );
  const categoryRow = useCallback(
    (category: Suggestion) => <CategoryRow category={category} onToggle={toggle} />,
    [toggle],
  );
  const isNested = name === 'CATEGORY' && INDIAN_MODES.includes(tenderMode);
  const isPopular = isAuthority && !query && !isGlobalMode(tenderMode);

  return (
    <View style={filter.fullView && styles.editor}>
      <Head
        alphabets={hasLetters}
        heading={isPopular ? 'Popular Authorities' : undefined}
        hintText={filter.hintText}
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
  heading: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.textBlack },
});
