import { ALL_LIST_KINDS, LIST_KINDS } from '../../core/listKinds';
import { isEmptyRecord, mapOf } from '../../core/textMap';
import { addBreadcrumb } from '../../platform/services/crashReporting';
import { isFilterChanged } from '../filters/filterEntries';
import { serializeFilterMap } from '../filters/filterText';
import {
  addTempFilterValues,
  clearFilters,
  processPassthroughFilters,
  warmFilters,
} from '../filters/filterTransformers';
import type { FilterDataType, FilterEntry, FilterKey, FilterMap } from '../filters/filterTypes';
import { capitalizeWords, rangeOf, withoutChosen } from '../filters/filterValues';
import { removeFilterMap } from '../filters/removeFilterMap';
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
      written.push([
        entry.tenderFilterName ?? key,
        serializeFilterMap[entry.filterDataType](entry),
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

type ItemValues = readonly { readonly name: FilterKey; readonly values: readonly string[] }[];

const placeValues = (parts: readonly string[]): ItemValues => {
  const [first, second] = parts.map(capitalizeWords);
  if (first === undefined) return [];
  return parts.length === 2 && second !== undefined
    ? [
        { name: 'DISTRICT_LOCATION', values: [first] },
        { name: 'LOCATION_STRING', values: [second] },
      ]
    : [{ name: 'LOCATION_STRING', values: [first] }];
};

/** The filter values that a search item stands for; its tag says which filter takes its text. */
export const itemValues = ({ searchString = '', searchTag }: SearchItem): ItemValues => {
  const values = searchString
    .split(',')
    .map((part) => part.trim())
    .filter(Boolean);
  switch (searchTag) {
    case 'LOCATION':
      return placeValues(values);
    case 'AUTHORITY':
      return [{ name: 'PURCHASER_NAME', values }];
    case 'STATE':
      return [{ name: 'LOCATION_STRING', values }];
    case 'CITY':
      return [{ name: 'DISTRICT_LOCATION', values }];
    case 'PROCUREMENT_SOURCE':
    case 'TYPE_OF_CONTRACT':
      return [{ name: searchTag, values: values.map((value) => value.toUpperCase()) }];
    case 'CATEGORY':
    case 'COUNTRY':
    case 'MFA':
    case 'PURCHASER_GROUP':
      return [{ name: searchTag, values }];
    default:
      return [{ name: 'KEYWORD', values }];
  }
};

/** The edited filters without what the search bar brought in, which the server's echo puts there. */
const withoutItem = (filters: FilterMap, item: SearchItem): FilterMap => {
  let edited = filters;
  for (const { name, values } of itemValues(item)) {
    const entry = edited[name];
    const kept = entry && withoutChosen(entry, values);
    if (kept !== entry) edited = { ...edited, [name]: kept };
  }
  return edited;
};

/**
 * Puts an item into the search bar and its values, beside the edited filters, into the current
 * mode's searches. Those of the item before go. The new ones join the edited filters once the
 * server confirms them.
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
  const filters = withoutItem(state.filters, oldItem);
  let next: TendersState = { ...state, filters, tempFilters: filters };
  if (!isEmptyRecord(searchItem)) {
    for (const { name, values } of itemValues(searchItem)) {
      if (values.length) next = addTempFilterValues(next, { tenderFilterName: name, values });
    }
    next = setSearchAndSortFromFilters(next, { filters: next.tempFilters });
  }
  return { ...changeSearches(next, { searchItem, number: 0 }), searchItem };
};

/** Where applied filters come from. What isn't given stays; a saved filter can be given as none. */
interface Origin {
  readonly isPreference?: boolean | null;
  readonly filterId?: string | null;
}

const originOf = (state: TendersState, { isPreference, filterId }: Origin) => ({
  isPreference: isPreference ?? state.isPreference,
  filterId: filterId === undefined ? state.filterId : filterId,
});

const searchWithApplied = (state: TendersState): TendersState =>
  processPassthroughFilters(setSearchAndSortFromFilters(state, { filters: state.appliedFilters }));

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

export const applyFilters = (
  state: TendersState,
  { sort, ...origin }: Origin & { readonly sort?: string } = {},
): TendersState => {
  const filters = mapEntries(state.filters, withLowerEnd);
  const marked = mapEntries(filters, (entry) => ({ ...entry, changed: isFilterChanged(entry) }));
  const isAnyChanged = Object.values(marked).some((entry) => entry?.changed);
  return searchWithApplied({
    ...state,
    ...originOf(state, origin),
    filters,
    appliedFilters:
      isAnyChanged && sort ? { ...marked, sort: { ...marked.sort, value: sort } } : marked,
  });
};

export const clearFiltersAndApply = (
  state: TendersState,
  args: Origin & { readonly sort?: string } = {},
): TendersState => applyFilters(clearFilters(state), args);

export const removeFilter = (
  state: TendersState,
  {
    filterDataType,
    tenderFilterName,
    value,
    ...origin
  }: Origin & {
    readonly filterDataType: FilterDataType;
    readonly tenderFilterName: FilterKey;
    readonly value?: string;
  },
): TendersState => {
  if (!filterDataType) return state;
  const { defaultFilters, appliedFilters, filters } = state;
  const remove = removeFilterMap[filterDataType];
  return searchWithApplied({
    ...state,
    ...originOf(state, origin),
    ...remove(defaultFilters, appliedFilters, filters, tenderFilterName, value),
  });
};

export const setArchivedYear = (
  state: TendersState,
  { archivedYear }: Pick<TendersState, 'archivedYear'>,
): TendersState => ({ ...state, archivedYear });
