import { put } from 'typed-redux-saga';
import { apiCall } from '../core/api/apiCall';
import SnackBarActions from '../core/SnackBarSlice';
import type { SearchEndpoints } from '../search/searchEndpoints';
import type { AccountEndpoints } from './accountEndpoints';
import type LoginActions from './loginSlice';

export function* submitRatingResponse(
  api: AccountEndpoints,
  { ratingObject, resolve, reject }: ReturnType<typeof LoginActions.submitRatingResponse>,
) {
  const reply = yield* apiCall(api.submitRatingResponse, ratingObject);
  if (reply.ok && reply.data?.success) {
    resolve?.();
    return;
  }
  const message = reply.data?.errorMessage || 'some error in rating details submission';
  yield* put(SnackBarActions.showErrorShort(message));
  reject?.(message);
}

/** The store has marked it already, whatever the server answers. */
export function* markTenderAsViewed(
  api: SearchEndpoints,
  { tenderId, isBidAward }: { readonly tenderId: string; readonly isBidAward: boolean },
) {
  yield* apiCall(api.markTenderAsViewed, tenderId, isBidAward);
}
