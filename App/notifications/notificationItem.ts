import { date, flag, recordOf, type Shaped, text } from '../core/shapes';
import { pageOf } from '../tenders/lists/pageShapes';

/** One message of the inbox. Its texts may hold markup. */
export type NotificationItem = Shaped<typeof notificationItem>;

const notificationItem = recordOf({
  /** Epoch milliseconds. */
  dateCreated: date,
  /** Its kind, such as "MATCH_MAKING"; see `NOTIFICATION_EVENT`. */
  notificationEvent: text,
  title: text,
  message: text,
  isRead: flag,
  meta: recordOf({
    actionUrl: text,
    /** These two come before the one for every platform. */
    iosUrl: text,
    androidUrl: text,
    /** The server's name of the document that comes with the message. */
    downloadData: text,
  }),
});

export const notificationsPage = pageOf(notificationItem);
export type NotificationsPage = Shaped<typeof notificationsPage>;
