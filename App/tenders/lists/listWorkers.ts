import { all, call, delay, put, select } from 'typed-redux-saga';
import LoginActions from '../../accounts/loginSlice';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import { setTokenIfNeeded } from '../../accounts/session/sessionToken';
import { EVENT_TYPES, type EventType } from '../../analytics/analyticsEvents';
import { recordEvent } from '../../analytics/recordEvent';
import { getTenderQueryInfo } from '../../analytics/tenderQueryInfo';
import { apiCall } from '../../core/api/apiCall';
import type { ApiSession } from '../../core/api/client';
import { withPayload } from '../../core/api/reply';
import type { ListKind } from '../../core/listKinds';
import type { AppState } from '../../core/store/AppState';
import type { Awaited } from '../../core/store/slices';
import { tellIfInvalid } from '../filters/tellIfInvalid';
import { endChange, followKey, hasActedSince, startChange } from '../items/accountMarks';
import { mayClear } from '../items/clearable';
import { followedIds } from '../items/followedIds';
import { addViewedAndSavedTenders } from '../items/searchIndex';
import type { SearchEndpoints } from '../searchEndpoints';
import {
  currentSelectedTenderTypeSelector,
  isListOnScreen,
  type ListName,
  nextPageNumber,
  nextPageSearchSelector,
  searchSelector,
  tenderModeSelector,
} from '../slice/tendersSelectors';
import TendersActions from '../slice/tendersSlice';
import { isAnyContractMode, isResultsMode, type TenderMode } from '../tenderModes';
import { isAccountList } from './accountList';
import { homeKinds } from './homeKinds';
import { isSuperseded } from './listReducers';
import { askForList } from './listReply';
import {
  isOwnChoice,
  knownFilters,
  knownSourceSort,
  searchOver,
  sourceOf,
  withSourceSort,
} from './listSource';
import type { SearchInfo } from './searchTypes';
import { searchWords } from './searchWords';

export type ListApi = ApiSession & SearchEndpoints;

/** The server takes a moment before a cleared list shows as empty. */
const CLEARED_AFTER_MS = 1000;

type List = Required<Omit<ListName, 'tenderMode'>> & { readonly tenderMode: TenderMode };

/**
 * The server fills in the preferences or a saved filter, but only in the public lists, only where nothing
 * else is asked for, and only for whoever they belong to.
 */
const firstPageSearch = (state: AppState, list: List): SearchInfo => {
  const { tenders } = state;
  const { searchItem, passthroughFilters, archivedYear } = tenders;
  const isSignedIn = getIsLoggedIn(state);
  const isPreference = isSignedIn && tenders.isPreference;
  const known = knownFilters(tenders, list);
  const search = {
    ...searchSelector(state, { tenderType: list.tenderType }),
    ...sourceOf({ ...tenders, isPreference }, list),
    sourceSort: knownSourceSort(tenders, list.tenderMode),
    searchItem,
    number: 0,
    year: archivedYear,
    askedAt: Date.now(),
  };
  if (isOwnChoice(search)) return { ...search, passthroughFilters };
  const isNamed = isSignedIn ? isAccountList(list) : known !== undefined;
  const asked =
    isNamed || searchWords(searchItem).length
      ? searchOver(search, known)
      : { ...search, filter: {} };
  // What a visitor is told isn't what the account that has the saved filter will be.
  return isSignedIn || known ? asked : { ...asked, sourceVersion: undefined };
};

/** Typed words that found no answer are still searched for when the list is asked again. */
const isSearchUnanswered = (
  { tenders }: AppState,
  { tenderType, tenderMode }: ListName,
): boolean => {
  const mode = tenderMode || tenders.tenderMode;
  const { first, next } = tenders.asked[mode]?.[tenderType] ?? {};
  return (
    Boolean(tenders.error[mode]?.[tenderType]) &&
    !next &&
    first?.searchBar === true &&
    first.searchItem?.searchString === tenders.searchItem.searchString
  );
};

