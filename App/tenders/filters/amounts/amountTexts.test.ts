/*
 * Checks the texts for amounts and for earnest money, which differ mainly at zero:
 * `getAmountString` treats it as no amount, `getEmdString` as a real one. Each table row is a
 * case, with `ALL_TENDERS` as the mode when it names none.
 */
import type { TenderMode } from '../../tenderModes';
import type { Bound } from '../filterTypes';
import { getAmountString, getEmdString } from './amountTexts';

interface Case {
  readonly amount?: Bound;
  readonly mode?: TenderMode;
  readonly currency?: string;
  readonly exact?: boolean;
  readonly fallback?: string;
  readonly text?: string;
}

// Decimals are cut, not rounded: 199,999 is 1.99999 Lac and reads 1.9. A global amount without a
// currency reads "USD" in units but "$" in full. Managed contracts show "-" even when a fallback
// is given.
test.each<Case>([
  { amount: 15_678_900, text: '₹ 1.5 Cr' },
  { amount: 199_999, mode: 'CONTRACTS', text: '₹ 1.9 Lac' },
  { amount: '2700000', mode: 'GLOBAL_TENDERS_RESULTS', currency: 'KES', text: 'KES 2.7 Mn' },
  { amount: 999, mode: 'GLOBAL_TENDERS', text: 'USD 999' },
  { amount: 15_678_900.129, exact: true, text: '₹ 1,56,78,900.13' },
  { amount: 2_500_000, currency: 'EUR', exact: true, text: 'EUR 25,00,000' },
  { amount: 2_500_000, mode: 'GLOBAL_TENDERS', exact: true, text: '$ 25,00,000' },
  { amount: 0, text: 'Refer document' },
  { amount: '0.0', exact: true, fallback: 'NA', text: 'NA' },
  { mode: 'MANAGE_CONTRACTS', fallback: 'NA', text: '-' },
  { amount: 'on request', exact: true, text: undefined },
])('the amount of %j', ({ amount, mode = 'ALL_TENDERS', currency, exact, fallback, text }) => {
  expect(getAmountString(amount, mode, currency, exact, fallback)).toBe(text);
});

// Zero takes the thousands unit in Indian modes, hence "₹ 0 K", but no unit in global ones or in
// full.
test.each<Case>([
  { amount: 0, text: '₹ 0 K' },
  { amount: 0, exact: true, text: '₹ 0' },
  { amount: 0, mode: 'GLOBAL_TENDERS', text: 'USD 0' },
  { amount: 150_000, currency: 'INR', exact: true, text: '₹ 1,50,000' },
  { amount: 5, mode: 'GLOBAL_TENDERS_RESULTS', currency: 'EUR', exact: true, text: 'EUR 5' },
  { exact: true, text: 'Refer document' },
  { amount: 'nil', text: 'Refer document' },
])('the earnest money of %j', ({ amount, mode = 'ALL_TENDERS', currency, exact, text }) => {
  expect(getEmdString(amount, mode, currency, exact)).toBe(text);
});
