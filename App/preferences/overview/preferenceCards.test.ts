/*
 * Checks the pure functions behind the cards: which chips a record gives, when a kind counts as
 * blank, and what is left of a record without the crossed-out chips. Records, states and removals
 * are plain objects, so neither a store nor a screen is needed.
 */
import { PREFERENCES_MAP } from '../preferenceKinds';
import { chipsOf, isBlank, withoutRemoved, withRemoval } from './preferenceCards';

const { LOCATION, TENDER_AMOUNT, AUTHORITY } = PREFERENCES_MAP;

// A range from 0 to 0 has no chip but isn't blank, unlike a missing one. One bound above 0 is
// enough for a chip that shows both.
test.each([
  [{}, true, []],
  [{ value: { first: 0, second: 0 } }, false, []],
  [{ value: { first: 0, second: 99_999 } }, false, ['₹ 0 K - ₹ 99.99 K']],
  [{ value: { first: 5000, second: 20_000_000 } }, false, ['₹ 5 K - ₹ 2 Cr']],
])('the amounts of %j: blank %s, chips %j', (preference, blank, texts) => {
  expect(isBlank(TENDER_AMOUNT, preference)).toBe(blank);
  expect(chipsOf(TENDER_AMOUNT, preference).map(({ text }) => text)).toEqual(texts);
});

test('names in capitals are shown as people write them, abbreviations stay', () => {
  const shown = chipsOf(AUTHORITY, { authorities: ['PUBLIC WORKS', 'NHAI', 'Jal Board of UP'] });
  expect(shown.map(({ text }) => text)).toEqual(['Public Works', 'NHAI', 'Jal Board of UP']);
});

test('states are shown by their names, also before the list of them has come', () => {
  const preference = { locations: ['JAMMU_AND_KASHMIR', 'SAS Nagar', 'MAHARASHTRA'] };
  const states = [{ name: 'JAMMU_AND_KASHMIR', displayName: 'Jammu and Kashmir' }];
  expect(chipsOf(LOCATION, preference, states)).toEqual([
    { name: 'JAMMU_AND_KASHMIR', text: 'Jammu and Kashmir' },
    { name: 'SAS Nagar', text: 'SAS Nagar' },
    { name: 'MAHARASHTRA', text: 'Maharashtra' },
  ]);
  expect(chipsOf(LOCATION, preference).map(({ text }) => text)).toEqual([
    'Jammu And Kashmir',
    'SAS Nagar',
    'Maharashtra',
  ]);
});

// The removal '1 - 2' names a range by its bounds, so it leaves the newer 1 to 3 alone. toBe asks
// for the same object, by which the hook tells that nothing changed.
test('what is crossed out goes from the record, also from a newer one; nothing else changes it', () => {
  const removals = withRemoval(withRemoval({}, 'keywords', 'dam'), 'value', '1 - 2');
  const stored = { keywords: ['road', 'dam'], value: { first: 1, second: 2 }, plan: 'x' };
  expect(withoutRemoved(stored, removals)).toEqual({ keywords: ['road'], value: null, plan: 'x' });
  const newer = { keywords: ['road'], value: { first: 1, second: 3 } };
  expect(withoutRemoved(newer, removals)).toBe(newer);
});
