/*
 * Checks `validateRange` with one table for amounts, dates and a filter that has no validator,
 * whose errors are an empty object.
 */
import type { FilterKey } from './filterTypes';
import { validateRange } from './filterValidation';

const ABOVE = 'From value must not be greater than To value';
const LATER = 'From value must not be greater than to value';
const FINE = { first: '', second: '' };

// 5 Lac is less than 2 Crore, which is 200 Lac, though 5 is more than 2. 1.1 Lac equals 110
// Thousand and must pass; plain floating-point multiplication would make it slightly more.
test.each([
  ['VALUE', 5, 'Lac', 2, 'Crore', FINE],
  ['VALUE', 5, 'Crore', 50, 'Lac', { first: ABOVE, second: ABOVE }],
  ['EMD', 1.1, 'Lac', 110, 'Thousand', FINE],
  ['EMD', '12a', 'Lac', 1, 'Lac', { first: 'Please enter numeric values only' }],
  ['CONTRACT_VALUE', 5, 'Crore', '', 'NoUnit', FINE],
  ['BID_DEADLINE', 2, undefined, 1, undefined, { first: LATER }],
  ['BID_DEADLINE', 2, undefined, '', undefined, FINE],
  ['DATE_CHANGED', 2, undefined, 1, undefined, {}],
] as const satisfies readonly (readonly [FilterKey, ...unknown[]])[])(
  '%s from %s %s to %s %s',
  (key, first, firstUnit, second, secondUnit, errors) => {
    const result = validateRange(key, { first, second }, { firstUnit, secondUnit });
    expect(result.errors).toEqual(errors);
    expect(result.isError).toBe(Object.values(errors).some(Boolean));
  },
);
