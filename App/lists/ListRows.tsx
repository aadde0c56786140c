import { type ReactElement, useCallback, useEffect, useMemo, useRef } from 'react';
import { FlatList, type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { AppState } from '../core/AppState';
import MiscActions from '../core/MiscSlice';
import { keyboardOnDrag } from '../platform/keyboardOnDrag';
import { drawRowsWhileBusy } from '../platform/listPace';
import { getStartOfDayTimestamp } from '../search/filters/dayTimes';
import type { ListRecord } from '../search/records/listRecords';
import { getEffectiveId } from '../search/records/recordHelpers';
import { isListOnScreen } from '../search/slice/tendersSelectors';
import TendersActions from '../search/slice/tendersSlice';
import { columns } from '../Themes/columns';
import { Metrics } from '../Themes/Metrics';
import { FailureLine } from '../ui/FailureLine';
import { RefreshControl } from '../ui/RefreshControl';
import { Spinner } from '../ui/Spinner';
import { listCardViews, useAvailableCards } from './cards/listCardViews';
import { LIST_ACTION_BAR_HEIGHT } from './ListActionBar';
import { leavingStyle } from './leavingStyle';
import { LAST_CELL_WITH_CARDS, type ListCard, listCards } from './listCards';
import { fetchFirstPage } from './listFetching';
import type { ListProps } from './listProps';
import { openRecord } from './openRecord';
import { getEffectiveRowComponent } from './rows/rowComponents';
import type { RowsView } from './tenderListView';
import { useBarsWhileScrolling } from './useBarsWhileScrolling';

drawRowsWhileBusy();

const keyOf = (record: ListRecord, index: number): string =>
  getEffectiveId(record) ?? String(index);

const Loading = () => (
  <View style={styles.loading}>
    <Spinner accessibilityLabel="Loading more" />
  </View>
);

const Cards = ({
  cards,
  ...place
}: Pick<ListProps, 'tenderMode' | 'kind'> & {
  readonly cards: readonly ListCard[];
  readonly index: number;
}) =>
  cards.map((card) => {
    const Card = listCardViews[card]?.view;
    return Card && <Card key={card} {...place} />;
  });

const footerOf = ({ footer, notice }: RowsView, fetchNext: () => void): ReactElement | null => {
  if (footer === 'loading') return <Loading />;
  return footer === 'failed' ? (
    <FailureLine
      message="More entries could not be loaded."
      onRetry={notice ? fetchFirstPage : fetchNext}
    />
  ) : null;
};

/** The records of a list with the cards between them. */
export const ListRows = ({
  tenderMode,
  kind,
  isIndianUser,
  topInset,
  rows,
  view,
}: ListProps & { readonly view: RowsView }) => {
  const { dispatch, getState } = useStore<AppState>();
  const list = useRef<FlatList<ListRecord>>(null);
  const isPulled = useRef(false);
  const wasReloading = useRef(view.isReloading);
  const isOnScreen = useCallback(
    () => isListOnScreen(getState(), { tenderMode, tenderType: kind }),
    [getState, tenderMode, kind],
  );
  const onScroll = useBarsWhileScrolling(topInset, isOnScreen);

  useEffect(() => {
    if (wasReloading.current === view.isReloading) return;
    wasReloading.current = view.isReloading;
    // Other rows are on their way, or have just come, and they are read from the top.
    if (!isPulled.current) {
      list.current?.scrollToOffset({ offset: 0, animated: false });
      dispatch(MiscActions.setHeaderVisibility(true));
    }
    if (!view.isReloading) isPulled.current = false;
  }, [view.isReloading, dispatch]);

  // Further rows move no card, so scrolling on draws none of them again.
  const rowCount = Math.min(rows.length, LAST_CELL_WITH_CARDS + 2);
  const available = useAvailableCards(tenderMode);
  const cards = useMemo(
    () => listCards({ rowCount, tenderMode, kind, isIndianUser, available }),
    [rowCount, tenderMode, kind, isIndianUser, available],
  );
  const today = getStartOfDayTimestamp();
  const Row = getEffectiveRowComponent(tenderMode);
  const renderRow = useCallback(
    ({ item, index }: ListRenderItemInfo<ListRecord>) => {
      const row = (
        <Row
          index={index}
          item={item}
          onRowPress={openRecord}
          tenderMode={tenderMode}
          tenderType={kind}
          today={today}
        />
      );
      const around = cards.get(index);
      if (!around) return row;
      const place = { tenderMode, kind, index };
      return (
        <>
          <Cards cards={around.above} {...place} />
          {row}
          <Cards cards={around.below} {...place} />
        </>
      );
    },
    [Row, cards, tenderMode, kind, today],
  );

  const fetchNext = useCallback(() => {
    if (isOnScreen()) dispatch(TendersActions.tendersRequestNext(kind));
  }, [dispatch, isOnScreen, kind]);
  const refresh = useCallback(() => {
    isPulled.current = true;
    fetchFirstPage();
  }, []);
  const contentStyle = useMemo(
    () => [
      columns.list,
      styles.content,
      { paddingTop: topInset },
      view.isReloading && leavingStyle,
    ],
    [topInset, view.isReloading],
  );
  return (
    <FlatList
      {...keyboardOnDrag}
      contentContainerStyle={contentStyle}
      data={rows}
      initialNumToRender={FIRST_ROWS}
      keyboardShouldPersistTaps="handled"
      keyExtractor={keyOf}
      ListFooterComponent={footerOf(view, fetchNext)}
      ListHeaderComponent={
        view.notice ? (
          <FailureLine
            message={`${view.notice.replace(/\.?$/, '.')} These are the earlier results.`}
            onRetry={fetchFirstPage}
          />
        ) : null
      }
      maxToRenderPerBatch={6}
      onEndReached={view.canFetchNext ? fetchNext : undefined}
      onEndReachedThreshold={3}
      onScroll={onScroll}
      ref={list}
      refreshControl={
        <RefreshControl
          onRefresh={refresh}
          progressViewOffset={topInset}
          refreshing={view.isReloading}
        />
      }
      renderItem={renderRow}
      role="list"
      scrollEventThrottle={32}
      style={styles.list}
      updateCellsBatchingPeriod={16}
      windowSize={5}
    />
  );
};

/** Fills the screen; more would only delay it. */
const FIRST_ROWS = 3;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: 12 + LIST_ACTION_BAR_HEIGHT },
  loading: { height: Metrics.touchTarget, marginTop: 12, justifyContent: 'center' },
});