/** What a list asks next. A further page asks what the rows on screen were fetched with. */
export const searchToSend = (
  state: AppState,
  { tenderType, tenderMode }: ListName,
  isNext: boolean,
  searchBar: boolean,
): SearchInfo => {
  const list = { tenderType, tenderMode: tenderMode || state.tenders.tenderMode };
  const isFurther = isNext && nextPageNumber(state.tenders, list) > 0;
  const search = isFurther ? nextPageSearchSelector(state, list) : firstPageSearch(state, list);
  return {
    ...search,
    type: tenderType,
    tenderMode: list.tenderMode,
    // The session may have ended since the first page.
    isPreference: getIsLoggedIn(state) && search.isPreference === true,
    searchBar,
  };
};

/** What has left an account's list moves the rest of it up, so that the page before comes along. */
const getPage = async (api: ListApi, search: SearchInfo) => {
  const reply = await api.getTenders(search);
  const { tenderMode = '', type: tenderType = '', number = 0, askedAt = 0 } = search;
  const page = reply.data?.data?.tenderData;
  const hasMoved = isAccountList({ tenderMode, tenderType }) && hasActedSince(askedAt);
  if (!number || !page || !hasMoved) return reply;
  const before = await api.getTenders({ ...search, number: number - 1 });
  const moved = before.data?.data?.tenderData;
  if (!moved) return before;
  const content = [...moved.content, ...page.content];
  return withPayload(reply, { ...reply.data?.data, tenderData: { ...page, content } });
};

/** Asks for a page. What its search lies over is asked for first, where nobody knows that yet. */
function* askForPage(api: ListApi, tenderType: ListKind, wanted: SearchInfo) {
  const ask = (search: SearchInfo, sent = search) =>
    askForList(
      tenderType,
      search,
      () => getPage(api, sent),
      `Some error in fetching ${tenderType} tenders`,
    );
  if (isOwnChoice(wanted) || wanted.filter) return { search: wanted, answer: yield* ask(wanted) };
  const plain = yield* ask(wanted, { ...wanted, type: 'active', searchBar: false });
  const { tenders } = yield* select((state: AppState) => state);
  const list = { tenderType, tenderMode: wanted.tenderMode ?? tenders.tenderMode };
  if (!plain.page || isSuperseded(tenders, list, wanted)) return { search: wanted, answer: plain };
  // The server adds the order that it lies over only where no filter is named.
  const { filter = {}, sort = wanted.sort } = plain.echo;
  const search = searchOver({ ...withSourceSort(wanted, plain.echo), sort }, filter);
  return { search, answer: yield* ask(search) };
}

/** Fetches one page of one list. */
export function* request(api: ListApi, isNext: boolean, list: ListName, isTyped = false) {
  const { tenderType } = list;
  yield* call(setTokenIfNeeded, api);
  const tenderMode = list.tenderMode || (yield* select(tenderModeSelector));
  if (isAccountList({ tenderMode, tenderType }) && !(yield* select(getIsLoggedIn))) {
    const message = `Can not fetch ${tenderType} tenders`;
    yield* put(TendersActions.tendersFailure(tenderType, { tenderMode }, message));
    return;
  }
  const searchBar = isTyped || (!isNext && (yield* select(isSearchUnanswered, list)));
  const wanted = yield* select(searchToSend, list, isNext, searchBar);
  const { search, answer } = yield* call(askForPage, api, tenderType, wanted);
  if (!answer.page) {
    yield* put(TendersActions.tendersFailure(tenderType, search, answer.error));
    return;
  }
  yield* put(TendersActions.setInterestChanged(false));
  const store = search.number ? TendersActions.tendersSuccessNext : TendersActions.tendersSuccess;
  yield* put(store(tenderType, search, answer.page, answer.echo));
  if (yield* select(isListOnScreen, { tenderType, tenderMode: search.tenderMode }))
    yield* call(tellIfInvalid, answer.echo.filter);
  addViewedAndSavedTenders(answer.page.content ?? [], tenderType);
}

