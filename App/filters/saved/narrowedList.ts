import { ownValue } from '../../core/textMap';
import { withEntry } from '../../tenders/filters/chips/removeFilterMap';
import type { FilterEntry } from '../../tenders/filters/filterTypes';
import { chosenValues, withoutChosen } from '../../tenders/filters/filterValues';
import { applyEdits } from '../../tenders/lists/searchTransformers';
import { searchedFilters, withSearchedFilters } from '../../tenders/lists/searchWords';
import type { TendersState } from '../../tenders/slice/tendersState';
import type { Values } from './savedValues';

/** What is left of a filter when it holds no other values than these; nothing of an emptied range. */
const leftOf = (entry: FilterEntry, { filter, sort }: Values): FilterEntry | undefined => {
  const { tenderFilterName: name = '', filterInputType, value } = entry;
  if (name === 'sort') return value === sort ? entry : undefined;
  const left = ownValue(filter, name) ?? [];
  if (filterInputType === 'RANGE') return left.length ? entry : undefined;
  return withoutChosen(
    entry,
    chosenValues(entry).filter((chosen) => !left.includes(chosen)),
  );
};

/** The list without what has been taken from the values that it was filtered and sorted by. */
export const narrowedList = (tenders: TendersState, values: Values): TendersState => {
  const asked = searchedFilters(tenders);
  const filters = Object.values(asked).reduce((map, entry) => {
    const name = entry?.tenderFilterName;
    return name ? withEntry(map, name, leftOf(entry, values) ?? tenders.defaultFilters[name]) : map;
  }, asked);
  return applyEdits(withSearchedFilters(tenders, filters), tenders.filters);
};
