/*
 * Turns the amounts of tenders and contracts into texts, either cut down to a unit or written in
 * full. Both main functions sort out missing amounts and texts that are no number before they
 * format, because `convertToUnit` throws on the latter. They differ at zero, which only
 * `getEmdString` shows as an amount; the tender fee and the document cost follow it.
 */
import type { ListRecord } from '../../records/listRecords';
import { isGlobalMode, isManageContractMode, type TenderMode } from '../../tenderModes';
import type { Bound } from '../filterTypes';
import { convertToUnit, currencySign, format, isAmount } from './amountUnits';

type Amount = Bound | null | undefined;
type Currency = string | null | undefined;

const REFER_DOCUMENT = 'Refer document';

const isEmpty = (amount: Amount): amount is '' | null | undefined =>
  amount === undefined || amount === null || amount === '';

/**
 * The type of null is "object" too, so the "?." keeps a null currency from throwing.
 */
export const getCurrency = ({ currency }: Pick<ListRecord, 'currency'>): string | undefined =>
  typeof currency === 'object' ? currency?.currency : currency;

/** For example "₹ 1.5 Cr". */
const inUnits = (amount: Bound, tenderMode?: TenderMode, currency?: Currency): string =>
  convertToUnit({ amount, scale: 1, tenderMode, currency });

/**
 * A tender's or contract's amount. `exact` writes it in full, else it is cut to one decimal of its
 * unit. What is no number gives no text.
 */
export const getAmountString = (
  amount: Amount,
  tenderMode?: TenderMode,
  currency?: Currency,
  exact = false,
  fallback = REFER_DOCUMENT,
): string | undefined => {
  // Comparing as a number also catches "0.0" and a text of blanks, which converts to 0.
  if (isEmpty(amount) || Number(amount) === 0) {
    // For managed contracts the caller's `fallback` has no effect.
    return isManageContractMode(tenderMode) ? '-' : fallback;
  }
  // Needed before `inUnits`, which would throw on a text such as "on request".
  if (!isAmount(amount)) return undefined;
  if (!exact) return inUnits(amount, tenderMode, currency);
  // `currencySign` would give "USD" for a global amount without a currency; in full it is "$".
  const sign = isGlobalMode(tenderMode) ? currency || '$' : currencySign(tenderMode, currency);
  return `${sign} ${format(amount)}`;
};

/** Earnest money, where 0 is an amount too: none has to be paid. */
export const getEmdString = (
  amount: Amount,
  tenderMode?: TenderMode,
  currency?: Currency,
  exact = false,
  fallback = REFER_DOCUMENT,
): string => {
  // No test for zero here: 0 goes on and reads "₹ 0 K", or "₹ 0" in full.
  if (isEmpty(amount) || !isAmount(amount)) return fallback;
  return exact
    ? `${currencySign(tenderMode, currency)} ${format(amount)}`
    : inUnits(amount, tenderMode, currency);
};

/**
 * The options of `getEmdString` after the amount, in its order. Those left out take its defaults.
 */
type OfRecord = [tenderMode?: TenderMode, currency?: Currency, exact?: boolean, fallback?: string];

export const getTenderFeeString = (record: ListRecord, ...options: OfRecord): string =>
  getEmdString(record.tenderFee, ...options);

export const getDocumentCostString = (record: ListRecord, ...options: OfRecord): string =>
  getEmdString(record.documentCost, ...options);
