/*
 * Does the server's side of the bell and the inbox, and hands results to the slice as actions.
 * `markAsSeenSuccess` links two of the workers: it sets the count to zero and also ends a count
 * request that is still under way.
 */
import { call, delay, put, race, take } from 'typed-redux-saga';
import { apiCall } from '../core/api/apiCall';
import { consent, handleRequest } from '../core/api/handleRequest';
import type { Awaited } from '../core/store/slices';
import { setIconBadge } from '../platform/services/push';
import type { NotificationEndpoints } from './notificationEndpoints';
import NotificationsActions, { NotificationsTypes } from './notificationsSlice';

/** Quick pulls at the list ask only once. */
const PAGE_AFTER_MS = 500;

function* askForCount(api: NotificationEndpoints) {
  const reply = yield* apiCall(api.getNotificationsUnseenCount);
  const count = reply.data?.data;
  // Tests the type and not the truth of the value, because 0 is a proper count and has to reach
  // the bell.
  if (reply.ok && typeof count === 'number') {
    yield* put(NotificationsActions.setNotificationsUnseenCount(count));
  }
}

/**
 * Fetches the number on the bell; a failure leaves it as it was. An answer from before the inbox
 * was seen is out of date.
 */
export function* getNotificationsUnseenCount(api: NotificationEndpoints) {
  // The race cancels its loser, so `askForCount` never gets to its `put` once the inbox has been
  // seen.
  yield* race({
    counted: call(askForCount, api),
    seen: take(NotificationsTypes.MARK_AS_SEEN_SUCCESS),
  });
}

export function* markAsSeen(api: NotificationEndpoints) {
  const { error } = yield* handleRequest(
    {},
    {
      ask: api.markAllNotificationsAsSeen,
      read: consent,
      succeeded: NotificationsActions.markAsSeenSuccess,
      fallback: '',
    },
  );
  // Compared with undefined, since the empty fallback lets a failure carry an empty text. The icon
  // keeps its number unless the server has taken the request.
  if (error === undefined) setIconBadge(0);
}

export function* getNotifications(
  api: NotificationEndpoints,
  action: Awaited & ReturnType<typeof NotificationsActions.getNotifications>,
) {
  const { payload } = action;
  // Runs as 'latest': a second request 200 ms after the first cancels it during this wait, and one
  // call goes out. The loading flags are set by then, as the reducer sees the action first.
  yield* delay(PAGE_AFTER_MS);
  yield* handleRequest(action, {
    ask: () => api.getNotifications(payload),
    read: (page) => page,
    // The page number travels with the result because the reducer joins pages above 0 and starts
    // afresh at 0.
    succeeded: (page) => NotificationsActions.getNotificationsSuccess(page, payload.pageNumber),
    failed: NotificationsActions.getNotificationsFailure,
    fallback: 'Your notifications could not be loaded.',
  });
}
