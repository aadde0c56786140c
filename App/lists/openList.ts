import type { ListKind } from '../core/listKinds';
import { appStore } from '../core/store/processSlots';
import {
  clearFilters,
  setFilterValue,
  updateFiltersFromDeepLink,
} from '../tenders/filters/filterTransformers';
import type { FilterInfo } from '../tenders/filters/filterTypes';
import { applyFilters, setArchivedYear, setSearchItem } from '../tenders/lists/searchTransformers';
import { setCurrentTenderType, setTenderMode } from '../tenders/slice/modeTransformers';
import type { TendersState } from '../tenders/slice/tendersState';
import type { TenderMode } from '../tenders/tenderModes';
import { showList } from './showList';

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

export interface OpenOptions {
  /** The rows on screen, if there are any, don't answer it any more. */
  readonly isOutdated?: boolean;
}

/** Shows that list on the home screen. */
export const openList = (list: ListToOpen, { isOutdated = false }: OpenOptions = {}): void =>
  showList(listOnScreen(appStore().getState().tenders, list), isOutdated ? 'anew' : 'ifDue');
