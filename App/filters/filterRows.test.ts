/*
 * Checks which filters a mode lists as rows, how their choices are counted, what a reset takes
 * along, and which wrong range is named. Each test builds its filters by running actions through
 * the real slice reducer, then hands the resulting map to the functions under test, so the filter
 * tables and the reducer are covered too.
 */
import { wrongFilter } from '../tenders/filters/compareFilters';
import { tendersActions } from '../tenders/slice/tendersActions';
import { reducer } from '../tenders/slice/tendersSlice';
import { INITIAL_STATE } from '../tenders/slice/tendersState';
import type { TenderMode } from '../tenders/tenderModes';
import { filterRows, resetWith } from './filterRows';

type Action = Parameters<typeof reducer>[1];

/**
 * Folds the actions over INITIAL_STATE, so no test sees another's state. The filters are warmed
 * and the mode is set before the test's own actions run.
 */
const inMode = (mode: TenderMode, ...actions: Action[]) =>
  [tendersActions.warmFilters(), tendersActions.setTenderMode(mode), ...actions].reduce(
    reducer,
    INITIAL_STATE,
  ).filters;

const labels = (mode: TenderMode, isMore: boolean) =>
  filterRows(inMode(mode), mode, isMore).map(({ label }) => label);

test.each<[TenderMode, string, string]>([
  [
    'ALL_TENDERS',
    'Keyword, Authority, Category, State, City, Tender Amount, Sort By, More Filters',
    'EMD, Closing Date, Opening Date, Created Date, Procurement Type, Authority Ownership, Procurement Source, Authority Group',
  ],
  [
    'GLOBAL_TENDERS_RESULTS',
    'Keyword, Authority, Country, Sort By, More Filters',
    'MFA, Geographical Region, Political Region, Contract Value, Contract Date, Created Date, Competition',
  ],
])('the filters of %s stand in their order', (mode, usual, more) => {
  expect(labels(mode, false).join(', ')).toBe(usual);
  expect(labels(mode, true).join(', ')).toBe(more);
});

test('a row counts its values, and a range or a sort as one', () => {
  const filters = inMode(
    'ALL_TENDERS',
    tendersActions.addFilterValues('KEYWORD', ['road', 'bridge', '-dam']),
    tendersActions.updateFilterValueAndErrors(
      'VALUE',
      { first: 1, second: '' },
      {},
      {
        selectedMode: 'RANGE',
      },
    ),
  );
  // The counts follow the row order of the first test: Keyword has 3 values, Tender Amount is
  // sixth with 1, and "More Filters" ends the row with 0.
  const counts = filterRows(filters, 'ALL_TENDERS', false).map(({ count }) => count);
  expect(counts).toEqual([3, 0, 0, 0, 0, 1, 0, 0]);
});

test('a reset behind "More Filters" takes back all that it lists, and nothing else', () => {
  const reset = resetWith(inMode('ALL_TENDERS'), 'ALL_TENDERS', 'MORE_FILTERS');
  expect(reset).toContain('EMD');
  expect(reset).not.toContain('VALUE');
});

test('only a range that was entered by hand can be wrong; the first one is named', () => {
  const wrong = { first: '', second: 'From value must not be greater than To value' };
  const amount = (mode: string) => [
    tendersActions.setFilterMisc('EMD', { selectedMode: mode }, wrong),
    tendersActions.setFilterMisc('VALUE', { selectedMode: mode }, wrong),
  ];
  // EMD is set first and is just as wrong, yet Tender Amount is named, so the order of the actions
  // does not decide.
  expect(wrongFilter(inMode('ALL_TENDERS', ...amount('RANGE')))).toBe('Tender Amount');
  expect(wrongFilter(inMode('ALL_TENDERS', ...amount('BELOW_ONE_LAC')))).toBeUndefined();
});
