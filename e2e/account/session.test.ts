/*
 * Follows one session through restarts by reading what the app keeps in localStorage. It must
 * survive until the server answers 401, and then both the account and the token have to be gone.
 */
import { type OpenApp, openApp } from '../support/openApp';
import { until } from '../support/until';

let app: OpenApp;

beforeEach(async () => {
  app = await openApp({ demoToken: 'demo' });
  await app.page.getByRole('listitem').first().waitFor();
});
afterEach(() => app.close());

/**
 * The page is looked up at each call, because a restart may have replaced the earlier one.
 */
const stored = (key: string) =>
  app.context.pages()[0]?.evaluate((k) => localStorage.getItem(k), key);
/**
 * The stored state is JSON with JSON strings inside, where the key's closing quote is escaped. The
 * pattern therefore leaves that quote out.
 */
const isSignedIn = async () => /"accountId/.test((await stored('persist:primary')) ?? '');

test('a session outlives a change of the stored shape and a restart, until the server ends it', async () => {
  await app.restartSignedIn();
  await until(isSignedIn);
  expect(await stored('reducerVersion')).toBe('1.13');

  await app.restart();
  await app.context.pages()[0]?.getByRole('listitem').first().waitFor();
  expect(await isSignedIn()).toBe(true);

  await app.control({ path: '/roledetail', status: 401 });
  await app.restart();
  await until(async () => !(await isSignedIn()));
  expect(await stored('token')).toBeNull();
});
