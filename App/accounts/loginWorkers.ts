import { all, call, put, select } from 'typed-redux-saga';
import { apiCall } from '../core/api/apiCall';
import type { ApiClient, ApiSession } from '../core/api/client';
import { keyValueStorage } from '../core/keyValueStorage';
import { type AppState, processSlots } from '../core/processSlots';
import { getToken } from '../core/StoreUtil';
import type { Awaited } from '../core/slices';
import { reportError } from '../platform/crashReporting';
import type { AccountEndpoints } from './accountEndpoints';
import LoginActions from './loginSlice';

type AccountApi = ApiClient & AccountEndpoints;

const accountOf = (state: AppState) => state.login.account;

/**
 * Puts the session token back on the client after a restart. Only a session that the store still
 * shows, and whose token is gone, is ended here: who isn't signed in keeps everything.
 */
export function* setTokenIfNeeded(api: ApiSession) {
  if (api.getToken()) return;
  try {
    const token = processSlots.token || (yield* call(keyValueStorage.getValue, 'token'));
    // Somebody may have signed in while the storage answered.
    if (api.getToken()) return;
    if (token) {
      processSlots.token = token;
      api.setToken(token);
      return;
    }
  } catch {
    // Storage that can't be read says nothing about the session.
    return;
  }
  if (yield* select(getToken)) yield* put(LoginActions.logout(false, false));
}

/** Keeps the last account for the events of a signed-out user. */
async function rememberAccount(accountId: string, mobile: string): Promise<void> {
  await keyValueStorage.setValue('loggedOutAccountId', accountId);
  await keyValueStorage.setValue('loggedOutMobile', mobile);
}

/** Ends the session on this phone. */
export function* logout(api: ApiSession) {
  const account = yield* select(accountOf);
  processSlots.token = undefined;
  api.removeToken();
  try {
    // Before any wait: a request that starts meanwhile must not find the token again.
    yield* all([
      call(keyValueStorage.removeValue, 'token'),
      call(keyValueStorage.removeValue, 'persist:primary'),
    ]);
    if (account?.accountId && account.mobile) {
      yield* call(rememberAccount, account.accountId, account.mobile);
    }
  } catch (error) {
    reportError(error);
  } finally {
    yield* put(LoginActions.logoutSuccess());
  }
}

/** Fetches the account again. Whatever goes wrong, the account held so far stays. */
export function* getRoleDetail(api: AccountApi, { resolve, reject }: Awaited) {
  yield* call(setTokenIfNeeded, api);
  const token = api.getToken();
  if (!token) {
    yield* put(LoginActions.getRoleDetailCompleted(yield* select(accountOf), 'notLoggedIn'));
    reject?.('notLoggedIn');
    return;
  }
  const reply = yield* apiCall(api.getRoleDetail);
  const account = reply.data?.data;
  // The session may have ended, or changed hands, while the server answered.
  if (reply.ok && account && api.getToken() === token) {
    yield* put(LoginActions.getRoleDetailCompleted(account, null));
    resolve?.(account.appUserInfoDto?.emailVerified);
    return;
  }
  const message = reply.data?.errorMessage || 'Some error in getting role details';
  yield* put(LoginActions.getRoleDetailCompleted(yield* select(accountOf), message));
  reject?.(message);
}

/** Opens the session again after the stored state was thrown away, from the token kept beside it. */
export function* loginUpgrade(api: AccountApi) {
  const token = yield* select((state: AppState) => state.login.token);
  if (!token) return;
  api.setToken(token);
  yield* put(LoginActions.loginSuccess({ token }));
  const reply = yield* apiCall(api.getRoleDetail);
  const account = reply.data?.data;
  if (reply.ok && account && api.getToken() === token) {
    yield* put(LoginActions.setAccount(account));
  }
}
