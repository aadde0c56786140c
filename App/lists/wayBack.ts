import { CommonActions } from '@react-navigation/native';
import { appStore } from '../core/store/processSlots';
import { navigateToUrlIfExist } from '../links/navigateToUrl';
import { navigationContainer } from '../navigation/rootNavigation';
import type { FilterInfo } from '../tenders/filters/filterTypes';
import TendersActions from '../tenders/slice/tendersSlice';
import { isAnyContractMode, ownTendersMode, type TenderMode } from '../tenders/tenderModes';
import { listBefore, wayBackFrom, withListBefore } from './listHistory';
import { placeInList, returnToPlace } from './listPlace';
import { openList, openListAtHome } from './openList';
import { showList } from './showList';

/** "Back" opens the screens again that led to the list. */
const openWithWayBack = (open: () => void): void => {
  const screens = navigationContainer.getRootState();
  const { getState, dispatch } = appStore();
  const before = getState();
  const place = placeInList();
  open();
  // A second press comes when the screen has already been left.
  if (!screens?.index) return;
  const leftLists = wayBackFrom(getState().tenders, before, { place, screens });
  dispatch(TendersActions.setStateExplicitly({ leftLists }, true));
};

/** Opens the address of a list from a record. */
export const openListFromRecord = (link: { readonly url: string }): void =>
  openWithWayBack(() => navigateToUrlIfExist(link));

/** Opens a list from an index of lists. */
export const openListFromIndex = (mode: TenderMode, filters: FilterInfo): void =>
  openWithWayBack(() => openListAtHome(mode, filters));

/** At home, goes back to what the list on screen took the place of, and says whether there was any. */
export const leaveList = (): boolean => {
  const state = appStore().getState();
  const { tenders, login } = state;
  const left = listBefore(tenders);
  if (left) {
    showList(withListBefore(state, left));
    if (left.place !== undefined) returnToPlace(left.place);
    if (left.screens) navigationContainer.dispatch(CommonActions.reset(left.screens));
    return true;
  }
  if (!isAnyContractMode(tenders.tenderMode)) return false;
  // Contracts have no mode bar that leads out of them.
  openList({ tenderMode: ownTendersMode(login.isIndianUser), filters: {} });
  return true;
};
