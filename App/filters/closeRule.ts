import { FILTER_MODE } from '../tenders/filters/amounts/rangePresets';
import { isFilterChanged } from '../tenders/filters/filterEntries';
import type { FilterEntry, FilterMap } from '../tenders/filters/filterTypes';
import { deepCompareEntities } from '../tenders/records/deepCompareEntities';

/** The label of the first range that holds an error; presets are always right. */
export const wrongFilter = (filters: FilterMap): string | undefined =>
  Object.values(filters).find(
    (filter) =>
      filter?.filterDataType !== 'STRING' &&
      (filter?.misc?.selectedMode ?? FILTER_MODE.RANGE) === FILTER_MODE.RANGE &&
      (filter?.errors?.first || filter?.errors?.second),
  )?.labelName;

/**
 * Whether a search with these filters would ask for everything. The server answers that with the
 * saved filter or the preference in force, whose values the user may just have taken away.
 */
export const asksForEverything = ({ sort, ...filters }: FilterMap): boolean =>
  !Object.values(filters).some(isFilterChanged);

/** What somebody can change in a filter. A range that was emptied again is as good as new. */
const choiceOf = ({ value, errors, misc }: FilterEntry = {}) => [
  value,
  errors?.first || '',
  errors?.second || '',
  misc?.selectedMode || '',
  misc?.firstUnit,
  misc?.secondUnit,
];

/** Whether the same is chosen in one filter. */
export const isSameEntry = (one?: FilterEntry, other?: FilterEntry): boolean =>
  deepCompareEntities(choiceOf(one), choiceOf(other));

/** Whether the same is chosen in all filters. */
export const isSameChoice = (one: FilterMap, other: FilterMap): boolean =>
  deepCompareEntities(Object.values(one).map(choiceOf), Object.values(other).map(choiceOf));
