import { ALL_LIST_KINDS, LIST_KINDS } from '../../core/listKinds';
import { isEmptyRecord, mapOf } from '../../core/textMap';
import { addBreadcrumb } from '../../platform/services/crashReporting';
import { searchValue } from '../filters/chips/filterText';
import { removeFilterMap } from '../filters/chips/removeFilterMap';
import { filtersBeyond, isSameChoice } from '../filters/compareFilters';
import { isFilterChanged } from '../filters/filterEntries';
import {
  clearFilters,
  processPassthroughFilters,
  warmFilters,
} from '../filters/filterTransformers';
import type { FilterDataType, FilterEntry, FilterKey, FilterMap } from '../filters/filterTypes';
import { rangeOf } from '../filters/filterValues';
import type { SavedFilterId } from '../filters/savedFilter';
import { getSafeSeacrh } from '../slice/tendersSelectors';
import { type ByList, EMPTY_SEARCH_ITEM, type TendersState } from '../slice/tendersState';
import type { TenderMode } from '../tenderModes';
import { isAccountList } from './accountList';
import { getDefaultSearchInfo } from './defaultSearch';
import type { SearchInfo, SearchItem } from './searchTypes';
import { searchedFilters, searchWords, withoutWord } from './searchWords';

const SEARCHED_KINDS = ALL_LIST_KINDS.filter((kind) => LIST_KINDS[kind].isSearched);

type Searches = NonNullable<ByList<SearchInfo>[TenderMode]>;

const currentSearches = (state: TendersState, change: SearchInfo): Searches =>
  mapOf(
    SEARCHED_KINDS.map(
      (tenderType) => [tenderType, { ...getSafeSeacrh(state, { tenderType }), ...change }] as const,
    ),
  );

/** Changes the current mode's searches; those of other modes and kinds stay. */
const changeSearches = (state: TendersState, change: SearchInfo): TendersState => ({
  ...state,
  search: {
    ...state.search,
    [state.tenderMode]: { ...state.search[state.tenderMode], ...currentSearches(state, change) },
  },
});

/** The filter map of a search. An absent entry ends the map. */
export const createFilters = (
  filters: FilterMap,
  tenderMode: TenderMode,
): NonNullable<SearchInfo['filter']> => {
  const written: [string, NonNullable<SearchInfo['filter']>[string]][] = [];
  for (const [key, entry] of Object.entries(filters)) {
    if (!entry) break;
    if (entry.filterDataType) {
      written.push([entry.tenderFilterName ?? key, searchValue(entry, entry.filterDataType)]);
    }
  }
  return { ...getDefaultSearchInfo(tenderMode).filter, ...mapOf(written) };
};

export const setSort = (state: TendersState, { sort }: { readonly sort: string }): TendersState =>
  changeSearches(state, { sort });

/** The list is made of the preferences, or was before the user narrowed it. */
export const isPreferenceKnown = ({ preferredFilters }: TendersState): boolean =>
  !isEmptyRecord(preferredFilters);

/** The preferences don't narrow what the account follows; what the user has added to them does. */
const withoutPreference = (state: TendersState, searches: Searches): Searches => {
  const { tenderMode, preferredFilters, searchItem } = state;
  const filters = filtersBeyond(state, preferredFilters);
  const filter = createFilters(searchedFilters({ filters, searchItem }), tenderMode);
  return mapOf(
    Object.entries(searches).map(([tenderType, search]) => [
      tenderType,
      isAccountList({ tenderMode, tenderType }) ? { ...search, filter } : search,
    ]),
  );
};

/**
 * Makes the current mode's searches ask for the given filters. The searches of the other modes
 * are forgotten: they are formed anew when their mode is chosen.
 */
export const setSearchAndSortFromFilters = (
  state: TendersState,
  { filters }: { readonly filters: FilterMap },
): TendersState => {
  const { tenderMode } = state;
  const filter = createFilters(filters, tenderMode);
  const sort =
    typeof filter.sort === 'string' && filter.sort
      ? filter.sort
      : getDefaultSearchInfo(tenderMode).sort;
  const searches = currentSearches(state, { filter, sort });
  return {
    ...state,
    search: {
      [tenderMode]: isPreferenceKnown(state) ? withoutPreference(state, searches) : searches,
    },
  };
};

/**
 * Puts an item into the search bar. The user's own filters stay as they are, and apply again where
 * its words have taken their place. What the mode can't look for is no search.
 */
