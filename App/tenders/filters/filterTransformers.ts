import { isEmptyRecord, mergeDeep } from '../../core/textMap';
import { searchedFilters, withSearchedFilters } from '../lists/searchWords';
import { EMPTY_SEARCH_ITEM, INITIAL_STATE, type TendersState } from '../slice/tendersState';
import { readFilterInfo } from './chips/filterText';
import { mapFilters, preFetchedFilters } from './filterEntries';
import type {
  FilterDescriptor,
  FilterEntry,
  FilterInfo,
  FilterKey,
  FilterMap,
  FilterMisc,
  FilterValue,
  RangeErrors,
} from './filterTypes';
import { withChosen, withoutChosen } from './filterValues';

/** Changes a filter as the list is asked for it: where a search fills it, the search changes. */
export const editFilter = (
  state: TendersState,
  name: FilterKey,
  change: (entry: FilterEntry) => FilterEntry,
): TendersState => {
  const filters = searchedFilters(state);
  return withSearchedFilters(state, { ...filters, [name]: change(filters[name] ?? {}) });
};

interface ValueEdit {
  readonly tenderFilterName: FilterKey;
  readonly value: FilterValue;
}

interface ValuesEdit {
  readonly tenderFilterName: FilterKey;
  readonly values?: readonly string[];
}

export const updateFilterValueAndErrors = (
  state: TendersState,
  {
    tenderFilterName,
    value,
    errors = {},
    misc,
  }: ValueEdit & { readonly errors?: RangeErrors; readonly misc?: FilterMisc | null },
): TendersState =>
  editFilter(state, tenderFilterName, (entry) =>
    mergeDeep<FilterEntry>(entry, { value, errors, ...(misc && { misc }) }),
  );

export const setFilterMisc = (
  state: TendersState,
  {
    tenderFilterName,
    misc,
    errors = {},
  }: {
    readonly tenderFilterName: FilterKey;
    readonly misc: FilterMisc;
    readonly errors?: RangeErrors;
  },
): TendersState =>
  editFilter(state, tenderFilterName, (entry) => mergeDeep<FilterEntry>(entry, { misc, errors }));

/** A text or a range replaces the value; the values of a list filter join those already chosen. */
export const setFilterValue = (
  state: TendersState,
  { tenderFilterName, value }: ValueEdit,
): TendersState =>
  editFilter(state, tenderFilterName, (entry) =>
    Array.isArray(value) ? withChosen(entry, value) : { ...entry, value },
  );

export const addFilterValues = (
  state: TendersState,
  { tenderFilterName, values = [] }: ValuesEdit,
): TendersState => editFilter(state, tenderFilterName, (entry) => withChosen(entry, values));

export const removeFilterValues = (
  state: TendersState,
  { tenderFilterName, values = [] }: ValuesEdit,
): TendersState => editFilter(state, tenderFilterName, (entry) => withoutChosen(entry, values));

export const removeFilterValue = (
  state: TendersState,
  { tenderFilterName, value }: { readonly tenderFilterName: FilterKey; readonly value: string },
): TendersState => removeFilterValues(state, { tenderFilterName, values: [value] });

/**
 * Builds the filters that the current mode offers, and their defaults. Units, presets and messages
 * of the earlier ones carry over; ranges start anew, and a list filter takes an earlier text.
 */
export const loadDescriptors = (
  state: TendersState,
  descriptors: readonly FilterDescriptor[],
  earlier: FilterMap = state.filters,
): TendersState => {
  const { filters, isChanged } = mapFilters(descriptors, earlier, state.tenderMode);
  return {
    ...state,
    filters,
    defaultFilters: mapFilters(descriptors, {}, state.tenderMode).filters,
    isAnyFilterChanged: isChanged,
    selectedTenderFilterName:
      state.selectedTenderFilterName || descriptors[0]?.tenderFilterName || 'sort',
  };
};

/** Starts from the filters that the app knows by itself. */
export const warmFilters = (
  state: TendersState,
  { forced = false }: { readonly forced?: boolean } = {},
): TendersState =>
  forced || isEmptyRecord(state.filters)
    ? loadDescriptors(state, preFetchedFilters(state.tenderMode))
    : state;

/** Nothing is chosen any more, nor searched for. */
export const clearFilters = (state: TendersState): TendersState => ({
  ...state,
  filters: state.defaultFilters,
  searchItem: EMPTY_SEARCH_ITEM,
  fetchFilters: false,
});

/**
 * Takes over the filters of a link or of the server's echo. A map with a wrong range changes
 * nothing; who dispatches it tells the user (see `isFilterInfoInvalid`).
 */
export const updateFiltersFromDeepLink = (
  state: TendersState,
  { filterInfo }: { readonly filterInfo?: FilterInfo | null },
): TendersState => {
  const reading = readFilterInfo(state.defaultFilters, filterInfo, state.tenderMode);
  if (reading.outcome !== 'read') return state;
  return {
    ...clearFilters(state),
    filters: reading.filters,
    // They are not applied yet, whatever has become of those before them.
    ...(!isEmptyRecord(reading.leftOver) && {
      passthroughFilters: reading.leftOver,
      passthroughPreApplied: false,
    }),
  };
};

/** Filters from their text form, as the current mode offers them. */
export const readFilters = (
  { defaultFilters, tenderMode }: TendersState,
  filterInfo: FilterInfo,
): FilterMap => {
  const reading = readFilterInfo(defaultFilters, filterInfo, tenderMode);
  return reading.outcome === 'read' ? reading.filters : defaultFilters;
};

/** Whether `updateFiltersFromDeepLink` refuses the map. */
export const isFilterInfoInvalid = (
  { defaultFilters, tenderMode }: TendersState,
  filterInfo?: FilterInfo | null,
): boolean => readFilterInfo(defaultFilters, filterInfo, tenderMode).outcome === 'invalid';

/** Passthrough filters live through the apply that follows a link; they go with the user's next. */
export const processPassthroughFilters = (state: TendersState): TendersState => {
  if (state.passthroughPreApplied) {
    return {
      ...state,
      passthroughFilters: INITIAL_STATE.passthroughFilters,
      passthroughPreApplied: false,
    };
  }
  return isEmptyRecord(state.passthroughFilters)
    ? state
    : { ...state, passthroughPreApplied: true };
};
