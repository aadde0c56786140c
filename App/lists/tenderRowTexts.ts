import { getCurrency } from '../search/amountTexts';
import { convertToUnit } from '../search/amountUnits';
import { getStartOfDayTimestamp } from '../search/dayTimes';
import {
  getClosingDate,
  getDateString,
  getLocationInfo,
  getPurchaserName,
  getSafeTextFromHtml,
  isExpiringInDays,
} from '../search/recordHelpers';
import type { ListRecord } from '../search/records';
import type { TenderMode } from '../search/tenderModes';

export interface TenderRowTexts {
  readonly title: string;
  readonly authority: string;
  readonly place: string;
  /** Empty where only the documents tell it. */
  readonly amount: string;
  readonly date: string;
  /** What the date means: how long the record stays open, or when its contract was made. */
  readonly dateNote: string;
  readonly isClosingSoon: boolean;
}

const DAY_MS = 86_400_000;
const SOON_DAYS = 7;

const titleOf = (record: ListRecord): string => {
  const html =
    record.translatedTenderDescription ||
    record.translatedAocDescription ||
    record.tenderDescription ||
    record.aocDescription ||
    record.workDescription ||
    record.tenderDetails ||
    '';
  return getSafeTextFromHtml(html).trim() || 'No description';
};

/** Abroad the country says more than the state. */
const placeOf = (record: ListRecord, mode: TenderMode): string => {
  const { city, state, country } = getLocationInfo(record);
  const isAbroad = mode === 'GLOBAL_TENDERS' || mode === 'GLOBAL_TENDERS_RESULTS';
  return [city, isAbroad ? country : state].filter(Boolean).join(', ');
};

const amountOf = (record: ListRecord, tenderMode: TenderMode): string => {
  const amount = record.contractAmount || record.value;
  if (typeof amount !== 'number' || !Number.isFinite(amount) || amount === 0) return '';
  return convertToUnit({ amount, scale: 1, tenderMode, currency: getCurrency(record) });
};

const dateNoteOf = (record: ListRecord, deadline: number | undefined, today: number): string => {
  if (deadline === undefined) return record.contractDate ? 'Contract date' : '';
  // A day in which the clock changes is an hour longer or shorter.
  const days = Math.round((getStartOfDayTimestamp(deadline) - today) / DAY_MS);
  if (days < 0) return 'Closed';
  if (days === 0) return 'Closes today';
  return days === 1 ? '1 day left' : `${days} days left`;
};

/** What a row of any list says. `today` is the start of the current day. */
export const tenderRowTexts = (
  record: ListRecord,
  tenderMode: TenderMode,
  today: number,
): TenderRowTexts => {
  const deadline = getClosingDate(record) ?? record.endDate;
  return {
    title: titleOf(record),
    authority: getPurchaserName(record) || record.contractorName || '',
    place: placeOf(record, tenderMode),
    amount: amountOf(record, tenderMode),
    date: getDateString(deadline ?? record.contractDate, ''),
    dateNote: dateNoteOf(record, deadline, today),
    isClosingSoon: isExpiringInDays(record, SOON_DAYS, today),
  };
};
