import type { AppState } from '../core/AppState';
import { format } from '../search/filters/amountUnits';
import { currentSelectedTenderTypeSelector, getSafeData } from '../search/slice/tendersSelectors';

/** How many records the list on screen has, " (1,234)"; nothing while that isn't known. */
export const totalText = ({ tenders }: AppState): string => {
  const tenderType = currentSelectedTenderTypeSelector(tenders);
  const { totalElements } = getSafeData(tenders, { tenderType });
  return totalElements === undefined ? '' : ` (${format(totalElements)})`;
};
