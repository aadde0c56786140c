/*
 * Fetches lists again, or completions for a typed text, when something asks for them. Mode,
 * sign-in state and selected list are read from the store as each saga runs, so a change to them
 * must be in the store first. The list requests themselves are left to listWorkers.
 */
import { call, put, select } from 'typed-redux-saga';
import { getIsLoggedIn } from '../../accounts/sessionSelectors';
import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import type { AppState } from '../../core/AppState';
import { apiCall } from '../../core/api/apiCall';
import { isPersonalKind, type ListKind } from '../../core/listKinds';
import type { Awaited } from '../../core/slices';
import {
  chosenPlacesSelector,
  currentSelectedTenderTypeSelector,
  tenderModeSelector,
} from '../slice/tendersSelectors';
import TendersActions from '../slice/tendersSlice';
import { homeKinds } from './homeKinds';
import { fetchLists, type ListApi, recordQuery, request, singleTenderCall } from './listWorkers';

/** Every list of the current mode, whichever is on screen. */
const allLists = (state: AppState): readonly ListKind[] => {
  const { tenderMode } = state.tenders;
  const isLoggedIn = getIsLoggedIn(state);
  // Personal lists are left out while nobody is signed in.
  return homeKinds(tenderMode).filter((kind) => isLoggedIn || !isPersonalKind(kind));
};

export function* allTendersCall(api: ListApi, searchBar: boolean, { resolve }: Awaited = {}) {
  yield* fetchLists(api, yield* select(allLists), searchBar);
  // Says only that the fetching has ended. There is no reject, so a caller learns about the lists
  // themselves from the store.
  resolve?.();
}

export function* setSort(api: ListApi) {
  // The event is recorded after this call returns; if it throws, nothing is recorded.
  yield* call(singleTenderCall, api, false);
  yield* call(recordQuery, EVENT_TYPES.TENDER_SORTED);
}

const selectedKind = ({ tenders }: AppState): ListKind =>
  currentSelectedTenderTypeSelector(tenders);

export function* requestIfOnScreen(api: ListApi, tenderType: ListKind) {
  // The selection is checked once, before the request. Changing lists afterwards doesn't stop it
  // here.
  if ((yield* select(selectedKind)) === tenderType) {
    yield* call(request, api, false, { tenderType });
  }
}

/** Fetches the completions of a typed text. */
export function* searchMeta(api: ListApi, { query = '' }: { readonly query?: string }) {
  const tenderMode = yield* select(tenderModeSelector);
  const places = yield* select(chosenPlacesSelector);
  const { ok, data } = yield* apiCall(api.searchMeta, { query, tenderMode, places });
  // Both outcomes carry the query, so a reply can be told apart from one to an earlier text.
  yield* put(
    ok && data?.success
      ? TendersActions.searchMetaSuccess(query, data.data)
      : TendersActions.searchMetaFailure(query, data?.errorMessage || 'Some error in searchMeta'),
  );
}
