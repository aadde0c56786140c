import { CommonActions } from '@react-navigation/native';
import { appStore } from '../core/store/processSlots';
import { navigationContainer, rootNavigation } from '../navigation/rootNavigation';
import TendersActions from '../tenders/slice/tendersSlice';
import { isAnyContractMode, ownTendersMode } from '../tenders/tenderModes';
import { listBefore, wayBackFrom, withListBefore } from './listHistory';
import { placeInList, returnToPlace } from './listPlace';
import { type ListToOpen, type OpenOptions, openList } from './openList';
import { showList } from './showList';

/**
 * Leaves whatever lies over the home screen for a list there. "Back" opens those screens again, with
 * the list that was under them.
 */
export const openListAtHome = (list: ListToOpen, options?: OpenOptions): void => {
  const { getState, dispatch } = appStore();
  const before = getState();
  const place = placeInList();
  // A link may open its list before the navigator stands.
  const screens = navigationContainer.isReady() ? navigationContainer.getRootState() : undefined;
  // The list changes first, so that nobody sees the one before.
  openList(list, options);
  rootNavigation.popToTop();
  // A second press comes when the screens have already been left.
  if (!screens?.index) return;
  const leftLists = wayBackFrom(getState().tenders, before, { place, screens });
  dispatch(TendersActions.setStateExplicitly({ leftLists }, true));
};

/** At home, goes back to what the list on screen took the place of, and says whether there was any. */
export const leaveList = (): boolean => {
  const state = appStore().getState();
  const { tenders, login } = state;
  const left = listBefore(tenders);
  if (left) {
    showList(withListBefore(state, left), 'ifUnanswered');
    if (left.place !== undefined) returnToPlace(left.place);
    if (left.screens) navigationContainer.dispatch(CommonActions.reset(left.screens));
    return true;
  }
  if (!isAnyContractMode(tenders.tenderMode)) return false;
  // Contracts have no mode bar that leads out of them.
  openList({ tenderMode: ownTendersMode(login.isIndianUser), filters: {} });
  return true;
};
