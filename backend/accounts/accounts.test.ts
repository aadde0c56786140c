/** @jest-environment node */
import { asker } from '../askBackend';
import { createBackend } from '../createBackend';

interface Answer {
  readonly token: string;
  readonly accountExists: boolean;
  readonly askToLogOutFromOtherDevice: boolean;
  readonly mobile: string;
  readonly appUserInfoDto: { readonly country: { readonly countryCode: string } };
}

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;
const INDIAN = { mobile: '9800000002', countryCode: '+91' };
const LOGIN = '/api/v2/login/otplogin';
const CREATE = '/api/v1/login/account/create';

/**
 * The backend's clock in milliseconds. A test moves time on by adding to it.
 */
let now: number;
let said: string[];
let ask: ReturnType<typeof asker<Answer>>;

beforeEach(() => {
  now = new Date(2026, 5, 15, 12).getTime();
  said = [];
  // The clock goes in as a function, so a change to `now` in the middle of a test counts from the
  // next request on. A new backend for each test keeps codes and sessions from one test out of the
  // next.
  ask = asker(createBackend({ now: () => now, say: (message) => said.push(message) }));
});

/**
 * Codes are read from the newest message, which has to end in six digits: one ending in ": 004217"
 * gives "004217". With no such message the result is empty.
 */
const lastCode = () => /\d{6}$/.exec(said.at(-1) ?? '')?.[0] ?? '';
/**
 * Any six digits can be the real code, "000000" too, so the wrong one is picked by comparing.
 */
const wrong = (code: string) => (code === '000000' ? '111111' : '000000');
/**
 * The code is read right after the reply, before another message can take its place as the newest.
 */
const askForCode = async (person: object) => {
  const { data } = await ask('POST', '/api/app/v1/otp', person);
  return { otp: lastCode(), accountExists: Boolean(data.accountExists) };
};
/**
 * A number without an account needs CREATE as its path. While another session of the account is
 * open, the reply to LOGIN has no token, so this suits only a first sign-in.
 */
const signIn = async (person: object, path = LOGIN) => {
  const { otp } = await askForCode(person);
  return (await ask('POST', path, { ...person, otp })).data.token;
};
/**
 * Tells whether a session still lives: status 200 if it does, 401 once it has ended.
 */
const roleDetail = (token: string) =>
  ask('GET', '/api/v1/login/account/roledetail', undefined, token);

test.each([
  ['a number at home', INDIAN, LOGIN, true],
  ['an address abroad', { email: 'Claire.Martin@example.com', countryCode: '+33' }, LOGIN, true],
  ['a new number', { mobile: '9811111111', countryCode: '+91' }, CREATE, false],
  ['a new address abroad', { email: 'new@example.com', countryCode: '+44' }, CREATE, false],
])('%s signs in once for each password', async (_, person, path, known) => {
  const { otp, accountExists } = await askForCode(person);
  expect(accountExists).toBe(known);
  const { data } = await ask('POST', path, { ...person, otp });
  const detail = await roleDetail(data.token);
  expect(detail.data.appUserInfoDto.country.countryCode).toBe(person.countryCode);
  // The first sign-in spent the code, so the same request fails now.
  expect((await ask('POST', path, { ...person, otp })).success).toBe(false);
  expect((await askForCode(person)).accountExists).toBe(true);
});

test('a wrong password is refused, and after five even the right one', async () => {
  const { otp } = await askForCode(INDIAN);
  for (let tries = 0; tries < 5; tries += 1)
    expect(await ask('POST', LOGIN, { ...INDIAN, otp: wrong(otp) })).toMatchObject({
      success: false,
      errorMessage: expect.stringMatching(/^Otp does not match/),
    });
  // The tries are counted before the codes are compared, so after five misses the right code gets
  // this message and not a session.
  expect((await ask('POST', LOGIN, { ...INDIAN, otp })).errorMessage).toMatch(/^Too many/);
});

test('a password is good for ten minutes, and for its own number only', async () => {
  const { otp } = await askForCode(INDIAN);
  const other = { ...INDIAN, mobile: '9800000001' };
  // Codes are stored by purpose and name, so one sent to the first number isn't found for the
  // other.
  expect((await ask('POST', LOGIN, { ...other, otp })).success).toBe(false);
  // Exactly ten minutes is already too late: the code counts only while the time is below its
  // expiry.
  now += 10 * MINUTE;
  expect((await ask('POST', LOGIN, { ...INDIAN, otp })).errorMessage).toMatch(/expired/);
});

