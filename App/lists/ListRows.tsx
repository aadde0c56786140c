/*
 * Draws a list's records with cards set between them and ties the list to the store: scrolling
 * moves the bars, and nearing the end asks for the next page. The cards are worked out per index
 * in `useCards` and joined to their row in `renderRow`, so `RecordList` is handed rows alone. Refs
 * remember the last reload state and column count without causing renders, and the effects compare
 * them with the current values, so as to act on a change and not on mounting.
 */
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { type FlatList, type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import type { ListRecord } from '../tenders/records/listRecords';
import { isListOnScreen } from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import { ACTION_FOOT_HEIGHT } from '../ui/ActionFoot';
import { inColumn, useCardColumns } from './cardColumns';
import { listCardViews, useAvailableCards } from './cards/listCardViews';
import { cardsBetweenLines, LAST_CELL_WITH_CARDS, type ListCard, listCards } from './listCards';
import { fetchFirstPage } from './listFetching';
import type { ListProps } from './listProps';
import { openRecord } from './openRecord';
import { RecordList } from './RecordList';
import { getEffectiveRowComponent } from './rows/rowComponents';
import type { RowsView } from './tenderListView';
import { useBarsWhileScrolling } from './useBarsWhileScrolling';
import { useToday } from './useToday';

const Cards = ({
  cards,
  ...place
}: Pick<ListProps, 'tenderMode' | 'kind'> & {
  readonly cards: readonly ListCard[];
  readonly index: number;
}) =>
  cards.map((card) => {
    // The view is looked up while drawing and may yield nothing. The card then takes no space, not
    // even that of an empty list item.
    const Card = listCardViews[card]?.view();
    return (
      Card && (
        <View key={card} role="listitem" style={styles.card}>
          <Card {...place} />
        </View>
      )
    );
  });

const useCards = (
  { tenderMode, kind, isIndianUser }: Pick<ListProps, 'tenderMode' | 'kind' | 'isIndianUser'>,
  length: number,
  columnCount: number,
) => {
  // Further rows move no card, so scrolling on draws none of them again.
  const rowCount = Math.min(length, LAST_CELL_WITH_CARDS + 2);
  const available = useAvailableCards(tenderMode, kind);
  // The result keeps its identity while these inputs stay the same. `renderRow` depends on it, so
  // a new one on each render would draw the rows again.
  return useMemo(() => {
    const cells = listCards({ rowCount, tenderMode, kind, isIndianUser, available });
    return cardsBetweenLines(cells, columnCount, rowCount);
  }, [rowCount, tenderMode, kind, isIndianUser, available, columnCount]);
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
  // True from a pull until the reload it started has ended.
  const isPulled = useRef(false);
  const wasReloading = useRef(view.isReloading);
  // Reads the store when called, not when rendered, so the answer is current and a change of
  // screen alone doesn't draw this list again.
  const isOnScreen = useCallback(
    () => isListOnScreen(getState(), { tenderMode, tenderType: kind }),
    [getState, tenderMode, kind],
  );
  const onScroll = useBarsWhileScrolling(topInset, isOnScreen);

  const columnCount = useCardColumns();
  const formerColumnCount = useRef(columnCount);
  useEffect(() => {
    if (columnCount === formerColumnCount.current) return;
    formerColumnCount.current = columnCount;
    // The list is made anew for it. Unless it stays at its top, its scrolling puts the bars away again.
    dispatch(MiscActions.setHeaderVisibility(true));
  }, [columnCount, dispatch]);

  useEffect(() => {
    // Execution gets past here twice per reload, at its start and at its end. A retry jumps to the
    // top both times; a pull does so neither time, as `isPulled` is still set when the end is
    // handled.
    if (wasReloading.current === view.isReloading) return;
    wasReloading.current = view.isReloading;
    // Other rows are on their way, or have just come, and they are read from the top.
    if (!isPulled.current) {
      list.current?.scrollToOffset({ offset: 0, animated: false });
      dispatch(MiscActions.setHeaderVisibility(true));
    }
    // Cleared only at the end. If the start cleared it, the arrival of the pulled rows would count
    // as any other reload and jump to the top.
    if (!view.isReloading) isPulled.current = false;
  }, [view.isReloading, dispatch]);

  const cards = useCards({ tenderMode, kind, isIndianUser }, rows.length, columnCount);
  const today = useToday();
  const Row = getEffectiveRowComponent(tenderMode);
  const renderRow = useCallback(
    ({ item, index }: ListRenderItemInfo<ListRecord>) => {
      const card = (
        <Row
          index={index}
          item={item}
          onRowPress={openRecord}
          tenderMode={tenderMode}
          tenderType={kind}
          today={today}
        />
      );
      const row = inColumn(card, columnCount);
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
    [Row, cards, columnCount, tenderMode, kind, today],
  );

  const fetchNext = useCallback(() => {
    // A list that is mounted but not on screen can reach its end too, and must not fetch further
    // pages then.
    if (isOnScreen()) dispatch(TendersActions.tendersRequestNext(kind));
  }, [dispatch, isOnScreen, kind]);
  const refresh = useCallback(() => {
    // Set before the fetch, so that the flag already stands when `isReloading` turns true.
    isPulled.current = true;
    fetchFirstPage();
  }, []);
  return (
    <RecordList
      columnCount={columnCount}
      footInset={ACTION_FOOT_HEIGHT}
      onFetchNext={fetchNext}
      onRefresh={refresh}
      onRetry={fetchFirstPage}
      onScroll={onScroll}
      ref={list}
      renderItem={renderRow}
      rows={rows}
      topInset={topInset}
      view={view}
    />
  );
};

const styles = StyleSheet.create({
  card: { width: '100%' },
});
