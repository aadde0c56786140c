/*
 * Checks that a saved filter, kept as lists of texts under filter keys, is described with the same
 * property names as filters in force. The tender mode comes from the state.
 */
import { rootReducer } from '../root/store';
import TendersActions from '../tenders/slice/tendersSlice';
import type { TenderMode } from '../tenders/tenderModes';
import { getSavedFilter } from './savedFilterInfo';

const DAY = Date.UTC(2026, 0, 31);

test.each<[TenderMode, object]>([
  [
    'ALL_TENDERS',
    {
      'Closing date from': new Date(DAY),
      'Closing date to': '',
      'Tender amount from': 110000,
      'Tender amount to': '',
      'EMD from': '',
      Keyword: 'road, bridge',
      Country: 'Kenya',
      'Procurement Type': 'Goods, Works',
      'Sort By': 'RELEVANCE',
      'Sorting Order': 'DESC',
    },
  ],
  [
    'GLOBAL_TENDERS_RESULTS',
    { 'Contract date from': '', 'Contract amount from': 1, 'Contract amount to': 2 },
  ],
])('a saved filter in %s', (mode, expected) => {
  // Both modes read this one filter, so the mode alone decides between VALUE and CONTRACT_VALUE.
  // EMD holds one entry where a range has two, and its start is expected to be empty.
  const saved = {
    BID_DEADLINE: [String(DAY), ''],
    VALUE: ['110000', ''],
    CONTRACT_VALUE: ['1', '2'],
    EMD: ['1'],
    KEYWORD: ['road', 'bridge'],
    COUNTRY: ['Kenya'],
    TYPE_OF_CONTRACT: ['GOODS', 'WORKS'],
  };
  expect(
    getSavedFilter(saved, rootReducer(undefined, TendersActions.setTenderMode(mode))),
  ).toMatchObject(expected);
});
