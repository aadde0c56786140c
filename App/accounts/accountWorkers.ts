import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { ANALYTICS_PROFILE_SET_MODE, setup } from '../analytics/analyticsUser';
import { apiCall, apiCallAgain } from '../core/api/apiCall';
import type { ApiClient } from '../core/api/client';
import { lacks, payloadOf } from '../core/api/reply';
import type { AppState } from '../core/store/AppState';
import type { Awaited } from '../core/store/slices';
import ReminderActions from '../notifications/reminders/reminderSlice';
import { storePreference } from '../preferences/followPreference';
import type { PreferenceEndpoints } from '../preferences/preferenceEndpoints';
import type { AccountEndpoints } from './accountEndpoints';
import LoginActions, { isFetchingPrefsSelector, LoginTypes } from './loginSlice';
import { getAppInfo, getIsLoggedIn } from './session/sessionSelectors';
import { setTokenIfNeeded } from './session/sessionToken';
import { signInSlots } from './signInSlots';

export type AccountApi = ApiClient & AccountEndpoints;

const PREFERENCES_AFTER_MS = 500;
const FIRST_PAUSE_MS = 1000;

const accountOf = (state: AppState) => state.login.account;
/** A save of the profile names more of it than its user has changed. */
export const knownPerson = ({ login }: AppState) => ({
  appUserInfoDto: login.account?.appUserInfoDto,
});
const preferenceOf = (state: AppState) => state.login.preference;
const remindersOf = (state: AppState) => state.reminder.tenderReminders;

/** Asks for the account of the current session. */
function* askForAccount(api: AccountApi) {
  const reply = yield* apiCall(api.getRoleDetail);
  const account = reply.data?.data;
  if (reply.ok && account && !lacks(account, yield* select(knownPerson))) return { account };
  return { error: reply.data?.errorMessage || 'Some error in getting role details' };
}

/**
 * Asks until the session has its account, however late that comes. Answers whether it did: the
 * session may end first.
 */
export function* accountArrives() {
  for (let pause = FIRST_PAUSE_MS; yield* select(getIsLoggedIn); pause *= 2) {
    const { account, isGettingRoleDetail } = yield* select((state: AppState) => state.login);
    if (account) return true;
    if (!isGettingRoleDetail) yield* put(LoginActions.getRoleDetail());
    yield* race([take(LoginTypes.SET_ACCOUNT), delay(pause)]);
  }
  return false;
}

/** Fetches the account after a change of number. A failure leaves it as it was. */
export function* storeAccount(api: AccountApi) {
  const { account } = yield* call(askForAccount, api);
  if (account) yield* put(LoginActions.setAccount(account));
}

/** Fetches the account again. Whatever goes wrong, the account held so far stays. */
export function* getRoleDetail(
  api: AccountApi,
  { setupAnalyticsUser, resolve, reject }: Awaited & { readonly setupAnalyticsUser?: boolean },
) {
  if (setupAnalyticsUser) signInSlots.isAnalyticsUserPending = true;
  yield* call(setTokenIfNeeded, api);
  if (!api.getToken()) {
    yield* put(LoginActions.getRoleDetailCompleted(yield* select(accountOf), 'notLoggedIn'));
    reject?.('notLoggedIn');
    return;
  }
  const before = yield* select(accountOf);
  const { account: answered, error = null } = yield* call(askForAccount, api);
  const held = yield* select(accountOf);
  // What the user has saved meanwhile is newer than the reply.
  const account = answered && held && held !== before ? held : answered;
  if (!account) {
    yield* put(LoginActions.getRoleDetailCompleted(held, error));
    reject?.(error);
    if (!(yield* select(isFetchingPrefsSelector))) yield* put(LoginActions.fetchPrefs());
    return;
  }
  // The first one brings the user's country.
  if (!held) yield* put(LoginActions.setAccount(account));
  yield* put(LoginActions.getRoleDetailCompleted(account, null));
  resolve?.(account.appUserInfoDto?.emailVerified);
  if (signInSlots.isAnalyticsUserPending) {
    yield* call(setup, ANALYTICS_PROFILE_SET_MODE.CREATE);
    signInSlots.isAnalyticsUserPending = false;
  }
  yield* put(LoginActions.syncAppInfo());
}

export function* fetchPrefs(
  api: AccountApi & PreferenceEndpoints,
  { resolve, reject }: Awaited = {},
) {
  if (!(yield* select(getIsLoggedIn))) {
    yield* put(LoginActions.fetchPrefsFailure('notLoggedIn'));
    reject?.('notLoggedIn');
    return;
  }
  yield* delay(PREFERENCES_AFTER_MS);
  yield* call(setTokenIfNeeded, api);
  const held = yield* select(preferenceOf);
  const reminders = yield* select(remindersOf);
  // A screen that waits for them offers to try again.
  const reply = yield* (resolve ? apiCall : apiCallAgain)(api.getPreference);
  if (!reply.ok) {
    yield* put(LoginActions.fetchPrefsFailure(reply.data?.errorMessage));
    reject?.(reply.data?.errorMessage);
    return;
  }
  const answered = payloadOf(reply);
  // Only a new account has no record. An empty one isn't the same as one that hasn't come.
  const preference = { ...(answered ?? held), isPreferenceFromLoginFetched: true };
  // What the user has set meanwhile is newer than the reply.
  const current = yield* select(preferenceOf);
  for (const action of storePreference(current === held ? preference : current)) yield* put(action);
  if (answered && (yield* select(remindersOf)) === reminders) {
    yield* put(ReminderActions.saveReminders(answered.tenderReminderDtoMap));
  }
  resolve?.();
}

/** Tells the server on which phone the account is signed in, and how to reach it. */
export function* sync(api: AccountApi, { additionalProps }: { readonly additionalProps?: object }) {
  const appInfo = yield* select(getAppInfo);
  if (!appInfo.accountId) return;
  yield* call(setTokenIfNeeded, api);
  yield* apiCall(api.syncAppInfo, {
    appInfoDto: { ...appInfo, ...additionalProps },
    loginToken: api.getToken(),
  });
}

/**
 * Looks up where a signed-out user is. Tells whether the server has answered. At the start only the
 * country counts: the state would be proposed to a new user, and narrow their list.
 */
export function* getCountry(api: AccountEndpoints, isStartup = false) {
  const chosen = yield* select((state: AppState) => state.login.intermediateSelectedCountry);
  const reply = yield* apiCall(api.getCountry);
  const location = reply.data?.data;
  if (!reply.ok || !location) return reply.ok;
  const { countryInfo } = location;
  const { intermediateSelectedCountry, userIpLocation } = yield* select(
    (state: AppState) => state.login,
  );
  const known = isStartup ? { ...userIpLocation, countryInfo } : location;
  yield* put(LoginActions.setUserIpLocation(known));
  // A user who has signed in or picked a country meanwhile knows better.
  const isStillUnknown = !(yield* select(getIsLoggedIn)) && intermediateSelectedCountry === chosen;
  if (countryInfo && isStillUnknown) yield* put(LoginActions.setCurrentCountry(countryInfo));
  return true;
}