export const setSearchItem = (
  before: TendersState,
  { searchItem: wanted = EMPTY_SEARCH_ITEM }: { readonly searchItem?: SearchItem },
): TendersState => {
  // Somebody may search before anything else has built the filters.
  const state = warmFilters(before);
  const { tenderMode, searchItem: oldItem, filters } = state;
  if (isEmptyRecord(oldItem)) {
    addBreadcrumb('Potential Search crash', { tenderMode, oldItem, newItem: wanted });
  }
  const searchItem = searchWords(wanted).some(({ name }) => filters[name])
    ? wanted
    : EMPTY_SEARCH_ITEM;
  const next = { ...state, searchItem };
  return changeSearches(setSearchAndSortFromFilters(next, { filters: searchedFilters(next) }), {
    number: 0,
  });
};

/** Where applied filters come from. What isn't given stays; a saved filter can be given as none. */
interface Origin {
  readonly isPreference?: boolean | null;
  readonly filterId?: SavedFilterId | null;
}

const originOf = (state: TendersState, { isPreference, filterId }: Origin) => ({
  isPreference: isPreference ?? state.isPreference,
  filterId: filterId === undefined ? state.filterId : filterId,
});

/** Whether the user has taken away again what they had narrowed the list of their preferences by. */
const isPreferenceLeft = (state: TendersState): boolean => {
  const { sort, ...filters } = state.filters;
  return (
    !state.filterId && isPreferenceKnown(state) && isSameChoice(filters, state.preferredFilters)
  );
};

/** Makes the list ask for what is chosen and searched for by now, as the user's own act. */
export const askForChoice = (
  before: TendersState,
  filters = searchedFilters(before),
): TendersState => {
  const state = { ...before, isPreference: before.isPreference || isPreferenceLeft(before) };
  return processPassthroughFilters(setSearchAndSortFromFilters(state, { filters }));
};

/** An amount range with only an upper end starts at 0. */
const withLowerEnd = (entry: FilterEntry): FilterEntry => {
  if (entry.filterDataType !== 'DOUBLE' || entry.filterInputType !== 'RANGE') return entry;
  const { first, second } = rangeOf(entry);
  return first === '' && second !== '' ? { ...entry, value: { first: '0', second } } : entry;
};

const mapEntries = (
  filters: FilterMap,
  change: (entry: FilterEntry, key: string) => FilterEntry,
): FilterMap =>
  mapOf(Object.entries(filters).map(([key, entry]) => [key, entry && change(entry, key)] as const));

/** The filters as a list is asked for them, with a mark on those that narrow it. */
export const markChanged = (filters: FilterMap): FilterMap =>
  mapEntries(mapEntries(filters, withLowerEnd), (entry) => ({
    ...entry,
    changed: isFilterChanged(entry),
  }));

/** Makes the chips show the filters that the list is asked for, answered or not. */
export const showAskedFilters = (
  state: TendersState,
  { sort }: { readonly sort?: string } = {},
): TendersState => {
  const filters = mapEntries(state.filters, withLowerEnd);
  const marked = markChanged(searchedFilters({ ...state, filters }));
  const isAnyChanged = Object.values(marked).some((entry) => entry?.changed);
  const appliedFilters =
    isAnyChanged && sort ? { ...marked, sort: { ...marked.sort, value: sort } } : marked;
  return { ...state, filters, appliedFilters };
};

export const applyFilters = (
  state: TendersState,
  { sort, ...origin }: Origin & { readonly sort?: string } = {},
): TendersState => {
  const shown = showAskedFilters(state, { sort });
  return askForChoice({ ...shown, ...originOf(state, origin) }, shown.appliedFilters);
};

export const clearFiltersAndApply = (
  state: TendersState,
  args: Origin & { readonly sort?: string } = {},
): TendersState => applyFilters({ ...clearFilters(state), preferredFilters: {} }, args);

interface Removal {
  readonly filterDataType: FilterDataType;
  readonly tenderFilterName: FilterKey;
  readonly value?: string;
}

/**
 * Takes a value from what the user chose and searches for, which the list may still be waiting for:
 * a chip may also show what a search has just taken the place of.
 */
export const removeFilter = (
  state: TendersState,
  { filterDataType, tenderFilterName, value, ...origin }: Origin & Removal,
): TendersState => {
  if (!filterDataType) return state;
  const { defaultFilters, appliedFilters, filters, searchItem } = state;
  const remove = removeFilterMap[filterDataType];
  return askForChoice({
    ...state,
    ...remove(defaultFilters, appliedFilters, filters, tenderFilterName, value),
    searchItem: withoutWord(searchItem, tenderFilterName, value),
    ...originOf(state, origin),
  });
};

export const setArchivedYear = (
  state: TendersState,
  { archivedYear }: Pick<TendersState, 'archivedYear'>,
): TendersState => ({ ...state, archivedYear });
