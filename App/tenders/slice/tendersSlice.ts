/*
 * Puts together the one reducer of the tenders slice, from maps that pair an action type with a
 * function from the old state to the new. Most of the work is done in the imported handlers; the
 * code here adds the resets and the replacing of whole fields. Sign-out comes in apart from the
 * maps, through `onSignOut`.
 */
import { createReducer, type Handlers } from '../../core/store/slices';
import { filterReducers } from '../filters/filterReducers';
import {
  addFilterValues,
  clearFilters,
  removeFilterValue,
  removeFilterValues,
  setFilterMisc,
  setFilterValue,
  updateFiltersFromDeepLink,
  updateFilterValueAndErrors,
  warmFilters,
} from '../filters/filterTransformers';
import { contractReducers } from '../items/contractReducers';
import { itemReducers } from '../items/itemReducers';
import { listReducers } from '../lists/listReducers';
import { lookupReducers } from '../lists/lookupReducers';
import {
  applyFilters,
  clearFiltersAndApply,
  removeFilter,
  setArchivedYear,
  setSearchAndSortFromFilters,
  setSearchItem,
  setSort,
} from '../lists/searchTransformers';
import {
  setCurrentTenderType,
  setTenderMode,
  setTenderModeAndSearchItem,
} from './modeTransformers';
import { forgetAccount } from './signOutReducer';
import type { TendersAction } from './tendersActions';
import { INITIAL_STATE, type TendersState } from './tendersState';

/** "Reset All" leaves the list that the user came to, and so the way back to what opened it. */
const withoutWayBack = (state: TendersState): TendersState => ({ ...state, coveredLists: [] });
const resetFilters = (
  state: TendersState,
  origin: Parameters<typeof clearFiltersAndApply>[1] = {},
): TendersState => {
  // An `origin` of `{}` is a plain reset and empties `coveredLists`; one such as `{ filterId: 'f1'
  // }` puts a saved filter in place, and the covered lists stay to go back to.
  const reset = clearFiltersAndApply(state, origin);
  return origin.isPreference || origin.filterId ? reset : withoutWayBack(reset);
};

/** The changes of a search that other code also works out itself, on a copy of the state. */
const transformers: Handlers<TendersState, TendersAction> = {
  SET_TENDER_MODE: setTenderMode,
  SET_TENDER_MODE_AND_SEARCH_ITEM: setTenderModeAndSearchItem,
  SET_CURRENT_TENDER_TYPE: setCurrentTenderType,
  SET_SEARCH_ITEM: setSearchItem,
  SET_SORT: setSort,
  SET_SEARCH_AND_SORT_FROM_FILTERS: setSearchAndSortFromFilters,
  SET_ARCHIVED_YEAR: setArchivedYear,
  // Handlers are given the action as well; the arrow passes on the state alone.
  WARM_FILTERS: (state) => warmFilters(state),
  UPDATE_FILTERS_FROM_DEEP_LINK: updateFiltersFromDeepLink,
  UPDATE_FILTER_VALUE_AND_ERRORS: updateFilterValueAndErrors,
  SET_FILTER_MISC: setFilterMisc,
  SET_FILTER_VALUE: setFilterValue,
  ADD_FILTER_VALUES: addFilterValues,
  REMOVE_FILTER_VALUE: removeFilterValue,
  REMOVE_FILTER_VALUES: removeFilterValues,
  // Clears the way back too, even though nothing is applied yet.
  CLEAR_FILTERS: (state) => withoutWayBack(clearFilters(state)),
  CLEAR_FILTERS_AND_APPLY: resetFilters,
  APPLY_FILTERS: applyFilters,
  REMOVE_FILTER: removeFilter,
};

type Explicit = { readonly newState: Partial<TendersState> };
/**
 * The merge is shallow: a `newState` with `search` for one mode replaces the searches of all
 * modes, and a key set to `undefined` overwrites as well.
 */
const replaceFields = (state: TendersState, { newState }: Explicit): TendersState => ({
  ...state,
  ...newState,
});

const wholeSlice: Handlers<TendersState, TendersAction | { readonly type: 'LOGOUT_SUCCESS' }> = {
  SET_STATE_EXPLICITLY: replaceFields,
  SET_STATE_EXPLICITLY_WITH_ALL_TENDERS_CALL: replaceFields,
  // Gives back the very object made at load, so ALL_TENDERS lists read as being fetched again, and
  // `archivedYear` is the year of that moment.
  RESET_ALL: () => INITIAL_STATE,
};

/**
 * Where two maps share an action type the later spread wins, so `wholeSlice` has the last word.
 */
export const reducer = createReducer<
  TendersState,
  TendersAction | { readonly type: 'LOGOUT_SUCCESS' }
>(
  INITIAL_STATE,
  {
    ...transformers,
    ...filterReducers,
    ...listReducers,
    ...itemReducers,
    ...lookupReducers,
    ...contractReducers,
    ...wholeSlice,
  },
  { onSignOut: forgetAccount },
);

export { TendersTypes, tendersActions as default } from './tendersActions';
