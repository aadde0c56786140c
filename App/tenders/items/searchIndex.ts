import { isPersonalKind, type ListKind } from '../../core/listKinds';
import {
  deleteAllItems,
  indexItems,
  type SearchIndexItem,
} from '../../platform/services/phoneSearch';
import type { ListRecord } from '../records/listRecords';
import { lineOfText } from '../records/markupTexts';
import { isBidAward, isContract } from '../records/recordHelpers';

let lastJob: Promise<void> = Promise.resolve();

/** One change of the index at a time, in the order asked for. A failed one stops no other. */
const enqueue = (job: () => Promise<void>): void => {
  lastJob = lastJob.then(job).catch(() => {
    // The index is a convenience, filled anew as lists are fetched.
  });
};

const toItem = (row: ListRecord, domain: ListKind): SearchIndexItem => ({
  title: row.displayPurchaserName ?? '',
  contentDescription: lineOfText(row.tenderDetails ?? ''),
  // A tap on the item opens this id in this tender mode.
  uniqueIdentifier: isBidAward(row)
    ? `${row.bidAwardId}@TENDERS_RESULTS`
    : `${row.tenderId}@ALL_TENDERS`,
  domain,
});

const canBeOpened = (row: ListRecord): boolean =>
  isBidAward(row) || (!isContract(row) && Boolean(row.tenderId));

export const addTenders = (rows: readonly ListRecord[], domain: ListKind): void =>
  enqueue(() => indexItems(rows.filter(canBeOpened).map((row) => toItem(row, domain))));

/** Adds a page of a list, if the list is one of the user's own. */
export const addViewedAndSavedTenders = (rows: readonly ListRecord[], kind: ListKind): void => {
  if (isPersonalKind(kind)) addTenders(rows, kind);
};

export const removeAllTenders = (): void => enqueue(deleteAllItems);
