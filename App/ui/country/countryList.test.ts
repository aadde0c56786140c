/*
 * Checks the search and the order of sections against the app's own country records, so a change
 * to that data can alter the expected names and counts as well. Each entry is reduced to its
 * header or display name, which lets one array show both.
 */
import { ALL_COUNTRIES } from '../../profile/countries';
import { countryList, withOwn } from './countryList';

const shown = (text: string) =>
  countryList(ALL_COUNTRIES, text).map((entry) => entry.header ?? entry.country?.displayName);

// "91" may stand anywhere in a dialling code, so 591, 291 and 691 match beside India's; with the
// plus only India's is left.
test.each([
  [
    'IND',
    [
      'Popular Countries',
      'India',
      'Other Countries',
      'British Indian Ocean Territory',
      'Indonesia',
    ],
  ],
  ['91', ['Popular Countries', 'India', 'Other Countries', 'Bolivia', 'Eritrea', 'Micronesia']],
  ['+91', ['Popular Countries', 'India']],
  ['congo', ['Other Countries', 'Congo', 'Congo, Dem. Rep. of (Zaire)']],
  ['nowhere', []],
])('%s', (text, entries) => {
  expect(shown(text)).toEqual(entries);
});

test('without a search every country is there, the popular ones first', () => {
  const all = shown('');
  expect(all.slice(0, 9)).toEqual([
    'Popular Countries',
    'Canada',
    'France',
    'Germany',
    'India',
    'Philippines',
    'Poland',
    'Spain',
    'Other Countries',
  ]);
  // Counts both headers, so 228 countries are shown.
  expect(all).toHaveLength(230);
});

test('who is in a country that the list lacks finds it first among the others', () => {
  const [own = {}, ...offered] = ALL_COUNTRIES;
  // toBe asks for the very same array, not an equal copy.
  expect(withOwn(ALL_COUNTRIES, own)).toBe(ALL_COUNTRIES);
  expect(withOwn(offered, {})).toBe(offered);
  expect(withOwn(offered, { name: 'India' })).toBe(offered);
  const { displayName, name } = own;
  // The popular header and its seven countries fill places 0 to 7. The record is passed without a
  // tag; withOwn supplies "OTHER", without which neither section would take it.
  const [header, first] = countryList(withOwn(offered, { displayName, name }), '').slice(8);
  expect([header?.header, first?.country?.name]).toEqual(['Other Countries', name]);
});
