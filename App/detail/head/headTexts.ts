/*
 * Turns a record into what the head of a detail page tells: a title, a row of facts and the counts
 * of visits. Separate builders for tenders, results and contracts return their facts in the order
 * in which they are shown. An amount is first formatted, may get its worth in dollars appended,
 * and then goes through amountFact, which replaces a missing text by a link to the documents or by
 * "NA". The current time comes in from the caller, so the same input gives the same tones.
 */
import type { Count } from '../../lists/rows/CountsLine';
import { ESTIMATED_AMOUNT, usdOf, visitCounts } from '../../lists/rows/cardTexts';
import { getAmountString, getCurrency } from '../../tenders/filters/amounts/amountTexts';
import type { ListRecord } from '../../tenders/records/listRecords';
import { lineOfText } from '../../tenders/records/markupTexts';
import {
  getBidAwardContractPeriodString,
  getClosingDate,
  getDateString,
  getPurchaserName,
  getUpdatedFiledsMap,
  isCancelled,
  isExpired,
  isExpiringInDays,
} from '../../tenders/records/recordHelpers';
import {
  isGlobalTenderResultsMode,
  isIndianTendersMode,
  type TenderMode,
} from '../../tenders/tenderModes';
import { amountFact } from '../frame/amountFact';
import type { PageActions } from '../frame/boxProps';
import type { DetailFact } from '../frame/Facts';
import { fold } from '../frame/foldText';

const TITLE_LENGTH = 100;

/**
 * Only a null or undefined field passes the turn to the next one; an empty tenderDescription ends
 * the search and gives an empty subject.
 */
const subjectOf = (record: ListRecord): string =>
  lineOfText(record.tenderDescription ?? record.aocDescription ?? record.workDescription ?? '');

/** A record without an authority is known by what it says. */
export const titleOf = (record: ListRecord): string =>
  getPurchaserName(record) || record.contractorName || fold(subjectOf(record), TITLE_LENGTH);

/** The title already is all that the record says of its subject. */
export const isToldByTitle = (record: ListRecord): boolean =>
  titleOf(record) === subjectOf(record) &&
  !record.translatedTenderDescription &&
  !record.translatedAocDescription;

/**
 * A deadline 6 days ahead is urgent, one 8 days ahead is merely open.
 */
const SOON_DAYS = 7;
const ESTIMATED_DATE = 'This is an estimated opening date, exact date may vary.';
const ESTIMATED_CONTRACT_DATE = 'This is an estimated contract date, exact date may vary.';

/** What the facts at the head of a page depend on. */
interface HeadContext {
  readonly tenderMode: TenderMode;
  readonly page: Pick<PageActions, 'showDocuments'>;
  /**
   * In milliseconds, like the dates of a record.
   */
  readonly now: number;
}

/** A missing date is shown as every missing value. */
const dateOf = (date?: number): string => getDateString(date, '');

/** What is over is no cause for alarm. */
const toneOf = (record: ListRecord, now: number): DetailFact['tone'] =>
  isExpired(record, now) || isCancelled(record) ? 'plain' : 'open';

/**
 * The last argument asks for the amount in full: 2,700,000 dollars become "USD 27,00,000" and not
 * "USD 2.7 Mn".
 */
const exactAmount = (amount: number | undefined, tenderMode: TenderMode, currency?: string) =>
  getAmountString(amount, tenderMode, currency, true);

/** Dollars stand beside the amounts in other currencies. */
const inDollars = (text?: string): string => (text ? ` (${text.replaceAll(' ', '\u00a0')})` : '');

/**
 * 2,500,000 euros worth 2,700,000 dollars give "EUR 25,00,000 (USD 27,00,000)" in a global mode.
 * The spaces inside the brackets don't break, so the dollars stay together when the line wraps.
 */
const tenderAmount = (record: ListRecord, tenderMode: TenderMode): string | undefined => {
  const { value, valueInUsd } = record;
  const currency = getCurrency(record);
  const amount = exactAmount(value, tenderMode, currency);
  // Dollars would only repeat an amount that is in USD already, and Indian modes go without them
  // even when the record has valueInUsd.
  const hasDollars = valueInUsd && currency !== 'USD' && !isIndianTendersMode(tenderMode);
  // Without a value there is nothing to set the dollars beside, so what the formatter made of it
  // goes on alone to amountFact.
  return value && hasDollars
    ? amount + inDollars(exactAmount(valueInUsd, tenderMode, 'USD'))
    : amount;
};

/**
 * A date that is missing or 0 yields no fact at all, unlike the opening and closing dates, which
 * then show a dash.
 */
const auctionFacts = (record: ListRecord, updated: ReturnType<typeof getUpdatedFiledsMap>) =>
  (['auctionStartDate', 'auctionEndDate'] as const).flatMap((field): readonly DetailFact[] =>
    record[field]
      ? [
          {
            title: field === 'auctionStartDate' ? 'Auction Start Date' : 'Auction End Date',
            value: dateOf(record[field]),
            tone: 'open',
            isUpdated: Object.hasOwn(updated, field),
          },
        ]
      : [],
  );

