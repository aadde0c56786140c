import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { Account } from '../accounts/account';
import type { Push } from '../notifications/push';
import type { Reminding } from '../notifications/reminders';
import { readBody, refuse, succeed } from '../replies';

/** So long, too, does a stream that has ended keep its process alive. */
const LOOK_MS = 200;

/** Where a browser hears its messages, and where developers send one. */
export const pushRoutes = (
  push: Push,
  tellOfDueReminders: Reminding,
  find: (name: string) => Account | undefined,
): Hono =>
  new Hono()
    .get('/:address', (c) =>
      streamSSE(c, async (stream) => {
        const address = c.req.param('address');
        const stop = push.listen(address, (message) => {
          void stream.writeSSE({ event: 'push', data: JSON.stringify(message) });
        });
        // At once, so that a message counts only those who hear it.
        stream.onAbort(stop);
        while (!stream.aborted && !stream.closed) {
          const owner = push.ownerOf(address);
          if (owner) tellOfDueReminders(owner);
          await stream.sleep(LOOK_MS);
        }
      }),
    )
    .post('/', async (c) => {
      const { to, ...message } = await readBody(c);
      const account = typeof to === 'string' ? find(to) : undefined;
      if (to !== undefined && !account) return refuse(404, `There is no account of ${to}.`);
      return succeed(c, { apps: push.send(message, account) });
    });
