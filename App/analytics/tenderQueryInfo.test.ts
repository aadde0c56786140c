import { rootReducer as reducer } from '../core/store';
import type { FilterInfo } from '../search/filterTypes';
import type { TenderMode } from '../search/tenderModes';
import actions from '../search/tendersSlice';
import { getTenderQueryInfo } from './tenderQueryInfo';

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

test.each<[TenderMode, FilterInfo, object]>([
  [
    'ALL_TENDERS',
    { KEYWORD: 'road|bridge', VALUE: '110000|5000000', PROCUREMENT_SOURCE: 'NPROCURE' },
    {
      'Search term': 'road, bridge',
      'Tender amount from': 110000,
      'Tender amount to': 5000000,
      'EMD from': '',
      'Procurement Source': 'Nprocure',
      'Sub screen': 'active',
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
  expect(queryOf(mode, filterInfo)).toMatchObject(expected);
});
