/*
 * Stores what users say about themselves and confirms mail addresses by a link. A profile is cut
 * down to the permitted fields, laid over the stored one, and its two derived flags are worked out
 * again. Asking for a link puts a random code, the account and the address into a map in memory;
 * opening the link takes the code out and writes the address to the account. Pending codes are
 * therefore lost on a restart.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { mapOf, type TextMap } from '../../App/core/textMap';
import { type ProfileFields, profileFields } from '../../App/profile/profileTypes';
import { type Account, roleDetail } from '../accounts/account';
import { type Env, signedIn } from '../accounts/session';
import { EMAIL } from '../accounts/signInName';
import { GST } from '../company/gstRegistry';
import type { Say } from '../mail';
import { readBody, refuse, succeed } from '../replies';

/** What a user may say of themselves and the company; the rest of the record is the server's. */
const FIELDS: readonly (keyof ProfileFields)[] = [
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
];

const readFields = (body: TextMap<unknown>): ProfileFields => {
  // Drops every key that isn't listed, so a body can't set emailVerified or profileIncomplete, for
  // instance.
  const sent = mapOf(Object.entries(body).filter(([key]) => FIELDS.some((field) => field === key)));
  const fields = profileFields(sent) ?? {};
  // An empty address passes, which lets a user remove it; the profile then counts as incomplete.
  if (fields.email && !EMAIL.test(fields.email.trim()))
    return refuse(400, 'Please enter a valid email id.');
  const { gstNumber, gstInfo } = fields;
  // Removing the number also removes the registration data that belonged to it.
  if (gstNumber === '') return { ...fields, gstInfo: {} };
  if (gstNumber === undefined) return fields;
  if (!GST.test(gstNumber.trim())) return refuse(400, 'Please enter a valid GST number.');
  // Only the registry's own word for this very number counts as its registration.
  return gstInfo?.gstNumber?.toUpperCase() === gstNumber.trim().toUpperCase()
    ? fields
    : { ...fields, gstInfo: {} };
};

/** The account's own description, and the check that its mail address is theirs. */
export const profileRoutes = (say: Say): Hono<Env> => {
  const checks = new Map<string, { readonly account: Account; readonly email: string }>();

  return new Hono<Env>()
    .post('/api/v1/login/account/profile', async (c) => {
      const account = signedIn(c);
      const body = await readBody(c);
      const before = account.userInfo;
      // Fields that weren't sent keep their old values. readFields refuses before anything is
      // assigned, so a rejected body changes neither profile nor preference.
      const info = { ...before, ...readFields(body) };
      if (typeof body.whatsAppAlerts === 'boolean')
        account.preference = { ...account.preference, whatsAppAlerts: body.whatsAppAlerts };
      // A changed address loses its verification, even if only the case of a letter differs.
      // Completeness is judged on the merged record, so sending just the company name can complete
      // a profile.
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
      // Keeps the account with the code, since the link may be opened in a browser that isn't
      // signed in.
      checks.set(code, { account: signedIn(c), email });
      const link = `${new URL(c.req.url).origin}/verify-email/${code}`;
      say(`Mail to ${email}: Open this link to verify your address\n  ${link}`);
      return succeed(c, null);
    })
    .get('/verify-email/:code', (c) => {
      const code = c.req.param('code');
      const { account, email } = checks.get(code) ?? refuse(404, 'This link was used already.');
      // Each code works once; a second visit gets the same 404 as an unknown code.
      checks.delete(code);
      // Spreads the profile as it is now, so changes made since the mail was sent survive. The
      // address comes from the check, because it need not be in the profile yet.
      account.userInfo = { ...account.userInfo, email, emailVerified: true };
      return c.text(`${email} is verified. You can go back to the app.`);
    });
};
