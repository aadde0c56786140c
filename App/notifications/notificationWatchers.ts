/*
 * Ties the notification actions to their workers, all within `untilSignOut`, so that a reply still
 * under way can't land in the next account's inbox. Under 'latest' a new action replaces the
 * worker that is running, so asking for page 0 while page 1 is loading gives up page 1.
 */
import { untilSignOut } from '../accounts/session/untilSignOut';
import { on, type Watcher } from '../core/store/watchers';
import { getNotificationDocumentLink } from './notificationDocument';
import type { NotificationEndpoints } from './notificationEndpoints';
import { NotificationsTypes } from './notificationsSlice';
import { getNotifications, getNotificationsUnseenCount, markAsSeen } from './notificationsWorkers';

export const notificationWatchers = (api: NotificationEndpoints): readonly Watcher[] => [
  untilSignOut([
    on(NotificationsTypes.FETCH_NOTIFICATIONS_UNSEEN_COUNT, 'latest', () =>
      getNotificationsUnseenCount(api),
    ),
    on(NotificationsTypes.MARK_AS_SEEN, 'latest', () => markAsSeen(api)),
    on(NotificationsTypes.GET_NOTIFICATIONS, 'latest', (action) => getNotifications(api, action)),
    // Each message has a document of its own, and whoever wants two gets both.
    on(NotificationsTypes.GET_NOTIFICATION_DOCUMENT_LINK, 'every', (action) =>
      getNotificationDocumentLink(api, action),
    ),
  ]),
];
