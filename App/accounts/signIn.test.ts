/*
 * Takes a sign-in from the one-time password to the set-up of the app, with a fake clock and
 * prepared replies instead of a server. Each test launches the app with `answers`, dispatches what
 * the screens would, and checks the store, the client, the storage or the requests that were sent.
 * An entry of `answers` that is replaced after the launch counts for the requests that follow.
 * Slow replies arrive as `phone.pass` moves the clock. An action is handed to the gate before the
 * sign-in, which runs it at its end.
 */
import MiscActions from '../core/MiscSlice';
import { showModeOfCountry } from '../lists/switchList';
import { rootNavigation } from '../navigation/rootNavigation';
import { sentToEngagement } from '../platform/services/engagement.web';
import { type Answers, launch, refusal, success } from '../root/launchForTest';
import { checkAndInitiateLogin, initiateLogin, leaveSignIn } from './loginGate';
import LoginActions, { isLoggedIn } from './loginSlice';
import OtpActions from './otpSlice';
import { leaveStep } from './session/leaveStep';
import { signInSlots } from './signInSlots';

const MOBILE = '9800000002';
const OTP = '123456';
const INDIA = { name: 'INDIA', countryCode: '+91' };
const FRANCE = { name: 'FRANCE', countryCode: '+33' };

/**
 * The default profile has a company and an e-mail address, so its user isn't asked for them. With
 * `{}` as the profile, the registration form opens.
 */
const accountIn = (country: object, profile: object = { companyName: 'Acme', email: 'a@b.co' }) =>
  success({
    accountId: 'a7',
    mobile: MOBILE,
    appUserInfoDto: { accountId: 'a7', country, ...profile },
  });

/**
 * Makes a new object for each test, because tests overwrite entries. The two tokens differ so that
 * a test can tell the paths apart: `s1` comes from signing in to an existing account, `s2` from
 * creating one.
 */
const backend = (): Answers => ({
  '/api/app/v1/otp': success({ accountExists: true }),
  '/api/v2/login/otplogin': success({ token: 's1' }),
  '/api/v1/login/account/create': success({ token: 's2' }),
  '/api/v1/login/account/roledetail': accountIn(INDIA),
  '/api/filters/filter': success({ filter: { KEYWORD: ['road'] } }),
  '/api/v1/user-preference': success({ tenderReminderDtoMap: { t1: { reminderTime: 5 } } }),
  '/api/v1/notification/unseen/count': success(4),
});

const login = (force = false) =>
  LoginActions.loginRequest(MOBILE, false, '+91', OTP, true, force, false);

/**
 * Takes 25 seconds, far longer than the 4 after which the sign-in screen may close without the
 * account. Tests can thus act between the token and the account.
 */
const slowAccount = async () => {
  await new Promise((resolve) => setTimeout(resolve, 25_000));
  return accountIn(INDIA);
};

let answers: Answers;

// Storage and slots outlive a launch. Without the reset, a token or a kept action of one test
// would reach the next.
beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  sentToEngagement.length = 0;
  signInSlots.loginCallBack = null;
  signInSlots.indianFiltersCaptureModalShown = false;
  answers = backend();
});

afterEach(() => jest.useRealTimers());

test('an existing account signs in, and the app is set up for it', async () => {
  const close = jest.spyOn(rootNavigation, 'close');
  const phone = await launch(answers);
  await phone.dispatch(OtpActions.otpRequest(MOBILE, '+91', 'OLD_MOBILE_NUMBER', false));
  await phone.dispatch(login());

  const { login: slice, notifications, reminder, misc } = phone.state();
  expect(isLoggedIn(slice)).toBe(true);
  expect(phone.api.getToken()).toBe('s1');
  // The token is on the client for the requests of this run, and in the storage for the next
  // start. An existing account has both as soon as it is signed in.
  expect(localStorage.getItem('token')).toBe('s1');
  expect(slice.preference).toHaveProperty('tenderReminderDtoMap');
  expect(slice).toMatchObject({
    fetching: false,
    fetchingPrefs: false,
    isGettingRoleDetail: false,
  });
  expect(notifications.unseenCounts).toBe(4);
  // The reply nests the time as `{ t1: { reminderTime: 5 } }`, and the slice keeps it flat, by
  // tender.
  expect(reminder.tenderReminders).toEqual({ t1: 5 });
  expect(misc.editProfileModalOpen).toBe(false);
  expect(close).toHaveBeenLastCalledWith('LoginFlow');
  expect(phone.asked.find(({ path }) => path === '/api/v2/login/otplogin')?.body).toMatchObject({
    mobile: MOBILE,
    otp: OTP,
    countryCode: '+91',
    whatsAppAlerts: true,
    userProfileType: 'OMBRELUSER',
  });
  const events = sentToEngagement.map(({ name }) => name);
  expect(events).toEqual(
    expect.arrayContaining(['Registration OTP', 'Registration completed', 'User login']),
  );
});

