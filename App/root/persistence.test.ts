/*
 * Checks what survives a restart and when the stored state is dropped. The local launch fills
 * localStorage, builds a store from two real reducers wrapped in persisted, runs updateReducers
 * and records the actions that reach the reducer. The recorded list tells the two ways apart: a
 * lone STARTUP means that the stored session was used, while REBUILT means that it was thrown away
 * and begun again from the token. The last test looks at the writing side.
 */
import { waitFor } from '@testing-library/react-native';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import LoginActions, { INITIAL_STATE, reducer as login } from '../accounts/loginSlice';
import { processSlots } from '../core/store/processSlots';
import * as keyValueStore from '../platform/storage/keyValueStore';
import AppUpdateActions, { reducer as appUpdate } from './appUpdate/appUpdateSlice';
import { persisted, REDUCER_VERSION, updateReducers } from './persistence';

const STATE_KEY = 'persist:primary';
const account = { accountId: 'a1', mobile: '9800000000' };

/**
 * State is encoded twice: each slice is a JSON text of its own inside the outer JSON object.
 */
const slice = (value: unknown) => JSON.stringify(value);
const storedLogin = (fields: object) =>
  JSON.stringify({ login: slice({ ...INITIAL_STATE, ...fields }) });

/** Launches the app on what the phone holds. */
const launch = async (stored: Record<string, string>) => {
  localStorage.clear();
  for (const [key, value] of Object.entries(stored)) localStorage.setItem(key, value);
  const actions: { type: string; token?: string }[] = [];
  const reducer = combineReducers({ login, appUpdate });
  const store = createStore(
    persisted<ReturnType<typeof reducer>>((state, action) => {
      // Leaves out the internal actions of redux and redux-persist; a type in capitals such as
      // STARTUP doesn't match, as the pattern minds the case.
      if (!/redux|persist/.test(action.type)) actions.push(action);
      return reducer(state, action);
    }),
  );
  await updateReducers(store);
  return { store, actions };
};

const session = { info: { token: 's1' }, account, pageViews: 7 };
const REBUILT = [
  { type: 'STARTUP' },
  { type: 'SET_TOKEN', token: 's1' },
  { type: 'LOGIN_UPGRADE' },
];

test('the same version restores the session, and starts', async () => {
  const { store, actions } = await launch({
    reducerVersion: REDUCER_VERSION,
    token: 's1',
    [STATE_KEY]: storedLogin(session),
  });
  expect(actions).toEqual([{ type: 'STARTUP' }]);
  expect(store.getState().login).toMatchObject({ info: { token: 's1' }, account });
});

test('what an earlier version stored comes back in the forms of this one', async () => {
  // A single text becomes a list and the number 91 the text '91', while a field that already fits,
  // such as added, is kept.
  const { store } = await launch({
    reducerVersion: REDUCER_VERSION,
    token: 's1',
    [STATE_KEY]: JSON.stringify({
      login: slice({
        ...INITIAL_STATE,
        ...session,
        account: { ...account, profiles: 'BIDDER', added: 1 },
        preference: { keywords: 'road', offFeatures: null },
        currentCountry: { name: 'INDIA', countryCode: 91 },
      }),
      appUpdate: slice({ pendingUpdate: { type: 'SOFT' }, updateLastShown: 5 }),
    }),
  });
  expect(store.getState()).toMatchObject({
    login: {
      account: { ...account, profiles: ['BIDDER'], added: 1 },
      preference: { keywords: ['road'] },
      currentCountry: { countryCode: '91' },
    },
    // The update that was offered may be installed by now.
    appUpdate: { pendingUpdate: { type: 'NONE' }, updateLastShown: 5 },
  });
});

// The rows reach one result in different ways: a foreign version, broken JSON, a slice or a field
// of the wrong type, a login without a session, and no state at all.
test.each<[string, Record<string, string>]>([
  ['another version', { reducerVersion: '1.12', [STATE_KEY]: storedLogin(session) }],
  ['a text cut off', { [STATE_KEY]: '{"login":"{' }],
  ['a slice of another kind', { [STATE_KEY]: JSON.stringify({ login: slice([1]) }) }],
  ['a field of another kind', { [STATE_KEY]: storedLogin({ ...session, info: 's1' }) }],
  ['the state before a sign-in', { [STATE_KEY]: storedLogin({}) }],
  ['nothing beside the token', {}],
])('%s is thrown away, and the session built from its token', async (_name, stored) => {
  const { store, actions } = await launch({
    reducerVersion: REDUCER_VERSION,
    token: 's1',
    ...stored,
  });
  expect(actions).toEqual(REBUILT);
  expect(store.getState().login).toEqual({ ...INITIAL_STATE, token: 's1' });
  expect(localStorage.getItem('reducerVersion')).toBe(REDUCER_VERSION);
});

test('a first launch starts once, without a session', async () => {
  const { actions } = await launch({});
  expect(actions).toEqual([
    { type: 'STARTUP' },
    { type: 'SET_TOKEN', token: undefined },
    { type: 'LOGIN_UPGRADE' },
  ]);
  expect(processSlots).toMatchObject({ reducerVersion: REDUCER_VERSION, localVersion: undefined });
});

test('a version that cannot be read leaves the stored state in use', async () => {
  // Kept before the spy replaces it, as the mock still needs the real read for other keys.
  const read = keyValueStore.getText;
  const spy = jest.spyOn(keyValueStore, 'getText').mockImplementation((key) => {
    if (key === 'reducerVersion') throw new Error('locked');
    return read(key);
  });
  const { store, actions } = await launch({ [STATE_KEY]: storedLogin(session) });
  spy.mockRestore();
  expect(actions).toEqual([{ type: 'STARTUP' }]);
  expect(store.getState().login.info).toEqual({ token: 's1' });
  expect(localStorage.getItem('reducerVersion')).toBe(REDUCER_VERSION);
});

test('writes two slices, without what belongs to one run', async () => {
  const { store } = await launch({ reducerVersion: REDUCER_VERSION });
  store.dispatch(LoginActions.loginSuccess({ token: 's2' }));
  // The bare store has no middleware, so the test stores the token itself, matching the session in
  // the state.
  localStorage.setItem('token', 's2');
  // Changes the login slice in a way that must not be written: the stored login below equals the
  // initial one apart from info.
  store.dispatch(LoginActions.markTenderAsFollowed('t1', false, true));
  store.dispatch(AppUpdateActions.setUpdateLastShown(5));
  // The write comes some time after the dispatch, so the comparison is repeated until it holds.
  await waitFor(() => {
    const stored = JSON.parse(localStorage.getItem(STATE_KEY) ?? '{}');
    expect(Object.keys(stored).sort()).toEqual(['_persist', 'appUpdate', 'login']);
    expect(JSON.parse(stored.login)).toEqual({ ...INITIAL_STATE, info: { token: 's2' } });
    expect(JSON.parse(stored.appUpdate).updateLastShown).toBe(5);
  });

  // Another tab of the browser.
  localStorage.setItem('token', 's3');
  localStorage.setItem(STATE_KEY, 'its state');
  // Changes login while the stored token s3 no longer matches the session's s2, so nothing may be
  // written over the other tab's state.
  store.dispatch(LoginActions.setPushToken('p1'));
  // An absent write can't be waited for, so the test gives it 100 ms of real time to happen.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(localStorage.getItem(STATE_KEY)).toBe('its state');
});
