import { isFilterChanged } from '../tenders/filters/filterEntries';
import type { FilterEntry, FilterKey, FilterMap } from '../tenders/filters/filterTypes';
import { chosenValues } from '../tenders/filters/filterValues';
import type { TenderMode } from '../tenders/tenderModes';

export interface FilterRow {
  readonly name: FilterKey;
  readonly label: string;
  /** How many values are chosen; 1 for a range or a sort that is in use. */
  readonly count: number;
  /** Its editor takes the whole panel instead of opening under the row. */
  readonly isFullView: boolean;
}

const choiceCount = (filter?: FilterEntry): number =>
  filter?.filterInputType === 'RANGE' || filter?.tenderFilterName === 'sort'
    ? Number(isFilterChanged(filter))
    : chosenValues(filter).length;

/** The filters that a mode lists: the usual ones, or those behind "More Filters". */
export const filterRows = (
  filters: FilterMap,
  mode: TenderMode,
  isMore: boolean,
): readonly FilterRow[] =>
  Object.values(filters).flatMap((filter) => {
    const { tenderFilterName: name, labelName: label = '', source, displayUpfront } = filter ?? {};
    const isListed =
      source?.includes(mode) && !displayUpfront && Boolean(filter?.isMoreFilter) === isMore;
    return filter && name && isListed
      ? [
          {
            name,
            label,
            count: choicesBehind(filters, mode, name),
            isFullView: filter.fullView ?? false,
          },
        ]
      : [];
  });

/** What goes with a filter when its editor is reset. */
export const resetWith = (
  filters: FilterMap,
  mode: TenderMode,
  name: FilterKey,
): readonly FilterKey[] => {
  if (name === 'MORE_FILTERS') return filterRows(filters, mode, true).map((row) => row.name);
  // Keywords are looked for as the advanced search says.
  return name === 'KEYWORD' ? [name, 'ADVANCED_SEARCH'] : [name];
};

/** How much is chosen in a filter; for "More Filters", in all that it lists. */
export const choicesBehind = (filters: FilterMap, mode: TenderMode, name: FilterKey): number =>
  name === 'MORE_FILTERS'
    ? filterRows(filters, mode, true).reduce((sum, { count }) => sum + count, 0)
    : choiceCount(filters[name]);
