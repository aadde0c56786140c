/*
 * Checks the two namers against states that the root reducer itself makes, so a change in how the
 * store keeps its lists shows up here.
 */
import { rootReducer } from '../root/store';
import TendersActions from '../tenders/slice/tendersSlice';
import { getScreenName, getSubScreenName } from './screenNames';

const started = rootReducer(undefined, { type: 'start' });

test('screens are named by what is seen, searches by their list', () => {
  const results = rootReducer(started, TendersActions.setTenderMode('GLOBAL_TENDERS_RESULTS'));
  expect(getScreenName('TENDER_SEARCHED', results)).toBe('global-tender-results-listing');
  expect(getScreenName('TENDER_SEARCHED', started)).toBe('listing');
  const archive = rootReducer(
    started,
    TendersActions.setStateExplicitly({ selectedTenderType: { ALL_TENDERS: 'archived' } }),
  );
  expect([getSubScreenName(2023, archive), getSubScreenName(null, archive)]).toEqual([
    'archived - 2023',
    'archived',
  ]);
  // The starting list is the active one, so the year is left out of its name even though one was
  // given.
  expect(getSubScreenName(2023, started)).toBe('active');
});
