import { call, put, select } from 'typed-redux-saga';
import type { ApiSession } from '../../core/api/client';
import { keyValueStorage } from '../../core/keyValueStorage';
import { processSlots } from '../../core/store/processSlots';
import { reportError } from '../../platform/services/crashReporting';
import LoginActions from '../loginSlice';
import { getIsLoggedIn, getToken } from './sessionSelectors';

/** Hands the session of the store to every later request, and to the next start of the app. */
export function* setToken(api: ApiSession) {
  const token = yield* select(getToken);
  if (!token) return;
  api.setToken(token);
  processSlots.token = token;
  try {
    yield* call(keyValueStorage.setValue, 'token', token);
  } catch (error) {
    // The session then lasts as long as the process.
    reportError(error);
  }
}

/**
 * Puts the session token back on the client after a restart. Only a session that the store still
 * shows, and whose token is gone, is ended here: who isn't signed in keeps everything. In a browser
 * the stored token may be that of somebody who has signed in since in another tab.
 */
export function* setTokenIfNeeded(api: ApiSession) {
  if (api.getToken()) return;
  try {
    const token = processSlots.token || (yield* call(keyValueStorage.getValue, 'token'));
    // Somebody may have signed in while the storage answered.
    if (api.getToken()) return;
    if (token && token === (yield* select(getToken))) {
      processSlots.token = token;
      api.setToken(token);
      return;
    }
  } catch {
    // Storage that can't be read says nothing about the session.
    return;
  }
  if (yield* select(getIsLoggedIn)) yield* put(LoginActions.logout(false, false));
}
