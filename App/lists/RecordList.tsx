import { type ReactElement, type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { coveredEdges } from '../platform/input/coveredEdges';
import { keyboardOnDrag } from '../platform/input/keyboardOnDrag';
import { drawRowsWhileBusy } from '../platform/input/listPace';
import { listInset } from '../platform/views/listInset';
import { columns } from '../Themes/columns';
import { Metrics } from '../Themes/Metrics';
import type { ListRecord } from '../tenders/records/listRecords';
import { getEffectiveId } from '../tenders/records/recordHelpers';
import { useFootInset } from '../ui/footInset';
import { formScroll } from '../ui/form/scroll/FormScroll';
import { FailureLine } from '../ui/states/FailureLine';
import { RefreshControl } from '../ui/states/RefreshControl';
import { Spinner } from '../ui/states/Spinner';
import { leavingStyle } from './leavingStyle';
import type { RowsView } from './tenderListView';
import { useKeptPlace } from './useKeptPlace';

drawRowsWhileBusy();

interface Props<Row> extends Pick<FlatListProps<Row>, 'renderItem' | 'onScroll'> {
  readonly rows: readonly Row[];
  readonly keyOf?: (row: Row, index: number) => string;
  readonly view: RowsView;
  /** How much of its top and its foot lies under the bars of the screen, the system's not counted. */
  readonly topInset?: number;
  readonly footInset?: number;
  /** Fetches the rows anew. Only some lists are pulled down for it. */
  readonly onRetry: () => void;
  readonly onRefresh?: () => void;
  readonly onFetchNext: () => void;
  /** How many rows stand side by side. */
  readonly columnCount?: number;
  readonly ref?: Ref<FlatList<Row>>;
}

const EARLIER = 'These are the earlier results.';

const idOf = (record: ListRecord, index: number): string => getEffectiveId(record) ?? String(index);

const footerOf = (
  { footer }: RowsView,
  onFetchNext: Props<object>['onFetchNext'],
): ReactElement | null => {
  if (footer === 'loading') {
    return (
      <View style={styles.loading}>
        <Spinner accessibilityLabel="Loading more" />
      </View>
    );
  }
  return footer === 'failed' ? (
    <FailureLine message="More entries could not be loaded." onRetry={onFetchNext} />
  ) : null;
};

/** Draws the rows of any list, page after page. */
export const RecordList = <Row extends object = ListRecord>({
  rows,
  keyOf = idOf,
  view,
  topInset = 0,
  footInset = 0,
  onRetry,
  onRefresh,
  onFetchNext,
  columnCount = 1,
  ref,
  ...list
}: Props<Row>) => {
  const flatList = useRef<FlatList<Row>>(null);
  // Without dependencies: it changes with the number of columns.
  useImperativeHandle(ref, () => flatList.current as FlatList<Row>);
  const { lastLine, place } = useKeptPlace(flatList, rows.length, columnCount);
  const foot = footInset + useFootInset();
  const contentStyle = useMemo(
    () => [
      columnCount > 1 ? columns.cards : columns.list,
      listInset(topInset),
      { paddingBottom: 12 + foot },
      view.isReloading && leavingStyle,
    ],
    [topInset, foot, view.isReloading, columnCount],
  );
  const listStyle = useMemo(() => [styles.list, coveredEdges(topInset, foot)], [topInset, foot]);
  return (
    <FlatList
      {...list}
      {...place}
      {...keyboardOnDrag}
      columnWrapperStyle={columnCount > 1 && styles.line}
      contentContainerStyle={contentStyle}
      data={rows}
      initialNumToRender={lastLine + FIRST_ROWS}
      keyboardShouldPersistTaps="handled"
      // A list can't change it.
      key={columnCount}
      keyExtractor={keyOf}
      ListFooterComponent={footerOf(view, onFetchNext)}
      ListHeaderComponent={
        view.notice ? (
          <FailureLine
            message={`${view.notice.replace(/\.?$/, '.')} ${EARLIER}`}
            offline={`You are offline. ${EARLIER}`}
            onRetry={onRetry}
          />
        ) : null
      }
      maxToRenderPerBatch={6}
      numColumns={columnCount}
      onEndReached={view.canFetchNext ? onFetchNext : undefined}
      onEndReachedThreshold={3}
      ref={flatList}
      refreshControl={
        <RefreshControl
          enabled={Boolean(onRefresh)}
          // iOS has no such setting: what shows the indicator can be pulled.
          onRefresh={onRefresh ?? onRetry}
          progressViewOffset={topInset}
          refreshing={view.isReloading}
        />
      }
      // A banner between the rows may ask for something.
      renderScrollComponent={formScroll}
      role="list"
      scrollEventThrottle={32}
      style={listStyle}
      updateCellsBatchingPeriod={16}
      windowSize={5}
    />
  );
};

/** They fill what the bars leave of a phone's screen; the next ones follow within a frame or two. */
const FIRST_ROWS = 2;

const styles = StyleSheet.create({
  list: { flex: 1 },
  // What is as wide as the list, such as a banner, takes a line of its own.
  line: { flexWrap: 'wrap' },
  loading: { height: Metrics.touchTarget, marginTop: 12, justifyContent: 'center' },
});
