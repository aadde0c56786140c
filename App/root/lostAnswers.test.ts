/*
 * Checks which requests are repeated when no answer comes. The helper open signs in over scripted
 * answers and counts requests by path; each test then swaps the answer for one path, acts and
 * counts again. A refusal must cost one request and a lost answer two, while a caller that waits
 * for the preferences gets its failure before any repeat.
 */
import LoginActions from '../accounts/loginSlice';
import MiscActions from '../core/MiscSlice';
import { asyncDispatch } from '../core/store/StoreUtil';
import TendersActions from '../tenders/slice/tendersSlice';
import { type Answers, launch, refusal, success } from './launchForTest';

const PREFERENCES = '/api/v1/user-preference';
/**
 * No status and no data: this is what sets a lost answer apart from a refusal such as 503.
 */
const LOST = { ok: false };
const signIn = LoginActions.loginRequest('9800000002', false, '+91', '123456');

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

const open = async () => {
  const answers: Answers = {
    '/api/v1/login/account/create': success({ token: 's1' }),
    '/api/v1/login/account/roledetail': success({ accountId: 'a1' }),
    '/api/filters/filter': success({}),
    '/api/v1/user/gstDetails/1': success('task'),
    '/api/requestTenderStatus': success({ second: 'task' }),
  };
  const phone = await launch(answers);
  await phone.dispatch(signIn);
  const timesAsked = (path: string) => phone.asked.filter((one) => one.path === path).length;
  return { ...phone, answers, timesAsked };
};

test.each([
  ['the preferences', PREFERENCES, LoginActions.fetchPrefs()],
  ['the filter of a new user', '/api/filters/filter', signIn],
  ['the look-up of a GST number', '/api/v1/user/gstDetails/1', MiscActions.verifyGst('1')],
  ['what the registry says', '/api/v1/user/fetch/gstDetails/task', MiscActions.verifyGst('1')],
  ['a result', '/api/trackTenderStatusRequest', TendersActions.getResultDetails('t1')],
])(
  'the app asks for %s again after a lost answer, but not after a refusal',
  async (_, path, act) => {
    const { answers, dispatch, pass, timesAsked } = await open();
    for (const [answer, times] of [
      [refusal(503, 'Busy'), 1],
      [LOST, 2],
    ] as const) {
      // The scripted backend looks the path up on each request, so a change here takes effect on
      // the running app.
      answers[path] = answer;
      // Signing in may already have asked for this path, so only the difference counts.
      const before = timesAsked(path);
      await dispatch(act);
      await pass(10_000);
      expect(timesAsked(path) - before).toBe(times);
    }
  },
);

test('a screen that waits for the preferences offers at once to try again', async () => {
  const { answers, pass, timesAsked } = await open();
  answers[PREFERENCES] = LOST;
  const before = timesAsked(PREFERENCES);
  // The expectation is attached before the clock moves, so the rejection finds a handler.
  const failed = expect(asyncDispatch(LoginActions.fetchPrefs())).rejects.toBeDefined();
  await pass(1000);
  await failed;
  expect(timesAsked(PREFERENCES) - before).toBe(1);
});