/** When a tender opens and closes, and what it is worth. */
export const tenderHeadFacts = (
  record: ListRecord,
  { tenderMode, page, now }: HeadContext,
): readonly DetailFact[] => {
  // Keyed by the names of the changed fields, so only the presence of a key matters below.
  const updated = getUpdatedFiledsMap(record);
  const isOff = isCancelled(record);
  const isSoon = isExpiringInDays(record, SOON_DAYS, now);
  // The tone for dates without an alarm of their own. For a cancelled tender it is plain, while
  // its closing date turns urgent and reads "Cancelled".
  const tone = toneOf(record, now);
  // The amount is wide, so the two dates share the first line and the auction dates follow on a
  // line below it. Spreading amountFact brings the value and, where the documents must be asked,
  // the onPress that makes it a link.
  return [
    {
      title: 'Opening Date',
      value: dateOf(record.postingDate),
      tone,
      estimate: record.estimatedPostingDatePresent ? ESTIMATED_DATE : undefined,
    },
    {
      title: 'Closing Date',
      value: isOff ? 'Cancelled' : dateOf(getClosingDate(record)),
      tone: isOff || isSoon ? 'urgent' : tone,
      isUpdated: Object.hasOwn(updated, 'bidDeadline'),
      estimate: record.estimatedBidDeadlineDatePresent ? ESTIMATED_DATE : undefined,
    },
    {
      title: 'Tender Amount',
      ...amountFact(tenderAmount(record, tenderMode), record, page),
      tone: 'amount',
      isWide: true,
      isUpdated: Object.hasOwn(updated, 'value'),
      estimate: record.estimatedValuePresent ? ESTIMATED_AMOUNT : undefined,
    },
    ...auctionFacts(record, updated),
  ];
};

const contractAmount = (record: ListRecord, tenderMode: TenderMode): string | undefined => {
  // A contractAmount of 0 counts as missing too, and the tender's value takes its place. The
  // dollars fall back in the same way, but on their own.
  const amount = record.contractAmount || record.value;
  const dollars = record.contractAmountInUsd || record.valueInUsd;
  const currency = getCurrency(record);
  const text = exactAmount(amount, tenderMode, currency);
  // The dollars are rounded here, since getAmountString isn't asked for the exact form: 2,500,000
  // euros read "EUR 25,00,000 (USD 2.7 Mn)". Other modes show the contract's own currency alone.
  return amount && isGlobalTenderResultsMode(tenderMode) && currency !== 'USD'
    ? text + inDollars(getAmountString(dollars, tenderMode, 'USD'))
    : text;
};

/** When a contract was awarded, for how long and for how much. */
export const resultHeadFacts = (
  record: ListRecord,
  { tenderMode, page, now }: HeadContext,
): readonly DetailFact[] => {
  const updated = getUpdatedFiledsMap(record);
  const tone = toneOf(record, now);
  // A period of 1 reads "1 Day". One that is undefined gets the plain tone, whatever the state of
  // the record.
  return [
    {
      title: 'Contract Date',
      value: dateOf(record.contractDate),
      tone,
      estimate: record.estimatedContractDatePresent ? ESTIMATED_CONTRACT_DATE : undefined,
    },
    {
      title: 'Contract Period',
      value: getBidAwardContractPeriodString(record),
      tone: record.contractPeriod === undefined ? 'plain' : tone,
      isUpdated: Object.hasOwn(updated, 'bidDeadline'),
    },
    {
      title: 'Contract Amount',
      ...amountFact(contractAmount(record, tenderMode), record, page),
      tone: 'amount',
      isWide: true,
      isUpdated: Object.hasOwn(updated, 'value'),
      estimate: record.estimatedValuePresent ? ESTIMATED_AMOUNT : undefined,
    },
  ];
};

/** What a business offers to others. */
export const contractHeadFacts = (
  record: ListRecord,
  { tenderMode, page, now }: HeadContext,
): readonly DetailFact[] => {
  const tone = toneOf(record, now);
  // Renamed because contractAmount is also the function above, which this builder doesn't use:
  // here there is no fallback to the record's value.
  const { contractAmount: worth } = record;
  // A worth of 0 stays undefined, so that amountFact offers the documents or "NA" instead of a
  // zero. The dollars are appended only to an amount that exists, and the empty string keeps
  // "undefined" out of the text when there are none.
  const amount = worth ? exactAmount(worth, tenderMode, getCurrency(record)) : undefined;
  return [
    { title: 'Opening Date', value: dateOf(record.startDate), tone },
    { title: 'Closing Date', value: dateOf(record.endDate), tone },
    {
      title: 'Contract Amount',
      ...amountFact(amount && amount + (usdOf(record, 'GLOBAL_TENDERS') ?? ''), record, page),
      tone: 'amount',
      isWide: true,
    },
  ];
};

/** How many others have looked at a tender; nothing where nobody has. */
export const popularityOf = (record: ListRecord): readonly Count[] => {
  const [views, downloads] = visitCounts(record, 'Downloaded');
  // Both counts must be there to go on; a record with a viewCount of 0 and nothing else ends here.
  if (!views || !downloads) return [];
  // Downloads are told only for a record that lists documents, however many were counted.
  return record.documents?.length ? [views, downloads] : [views];
};
