import { put, select } from 'typed-redux-saga';
import { getToken } from '../accounts/sessionSelectors';
import { apiCall } from '../core/api/apiCall';
import type { NotificationEndpoints } from './notificationEndpoints';
import NotificationsActions from './notificationsSlice';

/** Fetches the number on the bell; a failure leaves it as it was. */
export function* getNotificationsUnseenCount(api: NotificationEndpoints) {
  const token = yield* select(getToken);
  const reply = yield* apiCall(api.getNotificationsUnseenCount);
  const count = reply.data?.data;
  // Nobody else's count, when the session has changed hands meanwhile.
  if (reply.ok && typeof count === 'number' && (yield* select(getToken)) === token) {
    yield* put(NotificationsActions.setNotificationsUnseenCount(count));
  }
}
