import { useCallback, useMemo } from 'react';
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

/** Values that the server suggests, by typed text or first letter, to tick in a long list. */
export const SearchListFilter = ({ name, filter, tenderMode }: EditorProps) => {
  const { dispatch, getState } = useStore<AppState>();
  const first = filter.alphabets ? WITH_A : ANY;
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
  const isAuthority = name === 'PURCHASER_NAME';

  return (
    <View style={filter.fullView && styles.editor}>
      <View style={styles.head}>
        <SearchField
          enterKeyHint="done"
          onChangeText={type}
          placeholder={filter.hintText ?? ''}
          value={query}
        />
        {filter.alphabets && !isAuthority && !query && (
          <Alphabets activeChar={startsWith} callback={pickLetter} />
        )}
        <ChosenChips onRemove={remove} title={`Selected ${filter.plural}`} values={listed} />
        {isAuthority && !query && !isGlobalMode(tenderMode) && (
          <Text role="heading" style={styles.heading}>
            Popular Authorities
          </Text>
        )}
      </View>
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
