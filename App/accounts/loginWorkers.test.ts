import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { createClient } from '../core/api/client';
import type { ApiResponse } from '../core/api/reply';
import { processSlots } from '../core/processSlots';
import { accountEndpoints } from './accountEndpoints';
import type { RoleDetail } from './accountTypes';
import LoginActions, { INITIAL_STATE, isLoggedIn, type LoginState, reducer } from './loginSlice';
import { getRoleDetail, loginUpgrade, logout, setTokenIfNeeded } from './loginWorkers';

const account = { accountId: 'a1', mobile: '9800000000' };
const signedIn: LoginState = { ...INITIAL_STATE, info: { token: 's1' }, account };

const phone = (login: LoginState, answer: ApiResponse<RoleDetail> = { ok: false }) => {
  const client = createClient();
  const api = { ...client, ...accountEndpoints(client), getRoleDetail: async () => answer };
  const types: string[] = [];
  const workers = createSagaMiddleware();
  const store = createStore(
    combineReducers({ login: reducer }),
    { login },
    applyMiddleware(workers, () => (next) => (action) => {
      if (typeof action === 'object' && action && 'type' in action) types.push(String(action.type));
      return next(action);
    }),
  );
  return { api, types, store, run: workers.run, login: () => store.getState().login };
};

beforeEach(() => {
  localStorage.clear();
  processSlots.token = undefined;
});

test.each([
  { who: 'a restarted session', login: signedIn, stored: 's1', token: 's1', types: [] },
  { who: 'a session without its token', login: signedIn, stored: '', types: ['LOGOUT'] },
  { who: 'nobody', login: INITIAL_STATE, stored: '', types: [] },
])('asking for the token of $who', async ({ login, stored, token, types }) => {
  localStorage.setItem('token', stored);
  const { api, run, types: dispatched } = phone(login);
  await run(setTokenIfNeeded, api).toPromise();
  expect(api.getToken()).toBe(token);
  expect(dispatched).toEqual(types);
});

test('signing out leaves nothing of the session but who it was and where', async () => {
  localStorage.setItem('token', 's1');
  localStorage.setItem('persist:primary', '{}');
  const abroad = { name: 'NEPAL', countryCode: '+977' };
  const { api, run, store, login } = phone({ ...signedIn, detailPageCountUnregistered: 3 });
  store.dispatch(LoginActions.setCurrentCountry(abroad));
  api.setToken('s1');
  await run(logout, api).toPromise();
  expect(api.getToken()).toBeUndefined();
  expect(localStorage.getItem('token')).toBeNull();
  expect(localStorage.getItem('persist:primary')).toBeNull();
  expect(localStorage.getItem('loggedOutAccountId')).toBe('a1');
  expect(login()).toEqual({
    ...INITIAL_STATE,
    isIndianUser: false,
    currentCountry: abroad,
    intermediateSelectedCountry: abroad,
  });
});

test('a failed fetch of the account keeps the user signed in', async () => {
  const { api, run, login } = phone(signedIn, { ok: false, data: { errorMessage: 'Down' } });
  api.setToken('s1');
  const reject = jest.fn();
  await run(getRoleDetail, api, { reject }).toPromise();
  expect(reject).toHaveBeenCalledWith('Down');
  expect(isLoggedIn(login())).toBe(true);
});

test('the token kept beside a dropped state opens the session again', async () => {
  const { api, run, login } = phone(
    { ...INITIAL_STATE, token: 's1' },
    { ok: true, data: { data: account } },
  );
  await run(loginUpgrade, api).toPromise();
  expect(api.getToken()).toBe('s1');
  expect(isLoggedIn(login())).toBe(true);
});
