/** @jest-environment node */

import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { createBackend } from '../../backend/createBackend';
import { createClient } from '../core/api/client';
import type { AppState } from '../core/store/AppState';
import { apiOver, create } from '../root/Api';
import { startApp } from '../root/launchForTest';
import { checkAndInitiateLogin } from './loginGate';
import LoginActions, { isLoggedIn } from './loginSlice';
import OtpActions from './otpSlice';

// There is no screen to show messages on.
jest.mock('../platform/views/snackbar', () => ({
  showSnackbar: () => {},
  dismissSnackbar: () => {},
}));

// Events leave half a second later, and the tests would wait for them.
jest.mock('../analytics/recordEvent', () => ({ recordEvent: async () => {} }));

// Each test takes a second or two, and longer on a busy machine.
jest.setTimeout(60_000);

const MOBILE = '9800000002';
const NEW_MOBILE = '9811111111';
const OLD = 'OLD_MOBILE_NUMBER';
const NEW = 'NEW_MOBILE_NUMBER';

/**
 * The backend hands its messages to this list, and the tests read their passwords from it. It
 * isn't emptied between tests, so a wait for a new message has to compare lengths.
 */
const messages: string[] = [];
/**
 * The six digits that end the newest message, or an empty string if there is no message or it ends
 * in something else.
 */
const lastCode = () => /\d{6}$/.exec(messages.at(-1) ?? '')?.[0] ?? '';

let server: Server;
let baseURL: string;

