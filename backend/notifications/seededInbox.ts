/*
 * Fills a new inbox with made-up messages about real records of the catalogue. It goes through the
 * kinds in rounds and numbers the messages from 0. That number decides at once which record a
 * message is about, how old it is and whether it still counts as new. Seven kinds in 14 rounds
 * make 98 messages.
 */
import type { NotificationItem } from '../../App/notifications/notificationItem';
import type { TenderEntityKey } from '../../App/tenders/tenderModes';
import type { Catalogue } from '../data/catalogue';
import type { Entry } from '../data/entries';
import type { InboxEntry } from './inbox';

const HOUR = 60 * 60 * 1000;
const UNSEEN = 3;
/** So often each kind comes. */
const ROUNDS = 14;

interface Kind {
  readonly entity: TenderEntityKey;
  readonly event: string;
  readonly title: string;
  /**
   * Gets the id of the record; kinds that lead to a list ignore it.
   */
  readonly actionUrl: (id: string) => string;
  /** The place of its document among those of the record. */
  readonly document?: number;
}

const KINDS: readonly Kind[] = [
  {
    entity: 'TENDER_LISTING',
    event: 'NEW_TENDER_NOTIFICATION',
    title: '<b>New tenders</b> that match your preferences',
    actionUrl: () => '/preferences/all-tenders/active',
    document: 1,
  },
  {
    entity: 'TENDER_LISTING',
    event: 'TENDER_CHANGE_NOTIFICATION_EVENT',
    title: 'A tender that you follow has changed',
    actionUrl: (id) => `/tender/detail/${id}`,
  },
  {
    entity: 'CONTRACT',
    event: 'MATCH_MAKING',
    title: 'A business near you has work to give',
    actionUrl: (id) => `/contracts/detail/${id}`,
  },
  {
    entity: 'GLOBAL_TENDER',
    event: 'GLOBAL_TENDERS_INBOX_IOS_ANDROID',
    title: 'New tenders abroad',
    actionUrl: () => '/global-tenders/all-tenders/active',
  },
  {
    entity: 'TENDER_RESULT',
    event: 'BIDAWARD_CHANGE_NOTIFICATION_EVENT',
    title: 'The result that you follow has changed',
    actionUrl: (id) => `/tender-results/detail/${id}`,
  },
  {
    entity: 'TENDER_LISTING',
    event: 'DOWNLOAD_READY_NOTIIFCATION',
    title: 'Your document is ready',
    actionUrl: (id) => `/tender/detail/${id}`,
    document: 0,
  },
  {
    entity: 'TENDER_LISTING',
    event: 'TENDER_CHANGE_NOTIFICATION_EVENT',
    title: 'Several tenders that you follow have changed',
    actionUrl: () => '',
  },
];

/**
 * Takes the first description that isn't null or undefined, as the kinds of record keep theirs in
 * different fields.
 */
const subjectOf = ({ record }: Entry): string =>
  record.tenderDescription ?? record.aocDescription ?? record.workDescription ?? '';

/** Messages of the past weeks, the newest first; some hundred, so that there are pages. */
export const createSeededInbox = (catalogue: Catalogue, now: number): readonly InboxEntry[] => {
  const make = ({ entity, document = -1, ...kind }: Kind, index: number): InboxEntry => {
    // The default of -1 lets every record through. Place 0 needs a record with at least one
    // document, and place 1 one with at least two, so that the document named below exists.
    const entry = catalogue
      .sorted(entity, 'RELEVANCE', 'DESC')
      .filter(({ record }) => (record.documentCount ?? 0) > document)[index];
    // Contracts come third in each round, so their last number is 13 * 7 + 2 = 93, and the
    // catalogue needs at least 94 of them.
    if (!entry) throw new Error('The catalogue is too small for the inbox.');
    const isOld = index >= UNSEEN;
    // Number 0 is one hour old, number 1 eight hours, and number 97 is 680 hours, about four
    // weeks. The document's number counts from one, so place 1 of record X gives "doc-X-2".
    const item: NotificationItem = {
      dateCreated: now - (index * 7 + 1) * HOUR,
      notificationEvent: kind.event,
      title: kind.title,
      message: subjectOf(entry),
      isRead: isOld,
      meta: {
        actionUrl: kind.actionUrl(entry.id),
        downloadData: document < 0 ? undefined : `doc-${entry.id}-${document + 1}`,
      },
    };
    return { item, isSeen: isOld };
  };
  return Array.from({ length: ROUNDS }, (_, round) =>
    KINDS.map((kind, place) => make(kind, round * KINDS.length + place)),
  ).flat();
};
