/*
 * Fetches type-ahead suggestions and reports them to the login slice. Each worker selects the
 * state its request depends on, then gives handleRequest the call, the way to read the reply and
 * an action for either outcome. Both use the same endpoint but send different criteria and read
 * different fields of the reply.
 */
import { select } from 'typed-redux-saga';
import { handleRequest } from '../../core/api/handleRequest';
import type { AppState } from '../../core/store/AppState';
import type { Awaited } from '../../core/store/slices';
import type { SearchEndpoints } from '../../tenders/searchEndpoints';
import {
  placesUnderSearchSelector,
  tenderModeSelector,
} from '../../tenders/slice/tendersSelectors';
import { ownTendersMode } from '../../tenders/tenderModes';
import LoginActions from '../loginSlice';

const FAILED = 'Some error in getting suggestions';

/** Suggestions for a search bar. */
export function* getSuggestions(
  api: SearchEndpoints,
  request: ReturnType<typeof LoginActions.getSuggestions> & Awaited,
) {
  // The callbacks below close over this text, so the outcome is filed under what was asked,
  // whatever has been typed since.
  const { searchQuery: query } = request;
  const tenderMode = yield* select(tenderModeSelector);
  const places = yield* select(placesUnderSearchSelector);
  yield* handleRequest(request, {
    ask: () => api.searchMeta({ query, tenderMode, places }),
    // A reply without the list counts as nothing found, so the success action still carries an
    // array.
    read: (found) => found?.searchSlotList ?? [],
    succeeded: (list) => LoginActions.getSuggestionsSuccess(query, list),
    failed: (message) => LoginActions.getSuggestionsFailure(query, message),
    fallback: FAILED,
  });
}

/** Suggestions, with their counts, for the onboarding steps. They come from the user's own tenders. */
export function* getFilterCaptureSuggestions(
  api: SearchEndpoints,
  request: ReturnType<typeof LoginActions.getFilterCaptureSuggestions> & Awaited,
) {
  const { searchQuery, filterType, apiKey: criterion } = request;
  const isIndianUser = yield* select((state: AppState) => state.login.isIndianUser);
  // The mode follows from the kind of user, not from what is chosen on screen, and no places are
  // sent.
  const tenderMode = ownTendersMode(isIndianUser);
  yield* handleRequest(request, {
    ask: () => api.searchMeta({ query: searchQuery, tenderMode, criterion }),
    read: (found) => found?.content ?? [],
    succeeded: (list) =>
      LoginActions.getFilterCaptureSuggestionsSuccess(searchQuery, filterType, list),
    failed: (message) =>
      LoginActions.getFilterCaptureSuggestionsFailure(searchQuery, filterType, message),
    fallback: FAILED,
  });
}
