import { listingScreen } from '../analytics/screenNames';
import type { ListKind } from '../core/listKinds';
import MiscActions from '../core/MiscSlice';
import { appStore } from '../core/store/processSlots';
import {
  clearFilters,
  setFilterValue,
  updateFiltersFromDeepLink,
} from '../tenders/filters/filterTransformers';
import type { FilterInfo } from '../tenders/filters/filterTypes';
import { applyFilters, setArchivedYear, setSearchItem } from '../tenders/lists/searchTransformers';
import { setCurrentTenderType, setTenderMode } from '../tenders/slice/modeTransformers';
import TendersActions from '../tenders/slice/tendersSlice';
import type { TendersState } from '../tenders/slice/tendersState';
import type { TenderMode } from '../tenders/tenderModes';
import { fetchFirstPage, fetchIfDue } from './listFetching';

/** A list by all that makes it. What isn't given is as in a new list. */
export interface ListToOpen {
  readonly tenderMode: TenderMode;
  readonly kind?: ListKind;
  readonly filters: FilterInfo;
  readonly sort?: string;
  readonly year?: number;
  /** The saved filter that the list uses. */
  readonly filterId?: string;
  /** Whether the account's preferences narrow it. */
  readonly isPreference?: boolean;
}

/** The home screen with that list on it, whatever was searched for before. */
export const listOnScreen = (
  tenders: TendersState,
  { tenderMode, kind = 'active', filters, sort, year, filterId, isPreference = false }: ListToOpen,
  thisYear = new Date().getFullYear(),
): TendersState => {
  const emptied = setSearchItem(
    { ...tenders, namedMode: tenderMode, passthroughFilters: {}, passthroughPreApplied: false },
    {},
  );
  const inMode = setCurrentTenderType(setTenderMode(emptied, { tenderMode, isPreference }), {
    visibleTenderType: kind,
  });
  const inYear =
    kind === 'archived' ? setArchivedYear(inMode, { archivedYear: year ?? thisYear }) : inMode;
  const filtered = updateFiltersFromDeepLink(clearFilters(inYear), { filterInfo: filters });
  const sorted = sort
    ? setFilterValue(filtered, { tenderFilterName: 'sort', value: sort })
    : filtered;
  return applyFilters(sorted, { isPreference, filterId: filterId ?? null });
};

/** Shows that list on the home screen. Rows that still answer its question stay. */
export const openList = (
  list: ListToOpen,
  { isOutdated = false }: { readonly isOutdated?: boolean } = {},
): void => {
  const { getState, dispatch } = appStore();
  dispatch(TendersActions.setStateExplicitly(listOnScreen(getState().tenders, list), true));
  dispatch(MiscActions.setHeaderVisibility(true));
  dispatch(MiscActions.setCurrentScreen(listingScreen(list.tenderMode)));
  if (isOutdated) fetchFirstPage();
  else fetchIfDue();
};
