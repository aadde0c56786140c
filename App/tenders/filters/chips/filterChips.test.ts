/*
 * Checks the chip texts that saved values get in a given mode, and when a saved filter counts as
 * empty. The state is built from INITIAL_STATE and passed in, so chipMaker doesn't fall back to
 * the app's store.
 */
import { INITIAL_STATE } from '../../slice/tendersState';
import type { TenderMode } from '../../tenderModes';
import { warmFilters } from '../filterTransformers';
import type { FilterKey } from '../filterTypes';
import { checkEmptyFilterLabel, chipMaker } from './filterChips';

const chips = (tenderMode: TenderMode, key: FilterKey, values: readonly string[]) =>
  chipMaker(key, values, warmFilters({ ...INITIAL_STATE, tenderMode })).texts;

/**
 * A local midnight in January 2026, as text because saved filters hold their values as texts.
 */
const day = (date: number) => String(new Date(2026, 0, date).getTime());

// An unknown source keeps its place as undefined, so texts still line up with values. A zero goes
// without a unit ("0 - 5 Lac"), and ends of different units each show their own, though 500 has
// none to name. 1999 is cut to 1.99, not rounded to 2.
test.each<[TenderMode, FilterKey, string[], (string | undefined)[]]>([
  ['ALL_TENDERS', 'sort', ['RELEVANCE:DESC'], []],
  ['ALL_TENDERS', 'sort', ['BID_DEADLINE:ASC'], ['Closing Date - Ascending']],
  ['ALL_TENDERS', 'KEYWORD', ['road', 'a|b'], ['road', 'a|b']],
  ['ALL_TENDERS', 'PROCUREMENT_SOURCE', ['GEM', 'NPROCURE', 'x'], ['GEM', 'Nprocure', undefined]],
  ['ALL_TENDERS', 'BID_DEADLINE', ['', day(5)], ['Upto 05 Jan 2026']],
  ['ALL_TENDERS', 'BID_DEADLINE', [day(5), ''], ['05 Jan 2026 onwards']],
  ['ALL_TENDERS', 'BID_DEADLINE', [day(5), day(31)], ['05 Jan 2026 - 31 Jan 2026']],
  ['ALL_TENDERS', 'BID_DEADLINE', ['', ''], []],
  ['ALL_TENDERS', 'VALUE', ['100000', '500000'], ['1 - 5 Lac']],
  ['ALL_TENDERS', 'VALUE', ['0', '500000'], ['0 - 5 Lac']],
  ['ALL_TENDERS', 'VALUE', ['5000000', '10000000'], ['50 Lac - 1 Crore']],
  ['ALL_TENDERS', 'VALUE', ['100000', ''], ['1 Lac onwards']],
  ['ALL_TENDERS', 'VALUE', ['', '500000'], ['Upto 5 Lac']],
  ['ALL_TENDERS', 'VALUE', ['500', '1999'], ['500 - 1.99 Thousand']],
  ['ALL_TENDERS', 'VALUE', [], []],
  ['GLOBAL_TENDERS', 'VALUE', ['1000000', '5000000'], ['USD 1 - 5 Million']],
  ['GLOBAL_TENDERS', 'VALUE', ['1000000', ''], ['USD 1 Million onwards']],
  ['GLOBAL_TENDERS', 'VALUE', ['', '5000000'], ['Upto USD 5 Million']],
  ['CONTRACTS', 'VALUE', ['1', '2'], []],
])('in %s the chips of %s %j are %j', (mode, key, values, texts) => {
  expect(chips(mode, key, values)).toEqual(texts);
});

// Empty lists don't count, and a sort counts only when it differs from the default; a single
// keyword is enough to make the filter non-empty.
test('a saved filter is empty when it holds the default sort only', () => {
  expect(checkEmptyFilterLabel({ sort: ['RELEVANCE:DESC'], KEYWORD: [] })).toBe(true);
  expect(checkEmptyFilterLabel({ sort: ['VALUE:ASC'] })).toBe(false);
  expect(checkEmptyFilterLabel({ sort: ['RELEVANCE:DESC'], KEYWORD: ['road'] })).toBe(false);
});
