/*
 * Shows all values of one criterion in sections, with counts, and searches them on the device.
 * `useCountList` gives the sections, `searchSections` narrows them to the query, and
 * `layOutSections` flattens them into rows with the offsets the list scrolls by. The letter strip
 * gets the same narrowed sections, so its indexes fit the headings. A pressed entry opens the list
 * of tenders at home, filtered by it.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { FlatList, type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { TenderCountEntry } from '../../core/countEntry';
import type { AppState } from '../../core/store/AppState';
import { keyboardOnDrag } from '../../platform/input/keyboardOnDrag';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { Fonts } from '../../Themes/Fonts';
import type { TenderMode } from '../../tenders/tenderModes';
import { useFootInset } from '../../ui/footInset';
import { SearchField } from '../../ui/SearchField';
import { FailureLine } from '../../ui/states/FailureLine';
import { RefreshControl } from '../../ui/states/RefreshControl';
import { Spinner } from '../../ui/states/Spinner';
import { BarText } from '../../ui/text/BarText';
import { useTypedText } from '../../ui/text/useTypedText';
import { FailedView } from '../FailedView';
import { openListAtHome } from '../wayBack';
import { AlphabetListActionBar } from './AlphabetListActionBar';
import {
  ENTRY_HEIGHT,
  HEADING_HEIGHT,
  type IndexRow,
  layOutSections,
  searchSections,
} from './countSections';
import { IndexEntry } from './IndexEntry';
import { IndexHeader } from './IndexHeader';
import { NoEntryFound } from './NoEntryFound';
import {
  countText,
  entryText,
  filtersOfEntry,
  type IndexName,
  indexTitle,
  screenTitle,
} from './tenderIndexes';
import { useCountList } from './useCountList';

interface Props {
  readonly mode: TenderMode;
  readonly subMode: IndexName;
}

/**
 * Spares a new search and layout of all sections at each key.
 */
const SEARCH_AFTER_MS = 400;

/**
 * Names alone may repeat, so the `meta` joins in, as in `Goa|Goa`. The prefix keeps a heading,
 * such as `heading G`, apart from the entries.
 */
const keyOf = ({ entry, ...row }: IndexRow): string =>
  entry ? `${entry.name}|${entry.meta}` : `heading ${'heading' in row ? row.heading : ''}`;

/** Browses the tenders of a mode by one criterion, with a count for each of its values. */
export const TenderByList = ({ mode, subMode }: Props) => {
  const isIndianUser = useSelector(({ login }: AppState) => login.isIndianUser);
  const { sections, isFetching, error, fetch } = useCountList(subMode, mode);
  const [query, setQuery] = useState('');
  // `text` is what the field shows at once; `query` follows after the delay and is what the
  // sections are searched for.
  const { text, type } = useTypedText(setQuery, SEARCH_AFTER_MS);
  const list = useRef<FlatList<IndexRow>>(null);
  const inset = useFootInset();
  // Kept between renders, so that typing doesn't search or lay out again before the query changes.
  const found = useMemo(() => searchSections(sections, subMode, query), [sections, subMode, query]);
  // `offsets` has one number for each row, `headings` the row at which each section starts.
  const { rows, offsets, headings } = useMemo(() => layOutSections(found), [found]);
  const title = indexTitle(subMode);

  // Stable between renders, since `renderRow` depends on it and passes it to each memoised entry.
  const open = useCallback(
    (entry: TenderCountEntry) =>
      openListAtHome({ tenderMode: mode, filters: filtersOfEntry(subMode, entry) }),
    [mode, subMode],
  );
  // A row is either an entry or a heading. A count that is missing or 0 shows as nothing.
  const renderRow = useCallback(
    ({ item }: ListRenderItemInfo<IndexRow>) =>
      item.entry ? (
        <IndexEntry
          count={item.entry.count ? countText(item.entry.count, mode) : ''}
          entry={item.entry}
          onPress={open}
          text={entryText(subMode, item.entry)}
        />
      ) : (
        <BarText aria-level={2} role="heading" style={styles.heading}>
          {item.heading}
        </BarText>
      ),
    [mode, subMode, open],
  );
  // Tells the list where each row lies without measuring it. `scrollToIndex` needs this to reach
  // rows that were not drawn yet. The heights must match those that `IndexEntry` and
  // `styles.heading` really have, or every later row is off. For a heading of 30 and entries of
  // 50, the third row would start at 80.
  const layOut = useCallback(
    (_: unknown, index: number) => ({
      index,
      length: rows[index]?.entry ? ENTRY_HEIGHT : HEADING_HEIGHT,
      offset: offsets[index] ?? 0,
    }),
    [rows, offsets],
  );
  // The index counts the sections found, not all of them, as does `headings`. The jump isn't
  // animated, so the list keeps up with a finger that moves along the strip.
  const goToSection = (section: number) =>
    list.current?.scrollToIndex({ index: headings[section] ?? 0, animated: false });

  const body = () => {
    // Asks for all sections, not those found: a search without a hit keeps the list, which then
    // shows `NoEntryFound` and can still be pulled down. Earlier counts also stay when an update
    // fails, with a line above them that offers a retry.
    if (sections.length > 0) {
      return (
        <>
          {error ? (
            <View style={styles.failure}>
              <FailureLine
                message="The counts could not be updated."
                offline="You are offline. These are the earlier counts."
                onRetry={fetch}
              />
            </View>
          ) : null}
          <View style={styles.list}>
            <FlatList
              contentContainerStyle={{ paddingBottom: inset }}
              data={rows}
              getItemLayout={layOut}
              initialNumToRender={18}
              {...keyboardOnDrag}
              keyboardShouldPersistTaps="handled"
              keyExtractor={keyOf}
              ListEmptyComponent={NoEntryFound}
              maxToRenderPerBatch={20}
              ref={list}
              refreshControl={<RefreshControl onRefresh={fetch} refreshing={isFetching} />}
              renderItem={renderRow}
              style={styles.list}
              updateCellsBatchingPeriod={16}
              windowSize={5}
            />
            {found.length > 1 && (
              <AlphabetListActionBar onSectionSelect={goToSection} sections={found} />
            )}
          </View>
        </>
      );
    }
    // From here on there are no counts at all, so loading, failure and an empty index each take
    // the whole room.
    if (isFetching) return <Spinner style={styles.loading} />;
    return error ? <FailedView message={error} onRetry={fetch} /> : <NoEntryFound />;
  };
  // The header stays outside `body`, so the search field keeps its text and focus whatever the
  // body changes to.
  return (
    <View style={styles.screen}>
      <IndexHeader title={screenTitle(mode, isIndianUser, title)}>
        <SearchField onChangeText={type} placeholder={`Search by your ${title}`} value={text} />
      </IndexHeader>
      <View role="main" style={[columns.list, styles.list]}>
        {body()}
      </View>
    </View>
  );
};

/**
 * The height of `heading` is the one that `layOut` reckons with; padding or a margin that made it
 * higher would shift the jumps.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  list: { flex: 1 },
  loading: { flex: 1 },
  failure: { paddingBottom: 12 },
  heading: {
    ...Fonts.make({ weight: 'SemiBold', size: 13 }),
    height: HEADING_HEIGHT,
    lineHeight: HEADING_HEIGHT,
    paddingHorizontal: 16,
    color: Colors.darkSlateBlue,
    backgroundColor: Colors.colorBackground,
  },
});
