import { chipMaker } from '../tenders/filters/chips/filterChips';
import { prepareFilterData, serializeFilterMap } from '../tenders/filters/chips/filterText';
import type {
  FilterDataType,
  FilterEntry,
  FilterKey,
  FilterMap,
} from '../tenders/filters/filterTypes';
import { readableName } from '../tenders/filters/filterValues';
import type { TenderMode } from '../tenders/tenderModes';

interface AppliedChip {
  readonly text: string;
  /** What removing the chip takes from the filter; a range goes as a whole. */
  readonly value: string;
}

export interface AppliedChips {
  readonly name: FilterKey;
  readonly label: string;
  readonly dataType: FilterDataType;
  readonly chips: readonly AppliedChip[];
}

type Offered = Parameters<typeof chipMaker>[2];

/** The chips of one filter, given by its values; none for a filter without any. */
export const chipsOfFilter = (
  { tenderFilterName: name, filterDataType: dataType, labelName: label = '' }: FilterEntry,
  values: readonly string[],
  offered: Offered,
): readonly AppliedChips[] => {
  if (!name || !dataType || !values.length) return [];
  const { texts } = chipMaker(name, values, offered);
  const chips = texts.flatMap((known, index) => {
    const value = values[index] ?? '';
    // A choice that the app doesn't know narrows the list all the same, and can be taken away.
    const text = known ?? readableName(value);
    return text ? [{ text, value }] : [];
  });
  return chips.length ? [{ name, label, dataType, chips }] : [];
};

/** What the list is filtered and sorted by, filter by filter. */
export const appliedChips = (
  appliedFilters: FilterMap,
  tenderMode: TenderMode,
): readonly AppliedChips[] =>
  Object.values(appliedFilters).flatMap((filter) => {
    if (!filter?.changed || !filter.filterDataType) return [];
    const values = prepareFilterData(serializeFilterMap[filter.filterDataType](filter));
    return chipsOfFilter(filter, values, { filters: appliedFilters, tenderMode });
  });
