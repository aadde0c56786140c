import { ALL_LIST_KINDS, LIST_KINDS } from '../../core/listKinds';
import { isEmptyRecord, mapOf } from '../../core/textMap';
import { addBreadcrumb } from '../../platform/services/crashReporting';
import { searchValue } from '../filters/chips/filterText';
import { removeFilterMap } from '../filters/chips/removeFilterMap';
import { isFilterChanged } from '../filters/filterEntries';
import {
  clearFilters,
  processPassthroughFilters,
  warmFilters,
} from '../filters/filterTransformers';
import type { FilterDataType, FilterEntry, FilterKey, FilterMap } from '../filters/filterTypes';
import {
  chosenValues,
  placeName,
  rangeOf,
  toValueMap,
  withChosen,
  withoutChosen,
} from '../filters/filterValues';
import type { SavedFilterId } from '../filters/savedFilter';
import { getSafeSeacrh } from '../slice/tendersSelectors';
import { type ByList, EMPTY_SEARCH_ITEM, type TendersState } from '../slice/tendersState';
import type { TenderMode } from '../tenderModes';
import { getDefaultSearchInfo } from './defaultSearch';
import type { SearchInfo, SearchItem } from './searchTypes';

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

type ItemValues = readonly { readonly name: FilterKey; readonly values: readonly string[] }[];

const placeValues = (parts: readonly string[]): ItemValues => {
  const [first, second] = parts.map(placeName);
  if (first === undefined) return [];
  return parts.length === 2 && second !== undefined
    ? [
        { name: 'DISTRICT_LOCATION', values: [first] },
        { name: 'LOCATION_STRING', values: [second] },
      ]
    : [{ name: 'LOCATION_STRING', values: [first] }];
};

/**
 * The filter values that a search item stands for; its tag says which filter takes its text. A name
 * was picked as a whole, and may hold a comma itself.
 */
export const itemValues = ({ searchString = '', searchTag }: SearchItem): ItemValues => {
  const values = searchString
    .split(',')
    .map((part) => part.trim())
    .filter(Boolean);
  const names = values.length ? [searchString.trim()] : [];
  switch (searchTag) {
    case 'LOCATION':
      return placeValues(values);
    case 'AUTHORITY':
      return [{ name: 'PURCHASER_NAME', values: names }];
    case 'STATE':
      return [{ name: 'LOCATION_STRING', values: names }];
    case 'CITY':
      return [{ name: 'DISTRICT_LOCATION', values: names }];
    case 'PROCUREMENT_SOURCE':
    case 'TYPE_OF_CONTRACT':
      return [{ name: searchTag, values: values.map((value) => value.toUpperCase()) }];
    case 'CATEGORY':
    case 'COUNTRY':
    case 'MFA':
    case 'PURCHASER_GROUP':
      return [{ name: searchTag, values: names }];
    default:
      return [{ name: 'KEYWORD', values }];
  }
};

/** Which of a filter's chosen values are those of the item, however the server spells them. */
const valuesOfItem = (entry: FilterEntry | undefined, values: readonly string[]) => {
  const wanted = values.map((value) => value.toLowerCase());
  return Object.keys(chosenValues(entry)).filter((value) => wanted.includes(value.toLowerCase()));
};

const isSearching = ({ filters, searchItem }: TendersState): boolean =>
  itemValues(searchItem).some(({ name, values }) => valuesOfItem(filters[name], values).length > 0);

/**
 * The filters without the search bar's values, and with those that had to make room for them. A
 * filter that the user has taken the values out of since stays as it is.
 */
const ownFilters = ({ filters, searchItem, replacedFilters }: TendersState): FilterMap => {
  let own = filters;
  for (const { name, values } of itemValues(searchItem)) {
    const entry = filters[name];
    const found = valuesOfItem(entry, values);
    if (!entry || !found.length) continue;
    const left = withoutChosen(entry, found);
    const before = replacedFilters[name];
    own = {
      ...own,
      [name]: before ? withChosen(before, Object.keys(chosenValues(left))) : left,
    };
  }
  return own;
};

