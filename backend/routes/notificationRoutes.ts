/*
 * Serves an account's inbox and registers the address to which its messages are pushed. A step in
 * front of the notification routes requires a signed-in account and tells it of due reminders
 * before the inbox is counted, read or marked as seen.
 */
import { Hono } from 'hono';
import { isRecord } from '../../App/core/textMap';
import { expectOwnId } from '../accounts/account';
import { type Env, signedIn } from '../accounts/session';
import { markAllSeen, readPage, unseenCount } from '../notifications/inbox';
import type { Push } from '../notifications/push';
import type { Reminding } from '../notifications/reminders';
import { readBody, succeed, wholeNumber } from '../replies';

/** The inbox of an account, and where its messages are to be pushed. */
export const notificationRoutes = (push: Push, tellOfDueReminders: Reminding): Hono<Env> =>
  new Hono<Env>()
    .use('/api/v1/notification/*', async (c, next) => {
      // This has to come before next(), so that the handlers behind it find the inbox after the
      // reminders were dealt with. In Hono the pattern also covers the path without anything after
      // it.
      tellOfDueReminders(signedIn(c));
      await next();
    })
    .post('/api/v2/login/app/info', async (c) => {
      const account = signedIn(c);
      const { appInfoDto } = await readBody(c);
      const { accountId, pushToken: address } = isRecord(appInfoDto) ? appInfoDto : {};
      expectOwnId(account, accountId);
      // The address is registered with the token of the session, not with the account id. A
      // missing or empty address is passed over, and the answer is a success all the same.
      if (typeof address === 'string' && address) push.register(address, c.get('token') ?? '');
      return succeed(c, null);
    })
    .get('/api/v1/notification/unseen/count', (c) => succeed(c, unseenCount(signedIn(c))))
    .post('/api/v1/notification/seen', (c) => {
      markAllSeen(signedIn(c));
      return succeed(c, null);
    })
    .post('/api/v1/notification', async (c) => {
      const { pageNumber, pageSize } = await readBody(c);
      const number = wholeNumber('pageNumber', pageNumber, 0);
      return succeed(c, readPage(signedIn(c), number, wholeNumber('pageSize', pageSize, 40)));
    });
