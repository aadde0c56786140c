/*
 * Picks the main facts of a record by its kind: bid award, contract or, failing both, tender. Each
 * kind lists its title and value pairs and passes them through one helper that drops the pairs
 * without a value, so callers get only rows with something to show. The location comes first for
 * all three.
 */
import { getAmountString, getCurrency, getEmdString } from '../../search/filters/amountTexts';
import type { ListRecord } from '../../search/records/listRecords';
import {
  getBidAwardContractPeriodString,
  getClosingDate,
  getDateString,
  getLocationString,
  isBidAward,
  isContract,
} from '../../search/records/recordHelpers';
import type { TenderResultRecord } from '../../search/records/recordParts';
import type { TenderMode } from '../../search/tenderModes';
import type { DetailFact } from '../frame/Facts';

/** A fact without a value says nothing, so it is left out. */
const factsOf = (
  ...facts: readonly (readonly [title: string, value?: string])[]
): readonly DetailFact[] => facts.flatMap(([title, value]) => (value ? [{ title, value }] : []));

const dateOf = (date?: number): string => getDateString(date, '');

/** What was awarded. */
export const resultFacts = (
  { contractAmount, contractDate, contractPeriod }: TenderResultRecord,
  mode: TenderMode,
  currency?: string,
): readonly DetailFact[] =>
  factsOf(
    ['Contract Amount', getAmountString(contractAmount, mode, currency, true, '')],
    ['Contract Date', dateOf(contractDate)],
    [
      'Contract Period',
      contractPeriod ? getBidAwardContractPeriodString({ contractPeriod }) : undefined,
    ],
  );

/**
 * Contracts take their dates straight from startDate and endDate, while tenders use postingDate
 * and getClosingDate.
 */
const contractFacts = (record: ListRecord, mode: TenderMode): readonly DetailFact[] =>
  factsOf(
    ['Contract Amount', getAmountString(record.contractAmount, mode, getCurrency(record), true)],
    ['Opening Date', dateOf(record.startDate)],
    ['Closing Date', dateOf(record.endDate)],
  );

/**
 * Tender Amount and EMD share one currency lookup, so both are written in the same currency.
 */
const tenderFacts = (record: ListRecord, mode: TenderMode): readonly DetailFact[] => {
  const currency = getCurrency(record);
  return factsOf(
    ['Tender Amount', getAmountString(record.value, mode, currency, true)],
    ['EMD', getEmdString(record.emd, mode, currency, true)],
    ['Opening Date', dateOf(record.postingDate)],
    ['Closing Date', dateOf(getClosingDate(record))],
    ['Tender ID', record.sourceTenderId],
  );
};

/** The main facts of any record, in the order in which they are read. */
export const detailFacts = (record: ListRecord, mode: TenderMode): readonly DetailFact[] => {
  // Going through factsOf makes this an empty list when there is no location, so the spreads below
  // need no check.
  const place = factsOf(['Location', getLocationString(record, mode)]);
  // The award check comes first, so a record that passed both checks would be shown as an award.
  if (isBidAward(record)) return [...place, ...resultFacts(record, mode, getCurrency(record))];
  // Both builders take the same arguments, so the choice is made between the functions and the
  // call is written once.
  return [...place, ...(isContract(record) ? contractFacts : tenderFacts)(record, mode)];
};
