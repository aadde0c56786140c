/*
 * Pins the short text of sample amounts: 199_999 is cut to 1.9 Lac and not rounded up, zero gives
 * null, and a blank currency, being truthy, keeps the USD default out.
 */
import type { TenderMode } from '../../tenderModes';
import { numDifferentiation } from './numDifferentiation';

test.each<[number, TenderMode, string | undefined, string | null]>([
  [25_000_000, 'ALL_TENDERS', undefined, '₹ 2.5 Cr'],
  [199_999, 'ALL_TENDERS', undefined, '₹ 1.9 Lac'],
  [999, 'ALL_TENDERS', undefined, '₹ 999'],
  [1234, 'GLOBAL_TENDERS', ' ', '1.2 K'],
  [2_300_000, 'GLOBAL_TENDERS', 'KES', 'KES 2.3 Million'],
  [5_000_000, 'GLOBAL_TENDERS', undefined, 'USD 5 Million'],
  [0, 'GLOBAL_TENDERS', undefined, null],
])('%d in %s is short for people', (amount, mode, currency, text) => {
  expect(numDifferentiation(amount, mode, currency)).toBe(text);
});
