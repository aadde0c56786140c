import type { ListKind } from '../../core/Constants';
import { withoutKeys } from '../../core/textMap';
import { AMOUNT_KEYS } from '../filters/filterTables';
import { processPassthroughFilters, warmFilters } from '../filters/filterTransformers';
import type { FilterEntry, FilterMap } from '../filters/filterTypes';
import { chosenValues, withoutChosen } from '../filters/filterValues';
import { getFixedDisplayName } from '../filters/fixedValues';
import type { SavedFilterId } from '../filters/savedFilter';
import { DEFAULT_SORT } from '../lists/defaultSearch';
import { applyFilters, setSearchItem, setSort } from '../lists/searchTransformers';
import type { SearchItem } from '../lists/searchTypes';
import { isGlobalMode, type TenderMode } from '../tenderModes';
import type { TendersState } from './tendersState';

/** The old value as far as the new mode offers it. */
const carriedValue = (entry: FilterEntry, old: FilterEntry): FilterEntry['value'] => {
  if (!entry.isFixedValue) return old.value;
  const notOffered = chosenValues(old).filter((value) => {
    const name = getFixedDisplayName(value);
    return !name || !entry.fixedValue?.includes(name);
  });
  return withoutChosen(old, notOffered).value;
};

/** Takes the values of the old mode's filters over into those that the new mode offers too. */
const carryOver = (filters: FilterMap, old: FilterMap): FilterMap => {
  const carried: { -readonly [K in keyof FilterMap]: FilterMap[K] } = { ...filters };
  for (const entry of Object.values(filters)) {
    const name = entry?.tenderFilterName;
    const before = name && old[name];
    if (!before || name === 'sort') continue;
    const value = carriedValue(entry, before);
    if (value !== undefined) carried[name] = { ...entry, value };
  }
  return carried;
};

/**
 * Switches to another tender mode, with an empty search bar, the default sort and the filters that
 * both modes offer. Amounts stay behind where money is another, and so do the preferences, which are
 * others there. Nothing changes where the mode, and what makes its list, are the current ones.
 */
export const setTenderMode = (
  state: TendersState,
  {
    tenderMode,
    isPreference = false,
    filterId = null,
  }: {
    readonly tenderMode: TenderMode;
    readonly isPreference?: boolean;
    readonly filterId?: SavedFilterId | null;
  },
): TendersState => {
  if (
    tenderMode === state.tenderMode &&
    isPreference === state.isPreference &&
    filterId === state.filterId
  ) {
    return state;
  }
  const emptied = setSearchItem(state, {});
  const isSameMoney = isGlobalMode(tenderMode) === isGlobalMode(state.tenderMode);
  const own = isPreference ? {} : emptied.filters;
  const old = isSameMoney ? own : withoutKeys(own, AMOUNT_KEYS);
  const switched = warmFilters(
    {
      ...emptied,
      filters: old,
      search: { ...state.search, ...emptied.search },
      tenderMode,
      isPreference,
      filterId,
      currentDetailedItem: null,
      selectedTenderFilterName: 'sort',
    },
    { forced: true },
  );
  const filters = carryOver(switched.filters, old);
  // The first apply may only mark the passthrough filters; the extra step drops them for good.
  return processPassthroughFilters(
    applyFilters(setSort({ ...switched, filters }, { sort: DEFAULT_SORT })),
  );
};

/** Searches in another mode. The search before it ends, so that its values aren't carried over. */
export const setTenderModeAndSearchItem = (
  state: TendersState,
  {
    searchItem,
    ...mode
  }: {
    readonly tenderMode: TenderMode;
    readonly isPreference?: boolean;
    readonly searchItem?: SearchItem;
  },
): TendersState => setSearchItem(setTenderMode(state, mode), { searchItem });

export const setCurrentTenderType = (
  state: TendersState,
  {
    visibleTenderType,
    programmaticallyTenderTabChanged,
  }: {
    readonly visibleTenderType: ListKind;
    readonly programmaticallyTenderTabChanged?: boolean;
  },
): TendersState => ({
  ...state,
  selectedTenderType: { ...state.selectedTenderType, [state.tenderMode]: visibleTenderType },
  programmaticallyTenderTabChanged: programmaticallyTenderTabChanged
    ? !state.programmaticallyTenderTabChanged
    : state.programmaticallyTenderTabChanged,
});