test.each([
  ['is forgotten if the app ends meanwhile', false],
  ['stays signed in if that is left on purpose', true],
])('a new account is created, asked for its profile, and %s', async (_, isLeft) => {
  answers['/api/app/v1/otp'] = success({ accountExists: false });
  answers['/api/v1/login/account/roledetail'] = accountIn(INDIA, {});
  const phone = await launch(answers);
  await phone.dispatch(OtpActions.otpRequest(MOBILE, '+91'));
  await phone.dispatch(login());
  expect(phone.api.getToken()).toBe('s2');
  expect(isLoggedIn(phone.state().login)).toBe(true);
  expect(phone.state().misc).toMatchObject({
    editProfileModalOpen: true,
    editProfileMode: 'registration',
  });
  expect(signInSlots.whatsAppAlertsIntentPending).toBe(true);
  // The session already works, but isn't stored while the profile is still asked for. That is why
  // an app that ends now starts signed out.
  expect(localStorage.getItem('token')).toBeNull();

  if (isLeft) {
    leaveStep(() => {});
    await phone.pass(1000);
  }
  // A second launch without clearing `localStorage` plays the restart. Whether the user is still
  // signed in depends on whether leaving the step came first.
  const restarted = await launch(answers);
  expect(isLoggedIn(restarted.state().login)).toBe(isLeft);
});

test('at the login limit nothing is stored; the second try ends the other sessions', async () => {
  // The reply depends on the request: a token if the other sessions may be ended, else the
  // question whether to end them.
  answers['/api/v2/login/otplogin'] = (body) =>
    success(
      body && 'forceLogoutOtherSessions' in body && body.forceLogoutOtherSessions
        ? { token: 's1' }
        : { askToLogOutFromOtherDevice: true },
    );
  const phone = await launch(answers);
  await phone.dispatch(OtpActions.otpRequest(MOBILE, '+91'));
  // Two rounds show that closing the popup leaves nothing behind: the same unforced request opens
  // it again, and `info` stays null.
  for (const _ of ['limit', 'limit again']) {
    await phone.dispatch(login());
    expect(phone.state().login).toMatchObject({ forceLogoutPopupVisible: true, info: null });
    await phone.dispatch(LoginActions.showOtherDeviceLogoutPopup(false));
  }
  await phone.dispatch(login(true));
  expect(isLoggedIn(phone.state().login)).toBe(true);
});

test.each([
  ['Otp does not match. Please try again.', 'Invalid OTP'],
  ['Unauthorized. Invalid credentials', 'Invalid OTP'],
  ['', 'some error in login'],
  ['Too many wrong OTPs', 'Too many wrong OTPs'],
])('a sign-in refused with "%s" says "%s" and can be tried again', async (message, shown) => {
  // No password was requested in this test, so nothing says that the account exists, and the
  // sign-in goes to the path that creates one. A refusal of the other path wouldn't be met.
  answers['/api/v1/login/account/create'] = refusal(400, message);
  const phone = await launch(answers);
  const failures: unknown[] = [];
  // Records the message but still returns an action of the same type, so the reducer runs. The
  // checks of `fetching` and `failedOtpCount` below depend on that.
  jest.spyOn(LoginActions, 'loginFailure').mockImplementation((error) => {
    failures.push(error);
    return { type: 'LOGIN_FAILURE', error };
  });
  await phone.dispatch(login());
  expect(failures).toEqual([shown]);
  expect(phone.state().login).toMatchObject({ fetching: false, failedOtpCount: 1, info: null });
  expect(phone.state().otp.fetching).toBe(false);
});

