import TendersActions from '../../tenders/slice/tendersSlice';
import { commitSearch } from './commitSearch';

const road = { searchString: 'road' };
const nothing = { searchString: '' };

test.each([
  ['nothing over nothing', nothing, nothing, 'ALL_TENDERS', undefined],
  ['no item over nothing, in another mode', nothing, undefined, 'CONTRACTS', undefined],
  ['a text', nothing, road, 'ALL_TENDERS', TendersActions.setSearchItem(road, true, true)],
  [
    'nothing over a text',
    road,
    nothing,
    'ALL_TENDERS',
    TendersActions.setSearchItem(nothing, true, false),
  ],
  [
    'no item over a text',
    road,
    undefined,
    'CONTRACTS',
    TendersActions.setSearchItem(undefined, true, false),
  ],
  [
    'a text in another mode',
    road,
    road,
    'CONTRACTS',
    TendersActions.setTenderModeAndSearchItem('CONTRACTS', road, true),
  ],
] as const)('%s', (_name, searchItem, item, mode, expected) => {
  expect(commitSearch({ searchItem, tenderMode: 'ALL_TENDERS' }, item, mode)).toEqual(expected);
});
