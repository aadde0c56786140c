/*
 * Checks what fullListOf keeps and what it drops on the way to a mode's full list: the preference
 * flag, the saved filter, the archive year and the chosen filter values. The states are made from
 * INITIAL_STATE by the same transformers that the app uses, so the filters have their real shape.
 */
import { addFilterValues, warmFilters } from '../../tenders/filters/filterTransformers';
import { chosenValues } from '../../tenders/filters/filterValues';
import { applyFilters } from '../../tenders/lists/searchTransformers';
import { INITIAL_STATE, type TendersState } from '../../tenders/slice/tendersState';
import { fullListOf } from './showFullList';

/**
 * Passed in so that the clock has no say; it has to differ from 2020, or a reset year would look
 * like a kept one.
 */
const THIS_YEAR = 2026;

// A saved filter goes only with its own mode: 'mine' becomes null for ALL_TENDERS but stays on the
// way to GLOBAL_TENDERS.
test.each([
  ['the preferred list of the mode', 'ALL_TENDERS', { isPreference: true }, {}],
  ['a saved filter of the mode', 'ALL_TENDERS', { filterId: 'mine' }, { filterId: null }],
  ['another mode', 'GLOBAL_TENDERS', { filterId: 'mine' }, { filterId: 'mine' }],
  ['an older archive', 'GLOBAL_TENDERS', { archivedYear: 2020 }, { archivedYear: THIS_YEAR }],
  ['results', 'TENDERS_RESULTS', { archivedYear: 2020 }, { archivedYear: 2020 }],
] as const)('the full list after %s', (_name, mode, before, after) => {
  const tenders = { ...warmFilters(INITIAL_STATE), ...before };
  const full = fullListOf(tenders, mode, THIS_YEAR);
  expect(full).toMatchObject({ tenderMode: mode, isPreference: false, ...after });
});

// The same keyword is applied both ways, so isPreference alone decides whether 'road' is left.
test.each([
  ['a preference go', true, []],
  ['the user stay', false, ['road']],
])('the filters of %s', (_name, isPreference, kept) => {
  const typed = addFilterValues(warmFilters(INITIAL_STATE), {
    tenderFilterName: 'KEYWORD',
    values: ['road'],
  });
  const full = fullListOf(applyFilters(typed, { isPreference }), 'ALL_TENDERS', THIS_YEAR);
  expect(Object.keys(chosenValues(full.appliedFilters.KEYWORD))).toEqual(kept);
});

test('who has added to the preferences’ filters keeps what they added', () => {
  const choose = (name: 'KEYWORD' | 'LOCATION_STRING', value: string) => (state: TendersState) =>
    addFilterValues(state, { tenderFilterName: name, values: [value] });
  const preferred = choose('LOCATION_STRING', 'Goa')(warmFilters(INITIAL_STATE));
  // The preferred filters are copied while they hold just Goa; 'road' is added afterwards and so
  // is all that lies beyond them.
  const narrowed = choose('KEYWORD', 'road')({ ...preferred, preferredFilters: preferred.filters });
  const applied = applyFilters(narrowed, { isPreference: false });
  const { KEYWORD, LOCATION_STRING } = fullListOf(applied, 'ALL_TENDERS', THIS_YEAR).appliedFilters;
  expect(chosenValues(KEYWORD)).toEqual({ road: 'road' });
  expect(chosenValues(LOCATION_STRING)).toEqual({});
});
