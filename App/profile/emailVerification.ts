/*
 * Saga that sends one address to the server, tells the outcome in a snack bar and then settles the
 * promise of whoever dispatched the action, if anyone waits.
 */
import { put } from 'typed-redux-saga';
import { apiCall } from '../core/api/apiCall';
import type MiscActions from '../core/MiscSlice';
import SnackBarActions from '../core/store/SnackBarSlice';
import type { ProfileEndpoints } from './profileEndpoints';

/** Has the server mail a link that verifies an address, and leads on to `redirectUrl`. */
export function* verifyEmail(
  api: ProfileEndpoints,
  { email, redirectUrl, resolve, reject }: ReturnType<typeof MiscActions.verifyEmail>,
) {
  // Without a redirect the key is left out altogether, rather than sent empty.
  const body = redirectUrl ? { email, redirectUrl } : { email };
  const { ok } = yield* apiCall(api.verifyEmail, body);
  if (ok) {
    yield* put(SnackBarActions.show('Verification Link Sent on Email'));
    resolve?.('success');
  } else {
    yield* put(SnackBarActions.showErrorShort('Some Error Occurred. Please try after some time'));
    reject?.('failure');
  }
}
