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
import { withMode } from './switchList';

/** A list by all that makes it. What isn't given is as in a new list. */
export interface ListToOpen {
  readonly tenderMode: TenderMode;
  readonly kind?: ListKind;
  /** Without any named, the user's own stay. */
  readonly filters?: FilterInfo;
  readonly sort?: string;
  readonly year?: number;
  /** The saved filter that the list uses. */
  readonly filterId?: string;
  /** Whether the account's preferences narrow it. */
  readonly isPreference?: boolean;
}

const ofKind = (
  tenders: TendersState,
  { kind = 'active', year }: ListToOpen,
  thisYear?: number,
): TendersState => {
  const shown = setCurrentTenderType(tenders, { visibleTenderType: kind });
  return kind === 'archived'
    ? setArchivedYear(shown, { archivedYear: year ?? thisYear ?? new Date().getFullYear() })
    : shown;
};

const sortedBy = (tenders: TendersState, sort?: string): TendersState =>
  sort ? setFilterValue(tenders, { tenderFilterName: 'sort', value: sort }) : tenders;

/** The home screen with that list on it, whatever was searched for before. */
export const listOnScreen = (
  tenders: TendersState,
  list: ListToOpen,
  thisYear?: number,
): TendersState => {
  const { tenderMode, filters, sort, filterId, isPreference = false } = list;
  const emptied = setSearchItem(
    {
      ...tenders,
      namedMode: tenderMode,
      passthroughFilters: {},
      passthroughPreApplied: false,
      preferredFilters: {},
    },
    {},
  );
  const inMode = ofKind(setTenderMode(emptied, { tenderMode, isPreference }), list, thisYear);
  const filtered = updateFiltersFromDeepLink(clearFilters(inMode), { filterInfo: filters });
  return applyFilters(sortedBy(filtered, sort), { isPreference, filterId: filterId ?? null });
};

/** The home screen with the user's own list on it, in that mode and of that kind. */
const ownList = (tenders: TendersState, list: ListToOpen): TendersState => {
  const { tenderMode, sort } = list;
  const inMode = tenderMode === tenders.tenderMode ? tenders : withMode(tenders, tenderMode);
  const own = { ...ofKind(inMode, list), namedMode: tenderMode };
  return sort ? applyFilters(sortedBy(own, sort)) : own;
};

export const withList = (tenders: TendersState, list: ListToOpen): TendersState =>
  list.filters ? listOnScreen(tenders, list) : ownList(tenders, list);

export interface OpenOptions {
  /** The rows on screen, if there are any, don't answer it any more. */
  readonly isOutdated?: boolean;
}

/** Shows that list on the home screen. */
export const openList = (list: ListToOpen, { isOutdated = false }: OpenOptions = {}): void =>
  showList(withList(appStore().getState().tenders, list), isOutdated ? 'anew' : 'ifDue');
