/*
 * Draws tender records as a scrolling list, with a line above and one below that report fetching
 * and failures. `view` decides what those lines say and whether nearing the end fetches more,
 * while `isPulled` tells a pull from other reloads, so that one reload doesn't show two spinners.
 * A pull sets the flag after calling `onRefresh`, and the first render in which the view isn't
 * reloading takes it back.
 */
import { type ReactElement, type Ref, useCallback, useState } from 'react';
import { FlatList, type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { getStartOfDayTimestamp } from '../search/dayTimes';
import { getEffectiveId } from '../search/recordHelpers';
import type { ListRecord } from '../search/records';
import type { TenderMode } from '../search/tenderModes';
import { Metrics } from '../Themes/Metrics';
import { RefreshControl } from '../ui/RefreshControl';
import { Spinner } from '../ui/Spinner';
import { FailureLine } from './FailureLine';
import { getEffectiveRowComponent } from './rows/rowComponents';
import type { RowsView } from './tenderListView';

interface Props {
  readonly ref: Ref<FlatList<ListRecord>>;
  readonly rows: readonly ListRecord[];
  readonly tenderMode: TenderMode;
  readonly view: RowsView;
  readonly onRefresh: () => void;
  readonly onRetry: () => void;
  readonly onFetchNext: () => void;
}

/**
 * The index stands in for a missing id, so the key of such a row changes when rows are put in
 * before it.
 */
const keyOf = (record: ListRecord, index: number): string =>
  getEffectiveId(record) ?? String(index);

const Loading = ({ label }: { readonly label: string }) => (
  <View style={styles.loading}>
    <Spinner accessibilityLabel={label} />
  </View>
);

const topOf = (view: RowsView, isPulled: boolean, onRetry: () => void): ReactElement | null => {
  // Checked before the notice, so an old failure isn't shown while its retry runs.
  if (view.isReloading) return isPulled ? null : <Loading label="Loading" />;
  return view.notice ? <FailureLine message={view.notice} onRetry={onRetry} /> : null;
};

const footerOf = ({ footer }: RowsView, onFetchNext: () => void): ReactElement | null => {
  if (footer === 'loading') return <Loading label="Loading more" />;
  return footer === 'failed' ? (
    <FailureLine message="More entries could not be loaded." onRetry={onFetchNext} />
  ) : null;
};

export const TenderRows = ({
  ref,
  rows,
  tenderMode,
  view,
  onRefresh,
  onRetry,
  onFetchNext,
}: Props) => {
  // The pull shows a spinner of its own; every other fetch has one above the rows.
  const [isPulled, setIsPulled] = useState(false);
  // Resetting during the render avoids drawing a frame with a stale spinner, and the condition is
  // false afterwards, so it can't loop. It also means that `isReloading` must be true by the
  // render after a pull; otherwise the flag is dropped at once and the reload shows its spinner
  // above the rows.
  if (isPulled && !view.isReloading) setIsPulled(false);
  // Read at each render, with no timer behind it: a list left open takes a new value when
  // something else renders it.
  const today = getStartOfDayTimestamp();
  const Row = getEffectiveRowComponent(tenderMode);
  const renderRow = useCallback(
    ({ item, index }: ListRenderItemInfo<ListRecord>) => (
      <Row index={index} item={item} tenderMode={tenderMode} today={today} />
    ),
    [Row, tenderMode, today],
  );
  const pull = () => {
    onRefresh();
    setIsPulled(true);
  };
  return (
    <FlatList
      contentContainerStyle={styles.content}
      data={rows}
      keyExtractor={keyOf}
      ListFooterComponent={footerOf(view, onFetchNext)}
      ListHeaderComponent={topOf(view, isPulled, onRetry)}
      onEndReached={view.canFetchNext ? onFetchNext : undefined}
      onEndReachedThreshold={1}
      ref={ref}
      refreshControl={<RefreshControl onRefresh={pull} refreshing={isPulled} />}
      renderItem={renderRow}
      role="list"
      style={styles.list}
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: 12 },
  loading: { height: Metrics.touchTarget, marginTop: 12, justifyContent: 'center' },
});
