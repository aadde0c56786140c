import { Hono } from 'hono';
import { type Env, INDIA, roleDetail, signedIn } from '../accounts';
import { succeed } from '../replies';

export const accountRoutes = (): Hono<Env> =>
  new Hono<Env>()
    .get('/api/internal/address', (c) =>
      succeed(c, { countryInfo: INDIA, state: 'Maharashtra', city: 'Pune' }),
    )
    .get('/api/v1/login/account/roledetail', (c) => succeed(c, roleDetail(signedIn(c))));
