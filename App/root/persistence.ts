import type { Reducer, Store, UnknownAction } from 'redux';
import { createTransform, persistReducer, persistStore } from 'redux-persist';
import { roleDetail, userPreference } from '../accounts/accountTypes';
import LoginActions, {
  INITIAL_STATE as LOGIN_INITIAL_STATE,
  RESETABLE_KEYS,
  token,
} from '../accounts/loginSlice';
import { country } from '../core/contact/country';
import { keyValueStorage } from '../core/keyValueStorage';
import { recordOf, type Shape } from '../core/shapes';
import { processSlots } from '../core/store/processSlots';
import { isRecord, ownValue } from '../core/textMap';
import { addBreadcrumb } from '../platform/services/crashReporting';
import { INITIAL_STATE as APP_UPDATE_INITIAL_STATE } from './appUpdate/appUpdateSlice';
import StartupActions from './startup/StartupSlice';

/**
 * To be raised when a stored field has come to mean something else, when its records have changed and
 * `RESTORED` can't bring them into their new form, or when one was removed and mustn't stay on phones. A
 * new field needs no raise, nor does one whose initial value is of another type: that is noticed. All
 * that was stored is thrown away then: people sit through the tours again, and are asked again what they
 * never wanted to be asked.
 */
export const REDUCER_VERSION = '1.13';

const STATE_KEY = 'persist:primary';

/** The slices that outlive the process, with the state from which their shape is known. */
const PERSISTED = { login: LOGIN_INITIAL_STATE, appUpdate: APP_UPDATE_INITIAL_STATE };

/** What is restored of each slice. */
const RESTORED = {
  // The version that stored them may have taken a field as the server sent it.
  login: recordOf({
    account: roleDetail,
    preference: userPreference,
    currentCountry: country,
    intermediateSelectedCountry: country,
  }),
  // The version that was offered may be the one that runs now.
  appUpdate: recordOf({ pendingUpdate: () => undefined }),
};

/**
 * Stores the values that belong to one run of the app as if the run had not happened. A field that
 * the stored slice lacks starts from its initial value.
 */
const resetTransform = createTransform<object, object>(
  (slice, key) => (key === 'login' ? { ...slice, ...RESETABLE_KEYS } : slice),
  (slice, key) => ({
    ...ownValue<object>(PERSISTED, String(key)),
    ...ownValue<Shape<object>>(RESTORED, String(key))?.(slice),
  }),
  { whitelist: Object.keys(PERSISTED) },
);

const tokenIn = (text: string): string => {
  const { login } = JSON.parse(text);
  return login ? token(JSON.parse(login)) : '';
};

/**
 * Keeps the state only beside the token of its own session. In a browser somebody may have signed in
 * since in another tab, whose state is the newer one.
 */
const storeBesideToken = async (key: string, text: string): Promise<void> => {
  const stored = (await keyValueStorage.getValue('token')) ?? '';
  if (stored === tokenIn(text)) await keyValueStorage.setValue(key, text);
};

const persistConfig = {
  key: 'primary',
  storage: {
    getItem: keyValueStorage.getValue,
    setItem: storeBesideToken,
    removeItem: keyValueStorage.removeValue,
  },
  whitelist: Object.keys(PERSISTED),
  transforms: [resetTransform],
  // The storage is on the phone; a slow one must not cost the session.
  timeout: 0,
};

/** The reducer whose persisted slices are written and restored once `updateReducers` has run. */
export const persisted = <State>(reducer: Reducer<State, UnknownAction>) =>
  persistReducer(persistConfig, reducer);

/** Whether a stored value could have been written for a field that starts with this one. */
const keepsShape = (initial: unknown, stored: unknown): boolean => {
  if (stored === undefined) return true;
  if (initial === null) return stored === null || isRecord(stored);
  if (isRecord(initial)) return isRecord(stored);
  return typeof stored === typeof initial;
};

const isUsable = (text: string): boolean => {
  try {
    const slices: unknown = JSON.parse(text);
    if (!isRecord(slices)) return false;
    return Object.entries(PERSISTED).every(([name, initial]) => {
      const written = ownValue(slices, name);
      if (written === undefined) return true;
      const slice: unknown = JSON.parse(String(written));
      return (
        isRecord(slice) &&
        Object.entries(initial).every(([field, value]) => keepsShape(value, slice[field]))
      );
    });
  } catch {
    return false;
  }
};

/** Without a stored token nobody is signed in, whatever the state says. */
const fits = (stored = '', sessionToken = ''): boolean => {
  if (!stored) return !sessionToken;
  return isUsable(stored) && (!sessionToken || tokenIn(stored) === sessionToken);
};

const readOr = async (key: string): Promise<string | undefined> => {
  try {
    return await keyValueStorage.getValue(key);
  } catch {
    return undefined;
  }
};

const writeVersion = (): void => {
  // Without it the next launch finds another version, and builds the session again.
  keyValueStorage.setValue('reducerVersion', REDUCER_VERSION).catch(() => {});
};

const restore = (store: Store): Promise<void> =>
  new Promise((resolve) => {
    persistStore(store, null, resolve);
  });

/** Starts writing from the initial state; what was stored is deleted and never restored. */
const startAfresh = async (store: Store): Promise<void> => {
  await new Promise<void>((resolve) => {
    const persistor = persistStore(store, null, resolve);
    // In the same turn, so that the deletion is known before the stored state has been read.
    persistor.purge().catch(() => {});
  });
};

/**
 * Decides what becomes of the stored state, and then starts the app. A state of another schema
 * version, or one that is broken, is dropped, and the session is built again from its token. So it is
 * where the app was ended after a sign-in before it could store more than the token.
 */
export const updateReducers = async (store: Store): Promise<void> => {
  let localVersion: string | undefined;
  let isVersionKnown = true;
  try {
    localVersion = await keyValueStorage.getValue('reducerVersion');
  } catch {
    isVersionKnown = false;
  }
  processSlots.reducerVersion = REDUCER_VERSION;
  processSlots.localVersion = localVersion;

  const isOtherVersion = isVersionKnown && localVersion !== REDUCER_VERSION;
  if (isOtherVersion) {
    addBreadcrumb('Reducer Version Change Detected', {
      'Old Version:': localVersion,
      'New Version:': REDUCER_VERSION,
    });
  }
  const sessionToken = await readOr('token');
  if (!isOtherVersion && fits(await readOr(STATE_KEY), sessionToken)) {
    await restore(store);
    store.dispatch(StartupActions.startup());
    if (!isVersionKnown) writeVersion();
    return;
  }

  const restored = startAfresh(store);
  writeVersion();
  await restored;
  store.dispatch(StartupActions.startup());
  store.dispatch(LoginActions.setToken(sessionToken));
  store.dispatch(LoginActions.loginUpgrade());
};
