/*
 * Sagas that ask the search endpoint for suggestions and put the outcome into the store as a
 * success or failure action. Each reads what it needs from the state first, then calls the
 * endpoint once and ends with a single action. They differ in where the tender mode comes from and
 * in how they label the outcome.
 */
import { put, select } from 'typed-redux-saga';
import type { AppState } from '../core/AppState';
import { apiCall } from '../core/api/apiCall';
import { mapOf } from '../core/textMap';
import type { SearchEndpoints } from '../search/searchEndpoints';
import { chosenPlacesSelector, tenderModeSelector } from '../search/slice/tendersSelectors';
import { ownTendersMode } from '../search/tenderModes';
import LoginActions from './loginSlice';

const FAILED = 'Some error in getting suggestions';

/** Suggestions for a search bar, or, with their counts, for a step that captures keywords. */
export function* getSuggestions(
  api: SearchEndpoints,
  request: ReturnType<typeof LoginActions.getSuggestions>,
) {
  const { searchQuery, isCapturingKeyword, apiKey = '' } = request;
  const tenderMode = yield* select(tenderModeSelector);
  const places = yield* select(chosenPlacesSelector);
  // An apiKey counts only while keywords are captured; for a plain search bar the criterion stays
  // undefined even if the request has one.
  const criterion = isCapturingKeyword ? apiKey : undefined;
  const reply = yield* apiCall(api.searchMeta, {
    query: searchQuery,
    tenderMode,
    places,
    criterion,
  });
  if (!reply.ok) {
    // With || an empty message from the server also gives way to FAILED, which ?? would let
    // through.
    const message = reply.data?.errorMessage || FAILED;
    yield* put(LoginActions.getSuggestionsFailure(searchQuery, message));
    return;
  }
  const found = reply.data?.data;
  // The endpoint answers in one of two fields, depending on the purpose. If the expected one is
  // missing, the request still succeeds, with an empty list.
  const list = isCapturingKeyword ? found?.content : found?.searchSlotList;
  yield* put(LoginActions.getSuggestionsSuccess(searchQuery, list ?? []));
}

/** Suggestions for the step that captures filters. They come from the user's own tenders. */
export function* getFilterCaptureSuggestions(
  api: SearchEndpoints,
  request: ReturnType<typeof LoginActions.getFilterCaptureSuggestions>,
) {
  const { searchQuery, filterType, apiKey } = request;
  const isIndianUser = yield* select((state: AppState) => state.login.isIndianUser);
  const reply = yield* apiCall(api.searchMeta, {
    query: searchQuery,
    tenderMode: ownTendersMode(isIndianUser),
    criterion: apiKey,
  });
  // Ties the text to its filter type, so LOCATION and goa become { LOCATION: 'goa' }; success and
  // failure both carry this pair.
  const query = mapOf([[filterType, searchQuery]]);
  yield* put(
    reply.ok
      ? LoginActions.getFilterCaptureSuggestionsSuccess(
          query,
          filterType,
          reply.data?.data?.content ?? [],
        )
      : LoginActions.getFilterCaptureSuggestionsFailure(
          query,
          filterType,
          reply.data?.errorMessage || FAILED,
        ),
  );
}
