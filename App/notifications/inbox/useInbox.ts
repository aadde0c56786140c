/*
 * Gives the inbox screen its rows, its view state and its ways to fetch. Focus drives it: the
 * first one fetches page 0, a later one only if the bell has counted something, and a count above
 * zero while focused is reported as seen. Results come back through the notifications slice, not
 * from the calls themselves.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { type TenderListView, tenderListView } from '../../lists/tenderListView';
import { isLastPage } from '../../tenders/lists/isLastPage';
import type { NotificationItem } from '../notificationItem';
import NotificationsActions, { type NotificationsState, PAGE_SIZE } from '../notificationsSlice';

/**
 * One shared array, so that `items` keeps its identity between renders while no page has come.
 */
const NO_ITEMS: readonly NotificationItem[] = [];

/** While the first page is on its way, the old one isn't shown. */
export const inboxView = (state: NotificationsState): TenderListView => {
  const { notificationsData: page, receivedCount } = state;
  const { isFetching, isPushing, error, isNextFailed } = state;
  // With neither page nor error, as before the first request, the list counts as fetching and not
  // as empty. The end is judged by `receivedCount`, which includes repeats: 91 received of 91 is
  // the end even if only 90 rows are held.
  return tenderListView({
    hasRows: receivedCount > 0 && !isFetching,
    isFetching: isFetching || (!page && !error),
    isFetchingNext: isPushing,
    hasArrived: page !== undefined,
    isLast: page !== undefined && isLastPage(page, receivedCount),
    error,
    isNextFailed,
  });
};

export const useInbox = () => {
  const { dispatch, getState } = useStore<AppState>();
  const state = useSelector(({ notifications }: AppState) => notifications);
  const { unseenCounts, pageNumber } = state;
  const isFocused = useIsFocused();
  const isNew = useRef(true);

  const fetchPage = useCallback(
    (number: number) =>
      dispatch(NotificationsActions.getNotifications({ pageNumber: number, pageSize: PAGE_SIZE })),
    [dispatch],
  );
  const refresh = useCallback(() => fetchPage(0), [fetchPage]);
  const fetchNext = useCallback(() => fetchPage(pageNumber + 1), [fetchPage, pageNumber]);

  // Reads the count from the store instead of depending on it, so a count that arrives while the
  // inbox is open doesn't refetch. Effects run in the order written: this one looks at the count
  // before the next asks for it to be cleared.
  useEffect(() => {
    if (!isFocused) return;
    // What the bell has counted while the inbox lay under other screens isn't in it yet.
    if (isNew.current || getState().notifications.unseenCounts) refresh();
    isNew.current = false;
  }, [isFocused, getState, refresh]);
  useEffect(() => {
    if (isFocused && unseenCounts) dispatch(NotificationsActions.markAsSeen());
  }, [dispatch, isFocused, unseenCounts]);

  return {
    items: state.notificationsData?.content ?? NO_ITEMS,
    view: inboxView(state),
    downloading: state.downloading,
    refresh,
    fetchNext,
  };
};
