/*
 * Checks how an amount gets its unit, how many decimals it keeps and how its digits are grouped.
 * Units cut decimals off, while `format` rounds them half up.
 */
import { convertToUnit, format, getUnitAndNumberMap, numberWithCommas } from './amountUnits';

// 99,999 is 99.999 K and is cut to 99.99, so it can't read as 100 K just below the next unit. An
// empty amount leaves the sign and a blank.
test.each([
  [0, 'ALL_TENDERS', undefined, 2, '₹ 0 K'],
  [999, 'ALL_TENDERS', 'INR', 2, '₹ 999'],
  [1_000, 'CONTRACTS', undefined, 2, '₹ 1 K'],
  [99_999, 'ALL_TENDERS', undefined, 2, '₹ 99.99 K'],
  [99_999, 'ALL_TENDERS', undefined, 1, '₹ 99.9 K'],
  [100_000, 'ALL_TENDERS', undefined, 2, '₹ 1 Lac'],
  ['15678900', 'TENDERS_RESULTS', undefined, 1, '₹ 1.5 Cr'],
  [114_000, 'ALL_TENDERS', 'NPR', 2, 'NPR 1.14 Lac'],
  [0, 'GLOBAL_TENDERS', undefined, 2, 'USD 0'],
  [999_999, 'GLOBAL_TENDERS', undefined, 2, 'USD 999.99 K'],
  [2_500_000_000, 'GLOBAL_TENDERS_RESULTS', 'EUR', 2, 'EUR 2.5 Bn'],
  [1_500_000_000_000, 'GLOBAL_TENDERS', undefined, 2, 'USD 1.5 Tn'],
  ['', 'ALL_TENDERS', undefined, 2, '₹ '],
] as const)(
  '%s in %s with currency %s and %s decimals reads "%s"',
  (amount, tenderMode, currency, scale, text) => {
    expect(convertToUnit({ amount, tenderMode, currency, scale })).toBe(text);
  },
);

test('an amount that is sent on keeps all its decimals', () => {
  const amount = 123_456;
  expect(getUnitAndNumberMap({ amount }).number).toBe(1.23);
  expect(getUnitAndNumberMap({ amount, isScaleDown: false }).number).toBe(1.23456);
});

// A blank converts to 0 in JavaScript, so it has to be refused before the conversion.
test.each(['12a', ' ', Number.NaN])('%p is refused as an amount', (amount) => {
  expect(() => getUnitAndNumberMap({ amount })).toThrow('Should be a valid number');
});

// 1.005 rounds up to 1.01 because the decimal keeps it as written; its binary value lies slightly
// below. Decimals are not padded: 12.5 stays 12.5.
test.each([
  [1_234_567.891, '12,34,567.89'],
  [-1_234_567, '-12,34,567'],
  [123, '123'],
  [1_000, '1,000'],
  [100_000, '1,00,000'],
  [12.5, '12.5'],
  [1.005, '1.01'],
  ['see the documents', 'see the documents'],
])('%s is grouped as %s', (amount, text) => {
  expect(format(amount)).toBe(text);
});

test('no amount is not turned into a text', () => {
  expect(numberWithCommas('')).toBe('');
  expect(numberWithCommas(undefined)).toBeUndefined();
});
