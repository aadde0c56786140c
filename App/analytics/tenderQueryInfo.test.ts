/*
 * Sends actions through the root reducer and checks what the resulting state tells about its
 * search. Filters are given as the texts of a deep link, where a bar parts the values of a list or
 * the two ends of a range. The cases with filters also pass through the schema of TENDER_FILTERED.
 */
import { rootReducer as reducer } from '../root/store';
import type { FilterInfo } from '../tenders/filters/filterTypes';
import actions from '../tenders/slice/tendersSlice';
import type { TenderMode } from '../tenders/tenderModes';
import { EVENTS_TYPES_DATA_SCHEMA } from './eventSchemas';
import { getTenderQueryInfo } from './tenderQueryInfo';

const COMMON = { 'Business entity': 'a', Platform: 'a', Screen: 'a' };

/**
 * The actions are folded over the starting state in this order; applyFilters comes last, because
 * only applied filters are told.
 */
const queryOf = (mode: TenderMode, filterInfo: FilterInfo) =>
  getTenderQueryInfo(
    [
      actions.warmFilters(),
      actions.setTenderMode(mode),
      actions.updateFiltersFromDeepLink(filterInfo),
      actions.applyFilters(),
    ].reduce(reducer, reducer(undefined, { type: 'start' })),
  );

test('without filters only the counts and the sort are told', () => {
  expect(queryOf('ALL_TENDERS', {})).toEqual({
    'Filter applied': false,
    'Results found': false,
    'Active result': 0,
    'Archived result': 0,
    'Search results count': 0,
    'Sort By': 'RELEVANCE',
    'Sorting Order': 'DESC',
  });
});

// A range may have one end: '|1500.5' leaves the first open and gives 1501 for the second, a whole
// amount. The closing date is in milliseconds and comes out as ISO text.
test.each<[TenderMode, FilterInfo, object]>([
  [
    'ALL_TENDERS',
    { KEYWORD: 'road|bridge', VALUE: '110000|5000000' },
    {
      'Search term': 'road, bridge',
      'Tender amount from': 110000,
      'Tender amount to': 5000000,
      'EMD from': '',
      'Sub screen': 'active',
    },
  ],
  [
    'ALL_TENDERS',
    { VALUE: '110000|', EMD: '|1500.5', BID_DEADLINE: '1769817600000|' },
    {
      'Tender amount from': 110000,
      'Tender amount to': '',
      'EMD to': 1501,
      'Closing date from': '2026-01-31T00:00:00.000Z',
      'Closing date to': '',
    },
  ],
  [
    'GLOBAL_TENDERS',
    { MFA: 'World Bank', COUNTRY: 'Kenya' },
    { Authority: 'World Bank', Location: 'Kenya' },
  ],
  [
    'TENDERS_RESULTS',
    { CONTRACT_VALUE: '200000|300000' },
    { 'Contract amount from': 200000, 'Contract date from': '' },
  ],
])('the query in %s', (mode, filterInfo, expected) => {
  const event = EVENTS_TYPES_DATA_SCHEMA.TENDER_FILTERED({
    ...COMMON,
    ...queryOf(mode, filterInfo),
  });
  expect(event.getErrors()).toBeNull();
  // Only the listed properties are compared; the others just have to satisfy the schema.
  expect(event.getValue()).toMatchObject(expected);
});
