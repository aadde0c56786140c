/*
 * Keeps an account's inbox as a list, newest first, that every change replaces as a whole. Each
 * entry has two separate marks: isSeen feeds the bell's count, while item.isRead travels with the
 * pages.
 */
import type { NotificationItem } from '../../App/notifications/notificationItem';
import { contentOf } from '../replies';

/** A message that the bell may still count. */
export interface InboxEntry {
  readonly item: NotificationItem;
  readonly isSeen: boolean;
}

interface InboxOwner {
  inbox: readonly InboxEntry[];
}

export const unseenCount = ({ inbox }: InboxOwner): number =>
  inbox.filter(({ isSeen }) => !isSeen).length;

export const markAllSeen = (owner: InboxOwner): void => {
  owner.inbox = owner.inbox.map((entry) => ({ ...entry, isSeen: true }));
};

/** What has been handed over once counts as read from then on. */
export const readPage = (owner: InboxOwner, number: number, size: number) => {
  const [from, to] = [number * size, (number + 1) * size];
  // Taken before the entries are marked below, so this reply still shows them as new. Page 1 of
  // size 20 covers the indexes 20 to 39.
  const content = owner.inbox.slice(from, to).map(({ item }) => item);
  owner.inbox = owner.inbox.map((entry, index) =>
    index >= from && index < to ? { ...entry, item: { ...entry.item, isRead: true } } : entry,
  );
  return { content: contentOf(content), totalElements: owner.inbox.length };
};

export const addToInbox = (owner: InboxOwner, item: NotificationItem): void => {
  owner.inbox = [{ item: { ...item, isRead: false }, isSeen: false }, ...owner.inbox];
};
