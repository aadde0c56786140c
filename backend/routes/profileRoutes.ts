import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { mapOf } from '../../App/core/textMap';
import { type Account, roleDetail } from '../accounts/account';
import { type Env, signedIn } from '../accounts/session';
import type { Say } from '../mail';
import { readBody, refuse, succeed } from '../replies';

/** What a user may say of the company; the rest of the record is the server's. */
const FIELDS = new Set([
  'name',
  'email',
  'companyName',
  'city',
  'designation',
  'gstNumber',
  'gstInfo',
  'companyType',
  'yearOfEstablishment',
  'turnover',
  'website',
  'businessTypes',
  'operatingLocations',
  'operatingCountries',
]);

/** The account's own description, and the check that its mail address is theirs. */
export const profileRoutes = (say: Say): Hono<Env> => {
  const checks = new Map<string, { readonly account: Account; readonly email: string }>();

  return new Hono<Env>()
    .post('/api/v1/login/account/profile', async (c) => {
      const account = signedIn(c);
      const body = await readBody(c);
      const before = account.userInfo;
      const info = {
        ...before,
        ...mapOf(Object.entries(body).filter(([field]) => FIELDS.has(field))),
      };
      account.userInfo = {
        ...info,
        emailVerified: info.email === before.email && before.emailVerified,
        profileIncomplete: !(info.name && info.email && info.companyName),
      };
      return succeed(c, roleDetail(account));
    })
    .post('/api/v1/user/send/verification/link', async (c) => {
      const { email } = await readBody(c);
      if (typeof email !== 'string' || !email.includes('@'))
        return refuse(400, 'Please enter a valid email id.');
      const code = randomUUID();
      checks.set(code, { account: signedIn(c), email });
      const link = `${new URL(c.req.url).origin}/verify-email/${code}`;
      say(`Mail to ${email}: Open this link to verify your address\n  ${link}`);
      return succeed(c, null);
    })
    .get('/verify-email/:code', (c) => {
      const code = c.req.param('code');
      const { account, email } = checks.get(code) ?? refuse(404, 'This link was used already.');
      checks.delete(code);
      account.userInfo = { ...account.userInfo, email, emailVerified: true };
      return c.text(`${email} is verified. You can go back to the app.`);
    });
};
