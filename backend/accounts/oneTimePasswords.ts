/*
 * Makes six-digit codes, hands them to `say` and holds them in one map in memory that the three
 * methods share. `send` stores a code, `check` refuses whatever doesn't match it, and `spend`
 * removes it. Callers have to spend a code once it has served, or it passes again until it
 * expires.
 */
import { randomInt } from 'node:crypto';
import type { Say } from '../mail';
import { refuse } from '../replies';
import type { SignInName } from './signInName';

type Purpose =
  'sign-in' | 'mobile change, old number' | 'mobile change, new number' | 'account deletion';

interface OneTimePassword {
  readonly code: string;
  readonly expires: number;
  triesLeft: number;
}

const MINUTE = 60 * 1000;
const LIFETIME = 10 * MINUTE;
const TRIES = 5;

/** One-time passwords, each for one purpose and one number or address. A new one ends the last. */
export const createOneTimePasswords = (say: Say, now: () => number) => {
  const sent = new Map<string, OneTimePassword>();
  const keyOf = (purpose: Purpose, name: SignInName) => `${purpose}: ${name}`;

  return {
    send: (purpose: Purpose, name: SignInName): void => {
      // Codes are text and are compared as text: 42 becomes "000042", and a number sent as the
      // code never matches.
      const code = String(randomInt(1_000_000)).padStart(6, '0');
      sent.set(keyOf(purpose, name), { code, expires: now() + LIFETIME, triesLeft: TRIES });
      say(`One-time password for ${name} (${purpose}): ${code}`);
    },
    /** Refuses a wrong password. A right one still counts until it is spent. */
    check: (purpose: Purpose, name: SignInName, code: unknown): void => {
      const password =
        sent.get(keyOf(purpose, name)) ?? refuse(400, `Please ask for an OTP for ${name} first.`);
      // Expiry and tries come before the comparison, so neither an old code nor a sixth try gets
      // through, even when the digits are right.
      if (now() >= password.expires) refuse(400, 'The OTP has expired. Please ask for a new one.');
      if (password.triesLeft === 0) refuse(400, 'Too many wrong OTPs. Please ask for a new one.');
      if (password.code !== code) {
        password.triesLeft -= 1;
        refuse(400, 'Otp does not match. Please try again.');
      }
    },
    spend: (purpose: Purpose, name: SignInName): void => {
      sent.delete(keyOf(purpose, name));
    },
  };
};

export type OneTimePasswords = ReturnType<typeof createOneTimePasswords>;
