import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import { prepareFilterData } from '../../tenders/filters/chips/filterText';
import { itemValues } from '../../tenders/lists/searchTransformers';
import type { SearchItem } from '../../tenders/lists/searchTypes';
import {
  currentSelectedTenderTypeSelector,
  getSafeSeacrh,
} from '../../tenders/slice/tendersSelectors';
import { EMPTY_SEARCH_ITEM } from '../../tenders/slice/tendersState';

/**
 * The search behind the list on screen. The store keeps the last item also when its values have
 * been taken out of the filters since, or belong to another mode; then nothing is searched for.
 */
export const appliedSearch = ({ tenders }: AppState): SearchItem => {
  const { searchItem } = tenders;
  const tenderType = currentSelectedTenderTypeSelector(tenders);
  const { filter = {} } = getSafeSeacrh(tenders, { tenderType });
  const isApplied = itemValues(searchItem).some(({ name, values }) => {
    const asked = prepareFilterData(ownValue(filter, name)).map((value) => value.toLowerCase());
    return values.some((value) => asked.includes(value.toLowerCase()));
  });
  return isApplied ? searchItem : EMPTY_SEARCH_ITEM;
};
