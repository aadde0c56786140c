import { CommonActions } from '@react-navigation/native';
import { appStore } from '../core/store/processSlots';
import { fetchIfDue } from '../lists/listFetching';
import { navigationContainer } from '../navigation/rootNavigation';
import { makeCompleteFilterUrl } from '../search/addresses/webListAddresses';
import TendersActions from '../search/slice/tendersSlice';
import type { TendersState } from '../search/slice/tendersState';
import { navigateToUrlIfExist } from './navigateToUrl';

/** What the list on screen asks for, without its answers. */
const questionOf = ({
  tenderMode,
  openedMode,
  namedMode,
  selectedTenderType,
  search,
  searchItem,
  archivedYear,
  filters,
  defaultFilters,
  appliedFilters,
  tempFilters,
  passthroughFilters,
  passthroughPreApplied,
  isAnyFilterChanged,
  isPreference,
  filterId,
}: TendersState) => ({
  tenderMode,
  openedMode,
  namedMode,
  selectedTenderType,
  search,
  searchItem,
  archivedYear,
  filters,
  defaultFilters,
  appliedFilters,
  tempFilters,
  passthroughFilters,
  passthroughPreApplied,
  isAnyFilterChanged,
  isPreference,
  filterId,
});

/** The list that a record led to, and what it took the place of. */
interface Step {
  readonly list: string;
  readonly token?: string;
  readonly question: ReturnType<typeof questionOf>;
  readonly screens: ReturnType<typeof navigationContainer.getRootState>;
}

let steps: readonly Step[] = [];

const tokenInUse = (): string | undefined => appStore().getState().login.info?.token;

/** Opens the address of a list from a record, and remembers the way back. */
export const leaveForList = (link: { readonly url: string }): void => {
  const screens = navigationContainer.getRootState();
  const question = questionOf(appStore().getState().tenders);
  navigateToUrlIfExist(link);
  steps = [...steps, { list: makeCompleteFilterUrl(), token: tokenInUse(), question, screens }];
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
  dispatch(TendersActions.setStateExplicitly({ ...getState().tenders, ...step.question }, true));
  fetchIfDue();
  navigationContainer.dispatch(CommonActions.reset(step.screens));
  return true;
};
