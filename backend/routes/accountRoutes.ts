import { Hono } from 'hono';
import { INDIA } from '../../App/core/country';
import { roleDetail } from '../accounts/account';
import { type Env, signedIn } from '../accounts/session';
import { readBody, refuse, succeed } from '../replies';

/** What the app asks of, or tells about, the person who uses it. */
export const accountRoutes = (now: () => number): Hono<Env> =>
  new Hono<Env>()
    .get('/api/internal/address', (c) =>
      succeed(c, { countryInfo: INDIA, state: 'Maharashtra', city: 'Pune' }),
    )
    .get('/api/v1/login/account/roledetail', (c) => succeed(c, roleDetail(signedIn(c))))
    .post('/api/v2/login/app/info', async (c) => {
      signedIn(c);
      await readBody(c);
      return succeed(c, null);
    })
    .get('/api/v1/notification/unseen/count', (c) => succeed(c, signedIn(c).unseenNotifications))
    .post('/api/v1/notification/seen', (c) => {
      signedIn(c).unseenNotifications = 0;
      return succeed(c, null);
    })
    .put('/api/v1/admin/user-misc/submitRating', async (c) => {
      const account = signedIn(c);
      const { rating } = await readBody(c);
      if (typeof rating !== 'number' || rating < 1 || rating > 5)
        return refuse(400, 'Please choose one to five stars.');
      account.userInfo = { ...account.userInfo, lastRatingDate: now() };
      return succeed(c, null);
    });
