/*
 * Ties the list actions to the workers that ask for pages, change the search and clear lists, with
 * one untilSignOut around all the bindings. With 'every', each action gets a worker of its own
 * beside those still running, so several lists can load at a time. With 'latest', a new action
 * cancels the worker that the one before it started, and askForList then reports the list it was
 * waiting for as abandoned. The finally block there matters for these bindings: without it a
 * cancelled list would go on showing that it waits.
 */
import { untilSignOut } from '../../accounts/session/untilSignOut';
import type { Awaited } from '../../core/store/slices';
import { on, type Watcher } from '../../core/store/watchers';
import { checkClearing } from '../items/clearable';
import { TendersTypes } from '../slice/tendersActions';
import type { ListName } from '../slice/tendersSelectors';
import {
  applyFilters,
  archivedTendersCall,
  clearAllBidAwards,
  clearAllTenders,
  type ListApi,
  request,
  setSearchItem,
  setStateExplicitly,
  singleTenderCall,
} from './listWorkers';
import { requestUserTenders } from './userListWorkers';

/** What fetches lists, and when. */
export const listWatchers = (api: ListApi): readonly Watcher[] => {
  // Three actions share this worker, but each is bound separately, so 'latest' weighs only actions
  // of the same type against each other. Awaited is the imported action type and hides
  // TypeScript's own utility of that name.
  const reload = (action: Awaited) => singleTenderCall(api, false, action);
  return [
    untilSignOut([
      on(TendersTypes.TENDERS_REQUEST, 'every', (list: ListName) => request(api, false, list)),
      // Several lists may wait for a page at a time; of one list's requests only the last is answered.
      on(TendersTypes.TENDERS_REQUEST_NEXT, 'every', (list: ListName) => request(api, true, list)),
      on(TendersTypes.SET_SEARCH_ITEM, 'latest', (action) => setSearchItem(api, action)),
      on(TendersTypes.SET_TENDER_MODE_AND_SEARCH_ITEM, 'latest', (action) =>
        setSearchItem(api, action),
      ),
      on(TendersTypes.APPLY_FILTERS, 'latest', () => applyFilters(api)),
      on(TendersTypes.APPLY_FILTERS_WITHOUT_FORMATION, 'latest', () => applyFilters(api)),
      on(TendersTypes.REMOVE_FILTER, 'latest', () => applyFilters(api)),
      on(TendersTypes.CLEAR_FILTERS_AND_APPLY, 'latest', () => applyFilters(api)),
      on(TendersTypes.SET_STATE_EXPLICITLY, 'latest', (action) => setStateExplicitly(api, action)),
      on(TendersTypes.SET_STATE_EXPLICITLY_WITH_ALL_TENDERS_CALL, 'latest', reload),
      on(TendersTypes.SET_CURRENT_TENDER_TYPE, 'latest', reload),
      on(TendersTypes.RE_FETCH_ALL_TENDERS_TYPES, 'latest', reload),
      on(TendersTypes.SET_ARCHIVED_YEAR, 'latest', (action) => archivedTendersCall(api, action)),
      on(TendersTypes.CLEAR_ALL_TENDERS, 'every', (action) => clearAllTenders(api, action)),
      on(TendersTypes.CLEAR_ALL_BID_AWARDS, 'every', (action) => clearAllBidAwards(api, action)),
      on(TendersTypes.TENDERS_SUCCESS, 'every', (action) => checkClearing(api, action)),
      on(TendersTypes.USER_TENDERS_REQUEST, 'every', (action) =>
        requestUserTenders(api, false, action),
      ),
      on(TendersTypes.USER_TENDERS_REQUEST_NEXT, 'every', (action) =>
        requestUserTenders(api, true, action),
      ),
    ]),
  ];
};
