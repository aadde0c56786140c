import { isGlobalTendersMode, type TenderMode } from '../../tenderModes';

const INDIAN = [
  [10_000_000, 'Cr'],
  [100_000, 'Lac'],
  [1000, 'K'],
] as const;

const GLOBAL = [
  [1_000_000_000_000, 'Trillion'],
  [1_000_000_000, 'Billion'],
  [1_000_000, 'Million'],
  [1000, 'K'],
] as const;

/**
 * The short form of an amount where there is little room, cut to one decimal. A blank as currency
 * gives a bare count. An amount that is being typed may be small, and stays as it is then.
 * Nothing stands for no amount.
 */
export const numDifferentiation = (
  amount: number | string | null | undefined,
  tenderMode: TenderMode,
  currency?: string,
): string | null => {
  if (!amount) return null;
  const isGlobal = isGlobalTendersMode(tenderMode);
  const number = Number(amount);
  const [unit, name] = (isGlobal ? GLOBAL : INDIAN).find(([from]) => number >= from) ?? [];
  const short = unit ? `${Math.floor(number / (unit / 10)) / 10} ${name}` : amount;
  return `${isGlobal ? currency || 'USD' : '₹'} ${short}`.trim();
};
