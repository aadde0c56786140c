import { ALL_COUNTRIES } from '../../profile/countries';
import { countryList } from './countryList';

const shown = (text: string) =>
  countryList(ALL_COUNTRIES, text).map((entry) => entry.header ?? entry.country?.displayName);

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
  expect(all).toHaveLength(230);
});
