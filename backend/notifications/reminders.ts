/*
 * Turns reminders whose time has come into inbox entries and push messages. The step that it
 * returns picks the due ones from an account's preferences, stores them as sent, and then tells
 * the account of each. The mark in the preferences is what keeps a later call from telling them
 * again.
 */
import { mapOf } from '../../App/core/textMap';
import type { Account } from '../accounts/account';
import type { Catalogue } from '../data/catalogue';
import { addToInbox } from './inbox';
import type { Push } from './push';

/** Gives the step that tells an account of its reminders that have come due, each of them once. */
export const createReminding = (catalogue: Catalogue, push: Push, now: () => number) => {
  const remind = (account: Account, tenderId: string): void => {
    // A tender that the catalogue doesn't find still gets its reminder, with the title "Reminder:
    // your tender" and an address under "tender".
    const { record, entity } = catalogue.find(tenderId) ?? {};
    const title = `Reminder: ${record?.displayPurchaserName ?? 'your tender'}`;
    const message = record?.tenderDescription ?? '';
    const page = entity === 'GLOBAL_TENDER' ? 'global-tenders' : 'tender';
    const actionUrl = `/${page}/detail/${encodeURIComponent(tenderId)}`;
    const notificationEvent = 'TENDER_REMINDER_NOTIFICATION';
    addToInbox(account, {
      dateCreated: now(),
      notificationEvent,
      title,
      message,
      meta: { actionUrl },
    });
    push.send({ data: { title, message, actionUri: actionUrl, a: actionUrl } }, account);
  };

  return (account: Account): void => {
    const reminders = Object.entries(account.preference.tenderReminderDtoMap);
    const due = reminders.filter(
      ([, { reminderTime, isSent }]) => !isSent && reminderTime <= now(),
    );
    if (due.length === 0) return;
    const sent = due.map(([id, reminder]) => [id, { ...reminder, isSent: true }] as const);
    // Stored before anything is told, so a call that comes in between finds nothing due.
    account.preference = {
      ...account.preference,
      tenderReminderDtoMap: mapOf([...reminders, ...sent]),
    };
    for (const [id] of due) remind(account, id);
  };
};

export type Reminding = ReturnType<typeof createReminding>;
