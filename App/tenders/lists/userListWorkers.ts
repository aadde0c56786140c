/*
 * Sagas that fetch an account's list in one or more tender modes and put each outcome into the
 * tenders slice. `requestUserTenders` sets the token, checks the login and then starts one
 * `fetchOne` per mode. Each `fetchOne` builds its search from the state, asks through `askForList`
 * and dispatches either a page or a failure with that same search.
 */
import { all, call, put, select } from 'typed-redux-saga';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import { setTokenIfNeeded } from '../../accounts/session/sessionToken';
import type { ListKind } from '../../core/Constants';
import type { AppState } from '../../core/store/AppState';
import { getSafeSeacrh, nextPageNumber } from '../slice/tendersSelectors';
import TendersActions from '../slice/tendersSlice';
import type { TenderMode } from '../tenderModes';
import { askForList } from './listReply';
import type { ListApi } from './listWorkers';
import type { SearchInfo } from './searchTypes';
import { type UserTendersRequest, userListModes } from './userLists';

const userListSearch = (
  { tenders }: AppState,
  tenderType: ListKind,
  tenderMode: TenderMode,
  isNext: boolean,
): SearchInfo => {
  const list = { tenderType, tenderMode };
  const number = isNext ? nextPageNumber(tenders, list) : 0;
  // A further page keeps the `askedAt` of the list on show, and a first page takes the present
  // time. It is undefined if that mode and kind show no list yet.
  const askedAt = isNext ? tenders.shown[tenderMode]?.[tenderType]?.askedAt : Date.now();
  // The stored search is spread first, so that its own type, mode, page number and time cannot
  // override the ones worked out here.
  return { ...getSafeSeacrh(tenders, list), type: tenderType, tenderMode, number, askedAt };
};

function* fetchOne(
  api: ListApi,
  isNext: boolean,
  { tenderType, filters }: UserTendersRequest,
  tenderMode: TenderMode,
) {
  const search = yield* select(userListSearch, tenderType, tenderMode, isNext);
  const answer = yield* askForList(
    tenderType,
    search,
    () =>
      api.getUserTenders({ tenderMode, tenderType, pageNumber: search.number, filter: filters }),
    `Some error in fetching ${tenderType} tenders`,
  );
  if (!answer.page) {
    yield* put(TendersActions.tendersFailure(tenderType, search, answer.error));
    return;
  }
  // The page number decides, not `isNext`: page 0 goes through `tendersSuccess`, page 1 and later
  // through `tendersSuccessNext`.
  const store = search.number ? TendersActions.tendersSuccessNext : TendersActions.tendersSuccess;
  yield* put(store(tenderType, search, answer.page, undefined, tenderMode));
}

/** Fetches one of the account's lists in each of its modes; none waits for another. */
export function* requestUserTenders(
  api: ListApi,
  isNext: boolean,
  { requestData }: { readonly requestData: UserTendersRequest },
) {
  const { tenderType } = requestData;
  const modes = userListModes(requestData);
  yield* call(setTokenIfNeeded, api);
  if (!(yield* select(getIsLoggedIn))) {
    const message = `Can not fetch ${tenderType} tenders`;
    // Each mode gets its own failure, as each would have had its own answer.
    for (const tenderMode of modes) {
      yield* put(TendersActions.tendersFailure(tenderType, { tenderMode }, message));
    }
    return;
  }
  // An error thrown out of one `fetchOne` would cancel the others, so a failed fetch is handled
  // inside it, through `answer.error`.
  yield* all(modes.map((mode) => call(fetchOne, api, isNext, requestData, mode)));
}
