/*
 * Shows authorities or funding agencies as a list that is searched and continued by request.
 * `useAuthorities` holds the rows and their state; typing and pulling down both go through its
 * `search`, and reaching the end asks for more. A pressed entry becomes filters, with which the
 * list of tenders opens at home. A failed search replaces the rows, while a failed further page
 * only adds a line below them.
 */
import { useCallback } from 'react';
import { FlatList, type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { TenderCountEntry } from '../../core/countEntry';
import type { AppState } from '../../core/store/AppState';
import { keyboardOnDrag } from '../../platform/input/keyboardOnDrag';
import { useAuthorities } from '../../preferences/useAuthorities';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { Fonts } from '../../Themes/Fonts';
import { MFA_MEANING } from '../../tenders/filters/fundingAgencies';
import type { TenderMode } from '../../tenders/tenderModes';
import { useFootInset } from '../../ui/footInset';
import { SearchField } from '../../ui/SearchField';
import { FailureLine } from '../../ui/states/FailureLine';
import { RefreshControl } from '../../ui/states/RefreshControl';
import { Spinner } from '../../ui/states/Spinner';
import { Text } from '../../ui/text/Text';
import { useTypedText } from '../../ui/text/useTypedText';
import { useFurtherRows } from '../../ui/useFurtherRows';
import { FailedView } from '../FailedView';
import { openListAtHome } from '../wayBack';
import { IndexEntry } from './IndexEntry';
import { IndexHeader } from './IndexHeader';
import { NoEntryFound } from './NoEntryFound';
import {
  countText,
  filtersOfEntry,
  screenTitle,
  TENDER_CRITERIA_AND_SUB_MODE_MAP,
} from './tenderIndexes';

interface Props {
  readonly mode: TenderMode;
  readonly subMode: 'AUTHORITY' | 'MFA';
}

/**
 * An entry without a name falls back to its place in the list, so that it still has a key.
 */
const keyOf = ({ name }: TenderCountEntry, index: number): string => name ?? String(index);

/** Browses the tenders of a mode by who publishes or who funds them. */
export const TenderByAuthorities = ({ mode, subMode }: Props) => {
  const isIndianUser = useSelector(({ login }: AppState) => login.isIndianUser);
  // The map turns the sub-mode into the criterion that the request is made with.
  const list = useAuthorities(mode, TENDER_CRITERIA_AND_SUB_MODE_MAP[subMode]);
  const { rows, isFetching, isFetchingNext, error, nextError, search, fetchNext } = list;
  // Without more rows there is no handler, so the end of the list asks for nothing.
  const reachEnd = useFurtherRows(rows, list.hasMore ? list.onEndReached : undefined);
  const { text, type } = useTypedText(search);
  // Searches again for what the field holds now, so neither a pull nor a retry drops the typed
  // text.
  const refresh = () => search(text);
  const inset = useFootInset();

  // Changes only with the mode or sub-mode; a new function at each render would defeat the `memo`
  // of `IndexEntry`.
  const open = useCallback(
    (entry: TenderCountEntry) =>
      openListAtHome({ tenderMode: mode, filters: filtersOfEntry(subMode, entry) }),
    [mode, subMode],
  );
  // Only a missing count leaves the place blank; a count of 0 still goes through `countText`.
  // Entries are whole here, as this list has no `getItemLayout` that needs equal heights.
  const renderRow = useCallback(
    ({ item }: ListRenderItemInfo<TenderCountEntry>) => (
      <IndexEntry
        count={item.count === undefined ? '' : countText(item.count, mode)}
        entry={item}
        isWhole
        onPress={open}
        text={item.name ?? ''}
      />
    ),
    [mode, open],
  );

  // A running request comes first, so a retry shows the spinner even if the earlier error is still
  // set.
  const footer = () => {
    if (isFetchingNext) return <Spinner accessibilityLabel="Loading more" style={styles.next} />;
    return nextError ? (
      <FailureLine message="More entries could not be loaded." onRetry={fetchNext} />
    ) : null;
  };
  const body = () => {
    // Comes before the check for rows: after a failed search, the rows of an earlier one must not
    // pass for its result.
    if (error) return <FailedView message={error} onRetry={refresh} />;
    // An empty list means no result only once nothing is being fetched.
    if (rows.length === 0) {
      return isFetching ? <Spinner style={styles.body} /> : <NoEntryFound />;
    }
    // While a new search runs, the earlier rows stay and the refresh control shows the progress.
    return (
      <FlatList
        contentContainerStyle={{ paddingBottom: inset }}
        data={rows}
        initialNumToRender={16}
        {...keyboardOnDrag}
        keyboardShouldPersistTaps="handled"
        keyExtractor={keyOf}
        ListFooterComponent={footer()}
        ListHeaderComponent={subMode === 'MFA' ? MEANING : null}
        maxToRenderPerBatch={20}
        onEndReached={reachEnd}
        onEndReachedThreshold={0.1}
        refreshControl={<RefreshControl onRefresh={refresh} refreshing={isFetching} />}
        renderItem={renderRow}
        style={styles.body}
        updateCellsBatchingPeriod={16}
        windowSize={5}
      />
    );
  };
  return (
    <View style={styles.screen}>
      <IndexHeader
        title={screenTitle(mode, isIndianUser, subMode === 'MFA' ? 'MFA' : 'Authorities')}
      >
        <SearchField onChangeText={type} placeholder="Search by your Authority" value={text} />
      </IndexHeader>
      <View role="main" style={[columns.list, styles.body]}>
        {body()}
      </View>
    </View>
  );
};

/**
 * Must stand above `MEANING`, which reads `styles.meaning` as soon as the module loads.
 */
const styles = StyleSheet.create({
  meaning: {
    ...Fonts.make({ size: 13 }),
    lineHeight: 18,
    paddingTop: 12,
    paddingBottom: 4,
    paddingHorizontal: 16,
    color: Colors.subText,
  },
  screen: { flex: 1, backgroundColor: Colors.white },
  body: { flex: 1 },
  next: { height: 60 },
});

/**
 * Made once, outside the component, as it depends on no props.
 */
const MEANING = <Text style={styles.meaning}>{MFA_MEANING}</Text>;