/**
 * Puts an item into the search bar and its values into the filters. There they take the place of
 * what the user had chosen, since two lists of words would widen each other; it comes back when the
 * search ends.
 */
export const setSearchItem = (
  before: TendersState,
  { searchItem = EMPTY_SEARCH_ITEM }: { readonly searchItem?: SearchItem },
): TendersState => {
  // Somebody may search before anything else has built the filters.
  const state = warmFilters(before);
  const { tenderMode, searchItem: oldItem } = state;
  if (isEmptyRecord(oldItem)) {
    addBreadcrumb('Potential Search crash', { tenderMode, oldItem, newItem: searchItem });
  }
  const own = ownFilters(state);
  const replaced: { [Key in FilterKey]?: FilterEntry } = {};
  const filters: typeof replaced = { ...own };
  for (const { name, values } of itemValues(searchItem)) {
    const entry = own[name];
    if (!entry || !values.length) continue;
    replaced[name] = entry;
    filters[name] = { ...entry, value: toValueMap(values) };
  }
  const next = { ...state, filters, replacedFilters: replaced };
  return {
    ...changeSearches(
      isEmptyRecord(searchItem) ? next : setSearchAndSortFromFilters(next, { filters }),
      { searchItem, number: 0 },
    ),
    searchItem,
  };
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

/** Makes the list ask for these filters, as the user's own act. */
const searchWith = (state: TendersState, filters: FilterMap): TendersState =>
  processPassthroughFilters(setSearchAndSortFromFilters(state, { filters }));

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

/** Makes the chips show the filters that the list is asked for, answered or not. */
export const showAskedFilters = (
  state: TendersState,
  { sort }: { readonly sort?: string } = {},
): TendersState => {
  const filters = mapEntries(state.filters, withLowerEnd);
  const marked = mapEntries(filters, (entry) => ({ ...entry, changed: isFilterChanged(entry) }));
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
  return searchWith({ ...shown, ...originOf(state, origin) }, shown.appliedFilters);
};

export const clearFiltersAndApply = (
  state: TendersState,
  args: Origin & { readonly sort?: string } = {},
): TendersState => applyFilters({ ...clearFilters(state), replacedFilters: {} }, args);

interface Removal {
  readonly filterDataType: FilterDataType;
  readonly tenderFilterName: FilterKey;
  readonly value?: string;
}

const withoutValue = (
  state: TendersState,
  { filterDataType, tenderFilterName, value }: Removal,
): TendersState => {
  if (!filterDataType) return state;
  const { defaultFilters, appliedFilters, filters, replacedFilters } = state;
  const remove = removeFilterMap[filterDataType];
  const replaced = value !== undefined && replacedFilters[tenderFilterName];
  return {
    ...state,
    ...remove(defaultFilters, appliedFilters, filters, tenderFilterName, value),
    // A chip may still show what a search has just taken the place of.
    ...(replaced && {
      replacedFilters: {
        ...replacedFilters,
        [tenderFilterName]: withoutChosen(replaced, [value]),
      },
    }),
  };
};

/**
 * Takes a value from what the user chose last, which the list may still be waiting for. With the
 * last value of the search bar's item its search ends.
 */
export const removeFilter = (state: TendersState, args: Origin & Removal): TendersState => {
  if (!args.filterDataType) return state;
  const isEnd = isSearching(state) && !isSearching(withoutValue(state, args));
  const removed = withoutValue(isEnd ? setSearchItem(state, {}) : state, args);
  return searchWith({ ...removed, ...originOf(state, args) }, removed.filters);
};

export const setArchivedYear = (
  state: TendersState,
  { archivedYear }: Pick<TendersState, 'archivedYear'>,
): TendersState => ({ ...state, archivedYear });
