import type { Action } from 'redux';
import { delay, put, select } from 'typed-redux-saga';
import type { UserPreference } from '../accounts/accountTypes';
import LoginActions, { preference as storedPreference } from '../accounts/loginSlice';
import { SOME_ERROR } from '../core/api/apiCall';
import { handleRequest } from '../core/api/handleRequest';
import SnackBarActions from '../core/store/SnackBarSlice';
import type { Awaited } from '../core/store/slices';
import { newestList } from './newestList';
import { withoutRemoved } from './overview/preferenceCards';
import type { PreferenceEndpoints } from './preferenceEndpoints';
import { isRangeKey, PREFERENCE_KINDS } from './preferenceKinds';
import PreferencesActions from './preferencesSlice';
import { recordPreferenceStep } from './recordPreferenceStep';

type Dispatched<Name extends keyof typeof PreferencesActions> = Awaited &
  ReturnType<(typeof PreferencesActions)[Name]>;

const STATES_AFTER_MS = 500;

/** Fetches the states once the screen that wants them has come in. */
export function* getStatesList(api: PreferenceEndpoints, action: Awaited) {
  yield* delay(STATES_AFTER_MS);
  yield* handleRequest(action, {
    ask: api.getStatesList,
    read: (states) => states,
    succeeded: PreferencesActions.getStatesListSuccess,
    failed: PreferencesActions.getStatesListFailed,
    fallback: SOME_ERROR,
  });
}

/** Every change is answered with the whole record. */
const whole = (preference?: UserPreference): UserPreference | undefined => preference;

/** For the requests that change what the account follows. */
const CHANGE = { read: whole, unanswered: PreferencesActions.preferenceUnanswered() };

interface ListSave {
  readonly succeeded: Action;
  readonly failed: (message: string) => Action;
}

function* saveList(
  api: PreferenceEndpoints,
  action: Awaited,
  apiKey: string,
  names: readonly string[],
  { succeeded, failed }: ListSave,
) {
  yield* handleRequest(action, {
    ask: () => api.savePreference(apiKey, names),
    ...CHANGE,
    succeeded: (preference) => [succeeded, LoginActions.fetchPrefsSuccess(preference)],
    failed,
    fallback: SOME_ERROR,
  });
}

export function* saveKeywords(api: PreferenceEndpoints, action: Dispatched<'saveKeywords'>) {
  const names = yield* newestList('keywords', action.keywords, action.opened);
  yield* saveList(api, action, 'keyword', names, {
    succeeded: PreferencesActions.saveKeywordsSuccess(),
    failed: PreferencesActions.saveKeywordsFailure,
  });
}

export function* saveAuthorities(api: PreferenceEndpoints, action: Dispatched<'saveAuthorities'>) {
  const names = yield* newestList('authorities', action.authorities, action.opened);
  yield* saveList(api, action, 'authority', names, {
    succeeded: PreferencesActions.saveAuthoritiesSuccess(),
    failed: PreferencesActions.saveAuthoritiesFailure,
  });
}

/** Saves a range of amounts. */
export function* savePreference(api: PreferenceEndpoints, action: Dispatched<'savePreference'>) {
  const { key, min, max } = action;
  yield* handleRequest(action, {
    ask: () => api.savePreference(key, { first: min, second: max }),
    ...CHANGE,
    succeeded: LoginActions.fetchPrefsSuccess,
    fallback: SOME_ERROR,
  });
}

/**
 * Sends the whole record back without what was removed: as it is by now, since a change that was
 * on its way when the user chose may have been answered.
 */
export function* applyAllPreferences(
  api: PreferenceEndpoints,
  action: Dispatched<'applyAllPreferences'>,
) {
  // The app's own note isn't the server's to keep.
  const stored = yield* select(storedPreference);
  const { isPreferenceFromLoginFetched: _, ...record } = withoutRemoved(stored, action.removals);
  yield* handleRequest(action, {
    ask: () => api.setPreference(record),
    ...CHANGE,
    succeeded: (preference) => [
      PreferencesActions.applyAllPreferencesSuccess(),
      LoginActions.fetchPrefsSuccess(preference),
      SnackBarActions.show('Preference updated'),
    ],
    failed: PreferencesActions.applyAllPreferencesFailure,
    fallback: SOME_ERROR,
    tellsFailure: true,
  });
}

export function* clearAllPreferences(api: PreferenceEndpoints, action: Awaited) {
  yield* handleRequest(action, {
    ask: api.clearPreference,
    ...CHANGE,
    succeeded: (preference) => [
      LoginActions.fetchPrefsSuccess(preference),
      SnackBarActions.show('Preference settings cleared'),
    ],
    failed: LoginActions.fetchPrefsFailure,
    fallback: SOME_ERROR,
    tellsFailure: true,
  });
}

/** Empties one kind. */
export function* resetPreference(api: PreferenceEndpoints, action: Dispatched<'resetPreference'>) {
  const { preferenceKey, eventKey } = action;
  const { apiKey = preferenceKey } =
    PREFERENCE_KINDS.find(({ key }) => key === preferenceKey) ?? {};
  const nothing = isRangeKey(preferenceKey) ? { first: 0, second: 0 } : [];
  yield* handleRequest(action, {
    ask: () => api.savePreference(apiKey, nothing, false, true),
    ...CHANGE,
    succeeded: (preference) => [
      PreferencesActions.resetPreferenceSuccess(preferenceKey),
      LoginActions.fetchPrefsSuccess(preference),
    ],
    failed: (error) => PreferencesActions.resetPreferenceFailure(preferenceKey, error),
    fallback: SOME_ERROR,
    tellsFailure: true,
  });
  recordPreferenceStep('Reset', eventKey);
}

export function* saveNotificationChannel(
  api: PreferenceEndpoints,
  action: Dispatched<'saveNotificationChannel'>,
) {
  const { error } = yield* handleRequest(action, {
    ask: () => api.saveNotificationChannel(action.payload),
    read: whole,
    succeeded: LoginActions.fetchPrefsSuccess,
    fallback: SOME_ERROR,
    tellsFailure: !action.reject,
  });
  if (error === undefined) {
    yield* put(SnackBarActions.show('Notification Settings successfully saved'));
  }
}
