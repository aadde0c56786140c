/*
 * Lifts the selectors of the login slice to the state of the whole app, so that callers needn't
 * know where the session lies in it. `pushToken` takes the whole state already and is passed on
 * without a wrapper.
 */
import { getMinAppInfoDto, type MinAppInfoDto } from '../../core/AppInfo';
import type { AppState } from '../../core/store/AppState';
import { accountId, isLoggedIn, pushToken, token } from '../loginSlice';

export const getToken = (state: AppState): string => token(state.login);
export const getIsLoggedIn = (state: AppState): boolean => isLoggedIn(state.login);
export const getAccountId = (state: AppState): string | undefined => accountId(state.login);
export { pushToken as getPushToken };

/** The device record that the app reports, with the account while somebody is signed in. */
export const getAppInfo = (state: AppState): MinAppInfoDto =>
  getIsLoggedIn(state)
    ? {
        ...getMinAppInfoDto(),
        pushToken: pushToken(state),
        accountId: state.login.account?.accountId,
      }
    : getMinAppInfoDto();
