import type { ListKind } from '../core/listKinds';
import { appStore } from '../core/store/processSlots';
import { isEmptyRecord } from '../core/textMap';
import {
  clearFilters,
  setFilterValue,
  updateFiltersFromDeepLink,
} from '../tenders/filters/filterTransformers';
import type { FilterInfo } from '../tenders/filters/filterTypes';
import type { SavedFilterId } from '../tenders/filters/savedFilter';
import { isOwnChoice } from '../tenders/lists/listSource';
import { applyFilters, setArchivedYear, setSearchItem } from '../tenders/lists/searchTransformers';
import { setCurrentTenderType, setTenderMode } from '../tenders/slice/modeTransformers';
import { EMPTY_SEARCH_ITEM, type TendersState } from '../tenders/slice/tendersState';
import type { TenderMode } from '../tenders/tenderModes';
import { showList } from './showList';

/** A list by all that makes it. What isn't given is as in a new list. */
export interface ListToOpen {
  readonly tenderMode: TenderMode;
  readonly kind?: ListKind;
  /** Without any named, the user's own stay. */
  readonly filters?: FilterInfo;
  readonly sort?: string;
  readonly year?: number;
  /** The saved filter that makes the list, where it names no filters. */
  readonly filterId?: SavedFilterId;
  /** Whether the account's preferences make it. */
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
  const { tenderMode, filters, sort } = list;
  const { filterId = null, isPreference = false } = isEmptyRecord(filters) ? list : {};
  const emptied = setSearchItem(
    {
      ...tenders,
      namedMode: tenderMode,
      passthroughFilters: {},
      passthroughPreApplied: false,
    },
    {},
  );
  const inMode = ofKind(
    setTenderMode(emptied, { tenderMode, isPreference, filterId }),
    list,
    thisYear,
  );
  const filtered = updateFiltersFromDeepLink(clearFilters(inMode), { filterInfo: filters });
  return applyFilters(sortedBy(filtered, sort), { isPreference, filterId });
};

/** All of a mode, narrowed by nothing but what its user has chosen by themselves. */
const fullList = (tenders: TendersState, list: ListToOpen, thisYear: number): TendersState => {
  const { tenderMode, sort, year = thisYear } = list;
  const own = isOwnChoice(tenders) ? tenders : clearFilters(tenders);
  const inMode = setTenderMode({ ...own, searchItem: EMPTY_SEARCH_ITEM }, { tenderMode });
  const inYear = setArchivedYear(ofKind(inMode, list), { archivedYear: year });
  return { ...applyFilters(sortedBy(inYear, sort)), namedMode: tenderMode };
};

export const withList = (
  tenders: TendersState,
  list: ListToOpen,
  thisYear = new Date().getFullYear(),
): TendersState => (list.filters ? listOnScreen : fullList)(tenders, list, thisYear);

export interface OpenOptions {
  /** The rows on screen, if there are any, don't answer it any more. */
  readonly isOutdated?: boolean;
}

/** Shows that list on the home screen. */
export const openList = (list: ListToOpen, { isOutdated = false }: OpenOptions = {}): void =>
  showList(withList(appStore().getState().tenders, list), isOutdated ? 'anew' : 'ifDue');
