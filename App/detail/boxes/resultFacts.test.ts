/*
 * Compares the values alone, so the order of date, period and amount is checked along with the
 * text of each.
 */
import { resultFacts } from './resultFacts';

test.each([
  ['only stages', {}, ['-', 'Not Specified', 'Refer document']],
  ['a period in days', { contractPeriod: 30 }, ['-', '30 Days', 'Refer document']],
  [
    'a period that is a date',
    { contractPeriod: Date.UTC(2026, 2, 5, 9), contractAmount: 12_345_678 },
    ['-', '05 Mar 2026', '₹ 1.2 Cr'],
  ],
])('%s', (_, result, values) => {
  expect(resultFacts(result).map(({ value }) => value)).toEqual(values);
});
