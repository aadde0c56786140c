import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import type { TenderEntityKey } from '../App/search/tenderModes';
import { refuse } from './replies';

/** What an account can do with a record; each makes a list of its own. */
export type Activity = 'VIEWED' | 'FOLLOWED' | 'DOWNLOADED' | 'INTERESTED';

/** The records of one activity, each with the time of the last one. */
export type Marks = Map<string, { readonly entity: TenderEntityKey; readonly time: number }>;

export interface Account {
  readonly accountId: string;
  readonly mobile: string;
  readonly countryCode: string;
  readonly marks: { readonly [A in Activity]: Marks };
  /** What the account says of itself, as the app reads it. */
  userInfo: Readonly<Record<string, unknown>>;
}

/** What every request knows: the account of its session, if it has one. */
export interface Env {
  readonly Variables: { readonly account: Account | undefined };
}

export const signedIn = (c: Context<Env>): Account =>
  c.get('account') ?? refuse(401, 'Please sign in to continue.');

export interface Accounts {
  /** Signs the account in and answers the token of its session. */
  readonly createSession: (account: Account, token?: string) => string;
  readonly endSession: (token: string) => void;
  readonly accountOf: (token: string) => Account | undefined;
}

export const createAccounts = (): Accounts => {
  const sessions = new Map<string, Account>();
  return {
    createSession: (account, token = randomUUID()) => {
      sessions.set(token, account);
      return token;
    },
    endSession: (token) => {
      sessions.delete(token);
    },
    accountOf: (token) => sessions.get(token),
  };
};

export const INDIA = {
  abbreviation: 'IN',
  acronym: null,
  count: '106029',
  countryCode: '+91',
  displayName: 'India',
  locationType: 'COUNTRY',
  name: 'INDIA',
  regionName: null,
  tag: 'POPULAR',
};

export const createAccount = (
  accountId: string,
  mobile: string,
  userInfo: Account['userInfo'] = {},
): Account => ({
  accountId,
  mobile,
  countryCode: INDIA.countryCode,
  marks: { VIEWED: new Map(), FOLLOWED: new Map(), DOWNLOADED: new Map(), INTERESTED: new Map() },
  userInfo: { country: INDIA, profileIncomplete: true, submittedBanners: [], ...userInfo },
});

export const roleDetail = ({ accountId, mobile, countryCode, userInfo }: Account) => ({
  accountId,
  mobile,
  name: userInfo.name,
  profiles: [{ type: 'ombreluser' }],
  appUserInfoDto: { accountId, mobile, countryCode, ...userInfo },
});
