import { accountId, isLoggedIn, token } from '../accounts/loginSlice';
import { getMinAppInfoDto, type MinAppInfoDto } from './AppInfo';
import { type AppState, appStore } from './processSlots';
import type { Awaited } from './slices';

export const getToken = (state: AppState): string => token(state.login);
export const getIsLoggedIn = (state: AppState): boolean => isLoggedIn(state.login);
export const getAccountId = (state: AppState): string | undefined => accountId(state.login);
export const getPushToken = (state: AppState): string => state.login.pushToken;

/** The device record that the app reports, with the account while somebody is signed in. */
export const getAppInfo = (state: AppState): MinAppInfoDto =>
  getIsLoggedIn(state)
    ? { ...getMinAppInfoDto(), pushToken: getPushToken(state), accountId: getAccountId(state) }
    : getMinAppInfoDto();

/** Dispatches an action and waits for what its worker makes of it. */
export const asyncDispatch = (action: { readonly type: string }): Promise<unknown> =>
  new Promise((resolve, reject) => {
    const awaited: Awaited & { readonly type: string } = { ...action, resolve, reject };
    appStore().dispatch(awaited);
  });