test.each([
  ['at home', INDIA],
  ['abroad', FRANCE],
])('%s the action that the gate kept runs exactly once', async (_, country) => {
  answers['/api/v1/login/account/roledetail'] = accountIn(country);
  const phone = await launch(answers);
  const action = jest.fn();
  expect(checkAndInitiateLogin(action)).toBe(false);
  await phone.dispatch(OtpActions.otpRequest(MOBILE, '+91'));
  await phone.dispatch(login());
  // Asks for the end of the sign-in once more. The kept action must be gone by then, or it would
  // run a second time.
  await phone.dispatch(LoginActions.postLoginHelper());
  expect(action).toHaveBeenCalledTimes(1);
  // With a session the gate keeps nothing: it runs the action at once and returns true, which
  // makes the second call.
  expect(checkAndInitiateLogin(action)).toBe(true);
  expect(action).toHaveBeenCalledTimes(2);
});

// `modeForCountry` gives `ALL_TENDERS` to an Indian user whose current country is France. The
// first row keeps the global list instead, because the action was asked for there. With
// `loginFlowPersist` the action still runs, but the list changes.
test.each([
  ['stays for what was asked of it', {}, false, 'GLOBAL_TENDERS'],
  ['gives way to that of the country', { loginFlowPersist: true }, false, 'ALL_TENDERS'],
  ['doesn’t stay for what was given up', {}, true, 'ALL_TENDERS'],
])('the list that the app opened abroad %s', async (_, options, isGivenUp, tenderMode) => {
  const phone = await launch(answers);
  await phone.dispatch(LoginActions.setCurrentCountry(FRANCE));
  showModeOfCountry(false);
  const action = jest.fn();
  checkAndInitiateLogin(action, options);
  if (isGivenUp) {
    // Leaving drops the kept action, and the new sign-in starts without one. So the action doesn't
    // run, and nothing holds the list.
    leaveSignIn();
    initiateLogin();
  }
  await phone.dispatch(OtpActions.otpRequest(MOBILE, '+91'));
  await phone.dispatch(login());
  expect(phone.state().tenders.tenderMode).toBe(tenderMode);
  expect(action).toHaveBeenCalledTimes(isGivenUp ? 0 : 1);
});

test('a user abroad sees the tenders of the world', async () => {
  answers['/api/v1/login/account/roledetail'] = accountIn(FRANCE);
  // A lookup that fails doesn't show that no keywords are saved, so the user isn't asked for them.
  answers['/api/filters/filter'] = refusal(500, 'Down');
  const phone = await launch(answers);
  await phone.dispatch(OtpActions.otpRequest(MOBILE, '+33'));
  await phone.dispatch(login());
  expect(phone.state().tenders.tenderMode).toBe('GLOBAL_TENDERS');
  expect(phone.state().misc.keywordCaptureModalOpen).toBe(false);
});

test.each([
  ['is led on to the next one', false],
  ['is asked for no more', true],
])('who saves an onboarding step and %s', async (_, isLeft) => {
  // The record has a name but no filter, which opens the keyword step at sign-in.
  answers['/api/filters/filter'] = success({ filterName: 'My Preference' });
  let answer = (): void => {};
  // Holds back the reply to the save until `answer` is called, so that the user can close the step
  // while the save is under way.
  answers['/api/filters/tender-listing'] = () =>
    new Promise((resolve) => {
      answer = () => resolve(success({}));
    });
  const phone = await launch(answers);
  await phone.dispatch(login());
  const isAsked = () => phone.state().misc.keywordCaptureModalOpen;
  expect(isAsked()).toBe(true);
  const capture = { seen: {}, made: { KEYWORD: ['road'] } };
  await phone.dispatch(LoginActions.saveKeywordsCapture(capture, 'Keywords'));
  if (isLeft) await phone.dispatch(MiscActions.setKeywordCaptureModalOpen(false));
  answer();
  await phone.pass(1000);
  const lookedUp = phone.asked.filter(({ path }) => path === '/api/filters/filter');
  // Being led on takes one more lookup after the save, 3 instead of 2. Who has closed the step
  // causes none, and the late reply doesn't open it again.
  expect(lookedUp).toHaveLength(isLeft ? 2 : 3);
  expect(isAsked()).toBe(!isLeft);
});

