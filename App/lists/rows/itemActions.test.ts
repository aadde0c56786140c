/*
 * Runs `emailItem` in a launched app with a signed-in account, and checks two things for each
 * case: which titles the host was asked to show, and how many requests reached the mail path.
 */
import LoginActions from '../../accounts/loginSlice';
import type { ApiResponse } from '../../core/api/reply';
import { launch, refusal, success } from '../../root/launchForTest';
import { emailItem } from './itemActions';

const MAIL = '/api/tender-listings/v2/email';
const place = {
  item: { tenderId: 't1' },
  tenderMode: 'ALL_TENDERS',
  index: 0,
  screenName: 'detail',
} as const;

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

// The columns are the case, the account's address, the server's reply, the expected titles and the
// expected number of mails. An unverified address still costs one request, because only the reply
// tells of it.
test.each<[string, string, ApiResponse, string[], number]>([
  ['without an address is asked for one', '', success({}), ['ADD_EMAIL'], 0],
  ['with a verified address gets the mail', 'me@a.co', success({}), [], 1],
  [
    'with an unverified address is asked to verify it',
    'me@a.co',
    { ok: true, data: { success: false, errorMessage: 'EMAIL_ID_NOT_VERIFIED' } },
    ['VERIFY_EMAIL'],
    1,
  ],
  ['whom the server fails is asked nothing', 'me@a.co', refusal(500, 'Down'), [], 1],
])('a user %s', async (_, email, reply, titles, mails) => {
  const app = await launch({ [MAIL]: reply });
  await app.dispatch(LoginActions.loginSuccess({ token: 'demo' }));
  await app.dispatch(LoginActions.setAccount({ accountId: 'a1', appUserInfoDto: { email } }));
  const asked: string[] = [];
  emailItem(place, ({ title }) => asked.push(title));
  // `emailItem` returns nothing to wait for, so time has to pass before the outcome can be
  // checked.
  await app.pass(1000);
  expect(asked).toEqual(titles);
  expect(app.asked.filter(({ path }) => path === MAIL)).toHaveLength(mails);
});
