/*
 * Sagas that carry preference actions to the server and turn the answers into store actions. Those
 * that change what the account follows go through changePreference, which joins the caller's
 * request with the rules of recordRules and adds the actions that storePreference makes of the
 * returned record. Saving the notification channel calls handleRequest itself with the same rules,
 * without the step that marks the lists as changed. Loading the states needs no record and passes
 * its own callbacks. Requests that build on the held record get it as an argument of `ask`, so
 * they work from the record of that moment and not from one that a screen had read.
 */
import type { Action } from 'redux';
import { delay, put, select, take } from 'typed-redux-saga';
import type { UserPreference } from '../accounts/accountTypes';
import LoginActions, {
  isFetchingPrefsSelector,
  LoginTypes,
  preference,
} from '../accounts/loginSlice';
import { SOME_ERROR } from '../core/api/apiCall';
import { handleRequest } from '../core/api/handleRequest';
import type { ApiResponse } from '../core/api/reply';
import SnackBarActions from '../core/store/SnackBarSlice';
import type { Awaited } from '../core/store/slices';
import { mapOf } from '../core/textMap';
import LocationActions from '../profile/location/locationSlice';
import TendersActions from '../tenders/slice/tendersSlice';
import { withChange } from '../ui/choices/tickRules';
import { newestFirst } from './editors/keywordRules';
import { storePreference } from './followPreference';
import { withoutRemoved } from './overview/preferenceCards';
import type { PreferenceEndpoints } from './preferenceEndpoints';
import { isRangeKey, PREFERENCE_KINDS } from './preferenceKinds';
import PreferencesActions from './preferencesSlice';
import { recordPreferenceStep } from './recordPreferenceStep';

/**
 * The action of one creator joined with Awaited, since handleRequest is given the action itself
 * and not just its payload.
 */
type Dispatched<Name extends keyof typeof PreferencesActions> = Awaited &
  ReturnType<(typeof PreferencesActions)[Name]>;

const NONE: readonly string[] = [];

const STATES_AFTER_MS = 500;

/** Fetches the states once the screen that wants them has come in. */
export function* getStatesList(api: PreferenceEndpoints, action: Awaited) {
  // Nothing is sent during the first 500 ms, so a saga that is cancelled in that time makes no
  // request.
  yield* delay(STATES_AFTER_MS);
  yield* handleRequest(action, {
    ask: api.getStatesList,
    read: (states) => states,
    succeeded: PreferencesActions.getStatesListSuccess,
    failed: PreferencesActions.getStatesListFailed,
    fallback: SOME_ERROR,
  });
}

/**
 * How the record is saved. Each answer brings the whole of it. A save that is made on some of its fields
 * names them.
 */
function* recordRules(api: PreferenceEndpoints, fields?: readonly string[]) {
  // The last change may have emptied it, through a saved filter or without an answer.
  if (fields && (yield* select(isFetchingPrefsSelector)))
    yield* take([LoginTypes.FETCH_PREFS_SUCCESS, LoginTypes.FETCH_PREFS_FAILURE]);
  // Has to be read after the wait above: before it, the store may still hold the emptied record,
  // and a list built on that would lose what the user had.
  const held = Object.entries(yield* select(preference));
  // Without `fields`, both `fetch` and `known` are undefined. With ['keywords'], `known` gets
  // accountId and keywords, while locations that the store also holds are left out.
  return {
    fetch: fields && api.getPreference,
    known: fields && mapOf(held.filter(([name]) => name === 'accountId' || fields.includes(name))),
    refetch: api.getPreference,
    // An answer without a record is read as an empty one, so the steps that follow have an object
    // to work on.
    read: (record: UserPreference = {}) => record,
    fallback: SOME_ERROR,
  };
}

interface Change {
  /**
   * The fields of the record that `ask` builds on. Leave it out when the request needs nothing but
   * the action, as with a range or a reset.
   */
  readonly fields?: readonly string[];
  readonly ask: (record?: UserPreference) => Promise<ApiResponse<UserPreference>>;
  /** What to dispatch once the server has made it. */
  readonly succeeded?: readonly Action[];
  readonly failed?: (message: string) => Action;
  readonly tellsFailure?: boolean;
}

/** Changes what the account follows, and so the lists that are made of it. */
function* changePreference(
  api: PreferenceEndpoints,
  action: Awaited,
  { fields, succeeded = [], ...change }: Change,
) {
  // The order of the spreads matters: a key of `change` replaces the same key of the rules, and
  // the two keys written last can't be replaced by either.
  return yield* handleRequest(action, {
    ...(yield* recordRules(api, fields)),
    ...change,
    // The caller's own actions go first, then those made of the record. clearAllPreferences relies
    // on this: its empty record is dispatched before whatever record the answer brings.
    succeeded: (record) => [...succeeded, ...storePreference(record, true)],
    unanswered: [LoginActions.fetchPrefs(), TendersActions.preferenceChanged()],
  });
}

