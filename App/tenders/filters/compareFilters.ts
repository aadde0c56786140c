import { mapOf, ownValue } from '../../core/textMap';
import { deepCompareEntities } from '../records/deepCompareEntities';
import type { TendersState } from '../slice/tendersState';
import { FILTER_MODE } from './amounts/rangePresets';
import { prepareFilterData, searchValue } from './chips/filterText';
import { isFilterChanged } from './filterEntries';
import type { FilterEntry, FilterMap } from './filterTypes';

/** The label of the first range that holds an error; presets are always right. */
export const wrongFilter = (filters: FilterMap): string | undefined =>
  Object.values(filters).find(
    (filter) =>
      filter?.filterDataType !== 'STRING' &&
      (filter?.misc?.selectedMode ?? FILTER_MODE.RANGE) === FILTER_MODE.RANGE &&
      (filter?.errors?.first || filter?.errors?.second),
  )?.labelName;

/** Whether nothing is chosen in any filter. An order alone is no filter. */
export const isUnfiltered = ({ sort, ...filters }: FilterMap): boolean =>
  !Object.values(filters).some(isFilterChanged);

/** What a filter asks a list for; nothing of one that isn't there or was emptied again. */
const choiceOf = (entry?: FilterEntry) => {
  const choice = entry?.filterDataType && searchValue(entry, entry.filterDataType);
  return prepareFilterData(choice).length ? choice : undefined;
};

/** Whether the same is chosen in one filter, in whatever order. */
export const isSameEntry = (one?: FilterEntry, other?: FilterEntry): boolean =>
  deepCompareEntities(choiceOf(one), choiceOf(other));

/** Whether the same is chosen in all filters as in others, which may be those of another mode. */
export const isSameChoice = (filters: FilterMap, others: FilterMap): boolean =>
  Object.entries(filters).every(([name, entry]) => isSameEntry(entry, ownValue(others, name)));

/** The filters of a list but for those in which just the same is chosen elsewhere. */
export const filtersBeyond = (
  { filters, defaultFilters }: Pick<TendersState, 'filters' | 'defaultFilters'>,
  others: FilterMap,
): FilterMap =>
  mapOf(
    Object.entries(filters).map(([name, entry]) => {
      const isKnown = isSameEntry(entry, ownValue(others, name));
      return [name, isKnown ? ownValue(defaultFilters, name) : entry] as const;
    }),
  );
