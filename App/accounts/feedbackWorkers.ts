/*
 * Sends two kinds of feedback to the server: the answer to the rating prompt and the note that a
 * tender was viewed. The first reads the answer and handles a failure, while the second makes its
 * call and uses no result.
 */
import { apiCall } from '../core/api/apiCall';
import { consent, handleRequest } from '../core/api/handleRequest';
import type { SearchEndpoints } from '../tenders/searchEndpoints';
import type { AccountEndpoints } from './accountEndpoints';
import type LoginActions from './loginSlice';

export function* submitRatingResponse(
  api: AccountEndpoints,
  request: ReturnType<typeof LoginActions.submitRatingResponse>,
) {
  // A request that carries a reject has a caller waiting for it, so the failure is left to that
  // caller.
  yield* handleRequest(request, {
    ask: () => api.submitRatingResponse(request.ratingObject),
    read: consent,
    fallback: 'some error in rating details submission',
    // The prompt says it itself.
    tellsFailure: !request.reject,
  });
}

/** The store has marked it already, whatever the server answers. */
export function* markTenderAsViewed(
  api: SearchEndpoints,
  { tenderId, isBidAward }: { readonly tenderId: string; readonly isBidAward: boolean },
) {
  yield* apiCall(api.markTenderAsViewed, tenderId, isBidAward);
}
