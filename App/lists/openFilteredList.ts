/*
 * Puts the active list of one mode on the home screen, narrowed by the filters it is given.
 * `filteredList` works out the new state from the old one without touching the store;
 * `openFilteredList` reads the store, sets that state and then switches to the screen of the mode.
 */
import { listingScreen } from '../analytics/screenNames';
import MiscActions from '../core/MiscSlice';
import { appStore } from '../core/processSlots';
import { updateFiltersFromDeepLink } from '../search/filters/filterTransformers';
import type { FilterInfo } from '../search/filters/filterTypes';
import { applyFilters, setSearchItem } from '../search/lists/searchTransformers';
import { setCurrentTenderType, setTenderMode } from '../search/slice/modeTransformers';
import TendersActions from '../search/slice/tendersSlice';
import type { TendersState } from '../search/slice/tendersState';
import type { TenderMode } from '../search/tenderModes';

/** The active list of a mode with these filters, whatever was searched for before. */
export const filteredList = (
  tenders: TendersState,
  tenderMode: TenderMode,
  filterInfo: FilterInfo,
): TendersState => {
  // Drops the earlier search and the passed-through filters before the new ones come in, or they
  // would narrow this list too.
  const emptied = setSearchItem({ ...tenders, passthroughFilters: {} }, {});
  // The mode goes first: the call that sets 'active' names no mode of its own.
  const inMode = setCurrentTenderType(setTenderMode(emptied, { tenderMode }), {
    visibleTenderType: 'active',
  });
  // Applied last, once the filters are in, and tied to neither a saved filter nor the preferences.
  return applyFilters(updateFiltersFromDeepLink(inMode, { filterInfo }), {
    isPreference: false,
    filterId: null,
  });
};

/** Shows that list on the home screen. */
export const openFilteredList = (tenderMode: TenderMode, filterInfo: FilterInfo): void => {
  const { getState, dispatch } = appStore();
  const { tenders } = getState();
  dispatch(TendersActions.setStateExplicitly(filteredList(tenders, tenderMode, filterInfo)));
  dispatch(MiscActions.setHeaderVisibility(true));
  dispatch(MiscActions.setCurrentScreen(listingScreen(tenderMode)));
};
