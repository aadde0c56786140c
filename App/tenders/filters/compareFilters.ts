import { mapOf, ownValue } from '../../core/textMap';
import { deepCompareEntities } from '../records/deepCompareEntities';
import { FILTER_MODE } from './amounts/rangePresets';
import { prepareFilterData, searchValue } from './chips/filterText';
import type { FilterEntry, FilterMap } from './filterTypes';
import { chosenValues, withChosen, withoutChosen } from './filterValues';

/** The label of the first range that holds an error; presets are always right. */
export const wrongFilter = (filters: FilterMap): string | undefined =>
  Object.values(filters).find(
    (filter) =>
      filter?.filterDataType !== 'STRING' &&
      (filter?.misc?.selectedMode ?? FILTER_MODE.RANGE) === FILTER_MODE.RANGE &&
      (filter?.errors?.first || filter?.errors?.second),
  )?.labelName;

/** What a filter asks a list for; nothing of one that isn't there or was emptied again. */
const choiceOf = (entry?: FilterEntry): readonly string[] => {
  const choice = entry?.filterDataType && searchValue(entry, entry.filterDataType);
  return typeof choice === 'object' ? [...choice].sort() : prepareFilterData(choice);
};

/** Whether the same is chosen in one filter, in whatever order. */
export const isSameEntry = (one?: FilterEntry, other?: FilterEntry): boolean =>
  deepCompareEntities(choiceOf(one), choiceOf(other));

/** Whether the same is chosen in all filters as in others, which may be those of another mode. */
export const isSameChoice = (filters: FilterMap, others: FilterMap): boolean =>
  Object.entries(filters).every(([name, entry]) => isSameEntry(entry, ownValue(others, name)));

const valuesBeyond = (one?: FilterEntry, other?: FilterEntry): readonly string[] =>
  chosenValues(one).filter((value) => !chosenValues(other).includes(value));

/** Takes over into filters what has been changed from one choice to another, value by value. */
export const withEdits = (filters: FilterMap, before: FilterMap, after: FilterMap): FilterMap =>
  before === after
    ? filters
    : mapOf(
        Object.entries(filters).map(([name, entry]) => {
          const old = ownValue(before, name);
          const edited = ownValue(after, name);
          if (!entry || !edited || isSameEntry(old, edited)) return [name, entry] as const;
          if (entry.filterInputType === 'RANGE' || name === 'sort') return [name, edited] as const;
          const left = withoutChosen(entry, valuesBeyond(old, edited));
          return [name, withChosen(left, valuesBeyond(edited, old))] as const;
        }),
      );