test('a second device must sign the first one out, with the same password', async () => {
  const first = await signIn(INDIAN);
  const { otp } = await askForCode(INDIAN);
  const { data } = await ask('POST', LOGIN, { ...INDIAN, otp });
  // `toEqual` also makes sure that no token comes along. This answer leaves the code unspent,
  // which is why the forced sign-in below can send it again.
  expect(data).toEqual({ accountExists: true, askToLogOutFromOtherDevice: true });
  expect((await roleDetail(first)).status).toBe(200);

  const forced = await ask('POST', LOGIN, { ...INDIAN, otp, forceLogoutOtherSessions: true });
  expect((await roleDetail(forced.data.token)).status).toBe(200);
  expect(await roleDetail(first)).toMatchObject({
    status: 401,
    errorMessage: 'Unauthorized. Invalid token. Please login again',
  });
});

test('signing out ends the session', async () => {
  const token = await signIn(INDIAN);
  await ask('GET', '/api/v2/login/logout', undefined, token);
  expect((await roleDetail(token)).status).toBe(401);
});

test('a number changes with the passwords of both, and whoever had it is gone', async () => {
  const taken = { mobile: '9822222222', countryCode: '+91' };
  const other = await signIn(taken, CREATE);
  const token = await signIn(INDIAN);
  const exists = await ask(
    'GET',
    `/api/v1/MobileChange/checkOmbrelUser/${taken.mobile}`,
    undefined,
    token,
  );
  expect(exists.data).toBe(true);

  const codeFor = async (mobile: string, otpPurpose: string) => {
    await ask('POST', '/api/v1/MobileChange/otp', { mobile, otpPurpose }, token);
    return lastCode();
  };
  // The old number's code is used twice, first to verify and then in the change itself, so
  // verifying must not spend it.
  const oldMobile = INDIAN.mobile;
  const oldOtp = await codeFor(oldMobile, 'CHANGE_NUMBER_OLD_NUMBER');
  const verified = { mobile: oldMobile, otp: oldOtp };
  expect((await ask('POST', '/api/v1/MobileChange/verifyOTP', verified, token)).success).toBe(true);
  const newOtp = await codeFor(taken.mobile, 'CHANGE_NUMBER_NEW_NUMBER');
  const change = { oldMobile, oldOtp, newMobile: taken.mobile, newOtp };

  // One wrong code takes one of five tries and leaves both codes valid for the real change that
  // follows.
  const refused = { ...change, oldOtp: wrong(oldOtp) };
  expect((await ask('POST', '/api/v1/MobileChange', refused, token)).success).toBe(false);
  const { data } = await ask('POST', '/api/v1/MobileChange', change, token);
  // The change answers a new token. The sessions from before it end, both the user's own and that
  // of the number's former owner.
  expect((await roleDetail(data.token)).data.mobile).toBe(taken.mobile);
  expect((await roleDetail(token)).status).toBe(401);
  expect((await roleDetail(other)).status).toBe(401);
  expect((await askForCode(INDIAN)).accountExists).toBe(false);
});

test.each([
  ['within a week keeps the account', 6, true],
  ['later finds it deleted', 8, false],
])('after a deletion, signing in %s', async (_, days, kept) => {
  const token = await signIn(INDIAN);
  // The plus sign is written as %2B, since a bare one in a query is read as a space.
  const query = `countryCode=%2B91&mobile=${INDIAN.mobile}`;
  await ask('GET', `/api/v1/account/deletion/otp?${query}`, undefined, token);
  const path = `/api/v1/account/deletion/delete?${query}&otp=`;
  expect((await ask('DELETE', path + wrong(lastCode()), undefined, token)).success).toBe(false);
  expect((await ask('DELETE', path + lastCode(), undefined, token)).success).toBe(true);
  expect((await roleDetail(token)).status).toBe(401);
  now += days * DAY;
  // An account is kept for seven days after the request, so it is still found after 6 and gone
  // after 8.
  expect((await askForCode(INDIAN)).accountExists).toBe(kept);
});
