import { CommonActions, StackActions } from '@react-navigation/native';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import { appStore } from '../core/store/processSlots';
import { navigationContainer, openRoutes, rootNavigation } from '../navigation/rootNavigation';
import { currentList } from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import { isAnyContractMode, ownTendersMode } from '../tenders/tenderModes';
import { renewOnReturn } from './listFetching';
import { wayBackFrom, withListBefore } from './listHistory';
import { type ListToOpen, type OpenOptions, openList, withList } from './openList';
import { showList } from './showList';
import { showModeOfCountry } from './switchList';
import { listStatus } from './tenderListView';

/** A list whose further page has failed has its rows, and says so at their end. */
const hasFailed = (state: AppState): boolean => {
  const { error, isNextFailed } = listStatus(state, currentList(state.tenders));
  return Boolean(error) && !isNextFailed;
};

/** The home screen that is on top of all others. They show their lists, it shows the current one. */
const topHome = () => [...openRoutes()].reverse().find(({ name }) => name === 'Home');

/**
 * Keeps the home screens and the lists left in them together, whichever of the two has changed. One
 * that nothing covers any more shows its own list again; what no way leads back to is closed.
 */
export const keepWayBack = (): void => {
  const { getState } = appStore();
  const state = getState();
  const home = topHome();
  if (!home) return;
  const uncovered = state.tenders.coveredLists.find((left) => left.home === home.key);
  if (uncovered) {
    showList(withListBefore(state, uncovered), 'byCaller');
    // The user may have turned out to be in another country since.
    showModeOfCountry(state.login.isIndianUser);
  } else if (openRoutes().at(-1) === home && hasFailed(state)) {
    // It may have been asked for while another screen lay over it.
    renewOnReturn();
  }
  const lowest = getState().tenders.coveredLists[0]?.home ?? home.key;
  const screens = openRoutes();
  const below = screens.findIndex(({ key }) => key === lowest);
  if (below <= 0) return;
  const routes = screens.slice(below);
  navigationContainer.dispatch((open) =>
    CommonActions.reset({ ...open, routes, index: routes.length - 1 }),
  );
};

/**
 * Opens a list above whatever lies over the home screen, so that "back" leads there. Contracts have
 * no mode bar that leads out of them, so they get a home screen of their own.
 */
export const openListAtHome = (
  list: ListToOpen,
  { isOutdated = false }: OpenOptions = {},
): void => {
  // A user who is called to a list leaves the sign-in.
  rootNavigation.close('LoginFlow');
  keepWayBack();
  const state = appStore().getState();
  const { tenders } = state;
  const home = topHome();
  const isCovered = openRoutes().at(-1) !== home;
  const isOtherContracts =
    isAnyContractMode(list.tenderMode) && list.tenderMode !== tenders.tenderMode;
  // A link may open its list before the navigator stands.
  if (!home || !(isCovered || isOtherContracts)) {
    openList(list, { isOutdated });
    return;
  }
  navigationContainer.dispatch(StackActions.push('Home'));
  const coveredLists = wayBackFrom(state, home.key);
  showList({ ...withList(tenders, list), coveredLists }, isOutdated ? 'anew' : 'ifDue');
};

/**
 * Android may end the screens and keep the process. Then the app starts again with one home screen, at
 * the top of its list.
 */
export const forgetScreens = (): void => {
  const { dispatch } = appStore();
  dispatch(TendersActions.setStateExplicitly({ coveredLists: [] }, true));
  dispatch(MiscActions.setHeaderVisibility(true));
  dispatch(MiscActions.setActionBarVisibility(true));
};

/** One step back, also out of the contracts with which the app was opened. Says whether there was any. */
export const goBack = (): boolean => {
  if (rootNavigation.goBack()) return true;
  const { tenders, login } = appStore().getState();
  if (!isAnyContractMode(tenders.tenderMode)) return false;
  openList({
    tenderMode: ownTendersMode(login.isIndianUser),
    filters: {},
    isPreference: true,
  });
  return true;
};
