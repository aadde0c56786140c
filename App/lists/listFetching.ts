import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import type { AppState } from '../core/store/AppState';
import { appStore } from '../core/store/processSlots';
import { getStartOfDayTimestamp } from '../tenders/filters/dayTimes';
import { isAccountList } from '../tenders/lists/accountList';
import { searchToSend } from '../tenders/lists/listWorkers';
import type { SearchInfo } from '../tenders/lists/searchTypes';
import { tenderSearchRequest } from '../tenders/lists/tenderSearchRequest';
import { deepCompareEntities } from '../tenders/records/deepCompareEntities';
import { currentList, getSafeIsFetching, getSafeSeacrh } from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';

/** What the server is asked, whichever page of it, however it was typed and at whatever hour. */
const questionOf = (search: SearchInfo) => {
  const { pageNumber, searchType, year, ...question } = tenderSearchRequest({
    ...search,
    askedAt: getStartOfDayTimestamp(search.askedAt),
  });
  return search.type === 'archived' ? { ...question, year } : question;
};

/** Whether a search is the one that the list on screen would now ask. */
const isAskedNow = (state: AppState, search: SearchInfo | undefined): boolean =>
  search !== undefined &&
  deepCompareEntities(
    questionOf(search),
    questionOf(searchToSend(state, currentList(state.tenders), false, false)),
  );

/** Whether the rows of the list on screen answer what it would now ask. */
export const isAnswered = (state: AppState): boolean => {
  const { tenderMode, tenderType } = currentList(state.tenders);
  return isAskedNow(state, state.tenders.shown[tenderMode]?.[tenderType]);
};

const isDue = (state: AppState, isShownOutdated: boolean): boolean => {
  const { tenders } = state;
  const list = currentList(tenders);
  const { tenderMode, tenderType } = list;
  if (isAccountList(list) && !getIsLoggedIn(state)) return false;
  const asked = getSafeIsFetching(tenders, list)
    ? tenders.asked[tenderMode]?.[tenderType]?.first
    : undefined;
  return asked ? !isAskedNow(state, asked) : isShownOutdated || !isAnswered(state);
};

/**
 * Whether the list on screen neither shows nor awaits the answer to what it would now ask. What the
 * user follows or publishes may have changed on any screen since.
 */
export const isFirstPageDue = (state: AppState): boolean =>
  isDue(state, isAccountList(currentList(state.tenders)));

/** Asks for the first page of the list on screen, whatever it shows. */
export const fetchFirstPage = (): void => {
  const { getState, dispatch } = appStore();
  const { tenders } = getState();
  const list = currentList(tenders);
  const { searchItem } = getSafeSeacrh(tenders, list);
  dispatch(TendersActions.tendersRequest(list.tenderType, { searchItem }, false, list.tenderMode));
};

/**
 * Called when another list comes on the screen. One that still answers its question stays as the
 * user left it.
 */
export const fetchIfDue = (): void => {
  if (isFirstPageDue(appStore().getState())) fetchFirstPage();
};

/** Called where the list may not have got what it asked for last. One that has it stays as it is. */
export const fetchIfUnanswered = (): void => {
  if (isDue(appStore().getState(), false)) fetchFirstPage();
};
