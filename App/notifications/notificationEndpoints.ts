import { address } from '../core/api/address';
import type { ApiClient } from '../core/api/client';

export const notificationEndpoints = (client: ApiClient) => ({
  getNotifications: (page: object) => client.post<unknown>('/api/v1/notification', page),

  getNotificationsUnseenCount: () => client.get<number>('/api/v1/notification/unseen/count'),

  markAllNotificationsAsSeen: () => client.post<unknown>('/api/v1/notification/seen'),

  getNotificationDocumentLink: (downloadData: string) =>
    client.get<unknown>(address`/api/v1/notification/download?downloadData=${downloadData}`),
});

export type NotificationEndpoints = ReturnType<typeof notificationEndpoints>;
