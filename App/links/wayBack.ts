import { CommonActions } from '@react-navigation/native';
import { getToken } from '../accounts/session/sessionSelectors';
import { appStore } from '../core/store/processSlots';
import { fetchIfDue } from '../lists/listFetching';
import { placeInList, returnToPlace } from '../lists/listPlace';
import { showListAtHome } from '../lists/showListAtHome';
import { navigationContainer } from '../navigation/rootNavigation';
import { makeCompleteFilterUrl } from '../tenders/addresses/webListAddresses';
import type { FilterInfo } from '../tenders/filters/filterTypes';
import { currentList, getSafeIsFetching } from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import type { TendersState } from '../tenders/slice/tendersState';
import type { TenderMode } from '../tenders/tenderModes';
import { navigateToUrlIfExist } from './navigateToUrl';

/** What makes the list on screen, but for its rows. */
const QUESTION: readonly (keyof TendersState)[] = [
  'tenderMode',
  'openedMode',
  'namedMode',
  'selectedTenderType',
  'search',
  'searchItem',
  'archivedYear',
  'filters',
  'defaultFilters',
  'appliedFilters',
  'replacedFilters',
  'passthroughFilters',
  'passthroughPreApplied',
  'isAnyFilterChanged',
  'isPreference',
  'filterId',
  'error',
];

/** The home screen with the list of an earlier state, as far as that is still known. */
export const withQuestionOf = (before: TendersState, now: TendersState): TendersState => {
  const withField = (state: TendersState, key: keyof TendersState): TendersState => ({
    ...state,
    [key]: before[key],
  });
  return QUESTION.reduce(withField, now);
};

/** The list that a record or an index led to, and what it took the place of. */
interface Step {
  readonly list: string;
  readonly token: string;
  readonly before: TendersState;
  /** How far down the user was in that list. */
  readonly place: number;
  readonly screens: ReturnType<typeof navigationContainer.getRootState>;
}

let steps: readonly Step[] = [];

const tokenInUse = (): string => getToken(appStore().getState());

const openWithWayBack = (open: () => void): void => {
  const screens = navigationContainer.getRootState();
  const before = appStore().getState().tenders;
  const place = placeInList();
  open();
  // A second press comes when the screen has already been left.
  if (!screens?.index) return;
  steps = [
    ...steps,
    { list: makeCompleteFilterUrl(), token: tokenInUse(), before, place, screens },
  ];
};

/** Opens the address of a list from a record, and remembers the way back. */
export const openListFromRecord = (link: { readonly url: string }): void =>
  openWithWayBack(() => navigateToUrlIfExist(link));

/** The same from an index of lists. */
export const openListFromIndex = (mode: TenderMode, filters: FilterInfo): void =>
  openWithWayBack(() => showListAtHome(mode, filters));

/**
 * Goes back from such a list to the screen that led there, with the list below it that was there
 * before. Who has gone on to another list, or signed in or out, has left that way.
 */
export const returnFromList = (): boolean => {
  const step = steps.at(-1);
  if (!step) return false;
  if (step.list !== makeCompleteFilterUrl() || step.token !== tokenInUse()) {
    steps = [];
    return false;
  }
  steps = steps.slice(0, -1);
  const { getState, dispatch } = appStore();
  dispatch(
    TendersActions.setStateExplicitly(withQuestionOf(step.before, getState().tenders), true),
  );
  // A list that was waiting for its rows asks for them again.
  if (!getSafeIsFetching(step.before, currentList(step.before))) {
    dispatch(TendersActions.restoreRows(step.before));
    returnToPlace(step.place);
  }
  fetchIfDue();
  navigationContainer.dispatch(CommonActions.reset(step.screens));
  return true;
};