export function* saveKeywords(api: PreferenceEndpoints, action: Dispatched<'saveKeywords'>) {
  yield* changePreference(api, action, {
    fields: ['keywords'],
    // The defaults cover a missing record as well as one without keywords. The request carries the
    // complete new list, not the change alone.
    ask: ({ keywords = NONE } = {}) =>
      api.savePreference('keyword', newestFirst(keywords, action.change)),
    succeeded: [PreferencesActions.saveKeywordsSuccess()],
    failed: PreferencesActions.saveKeywordsFailure,
  });
}

export function* saveAuthorities(api: PreferenceEndpoints, action: Dispatched<'saveAuthorities'>) {
  yield* changePreference(api, action, {
    fields: ['authorities'],
    // A Set made of undefined is empty, so a record without authorities starts from nothing, and
    // repeated values in the stored list go in once.
    ask: ({ authorities } = {}) =>
      api.savePreference('authority', [...withChange(new Set(authorities), action.change)]),
    succeeded: [PreferencesActions.saveAuthoritiesSuccess()],
    failed: PreferencesActions.saveAuthoritiesFailure,
  });
}

export function* saveLocations(
  api: PreferenceEndpoints,
  action: ReturnType<typeof LocationActions.saveLocations>,
) {
  // `tellsFailure` is off when the action carries a `reject`, because then there is a caller that
  // can be told of the failure.
  yield* changePreference(api, action, {
    fields: ['locations'],
    ask: ({ locations } = {}) =>
      api.savePreference('location', [...withChange(new Set(locations), action.change)]),
    succeeded: [LocationActions.saveSuccess()],
    failed: LocationActions.saveFailure,
    tellsFailure: !action.reject,
  });
}

/** Saves a range of amounts. */
export function* savePreference(api: PreferenceEndpoints, action: Dispatched<'savePreference'>) {
  const { key, min, max } = action;
  yield* changePreference(api, action, {
    // The two amounts replace the range as they are, so no `fields` are named and the held record
    // isn't consulted.
    ask: () => api.savePreference(key, { first: min, second: max }),
  });
}

/** Sends the whole record back without what was removed. */
export function* applyAllPreferences(
  api: PreferenceEndpoints,
  action: Dispatched<'applyAllPreferences'>,
) {
  // The request sends the record as a whole, so the field of each kind has to be known first. A
  // kind missing here could be absent from what is sent back.
  yield* changePreference(api, action, {
    fields: PREFERENCE_KINDS.map(({ field }) => field),
    ask: (record = {}) => api.setPreference(withoutRemoved(record, action.removals)),
    succeeded: [
      PreferencesActions.applyAllPreferencesSuccess(),
      SnackBarActions.show('Preference updated'),
    ],
    failed: PreferencesActions.applyAllPreferencesFailure,
    tellsFailure: true,
  });
}

/**
 * Success stores an empty record before anything else. Failure is reported as fetchPrefsFailure,
 * which is also one of the two outcomes that a save waiting in recordRules goes on after.
 */
export function* clearAllPreferences(api: PreferenceEndpoints, action: Awaited) {
  yield* changePreference(api, action, {
    ask: api.clearPreference,
    succeeded: [
      // The answer may lack a record, since none may be left.
      LoginActions.fetchPrefsSuccess({}),
      SnackBarActions.show('Preference settings cleared'),
    ],
    failed: LoginActions.fetchPrefsFailure,
    tellsFailure: true,
  });
}

/** Empties one kind. */
export function* resetPreference(api: PreferenceEndpoints, action: Dispatched<'resetPreference'>) {
  const { preferenceKey, eventKey } = action;
  // The server may know a kind by another key. A kind that has no `apiKey`, or isn't found, is
  // sent under `preferenceKey`, and the store actions below use `preferenceKey` in either case.
  const { apiKey = preferenceKey } =
    PREFERENCE_KINDS.find(({ key }) => key === preferenceKey) ?? {};
  // The empty value has to fit the kind: a range is an object with two ends, the others are lists.
  const nothing = isRangeKey(preferenceKey) ? { first: 0, second: 0 } : [];
  yield* changePreference(api, action, {
    ask: () => api.savePreference(apiKey, nothing, false, true),
    succeeded: [PreferencesActions.resetPreferenceSuccess(preferenceKey)],
    failed: (error) => PreferencesActions.resetPreferenceFailure(preferenceKey, error),
    tellsFailure: true,
  });
  // The result of changePreference isn't looked at, so this step stands for the request having
  // been made and not for its success.
  recordPreferenceStep('Reset', eventKey);
}

export function* saveNotificationChannel(
  api: PreferenceEndpoints,
  action: Dispatched<'saveNotificationChannel'>,
) {
  const { error } = yield* handleRequest(action, {
    ...(yield* recordRules(api, [
      'notificationChannels',
      'notificationFrequency',
      'otherEmailIds',
    ])),
    // The action brings a function instead of a finished payload, so the payload is made from the
    // stored record when the request is put together.
    ask: (stored = {}) => api.saveNotificationChannel(action.payloadOf(stored)),
    succeeded: (record) => storePreference(record),
    unanswered: [LoginActions.fetchPrefs()],
    tellsFailure: !action.reject,
  });
  // Compared with undefined and not tested for truth, so that even an empty message counts as a
  // failure.
  if (error === undefined) {
    yield* put(SnackBarActions.show('Notification Settings successfully saved'));
  }
}
