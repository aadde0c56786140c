import Decimal from 'decimal.js-light';
import type { BoqItem } from '../../tenders/records/recordParts';

/** Of all lines, the hidden ones too. Summed in decimals, so that no binary noise adds up. */
export const totalOf = (lines: readonly BoqItem[]): number =>
  lines.reduce((sum, { amount = 0 }) => sum.plus(amount), new Decimal(0)).toNumber();

const PERCENTAGE = /^[+-]?(\d+\.?\d*|\.\d+)$/;

/** What was typed as a number; nothing while it doesn't read as one yet. */
export const readPercentage = (text: string): number | undefined => {
  const typed = text.trim();
  if (typed === '') return 0;
  return PERCENTAGE.test(typed) ? Number(typed) : undefined;
};

/** The bid of somebody who quotes so many per cent above the total, or below it. */
export const estimateBid = (total: number, percentage: number): number =>
  new Decimal(total).times(new Decimal(percentage).div(100).plus(1)).toNumber();
