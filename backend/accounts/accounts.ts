import { randomUUID } from 'node:crypto';
import type { Account } from './account';
import { nameOf, type SignInName } from './signInName';

const DAY = 24 * 60 * 60 * 1000;
/** For so long a user who asked for the deletion can sign in again and keep the account. */
const DELETION_DELAY = 7 * DAY;

/** All accounts, and the sessions of those that are signed in. */
export const createAccounts = (now: () => number) => {
  const accounts = new Set<Account>();
  const sessions = new Map<string, Account>();

  const endSessions = (account: Account): void => {
    for (const [token, owner] of sessions) if (owner === account) sessions.delete(token);
  };
  const remove = (account: Account): void => {
    endSessions(account);
    accounts.delete(account);
  };

  return {
    add: (account: Account): Account => {
      accounts.add(account);
      return account;
    },
    remove,
    find: (name: SignInName): Account | undefined => {
      const account = [...accounts].find((one) => nameOf(one) === name);
      if (account?.deletionAsked === undefined) return account;
      if (now() - account.deletionAsked < DELETION_DELAY) return account;
      remove(account);
      return undefined;
    },
    /** Signs the account in and answers the token of its session. */
    createSession: (account: Account, token: string = randomUUID()): string => {
      account.deletionAsked = undefined;
      sessions.set(token, account);
      return token;
    },
    endSession: (token: string): void => {
      sessions.delete(token);
    },
    endSessions,
    isSignedIn: (account: Account): boolean => [...sessions.values()].includes(account),
    accountOf: (token: string): Account | undefined => sessions.get(token),
  };
};

export type Accounts = ReturnType<typeof createAccounts>;
