import { ALL_LIST_KINDS, LIST_KINDS } from '../../core/listKinds';
import { isEmptyRecord, mapOf } from '../../core/textMap';
import { addBreadcrumb } from '../../platform/services/crashReporting';
import { searchValue } from '../filters/chips/filterText';
import { removeFilterMap } from '../filters/chips/removeFilterMap';
import { isSameChoice, withEdits } from '../filters/compareFilters';
import { isFilterChanged } from '../filters/filterEntries';
import {
  clearFilters,
  processPassthroughFilters,
  readFilters,
  updateFiltersFromDeepLink,
  warmFilters,
} from '../filters/filterTransformers';
import type {
  FilterDataType,
  FilterEntry,
  FilterInfo,
  FilterKey,
  FilterMap,
} from '../filters/filterTypes';
import { rangeOf } from '../filters/filterValues';
import type { SavedFilterId } from '../filters/savedFilter';
import { currentList, getSafeSeacrh } from '../slice/tendersSelectors';
import {
  type ByList,
  EMPTY_SEARCH_ITEM,
  INITIAL_STATE,
  type TendersState,
} from '../slice/tendersState';
import type { TenderMode } from '../tenderModes';
import { getDefaultSearchInfo } from './defaultSearch';
import { hasStoredOrder, knownFilters } from './listSource';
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

/** An amount range with only an upper end starts at 0. */
const withLowerEnd = (entry: FilterEntry): FilterEntry => {
  if (entry.filterDataType !== 'DOUBLE' || entry.filterInputType !== 'RANGE') return entry;
  const { first, second } = rangeOf(entry);
  return first === '' && second !== '' ? { ...entry, value: { first: '0', second } } : entry;
};

/** The filter map of a search. An absent entry ends the map. */
export const createFilters = (
  filters: FilterMap,
  tenderMode: TenderMode,
): NonNullable<SearchInfo['filter']> => {
  const written: [string, NonNullable<SearchInfo['filter']>[string]][] = [];
  for (const [key, entry] of Object.entries(filters)) {
    if (!entry) break;
    if (entry.filterDataType) {
      written.push([
        entry.tenderFilterName ?? key,
        searchValue(withLowerEnd(entry), entry.filterDataType),
      ]);
    }
  }
  return { ...getDefaultSearchInfo(tenderMode).filter, ...mapOf(written) };
};

export const setSort = (state: TendersState, { sort }: { readonly sort: string }): TendersState =>
  changeSearches(state, { sort });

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
  return { ...state, search: { [tenderMode]: currentSearches(state, { filter, sort }) } };
};

/**
 * Puts an item into the search bar. The user's own filters stay as they are, and apply again where
 * its words have taken their place. What the mode has no filter for is looked for as a keyword.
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
  const picked = wanted.isKeyword ? { ...wanted, isKeyword: false } : wanted;
  const searchItem =
    [picked, { ...picked, isKeyword: true }].find((item) =>
      searchWords(item).some(({ name }) => filters[name]),
    ) ?? EMPTY_SEARCH_ITEM;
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

/** Ends the edit that led to what the list is asked for, and in time the filters of a link. */
const asUsersAct = (state: TendersState): TendersState =>
  processPassthroughFilters({ ...state, filterSnapshot: INITIAL_STATE.filterSnapshot });

/**
 * Makes the list ask for what its user has changed from these filters. That makes it their own, and its
 * mode the one they are in, unless they have changed nothing but its order or its search. Who leaves an
 * order that would come back with what makes the list leaves that, too.
 */
export const applyEdits = (state: TendersState, before: FilterMap = {}): TendersState => {
  const { sort, ...filters } = state.filters;
  const own = { isPreference: false, filterId: null, namedMode: state.tenderMode };
  const isOrderLeft = isFilterChanged(before.sort) && !isFilterChanged(sort);
  const isKept = isSameChoice(filters, before) && !(isOrderLeft && hasStoredOrder(state));
  const edited = isKept ? state : { ...state, ...own };
  return asUsersAct(setSearchAndSortFromFilters(edited, { filters: searchedFilters(state) }));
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

/** Makes the chips show what the list is asked for, answered or not. */
const showAsked = (state: TendersState, sort?: string): TendersState => {
  const filters = mapEntries(state.filters, withLowerEnd);
  const marked = markChanged(searchedFilters({ ...state, filters }));
  const isAnyChanged = Object.values(marked).some((entry) => entry?.changed);
  const appliedFilters =
    isAnyChanged && sort ? { ...marked, sort: { ...marked.sort, value: sort } } : marked;
  return setSearchAndSortFromFilters(
    { ...state, filters, appliedFilters },
    { filters: appliedFilters },
  );
};

/** The filters of the list on screen but for its search: what makes it, as far as that is known. */
export const filtersUnderSearch = (state: TendersState, sort?: FilterEntry): FilterMap => {
  const { filters: chosen = state.filters } = state.filterSnapshot;
  const known = knownFilters(state, currentList(state));
  const order = sort ?? chosen.sort;
  return { ...(known ? readFilters(state, known) : chosen), ...(order && { sort: order }) };
};

/**
 * Takes over filters of the list on screen, with what the user is just changing in the filter screen.
 * A user who leaves it without applying goes back to them.
 */
export const withFilters = (state: TendersState, filters: FilterMap): TendersState => {
  const { filters: opened, ...others } = state.filterSnapshot;
  if (!opened) return { ...state, filters };
  const edited = withEdits(filters, opened, state.filters);
  return { ...state, filters: edited, filterSnapshot: { ...others, filters } };
};

/** Shows what a list is asked for that comes on the screen and has yet to answer. */
export const showAskedFilters = (state: TendersState): TendersState =>
  showAsked(withFilters(state, filtersUnderSearch(state)));

export const applyFilters = (
  state: TendersState,
  { sort, ...origin }: Origin & { readonly sort?: string } = {},
): TendersState => asUsersAct(showAsked({ ...state, ...originOf(state, origin) }, sort));

export const clearFiltersAndApply = (
  state: TendersState,
  {
    filterInfo,
    ...args
  }: Origin & { readonly sort?: string; readonly filterInfo?: FilterInfo } = {},
): TendersState =>
  applyFilters(updateFiltersFromDeepLink(clearFilters(state), { filterInfo }), args);

interface Removal {
  readonly filterDataType: FilterDataType;
  readonly tenderFilterName: FilterKey;
  readonly value?: string;
}

/**
 * Takes a value from the search that looks for it, or else from what the user chose, which the list may
 * still be waiting for: a chip may also show what a search has just taken the place of.
 */
export const removeFilter = (
  state: TendersState,
  { filterDataType, tenderFilterName, value }: Removal,
): TendersState => {
  if (!filterDataType) return state;
  const { defaultFilters, appliedFilters, filters } = state;
  const remove = removeFilterMap[filterDataType];
  const left = remove(defaultFilters, appliedFilters, filters, tenderFilterName, value);
  const searchItem = withoutWord(state.searchItem, tenderFilterName, value);
  const isSearched = searchItem !== state.searchItem;
  return applyEdits({ ...state, ...left, ...(isSearched && { filters, searchItem }) }, filters);
};

export const setArchivedYear = (
  state: TendersState,
  { archivedYear }: Pick<TendersState, 'archivedYear'>,
): TendersState => ({ ...state, archivedYear });
