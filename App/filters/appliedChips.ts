import { chipMaker } from '../search/filters/filterChips';
import { prepareFilterData, serializeFilterMap } from '../search/filters/filterText';
import type { FilterDataType, FilterKey, FilterMap } from '../search/filters/filterTypes';
import type { TenderMode } from '../search/tenderModes';

export interface AppliedChip {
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

/** What the list is filtered and sorted by, filter by filter. */
export const appliedChips = (
  appliedFilters: FilterMap,
  tenderMode: TenderMode,
): readonly AppliedChips[] =>
  Object.values(appliedFilters).flatMap((filter) => {
    const {
      tenderFilterName: name,
      filterDataType: dataType,
      labelName: label = '',
    } = filter ?? {};
    if (!filter?.changed || !name || !dataType) return [];
    const values = prepareFilterData(serializeFilterMap[dataType](filter));
    const { texts } = chipMaker(name, values, { filters: appliedFilters, tenderMode });
    const chips = texts.flatMap((text, index) =>
      text ? [{ text, value: values[index] ?? '' }] : [],
    );
    return chips.length ? [{ name, label, dataType, chips }] : [];
  });