// A refusal means that nothing was saved, so the filter stays as the sign-in found it. Without an
// answer the save may have worked, so the record is read again.
test.each([
  ['was refused, the next one counts as seen what its user saw', refusal(503, 'Down'), undefined],
  ['had no answer, the next one knows what may be saved', { ok: false }, { KEYWORD: ['dam'] }],
])('when an onboarding step %s', async (_, reply, filter) => {
  const record = { filterName: 'My Preference' };
  answers['/api/filters/filter'] = success(record);
  answers['/api/filters/tender-listing'] = reply;
  const phone = await launch(answers);
  await phone.dispatch(login());
  // Replaced after the sign-in, so `dam` can reach the state just by a new lookup. It also differs
  // from the `road` that the user entered.
  answers['/api/filters/filter'] = success({ ...record, filter: { KEYWORD: ['dam'] } });
  const capture = { seen: {}, made: { KEYWORD: ['road'] } };
  await phone.dispatch(LoginActions.saveKeywordsCapture(capture, 'Keywords'));
  expect(phone.state().login.defaultFilterData.filter).toEqual(filter);
});

test('an account that comes late still has the app set up for it', async () => {
  answers['/api/v1/login/account/roledetail'] = refusal(500, 'Down');
  const phone = await launch(answers);
  const action = jest.fn();
  checkAndInitiateLogin(action);
  await phone.dispatch(OtpActions.otpRequest(MOBILE, '+91'));
  await phone.dispatch(login());
  await phone.pass(10_000);
  expect(isLoggedIn(phone.state().login)).toBe(true);
  // The session rests on the token: the user counts as signed in while the account is missing. The
  // app goes on asking, and the set-up waits for the reply.
  expect(phone.state().login.account).toBeNull();

  answers['/api/v1/login/account/roledetail'] = accountIn(INDIA);
  await phone.pass(20_000);
  expect(phone.state().login.account?.accountId).toBe('a7');
  expect(phone.state().login.preference).toHaveProperty('tenderReminderDtoMap');
  expect(action).toHaveBeenCalledTimes(1);
});

// An existing account with a kept action is waited for, all 25 seconds of `slowAccount`. Without
// an action, or for a new account, the screen closes after about 4.
test.each([
  ['is known, for what was asked for before it', true, () => {}, 25],
  ['is late, where nothing was', true, undefined, 4],
  ['is late, but new', false, () => {}, 4],
])('the sign-in screen closes once the account %s', async (_, accountExists, wish, seconds) => {
  answers['/api/app/v1/otp'] = success({ accountExists });
  answers['/api/v1/login/account/roledetail'] = slowAccount;
  const phone = await launch(answers);
  checkAndInitiateLogin(wish);
  await phone.dispatch(OtpActions.otpRequest(MOBILE, '+91'));
  // Calls from before the sign-in would end the loop below at once and give 0 seconds.
  const close = jest.spyOn(rootNavigation, 'close').mockClear();
  const start = Date.now();
  // Not awaited, so that the loop moves the clock in steps of half a second from the start.
  // `Date.now` follows the fake clock.
  phone.dispatch(login());
  while (close.mock.calls.length === 0) await phone.pass(500);
  expect(Math.round((Date.now() - start) / 1000)).toBe(seconds);
});

test.each([
  ['an account that exists goes on without', true, 0],
  ['a new account gets after its registration', false, 1],
])(
  'whoever leaves the sign-in before it is over: %s what they wanted',
  async (_, accountExists, times) => {
    answers['/api/app/v1/otp'] = success({ accountExists });
    answers['/api/v1/login/account/roledetail'] = slowAccount;
    const phone = await launch(answers);
    const action = jest.fn();
    checkAndInitiateLogin(action);
    await phone.dispatch(OtpActions.otpRequest(MOBILE, '+91'));
    await phone.dispatch(login());
    // The token is there by now, the account isn't. Leaving here doesn't stop the account from
    // arriving, but decides whether the kept action still runs.
    leaveSignIn();
    await phone.pass(30_000);
    expect(phone.state().login.account?.accountId).toBe('a7');
    expect(action).toHaveBeenCalledTimes(times);
  },
);

test('a password asked for before the user went back to the number is not waited for', async () => {
  let answer = () => {};
  answers['/api/app/v1/otp'] = () =>
    new Promise((resolve) => {
      answer = () => resolve(success({ accountExists: true }));
    });
  const phone = await launch(answers);
  await phone.dispatch(OtpActions.otpRequest(MOBILE, '+91'));
  // The reset comes while the request is open. Its late reply must not fill `response`, since it
  // speaks of a number that the user may be changing.
  await phone.dispatch(OtpActions.reset());
  answer();
  await phone.pass(100);
  expect(phone.state().otp).toMatchObject({ fetching: false, response: null });
});
