/*
 * Lets a country be searched for and picked. The typed text is the only state: together with the
 * given countries it yields one flat list of entries, in which headers and countries are mixed,
 * and each is drawn as a heading or a pressable row. A press hands the whole record to the owner,
 * which also decides when to close.
 */
import { memo, useCallback, useMemo, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { type Country, diallingCode } from '../../core/contact/country';
import { keyboardOnDrag } from '../../platform/input/keyboardOnDrag';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { SearchField } from '../SearchField';
import { SheetHeader } from '../sheets/SheetHeader';
import { NothingFound } from '../states/NothingFound';
import { Text } from '../text/Text';
import { type CountryEntry, countryList } from './countryList';
import { Flag } from './Flag';

interface RowProps {
  readonly country: Country;
  readonly onSelect: (country: Country) => void;
}

/**
 * Memo skips a row whose country and handler are the same as before. Typing keeps both, because
 * filtering passes on the same records.
 */
const Row = memo(({ country, onSelect }: RowProps) => (
  <Pressable onPress={() => onSelect(country)} role="button" style={styles.row}>
    <Flag country={country.abbreviation} />
    <Text
      style={styles.name}
    >{`${country.displayName} (${diallingCode(country.countryCode)})`}</Text>
  </Pressable>
));

interface Props {
  /**
   * A new array, even with the same content, makes the entries be worked out again.
   */
  readonly countries: readonly Country[];
  readonly onSelect: (country: Country) => void;
  readonly onClose: () => void;
}

const PLACEHOLDER = 'Search by Country Name or Code';

/**
 * Keys are header texts and country names in one list, so names have to be unique; two countries
 * without a name would share a key.
 */
const keyOf = ({ header, country }: CountryEntry): string => header ?? country.name ?? '';

export const CountrySearch = ({ countries, onSelect, onClose }: Props) => {
  const [text, setText] = useState('');
  // "congo" leaves one header and two countries. A text that matches nothing gives no headers
  // either, so the array is empty and NothingFound is drawn.
  const entries = useMemo(() => countryList(countries, text), [countries, text]);
  // Depends on the handler alone, so a keystroke doesn't give the list a new render function.
  const renderItem = useCallback(
    ({ item }: { item: CountryEntry }) =>
      item.country ? (
        <Row country={item.country} onSelect={onSelect} />
      ) : (
        <Text role="heading" style={styles.header}>
          {item.header}
        </Text>
      ),
    [onSelect],
  );
  // Taps persist so that the first one on a row picks the country while the keyboard is still up,
  // instead of only closing it.
  return (
    <View style={styles.screen}>
      <SheetHeader onClose={onClose} title="Select Country" />
      <View style={styles.search}>
        <SearchField autoFocus onChangeText={setText} placeholder={PLACEHOLDER} value={text} />
      </View>
      <FlatList
        data={entries}
        initialNumToRender={10}
        {...keyboardOnDrag}
        keyboardShouldPersistTaps="always"
        keyExtractor={keyOf}
        ListEmptyComponent={NothingFound}
        renderItem={renderItem}
        style={styles.list}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, alignSelf: 'stretch', backgroundColor: Colors.white },
  search: { padding: 8 },
  list: { flex: 1 },
  header: {
    ...Fonts.make({ size: 14 }),
    paddingHorizontal: 16,
    paddingTop: 14,
    paddingBottom: 6,
    color: Colors.darkSlateBlueAlpha70,
  },
  row: {
    minHeight: Metrics.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  name: { ...Fonts.make({ size: 15 }), flex: 1, color: Colors.textBlack },
});
