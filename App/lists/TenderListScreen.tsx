/*
 * Shows the results of one tender mode under a header, together with the search overlay.
 * `useTenderList` supplies the data and the actions, and `tenderListView` turns the status into a
 * view whose `show` selects loading, empty, failed or rows. Retrying and refreshing both go
 * through `reload`, while clearing from the empty view goes through `search`.
 */
import { useEffect, useRef } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../core/processSlots';
import type { ListRecord } from '../search/records';
import { TENDER_ENTITY } from '../search/tenderModes';
import { Colors } from '../Themes/Colors';
import { EmptyView } from './EmptyView';
import { FailedView } from './FailedView';
import { LoadingView } from './LoadingView';
import { SearchOverlay } from './search/SearchOverlay';
import { TenderListHeader } from './TenderListHeader';
import { TenderRows } from './TenderRows';
import { countText, tenderListView } from './tenderListView';
import { useTenderList } from './useTenderList';

const searchItemOf = ({ tenders }: AppState) => tenders.searchItem;

export const TenderListScreen = () => {
  const { tenderMode, rows, total, status, keywords, reload, fetchNext, search } = useTenderList();
  // Serves only as a signal for the effect below; its content isn't read here.
  const searchItem = useSelector(searchItemOf);
  // Null while anything but the rows is shown, as only `TenderRows` takes the ref. Hence the
  // optional call in the effect.
  const list = useRef<FlatList<ListRecord>>(null);
  const view = tenderListView(status);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another search starts at the top
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [searchItem]);

  const clear = () => search('');

  return (
    <View style={styles.screen}>
      <TenderListHeader
        count={countText(total, keywords, tenderMode)}
        title={TENDER_ENTITY()[tenderMode].displayName}
      />
      <View style={styles.screen}>
        <SearchOverlay />
        <View role="main" style={styles.screen}>
          {view.show === 'loading' && <LoadingView />}
          {view.show === 'empty' && <EmptyView keywords={keywords} onClear={clear} />}
          {view.show === 'failed' && <FailedView message={view.message} onRetry={reload} />}
          {view.show === 'rows' && (
            <TenderRows
              onFetchNext={fetchNext}
              onRefresh={reload}
              onRetry={reload}
              ref={list}
              rows={rows}
              tenderMode={tenderMode}
              view={view}
            />
          )}
        </View>
      </View>
    </View>
  );
};

/**
 * This style is nested three deep. Each level needs `flex: 1`, or the list inside would have no
 * bounded height to scroll in.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.colorBackground },
});
