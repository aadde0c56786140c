/*
 * Checks which search commitSearch puts into the store and whether it changes the mode. Each case
 * runs against the real root reducer behind a small store that records every action.
 */
import { processSlots } from '../../core/store/processSlots';
import { rootReducer } from '../../root/store';
import type { SearchItem } from '../../tenders/lists/searchTypes';
import TendersActions from '../../tenders/slice/tendersSlice';
import type { TenderMode } from '../../tenders/tenderModes';
import { commitSearch } from './commitSearch';

const road = { searchString: 'road' };
const nothing = { searchString: '' };

/**
 * The arguments of the expected action; a case that leaves them undefined expects no dispatch at
 * all.
 */
type Search = Parameters<typeof TendersActions.setSearchItem>;

test.each<[string, SearchItem, SearchItem | undefined, TenderMode, Search?]>([
  ['nothing over nothing', nothing, nothing, 'ALL_TENDERS', undefined],
  ['no item over nothing, in another mode', nothing, undefined, 'CONTRACTS', undefined],
  ['a text', nothing, road, 'ALL_TENDERS', [road, true, true]],
  ['nothing over a text', road, nothing, 'ALL_TENDERS', [nothing, true, false]],
  ['no item over a text', road, undefined, 'CONTRACTS', [undefined, true, false]],
  ['a text in another mode', road, road, 'CONTRACTS', [road, true, true]],
])('%s', (name, before, item, mode, expected) => {
  let state = rootReducer(undefined, TendersActions.setSearchItem(before));
  const dispatched: object[] = [];
  processSlots.store = {
    getState: () => state,
    // Records the action before reducing it, so that a later getState already sees its effect.
    dispatch: (action) => {
      dispatched.push(action);
      state = rootReducer(state, action);
    },
  };
  commitSearch(item, mode);
  const last = expected ? TendersActions.setSearchItem(...expected) : undefined;
  // Only the last action is compared, as a change of mode may dispatch others first.
  expect(dispatched.at(-1)).toEqual(last);
  const { tenderMode } = state.tenders;
  // The mode moves only for a real text. This check goes by the case's title, so the two must be
  // changed together.
  expect(tenderMode).toBe(name === 'a text in another mode' ? mode : 'ALL_TENDERS');
});
