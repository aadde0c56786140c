import { type Context, Hono } from 'hono';
import { createAccount } from '../accounts/account';
import type { Accounts } from '../accounts/accounts';
import type { OneTimePasswords } from '../accounts/oneTimePasswords';
import type { Env } from '../accounts/session';
import { readPerson } from '../accounts/signInName';
import { readBody, refuse, succeed } from '../replies';

/** Signing in with a one-time password. An account is signed in on one device at a time. */
export const signInRoutes = (accounts: Accounts, passwords: OneTimePasswords): Hono<Env> => {
  const signIn = (mayCreate: boolean) => async (c: Context<Env>) => {
    const body = await readBody(c);
    const person = readPerson(body);
    passwords.check('sign-in', person.name, body.otp);
    const known = accounts.find(person.name);
    if (!known && !mayCreate) return refuse(404, `There is no account of ${person.name}.`);
    const account = known ?? accounts.add(createAccount(person.account));
    // The password stays good, since the app sends it again once the user agrees.
    if (accounts.isSignedIn(account) && body.forceLogoutOtherSessions !== true)
      return succeed(c, { accountExists: true, askToLogOutFromOtherDevice: true });

    passwords.spend('sign-in', person.name);
    accounts.endSessions(account);
    if (typeof body.whatsAppAlerts === 'boolean')
      account.preference = { ...account.preference, whatsAppAlerts: body.whatsAppAlerts };
    return succeed(c, {
      token: accounts.createSession(account),
      accountExists: known !== undefined,
      askToLogOutFromOtherDevice: false,
      profileIncomplete: account.userInfo.profileIncomplete,
    });
  };

  return new Hono<Env>()
    .post('/api/app/v1/otp', async (c) => {
      const { name } = readPerson(await readBody(c));
      passwords.send('sign-in', name);
      // The record of a session, of which only one thing is known yet.
      return succeed(c, {
        token: null,
        accountExists: accounts.find(name) ? true : null,
        askToLogOutFromOtherDevice: null,
        profileIncomplete: null,
      });
    })
    .post('/api/v2/login/otplogin', signIn(false))
    .post('/api/v1/login/account/create', signIn(true))
    .get('/api/v2/login/logout', (c) => {
      accounts.endSession(c.get('token') ?? refuse(401, 'You are signed out already.'));
      return succeed(c, null);
    });
};
