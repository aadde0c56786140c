import { CommonActions } from '@react-navigation/native';
import { getToken } from '../accounts/session/sessionSelectors';
import { appStore } from '../core/store/processSlots';
import { fetchIfDue } from '../lists/listFetching';
import { navigationContainer } from '../navigation/rootNavigation';
import { makeCompleteFilterUrl } from '../search/addresses/webListAddresses';
import TendersActions from '../search/slice/tendersSlice';
import type { TendersState } from '../search/slice/tendersState';
import { navigateToUrlIfExist } from './navigateToUrl';

/** What makes the list on screen, but for its rows: those are asked for again where they are others. */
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

/** The list that a record led to, and what it took the place of. */
interface Step {
  readonly list: string;
  readonly token: string;
  readonly before: TendersState;
  readonly screens: ReturnType<typeof navigationContainer.getRootState>;
}

let steps: readonly Step[] = [];

const tokenInUse = (): string => getToken(appStore().getState());

/** Opens the address of a list from a record, and remembers the way back. */
export const openListFromRecord = (link: { readonly url: string }): void => {
  const screens = navigationContainer.getRootState();
  const before = appStore().getState().tenders;
  navigateToUrlIfExist(link);
  // A second press comes when the record has already been left.
  if (!screens?.index) return;
  steps = [...steps, { list: makeCompleteFilterUrl(), token: tokenInUse(), before, screens }];
};

/**
 * Goes back from such a list to the record, with the list below it that was there before. Who has
 * gone on to another list, or signed in or out, has left that way.
 */
export const returnToRecord = (): boolean => {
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
  fetchIfDue();
  navigationContainer.dispatch(CommonActions.reset(step.screens));
  return true;
};
