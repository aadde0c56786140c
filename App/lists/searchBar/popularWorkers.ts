/*
 * Fetches popular entries for one filter type and stores them under it, with a flag raised while
 * the request runs.
 */
import { put, select } from 'typed-redux-saga';
import { apiCall } from '../../core/api/apiCall';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import type { SearchEndpoints } from '../../tenders/searchEndpoints';
import { ownTendersMode } from '../../tenders/tenderModes';

/** Loads what most tenders have in common, for the steps that capture keywords and filters. */
export function* fetchPopular(
  api: SearchEndpoints,
  { apiKey, filterType }: ReturnType<typeof MiscActions.fetchPopular>,
) {
  yield* put(MiscActions.setIsFetchingPopularEntries(true));
  const isIndianUser = yield* select((state: AppState) => state.login.isIndianUser);
  const reply = yield* apiCall(api.getPopular, apiKey, ownTendersMode(isIndianUser));
  const content = reply.data?.data?.content;
  // A failed reply, or one without content, leaves the stored entries alone, and the flag is still
  // lowered below.
  if (reply.ok && content) {
    yield* put(MiscActions.setPopularFilterEntries(content, filterType));
  }
  yield* put(MiscActions.setIsFetchingPopularEntries(false));
}
