/** @jest-environment node */
import { asker } from '../askBackend';
import { createBackend } from '../createBackend';

const DEMO = '+91 9800000001';
const DEMO_ID = 40010001;
const HOUR = 60 * 60 * 1000;

/**
 * The backend reads this variable through a function, so a test moves time by assigning to it.
 */
let now: number;
let backend: ReturnType<typeof createBackend>;

beforeEach(() => {
  now = new Date(2026, 5, 15, 12).getTime();
  backend = createBackend({ demoToken: 'demo', now: () => now });
});

const ask = (method: string, path: string, body?: object) =>
  asker<{ readonly content: readonly { readonly isRead: boolean; readonly title: string }[] }>(
    backend,
  )(method, path, body, 'demo');

const unseen = async () => (await ask('GET', '/api/v1/notification/unseen/count')).data;

test('the bell counts until the inbox was seen, and a message is new until it was read', async () => {
  expect(await unseen()).toBe(3);
  await ask('POST', '/api/v1/notification/seen');
  expect(await unseen()).toBe(0);
  const page = async () => {
    const { data } = await ask('POST', '/api/v1/notification', { pageNumber: 0, pageSize: 40 });
    return data.content.filter(({ isRead }) => !isRead).length;
  };
  // The first reading answers the old marks and sets isRead afterwards, so the same page has
  // nothing new the second time. Seeing the inbox before had cleared the count but not these
  // marks.
  expect(await page()).toBe(3);
  expect(await page()).toBe(0);
});

test('a reminder that comes due reaches the open app of its account once', async () => {
  // Ties the address "phone" to the demo session, since a push finds its account through the
  // session that registered the address.
  await ask('POST', '/api/v2/login/app/info', {
    appInfoDto: { pushToken: 'phone', accountId: DEMO_ID },
  });
  const stream = (await backend.request('/_push/phone')).body?.getReader();
  const heard = async () => new TextDecoder().decode((await stream?.read())?.value);
  await ask('POST', '/api/v1/user-preference/reminders', {
    first: '100000001',
    second: now + HOUR,
  });
  // The reminder still lies an hour ahead, so the count stays at the three seeded messages.
  expect(await unseen()).toBe(3);
  // Exactly an hour is enough, because a reminder whose time equals now is due.
  now += HOUR;
  expect(await heard()).toContain('/tender/detail/100000001');
  expect(await unseen()).toBe(4);

  const send = async (to: string) =>
    (await ask('POST', '/_push', { to, data: { title: 'Hello' } })).data;
  expect(await send(DEMO)).toEqual({ apps: 1 });
  expect(await heard()).toContain('Hello');
  expect(await send('+91 9800000002')).toEqual({ apps: 0 });
  // The stream stays open after this, but its session no longer leads to an account, so the next
  // message counts no app.
  await ask('GET', '/api/v2/login/logout');
  expect(await send(DEMO)).toEqual({ apps: 0 });
  await stream?.cancel();
});
