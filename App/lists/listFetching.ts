import { getIsLoggedIn } from '../accounts/sessionSelectors';
import { isPersonalKind } from '../core/listKinds';
import type { AppState } from '../core/store/AppState';
import { appStore } from '../core/store/processSlots';
import { searchToSend } from '../search/lists/listWorkers';
import type { SearchInfo } from '../search/lists/searchTypes';
import { tenderSearchRequest } from '../search/lists/tenderSearchRequest';
import { deepCompareEntities } from '../search/records/deepCompareEntities';
import { currentList, getSafeIsFetching, getSafeSeacrh } from '../search/slice/tendersSelectors';
import TendersActions from '../search/slice/tendersSlice';
import { isManageContractMode } from '../search/tenderModes';

/** What the server is asked, whichever page of it and however it was typed. */
const questionOf = (search: SearchInfo) => {
  const { pageNumber, searchType, year, ...question } = tenderSearchRequest(search);
  return search.type === 'archived' ? { ...question, year } : question;
};

/** Whether the list on screen neither shows nor awaits the answer to what it would now ask. */
export const isFirstPageDue = (state: AppState): boolean => {
  const { tenders } = state;
  const list = currentList(tenders);
  const { tenderMode, tenderType } = list;
  const isPersonal = isPersonalKind(tenderType);
  if (isPersonal && !getIsLoggedIn(state)) return false;

  const asked = getSafeIsFetching(tenders, list)
    ? tenders.asked[tenderMode]?.[tenderType]?.first
    : undefined;
  // What the user follows or publishes may have changed on any screen since.
  const isChanging = isPersonal || isManageContractMode(tenderMode);
  const answered = isChanging ? undefined : tenders.shown[tenderMode]?.[tenderType];
  const search = asked ?? answered;
  return (
    !search ||
    !deepCompareEntities(questionOf(search), questionOf(searchToSend(state, list, false, false)))
  );
};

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
