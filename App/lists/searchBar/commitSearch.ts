import { appStore } from '../../core/store/processSlots';
import { isEmptyRecord } from '../../core/textMap';
import type { SearchItem } from '../../tenders/lists/searchTypes';
import TendersActions from '../../tenders/slice/tendersSlice';
import type { TenderMode } from '../../tenders/tenderModes';
import { showList } from '../showList';
import { withMode } from '../switchList';

/**
 * Makes an item the search of the list on screen, or of that of another mode. Every search field
 * commits through this rule; there is nothing to do for an empty text where nothing is searched for.
 */
export const commitSearch = (item?: SearchItem, tenderMode?: TenderMode): void => {
  const { getState, dispatch } = appStore();
  const { tenders } = getState();
  if (!item?.searchString && !tenders.searchItem.searchString) return;
  if (tenderMode && tenderMode !== tenders.tenderMode && !isEmptyRecord(item)) {
    showList(withMode(tenders, tenderMode), 'byCaller');
  }
  // What a list goes back to when its search is cleared has not been searched for.
  dispatch(TendersActions.setSearchItem(item, true, Boolean(item?.searchString)));
};
