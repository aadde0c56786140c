import type { Store } from 'redux';
import { getToken } from '../accounts/session/sessionSelectors';
import { listingScreen } from '../analytics/screenNames';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import { appStore } from '../core/store/processSlots';
import { fetchIfDue } from '../lists/listFetching';
import { openList } from '../lists/openList';
import TendersActions from '../tenders/slice/tendersSlice';
import type { TendersState } from '../tenders/slice/tendersState';
import { isAnyContractMode, ownTendersMode } from '../tenders/tenderModes';
import { returnFromList, withQuestionOf } from './wayBack';

interface LeftList {
  readonly tenders: TendersState;
  readonly token: string;
}

/** The lists that lists of contracts took the place of, the last one at the end. */
let leftLists: readonly LeftList[] = [];

/** The mode bar leads from tenders to tenders only, so the way out of contracts is noted here. */
export const noteListsBeforeContracts = ({
  getState,
  subscribe,
}: Pick<Store<AppState>, 'getState' | 'subscribe'>): (() => void) => {
  let { tenders } = getState();
  return subscribe(() => {
    const state = getState();
    const before = tenders;
    tenders = state.tenders;
    if (tenders.tenderMode === before.tenderMode || !isAnyContractMode(tenders.tenderMode)) return;
    const left = { tenders: before, token: getToken(state) };
    leftLists = isAnyContractMode(before.tenderMode) ? [...leftLists, left] : [left];
  });
};

/** Goes back from a list of contracts to the list before it, and says whether it was on one. */
const leaveContracts = (): boolean => {
  const { getState, dispatch } = appStore();
  const state = getState();
  if (!isAnyContractMode(state.tenders.tenderMode)) return false;
  const left = leftLists.at(-1);
  const others = leftLists.slice(0, -1);
  // The list of an account that has signed out since is nobody's.
  if (left && (!left.token || left.token === getToken(state))) {
    const tenders = withQuestionOf(left.tenders, state.tenders);
    dispatch(TendersActions.setStateExplicitly(tenders, true));
    dispatch(MiscActions.setHeaderVisibility(true));
    dispatch(MiscActions.setCurrentScreen(listingScreen(tenders.tenderMode)));
    fetchIfDue();
  } else openList({ tenderMode: ownTendersMode(state.login.isIndianUser), filters: {} });
  leftLists = others;
  return true;
};

/** At home, goes back to what the list on screen took the place of, and says whether there was any. */
export const leaveList = (): boolean => {
  const lists = leftLists;
  if (!returnFromList()) return leaveContracts();
  // Contracts that come back with their record took the place of nothing new.
  leftLists = lists;
  return true;
};
