import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import { isSameDay } from '../core/CommonUtils';
import type { AppState } from '../core/store/AppState';
import { appStore } from '../core/store/processSlots';
import { getStartOfDayTimestamp } from '../tenders/filters/dayTimes';
import { hasActedSince } from '../tenders/items/accountMarks';
import { isAccountList } from '../tenders/lists/accountList';
import { isOwnChoice } from '../tenders/lists/listSource';
import { searchToSend } from '../tenders/lists/listWorkers';
import type { SearchInfo } from '../tenders/lists/searchTypes';
import { searchWords } from '../tenders/lists/searchWords';
import { tenderSearchRequest } from '../tenders/lists/tenderSearchRequest';
import { deepCompareEntities } from '../tenders/records/deepCompareEntities';
import { currentList, getSafeIsFetching, nextPageNumber } from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import type { TendersState } from '../tenders/slice/tendersState';

type List = ReturnType<typeof currentList>;

/**
 * What the server is asked, whichever page of it, however it was typed and at whatever hour. Only the
 * user's own choice is told by its values.
 */
const questionOf = (search: SearchInfo) => {
  const { pageNumber, searchType, year, filter, ...question } = tenderSearchRequest({
    ...search,
    askedAt: getStartOfDayTimestamp(search.askedAt),
  });
  const { sourceVersion, searchItem = {} } = search;
  return {
    ...question,
    filter: isOwnChoice(search) ? filter : [sourceVersion, searchWords(searchItem)],
    year: search.type === 'archived' && year,
  };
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

/** The search whose answer a list waits for. */
const awaitedBy = (tenders: TendersState, list: List): SearchInfo | undefined =>
  getSafeIsFetching(tenders, list)
    ? tenders.asked[list.tenderMode]?.[list.tenderType]?.first
    : undefined;

const lastAskedBy = (tenders: TendersState, list: List): SearchInfo | undefined =>
  awaitedBy(tenders, list) ?? tenders.shown[list.tenderMode]?.[list.tenderType];

/** Whether the rows that a list shows or awaits were asked for on another day. */
export const isOfAnotherDay = (tenders: TendersState, list: List, now = Date.now()): boolean =>
  !isSameDay(lastAskedBy(tenders, list)?.askedAt ?? now, now);

/** Asks for the first page of the list on screen, whatever it shows. */
export const fetchFirstPage = (): void => {
  const { getState, dispatch } = appStore();
  const { tenderType, tenderMode } = currentList(getState().tenders);
  dispatch(TendersActions.tendersRequest(tenderType, {}, false, tenderMode));
};

/**
 * Fetches the list on screen, unless its rows, or those on their way, are what it would ask for now and
 * aren't outdated.
 */
const renewWhen = (isOutdated: (tenders: TendersState, list: List) => boolean) => (): void => {
  const state = appStore().getState();
  const { tenders } = state;
  const list = currentList(tenders);
  if (isAccountList(list) && !getIsLoggedIn(state)) return;
  if (!isAskedNow(state, lastAskedBy(tenders, list)) || isOutdated(tenders, list)) fetchFirstPage();
};

/**
 * Called where nobody has chosen the list: the app shows it by itself, or "back" leads to it. Then
 * only what the user has done since can have changed it. A user who has read on beyond its first
 * page keeps their place all the same.
 */
export const renewOnReturn = renewWhen(
  (tenders, list) =>
    isAccountList(list) &&
    nextPageNumber(tenders, list) <= 1 &&
    hasActedSince(lastAskedBy(tenders, list)?.askedAt ?? 0),
);

/** Called when the user leaves what narrows the list, without a change. */
export const renewOldRows = renewWhen(isOfAnotherDay);

/**
 * Called when the user goes to a list. One of today that still answers its question stays as it was
 * left. What the user follows or publishes, though, may have changed on any screen since.
 */
export const renewOnOpening = renewWhen(
  (tenders, list) =>
    isOfAnotherDay(tenders, list) || (isAccountList(list) && !awaitedBy(tenders, list)),
);
