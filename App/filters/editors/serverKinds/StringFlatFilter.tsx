/*
 * Offers cities to tick, searched on the device by typed text. Which cities there are depends on
 * the states chosen in another filter, so they are derived from the whole map of filters, while
 * the ticks go to the store through changeValues. The typed text is local and is gone when the
 * editor closes.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getFilters } from '../../../tenders/slice/tendersSelectors';
import { ChoiceList } from '../../../ui/choices/ChoiceList';
import type { Choice } from '../../../ui/choices/ChoiceRow';
import { pressChoice } from '../../../ui/choices/tickRules';
import { SearchField } from '../../../ui/SearchField';
import { changeValues, chosenOf } from '../changeValues';
import type { EditorProps } from '../editorProps';
import { cityChoices, getCities } from './cities';

/** Edits a list of cities, which the server sends with the filter of zones. */
export const StringFlatFilter = ({ name, filter }: EditorProps) => {
  const [query, setQuery] = useState('');
  // All filters are needed, not just the one being edited: getCities reads ZONE_LOCATION among
  // them.
  const filters = useSelector(getFilters);
  const cities = useMemo(() => getCities(filters), [filters]);
  const chosen = useMemo(() => chosenOf(filter), [filter]);
  // Ticked cities come first whatever is typed: with Surat ticked, "pan" lists Surat and then
  // Panaji.
  const choices = useMemo(() => cityChoices(chosen, cities, query), [chosen, cities, query]);
  const press = useCallback(
    (choice: Choice) => changeValues(name, (before) => pressChoice(before, choice.name)),
    [name],
  );
  return (
    <View style={filter.fullView && styles.editor}>
      <View style={styles.head}>
        <SearchField onChangeText={setQuery} placeholder={filter.hintText ?? ''} value={query} />
      </View>
      <ChoiceList choices={choices} chosen={chosen} isInline={!filter.fullView} onPress={press} />
    </View>
  );
};

const styles = StyleSheet.create({
  editor: { flex: 1 },
  head: { paddingHorizontal: 16, paddingVertical: 10 },
});
