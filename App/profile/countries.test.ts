/*
 * Holds the table of countries against its own rules and against the flags, which are looked up by
 * abbreviation.
 */
import { countryFlags } from '../ui/country/countryFlags';
import { ALL_COUNTRIES } from './countries';

const countryOf = (name: string) => ALL_COUNTRIES.find((country) => country.name === name);

test('every country stands in the table once, in the order of the names', () => {
  const names = ALL_COUNTRIES.map(({ name }) => name);
  expect(names).toHaveLength(228);
  // A repeated name would make the set shorter, and a misplaced one would differ from the sorted
  // copy. The order is by character code, so an underscore comes after the capitals.
  expect(names).toEqual([...new Set(names)].sort());
});

test('display names read as people write them', () => {
  expect(countryOf('BOSNIA_AND_HERZEGOVINA')?.displayName).toBe('Bosnia and Herzegovina');
  expect(countryOf('DR_CONGO')?.displayName).toBe('Congo, Dem. Rep. of (Zaire)');
});

test('only Kosovo has no flag', () => {
  const bare = ALL_COUNTRIES.filter(({ abbreviation = '' }) => !countryFlags[abbreviation]);
  expect(bare.map(({ name }) => name)).toEqual(['KOSOVO']);
  expect(Object.keys(countryFlags)).toHaveLength(249);
});