beforeAll(async () => {
  const backend = createBackend({ say: (message) => messages.push(message) });
  server = createServer(getRequestListener(backend.fetch));
  await new Promise<void>((done) => {
    // Port 0 makes the system pick a free port, so the address can be read only once the server
    // listens.
    server.listen(0, '127.0.0.1', done);
  });
  baseURL = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(async () => {
  // The callback of close waits for open connections, and clients may keep theirs alive, so these
  // are cut first.
  server.closeAllConnections();
  await new Promise((done) => server.close(done));
});

// The app restores its session from this storage, so a test could otherwise start signed in as the
// one before it.
beforeEach(() => localStorage.clear());

/**
 * Looks every 10 ms, for 10 seconds at most. The error names the condition by its source text
 * unless the caller gives a name.
 */
const until = async (isSo: () => boolean, name = String(isSo)) => {
  const end = Date.now() + 10_000;
  while (!isSo()) {
    if (Date.now() > end) throw new Error(`It never came to this: ${name}`);
    await new Promise((done) => setTimeout(done, 10));
  }
};

let endRunningApp = (): void => {};

/** A phone runs the app once: what ran before ends, as when it is restarted. */
const openPhone = () => {
  endRunningApp();
  const api = create(baseURL);
  const { dispatch, getState } = startApp(api);
  endRunningApp = () => {
    // Its late replies would otherwise speak for the session of the app that follows.
    api.removeToken();
  };
  const becomes = (isSo: (state: AppState) => boolean) =>
    until(() => isSo(getState()), String(isSo));
  const askForCode = async (...request: Parameters<typeof OtpActions.otpRequest>) => {
    // The count is taken before the dispatch. Waiting for the end of fetching alone could let
    // lastCode return the password of an earlier request.
    const known = messages.length;
    dispatch(OtpActions.otpRequest(...request));
    await becomes(({ otp }) => messages.length > known && !otp.fetching);
    return lastCode();
  };
  return { api, dispatch, getState, becomes, askForCode };
};

/**
 * Waits for the preferences as well, so that their fetch doesn't run into the next step of a test.
 */
const isIn = ({ login }: AppState) => isLoggedIn(login) && !login.fetchingPrefs;
const isOut = ({ login }: AppState) => login.info === null;

test('an account through sign-in, a new number, a restart, and a session ended elsewhere', async () => {
  const phone = openPhone();
  // Handed to the gate while signed out, it runs after the first sign-in. The end of the test
  // checks that the later sign-ins don't run it again.
  const action = jest.fn();
  checkAndInitiateLogin(action);
  const otp = await phone.askForCode(MOBILE, '+91');
  phone.dispatch(LoginActions.loginRequest(MOBILE, false, '+91', otp));
  await phone.becomes(isIn);
  await until(() => action.mock.calls.length > 0);
  const firstToken = phone.api.getToken() ?? '';

  // The change takes two passwords: the one for the old number moves the store on to NEW, and the
  // one for the new number completes it. The second request still names the old number first and
  // carries the new one as its last argument.
  const oldOtp = await phone.askForCode(MOBILE, '+91', OLD, true);
  phone.dispatch(
    LoginActions.changeMobile({ changeMobileState: OLD, mobile: MOBILE, otp: oldOtp }),
  );
  await phone.becomes((state) => state.otp.mobileNumberChangeState === NEW && !state.otp.fetching);
  const newOtp = await phone.askForCode(MOBILE, '+91', NEW, true, NEW_MOBILE);
  const change = { mobile: NEW_MOBILE, otp: newOtp, oldMobile: MOBILE, oldOtp };
  phone.dispatch(LoginActions.changeMobile({ changeMobileState: NEW, ...change }));
  await phone.becomes(({ login }) => login.account?.mobile === NEW_MOBILE);
  const token = phone.api.getToken() ?? '';

  // A request that left with the first token is refused after the second one has come.
  phone.api.setToken(firstToken);
  // Started but not awaited, so that the newer token is back in place when the refusal comes. A
  // 401 for a token that has been replaced must not sign the user out.
  const late = phone.api.getPreference();
  phone.api.setToken(token);
  expect((await late).status).toBe(401);
  expect(isIn(phone.getState())).toBe(true);

  // The restarted app knows only what was stored, so the new token has to be written before the
  // restart.
  await until(() => localStorage.getItem('persist:primary')?.includes(token) === true);
  const restarted = openPhone();
  await restarted.becomes(isIn);
  await until(() => restarted.api.getToken() === token);

  // A bare client, with no store around it, signs in to the same account and forces the other
  // sessions out. The restarted app learns of that from its next request, and has to drop its
  // token too.
  const otherPhone = apiOver(createClient({ baseURL }));
  await otherPhone.fetchOtp(NEW_MOBILE, '+91', false);
  const person = { mobile: NEW_MOBILE, countryCode: '+91', otp: lastCode() };
  await otherPhone.login({ ...person, forceLogoutOtherSessions: true });
  restarted.dispatch(LoginActions.getRoleDetail());
  await restarted.becomes(isOut);
  expect(localStorage.getItem('token')).toBeNull();

  // The other client still holds a session, so the first attempt only raises the question. The
  // second sends the same password again with two more arguments, and gets in.
  const again = await restarted.askForCode(NEW_MOBILE, '+91');
  restarted.dispatch(LoginActions.loginRequest(NEW_MOBILE, false, '+91', again));
  await restarted.becomes(({ login }) => login.forceLogoutPopupVisible);
  restarted.dispatch(LoginActions.loginRequest(NEW_MOBILE, false, '+91', again, true, true));
  await restarted.becomes(isIn);
  const lastToken = restarted.api.getToken() ?? '';
  restarted.dispatch(LoginActions.logout());
  await restarted.becomes(isOut);
  // Logging out has to end the session on the server too: the token given up is refused even when
  // another client sends it.
  otherPhone.setToken(lastToken);
  expect((await otherPhone.getRoleDetail()).status).toBe(401);
  expect(action).toHaveBeenCalledTimes(1);
});

test('a new account is created, and deleted again', async () => {
  const mobile = '9822222222';
  const phone = openPhone();
  const otp = await phone.askForCode(mobile, '+91');
  phone.dispatch(LoginActions.loginRequest(mobile, false, '+91', otp));
  // Signing in with an unknown number creates the account, and the opened profile form shows that
  // it did.
  await phone.becomes(({ misc }) => misc.editProfileModalOpen);
  // Deletion has a request and a sent flag of its own, so askForCode doesn't fit here.
  phone.dispatch(OtpActions.accountDeletionOtpRequest(mobile, '+91'));
  await phone.becomes((state) => state.otp.accountDeletionOtpSent);
  phone.dispatch(LoginActions.accountDeletionRequest(lastCode(), '+91', mobile));
  await phone.becomes(isOut);
});
