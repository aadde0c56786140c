/*
 * Checks the texts of the chips by running actions through the real reducer, with neither a store
 * nor a screen. after replays them on the initial state and writes each group as its label and
 * texts, and echoed does so for a filter in the form of a server's answer, with values joined by a
 * bar.
 */
import type { FilterInfo } from '../tenders/filters/filterTypes';
import { tendersActions } from '../tenders/slice/tendersActions';
import { reducer } from '../tenders/slice/tendersSlice';
import { INITIAL_STATE } from '../tenders/slice/tendersState';
import type { TenderMode } from '../tenders/tenderModes';
import { appliedChips } from './appliedChips';

type Action = Parameters<typeof reducer>[1];

const after = (mode: TenderMode, ...actions: Action[]) => {
  // Comes before the actions of the test, so that they meet filters that are already there for the
  // mode.
  const start = [tendersActions.warmFilters(), tendersActions.setTenderMode(mode)];
  const { appliedFilters } = [...start, ...actions].reduce(reducer, INITIAL_STATE);
  return appliedChips(appliedFilters, mode).map(
    ({ label, chips }) => `${label}: ${chips.map(({ text }) => text).join(', ')}`,
  );
};

/** As the server's answer to a search brings them. */
const echoed = (mode: TenderMode, filter: FilterInfo, sort?: string) =>
  after(
    mode,
    tendersActions.tendersSuccess('active', { number: 0, tenderMode: mode }, {}, { filter, sort }),
  );

/**
 * Months count from 0, so 2 is March. Both moments are in local time, like the days expected
 * below.
 */
const start = String(new Date(2025, 2, 1).getTime());
const end = String(new Date(2025, 2, 9, 12).getTime());

// The bar parts start from end, and an empty side is open. A Lac is 100000, so 1000000|5000000
// reads 10 - 50 Lac with its shared unit said once, while 10000|500000 needs both units.
test.each<[string, TenderMode, FilterInfo, string]>([
  ['one unit once', 'ALL_TENDERS', { VALUE: '1000000|5000000' }, 'Tender Amount: 10 - 50 Lac'],
  ['both units', 'ALL_TENDERS', { EMD: '10000|500000' }, 'EMD: 10 Thousand - 5 Lac'],
  ['an open start as 0', 'ALL_TENDERS', { VALUE: '|500000' }, 'Tender Amount: 0 - 5 Lac'],
  ['a start of 0', 'ALL_TENDERS', { VALUE: '0|500000' }, 'Tender Amount: 0 - 5 Lac'],
  ['dollars', 'GLOBAL_TENDERS', { VALUE: '2000000|' }, 'Tender Amount: USD 2 Million onwards'],
  [
    'days',
    'ALL_TENDERS',
    { POSTING_DATE: `${start}|${end}` },
    'Opening Date: 01 Mar 2025 - 09 Mar 2025',
  ],
  ['an open day', 'ALL_TENDERS', { POSTING_DATE: `|${end}` }, 'Opening Date: Upto 09 Mar 2025'],
  [
    'names of fixed values',
    'ALL_TENDERS',
    { TYPE_OF_CONTRACT: 'GOODS|WORKS' },
    'Procurement Type: Goods, Works',
  ],
  [
    'a fixed value that the app does not know',
    'ALL_TENDERS',
    { PROCUREMENT_SOURCE: 'GEM|STATE_PORTAL' },
    'Procurement Source: GEM, State Portal',
  ],
])('an applied filter shows %s', (_, mode, filter, text) => {
  expect(echoed(mode, filter)).toEqual([text]);
});

test('the sort has a chip unless it is the usual one', () => {
  expect(echoed('ALL_TENDERS', { KEYWORD: 'road|-dam' }, 'BID_DEADLINE:ASC')).toEqual([
    'Keyword: road, -dam',
    'Sort By: Closing Date - Ascending',
  ]);
  expect(echoed('ALL_TENDERS', {}, 'RELEVANCE:DESC')).toEqual([]);
});

test('an amount that was typed reads as the one that the server sends back', () => {
  // An empty start and 5 with the unit Lac, thus 500000, must read like '|500000' in the table
  // above.
  const typed = tendersActions.updateFilterValueAndErrors(
    'VALUE',
    { first: '', second: 5 },
    {},
    {
      selectedMode: 'RANGE',
      secondUnit: 'Lac',
    },
  );
  expect(after('ALL_TENDERS', typed, tendersActions.applyFilters())).toEqual([
    'Tender Amount: 0 - 5 Lac',
  ]);
});