/** The lists that a changed search has made outdated on screen. */
const listsToFetch = (state: AppState): readonly ListKind[] => {
  const { tenderMode } = state.tenders;
  if (getIsLoggedIn(state) && isAnyContractMode(tenderMode)) return homeKinds(tenderMode);
  const selected = currentSelectedTenderTypeSelector(state.tenders);
  return selected === 'archived' && isResultsMode(tenderMode) ? [] : [selected];
};

function* fetchLists(api: ListApi, kinds: readonly ListKind[], searchBar: boolean) {
  for (const kind of kinds) yield* put(TendersActions.setFetching(kind, true));
  yield* all(kinds.map((tenderType) => call(request, api, false, { tenderType }, searchBar)));
}

/** Fetches the lists of the current mode that its search concerns. */
export function* singleTenderCall(api: ListApi, searchBar: boolean, { resolve }: Awaited = {}) {
  yield* fetchLists(api, yield* select(listsToFetch), searchBar);
  resolve?.();
}

/** Nobody waits for an event. */
const recordQuery = (event: EventType): void => {
  void recordEvent(event, getTenderQueryInfo());
};

export function* setSearchItem(
  api: ListApi,
  { apply = true, searchBar = false }: { readonly apply?: boolean; readonly searchBar?: boolean },
) {
  if (!apply) return;
  yield* call(singleTenderCall, api, searchBar);
  yield* call(recordQuery, EVENT_TYPES.TENDER_SEARCHED);
}

export function* applyFilters(api: ListApi) {
  yield* call(singleTenderCall, api, false);
  yield* call(recordQuery, EVENT_TYPES.TENDER_FILTERED);
}

interface Reload {
  readonly doNotReload?: boolean;
}

export function* setStateExplicitly(api: ListApi, { doNotReload = false }: Reload) {
  if (!doNotReload) yield* call(singleTenderCall, api, false);
}

/** A chosen year fetches the archive in every mode, that of the results too. */
export function* archivedTendersCall(api: ListApi, { doNotReload = false }: Reload) {
  if (!doNotReload) yield* fetchLists(api, ['archived'], false);
}

/** Other lists hold the records too, still marked as followed. Gives the changes that this starts. */
function* markAllAsUnfollowed(ids: readonly string[], tenderMode: TenderMode) {
  const isBidAward = isResultsMode(tenderMode);
  const changes = ids.map((id) => followKey(id, isBidAward));
  changes.forEach(startChange);
  yield* put(LoginActions.markAllAsUnfollowed(ids, isBidAward));
  return changes;
}

/** Clears one of the user's lists and shows what the server then holds, refused or not. */
function* clearList(api: ListApi, clear: typeof api.clearAllTenders, tenderType: ListKind) {
  const tenderMode = yield* select(tenderModeSelector);
  if (tenderType === 'saved' && !(yield* call(mayClear, api, tenderMode))) {
    yield* put(TendersActions.setFetching(tenderType, false, tenderMode));
    return;
  }
  // What the user follows from now on stays followed.
  const ids = tenderType === 'saved' ? yield* select(followedIds, tenderMode) : undefined;
  const { ok } = yield* apiCall(clear, tenderType);
  const changes = ok && ids ? yield* call(markAllAsUnfollowed, ids, tenderMode) : [];
  try {
    yield* delay(CLEARED_AFTER_MS);
  } finally {
    for (const key of changes) endChange(key, true);
  }
  if ((yield* select(tenderModeSelector)) === tenderMode) {
    yield* call(request, api, false, { tenderType });
  } else {
    // The list is fetched when its mode is chosen again.
    yield* put(TendersActions.setFetching(tenderType, false, tenderMode));
  }
}

export function* clearAllTenders(api: ListApi, { tenderType }: { readonly tenderType: ListKind }) {
  yield* call(clearList, api, api.clearAllTenders, tenderType);
}

export function* clearAllBidAwards(
  api: ListApi,
  { bidAwardType }: { readonly bidAwardType: ListKind },
) {
  yield* call(clearList, api, api.clearAllBidAwards, bidAwardType);
}
