/*
 * Pins down the wording and choices of the home screen's tab helpers by calling them with plain
 * values, without a store or a rendered screen. Titles are built from the kinds that each mode
 * really offers, so a change to either those kinds or their names shows up here.
 */
import { homeKinds } from '../tenders/lists/homeKinds';
import type { TenderMode } from '../tenders/tenderModes';
import { countedRecords, getTabTitle, getYearList, modeTabs } from './homeTabs';

const titles = (mode: TenderMode) => homeKinds(mode).map((kind) => getTabTitle(mode, kind));

test('a mode offers the lists that it has, by their names', () => {
  expect(titles('ALL_TENDERS')).toEqual(['Active', 'Archived', 'Followed']);
  expect(titles('TENDERS_RESULTS')).toEqual(['All', 'Followed']);
  expect(titles('MANAGE_CONTRACTS')).toEqual(['All']);
  // Global results keep "Active", because only the mode for Indian results and one's own contracts
  // rename the first tab to "All".
  expect(titles('GLOBAL_TENDERS_RESULTS')).toEqual(['Active', 'Followed']);
});

test.each([
  ['ALL_TENDERS', 'active', 2, 'active tenders'],
  ['GLOBAL_TENDERS', 'saved', 0, 'followed tenders'],
  ['GLOBAL_TENDERS', 'active', 1, 'active tender'],
  ['TENDERS_RESULTS', 'active', 2, 'results'],
  ['GLOBAL_TENDERS_RESULTS', 'saved', 2, 'followed results'],
  ['CONTRACTS', 'active', 2, 'active contracts'],
  ['MANAGE_CONTRACTS', 'active', 2, 'contracts'],
] as const)('the count of %s, %s, with %d, says what it counts', (mode, kind, count, words) => {
  expect(countedRecords(mode, kind, count)).toBe(words);
});

test('a count without room leaves out what the selected tab says', () => {
  // The last argument drops the word "followed", and the count of 2 still makes the noun plural.
  expect(countedRecords('ALL_TENDERS', 'saved', 2, true)).toBe('tenders');
});

test('the modes on offer are those of the user’s country, and contracts stand alone', () => {
  expect(modeTabs('TENDERS_RESULTS', true)).toHaveLength(4);
  const abroad = ['GLOBAL_TENDERS', 'GLOBAL_TENDERS_RESULTS'];
  expect(modeTabs('GLOBAL_TENDERS', false)).toEqual(abroad);
  // A current mode that isn't global goes in front of the two global ones, so its own tab stays on
  // offer.
  expect(modeTabs('TENDERS_RESULTS', false)).toEqual(['TENDERS_RESULTS', ...abroad]);
  expect(modeTabs('CONTRACTS', true)).toEqual(['CONTRACTS']);
});

test('the last year of the archive stands for all before it', () => {
  const years = getYearList(2026);
  expect(years.map(({ value }) => value)).toEqual(['2026', '2025', '2024', '2023', '2022']);
  expect(years.at(-1)?.label).toBe('2022 and before');
  // 2022 is 2026 minus 4 and thus already the fifth entry, so nothing is added.
  expect(getYearList(2026, 2022)).toEqual(years);
  // 2019 lies outside 2022 to 2026, so it follows as a sixth entry with a bare label.
  expect(getYearList(2026, 2019).at(-1)).toEqual({ value: '2019', label: '2019' });
});
