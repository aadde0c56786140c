/*
 * Checks the selectors on states that the slice's own reducer makes: actions are folded over
 * `INITIAL_STATE`, and the result is wrapped as `{ tenders }` for those selectors that take the
 * root. Besides values, the tests compare object identity, since a selector that made a new object
 * for unchanged data would look changed at every read.
 */
import type { FilterEcho, SearchInfo } from '../lists/searchTypes';
import {
  currentSelectedTenderTypeSelector,
  getSafeData,
  getSafeIsFetching,
  getSafeSeacrh,
  getSafeTenders,
  isFiltersApplied,
  isListNarrowed,
  sortAndFliterDataSelectorForTenderType,
  tenderCountListSelector,
  tendersTotalItemSelector,
} from './tendersSelectors';
import actions, { reducer } from './tendersSlice';
import { INITIAL_STATE, type TendersState } from './tendersState';

type Action = Parameters<typeof reducer>[1];
/**
 * Without actions this gives `INITIAL_STATE` itself; otherwise they run from left to right, each
 * on the state that the one before left.
 */
const after = (...dispatched: Action[]): TendersState => dispatched.reduce(reducer, INITIAL_STATE);
const root = (tenders: TendersState) => ({ tenders });

test('a list that was never written reads as empty, and as the same object each time', () => {
  // The default mode, ALL_TENDERS, starts without an `interested` list, so each read has to reach
  // its shared fallback.
  const list = { tenderType: 'interested' } as const;
  for (const read of [getSafeSeacrh, getSafeTenders, getSafeData]) {
    expect(Object.keys(read(INITIAL_STATE, list))).toEqual([]);
    expect(read(INITIAL_STATE, list)).toBe(read({ ...INITIAL_STATE }, list));
  }
  expect(getSafeIsFetching(INITIAL_STATE, list)).toBe(false);
  expect(tendersTotalItemSelector(root(INITIAL_STATE), 'interested')).toBe(0);
  const counts = tenderCountListSelector('STATE', 'ALL_TENDERS');
  expect(counts(root(INITIAL_STATE))).toBe(counts(root({ ...INITIAL_STATE })));
});

test('at the start only the Indian tenders are being fetched, and every tab is the active one', () => {
  const fetching = Object.entries(INITIAL_STATE.fetching).filter(([, kinds]) => kinds.active);
  expect(fetching.map(([mode]) => mode)).toEqual(['ALL_TENDERS']);
  // `selectedTenderType` starts without an entry for CONTRACTS, so this needs the fallback to
  // `active`.
  const contracts = { ...INITIAL_STATE, tenderMode: 'CONTRACTS' } as const;
  expect(currentSelectedTenderTypeSelector(contracts)).toBe('active');
});

test.each<[string, Action[], boolean]>([
  ['nothing applied', [], false],
  ['untouched filters', [actions.applyFilters()], false],
  ['a keyword', [actions.addFilterValues('KEYWORD', ['road']), actions.applyFilters()], true],
  ['only a sort', [actions.setFilterValue('sort', 'VALUE:ASC'), actions.applyFilters()], true],
])('filters count as applied with %s', (_name, dispatched, expected) => {
  // A sort counts when it differs from the mode's default, any other filter when it is marked as
  // changed and has a value.
  expect(isFiltersApplied(root(after(actions.warmFilters(), ...dispatched)))).toBe(expected);
});

test.each<[string, SearchInfo, FilterEcho, boolean]>([
  ['all that there is', { filter: { VALUE: '', KEYWORD: [] } }, { filter: {} }, false],
  ['another order', { filter: { sort: 'VALUE:ASC' } }, {}, false],
  ['what a filter leaves', { filter: { KEYWORD: ['road'] } }, {}, true],
  ['what a saved filter leaves', { filterId: 'f1' }, { filter: { KEYWORD: 'road' } }, true],
])('whether a list is narrowed that shows %s', (_, search, echo, expected) => {
  const list = { tenderType: 'saved', tenderMode: 'ALL_TENDERS' } as const;
  // An answer has to be recorded first: a list with nothing in `shown` counts as narrowed, which
  // would fail both `false` rows.
  const state = after(actions.tendersSuccess('saved', { ...search, ...list }, {}, echo));
  expect(isListNarrowed(root(state), list)).toBe(expected);
});

test("a list's search for other requests: lists of values, without what the mode lacks", () => {
  const state = after(
    actions.warmFilters(),
    actions.addFilterValues('KEYWORD', ['road', 'dam']),
    actions.addFilterValues('LOCATION_STRING', ['Goa']),
    actions.applyFilters(),
  );
  // Made once and kept, because each selector has a cache of its own. GLOBAL_TENDERS doesn't offer
  // LOCATION_STRING, so Goa drops out.
  const select = sortAndFliterDataSelectorForTenderType('active', 'GLOBAL_TENDERS');
  expect(select(root(state))).toEqual({
    sort: 'RELEVANCE:DESC',
    filter: { KEYWORD: ['road', 'dam'] },
  });
  // The copied state still holds the same `search` and `filters` objects, which are what the cache
  // compares.
  expect(select(root({ ...state }))).toBe(select(root(state)));
});
