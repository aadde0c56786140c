/*
 * Binds the requests for messages, the unseen count, documents and reminders to one client.
 * Replies go through `shapedReply` with the shape they should have, except that of marking as
 * seen, whose body stays unknown. The functions close over `client` and don't use `this`, so
 * workers can hand them on detached.
 */
import { userPreference } from '../accounts/accountTypes';
import { address } from '../core/api/address';
import { type ApiClient, QUESTION } from '../core/api/client';
import { shapedReply } from '../core/api/shapedReply';
import { number, text } from '../core/shapes';
import { notificationsPage } from './notificationItem';

export interface PageRequest {
  /** From 0. */
  readonly pageNumber: number;
  /**
   * Keep it the same from page to page: the place where page 1 begins depends on it.
   */
  readonly pageSize: number;
}

export const notificationEndpoints = (client: ApiClient) => ({
  getNotifications: (page: PageRequest) =>
    shapedReply(notificationsPage, client.post('/api/v1/notification', page, QUESTION)),

  getNotificationsUnseenCount: () =>
    shapedReply(
      number,
      client.get('/api/v1/notification/unseen/count', undefined, { fresh: true }),
    ),

  markAllNotificationsAsSeen: () => client.post<unknown>('/api/v1/notification/seen'),

  getNotificationDocumentLink: (downloadData: string) =>
    shapedReply(
      text,
      client.get(address`/api/v1/notification/download?downloadData=${downloadData}`),
    ),

  // The body has no telling names: the tender goes in `first` and the time in `second`.
  saveReminder: (tenderId: string, time: number) =>
    shapedReply(
      userPreference,
      client.post('/api/v1/user-preference/reminders', { first: tenderId, second: time }),
    ),

  removeReminder: (tenderId: string) =>
    shapedReply(
      userPreference,
      client.delete(address`/api/v1/user-preference/reminders?tenderId=${tenderId}`),
    ),
});

export type NotificationEndpoints = ReturnType<typeof notificationEndpoints>;
