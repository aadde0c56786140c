/*
 * Mails one record, or the records of a list, to the signed-in account and answers with what
 * mailTo gives back. A single record brings along the notes that the account has made on it. A
 * list is not sent by the caller: its request is read and searched here, and each record found
 * becomes one line.
 */
import { type Context, Hono } from 'hono';
import type { ListRecord } from '../../App/tenders/records/listRecords';
import type { TenderEntityKey } from '../../App/tenders/tenderModes';
import { type Env, signedIn } from '../accounts/session';
import type { Catalogue } from '../data/catalogue';
import { writeDate } from '../data/entries';
import { CONTRACTS, RESULTS, TENDERS } from '../lists/entities';
import { readListRequest } from '../lists/listRequest';
import type { ListSearch, OwnContract } from '../lists/search';
import { mailTo, type Say } from '../mail';
import { readBody, refuse, succeed } from '../replies';

/**
 * Writes a record as one line without its HTML tags: "<b>Road</b> work" of purchaser PWD becomes
 * "Road work (PWD)", with the date after the purchaser if there is one.
 */
const describe = (record: ListRecord | OwnContract): string => {
  // Records of different kinds keep their date in different fields; the first one present is used.
  const closing = record.bidDeadLine ?? record.contractDate ?? record.endDate;
  const title = record.tenderDescription ?? record.workDescription ?? '';
  const date = closing === undefined ? '' : `, ${writeDate(closing)}`;
  return `${title.replace(/<[^>]*>/g, '')} (${record.purchaserName ?? record.companyName}${date})`;
};

/** Sends records and lists to the address of the account. */
export const emailRoutes = (
  catalogue: Catalogue,
  search: ListSearch,
  say: Say,
  now: () => number,
): Hono<Env> => {
  const emailOne = async (c: Context<Env>) => {
    const account = signedIn(c);
    const id = String((await readBody(c)).tenderId);
    const { record } = catalogue.find(id) ?? refuse(404, 'This record is no longer available.');
    // Takes the id out of the note so that it isn't listed as a line of its own. Without a note
    // the mail holds just the record.
    const { tenderId: _, ...note } = account.notes.get(id) ?? {};
    const notes = Object.entries(note).map(([field, text]) => `${field}: ${text}`);
    const email = mailTo(account, say, 'Tender details', [describe(record), ...notes]);
    return succeed(c, { email });
  };

  const emailList = (entities: readonly TenderEntityKey[]) => async (c: Context<Env>) => {
    const account = signedIn(c);
    const request = readListRequest(await readBody(c), entities, false, now());
    const { content, totalElements } = search(request, account).tenderData;
    const records = content ?? [];
    // The first number is what this mail holds, the second what the search counts in total, as in
    // "20 of 134 records".
    const subject = `${records.length} of ${totalElements} records`;
    return succeed(c, { email: mailTo(account, say, subject, records.map(describe)) });
  };

  return new Hono<Env>()
    .post('/api/tender-listings/v2/email', emailOne)
    .post('/api/bid-awards/v2/email', emailOne)
    .post('/api/tender-listings/v2/multiple-email', emailList([...TENDERS, ...CONTRACTS]))
    .post('/api/bid-awards/v2/multiple-email', emailList(RESULTS));
};
