import { isEmptyRecord } from '../../core/textMap';
import type { SearchItem } from '../../tenders/lists/searchTypes';
import type { TendersAction } from '../../tenders/slice/tendersActions';
import TendersActions from '../../tenders/slice/tendersSlice';
import type { TendersState } from '../../tenders/slice/tendersState';
import type { TenderMode } from '../../tenders/tenderModes';

/**
 * What makes an item the search of a tender mode's lists. Every search field commits through this
 * rule; there is nothing to do for an empty text where nothing is searched for.
 */
export const commitSearch = (
  { searchItem: current, tenderMode }: Pick<TendersState, 'searchItem' | 'tenderMode'>,
  item: SearchItem | undefined,
  mode: TenderMode,
): TendersAction | undefined => {
  if (!item?.searchString && !current?.searchString) return undefined;
  // What a list goes back to when its search is cleared has not been searched for.
  const isSearch = Boolean(item?.searchString);
  return isEmptyRecord(item) || mode === tenderMode
    ? TendersActions.setSearchItem(item, true, isSearch)
    : TendersActions.setTenderModeAndSearchItem(mode, item, isSearch);
};
