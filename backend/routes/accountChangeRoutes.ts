/*
 * Moves a signed-in account to another mobile number, or notes that its owner wants it deleted.
 * Each step rests on one-time passwords, which are kept by a purpose and a sign-in name. For a
 * change the app asks for a password for each number, may check the old one early, and sends both
 * again with the final request. Both procedures end the sessions of the account, and the change
 * answers with a new token.
 */
import { Hono } from 'hono';
import type { Account } from '../accounts/account';
import type { Accounts } from '../accounts/accounts';
import type { OneTimePasswords } from '../accounts/oneTimePasswords';
import { type Env, signedIn } from '../accounts/session';
import { mobileName, nameOf } from '../accounts/signInName';
import { readBody, refuse, succeed } from '../replies';

/**
 * Sending, checking and spending must name the same purpose, so a password for the old number
 * can't confirm the new one or a deletion.
 */
const OLD = 'mobile change, old number';
const NEW = 'mobile change, new number';
const DELETION = 'account deletion';

/** Changing the number that an account signs in with, and deleting the account. */
export const accountChangeRoutes = (
  accounts: Accounts,
  passwords: OneTimePasswords,
  now: () => number,
): Hono<Env> => {
  // Answers the sign-in name for the password store. The comparison is strict, so a number sent as
  // a JSON number instead of text is refused.
  const ownNumber = (account: Account, mobile: unknown): string =>
    mobile === account.mobile
      ? nameOf(account)
      : refuse(400, `${mobile} is not the mobile number of your account.`);

  const newNumber = (account: Account, mobile: unknown): string =>
    mobile === account.mobile
      ? refuse(400, `${mobile} is the mobile number of your account already.`)
      : mobileName(account.country, mobile);

  return new Hono<Env>()
    .get('/api/v1/MobileChange/checkOmbrelUser/:mobile', (c) => {
      const name = mobileName(signedIn(c).country, c.req.param('mobile'));
      return succeed(c, accounts.find(name) !== undefined);
    })
    .post('/api/v1/MobileChange/otp', async (c) => {
      const account = signedIn(c);
      const { mobile, otpPurpose } = await readBody(c);
      // Every other purpose, or none, is taken as the old number, which must then be the account's
      // own.
      const isNew = otpPurpose === 'CHANGE_NUMBER_NEW_NUMBER';
      const name = (isNew ? newNumber : ownNumber)(account, mobile);
      passwords.send(isNew ? NEW : OLD, name);
      return succeed(c, null);
    })
    .post('/api/v1/MobileChange/verifyOTP', async (c) => {
      const { mobile, otp } = await readBody(c);
      // Checks without spending, because the final request brings the same password again.
      passwords.check(OLD, ownNumber(signedIn(c), mobile), otp);
      return succeed(c, null);
    })
    .post('/api/v1/MobileChange', async (c) => {
      const account = signedIn(c);
      const { oldMobile, oldOtp, newMobile, newOtp } = await readBody(c);
      const oldName = ownNumber(account, oldMobile);
      const newName = newNumber(account, newMobile);
      // Both are checked before either is spent, so a refusal of the new password leaves the old
      // one unspent.
      passwords.check(OLD, oldName, oldOtp);
      passwords.check(NEW, newName, newOtp);
      passwords.spend(OLD, oldName);
      passwords.spend(NEW, newName);

      // The app has asked whether the account that had the number may go.
      const other = accounts.find(newName);
      // Goes before the number moves, so that two accounts never hold it at once.
      if (other) accounts.remove(other);
      account.mobile = String(newMobile);
      account.userInfo = { ...account.userInfo, mobile: account.mobile };
      // The old sessions end first; in the other order the new token would end with them.
      accounts.endSessions(account);
      return succeed(c, { token: accounts.createSession(account), accountExists: true });
    })
    .get('/api/v1/account/deletion/otp', (c) => {
      passwords.send(DELETION, ownNumber(signedIn(c), c.req.query('mobile')));
      return succeed(c, null);
    })
    .delete('/api/v1/account/deletion/delete', (c) => {
      const account = signedIn(c);
      const name = ownNumber(account, c.req.query('mobile'));
      passwords.check(DELETION, name, c.req.query('otp'));
      passwords.spend(DELETION, name);
      // The account stays in place here; it gets the time of the request and loses its sessions.
      account.deletionAsked = now();
      accounts.endSessions(account);
      return succeed(c, null);
    });
};
