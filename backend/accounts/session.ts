import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import { refuse } from '../replies';
import type { Account } from './account';
import type { Accounts } from './accounts';

/** What every request knows: its session and the account of that, if it has one. */
export interface Env {
  readonly Variables: { readonly account?: Account; readonly token?: string };
}

const TOKEN_HEADER = 'X-QDX-TOKEN';

export const signedIn = (c: Context<Env>): Account =>
  c.get('account') ?? refuse(401, 'Please sign in to continue.');

/** Ends a request whose session is unknown or over; one without a session goes on. */
export const readSession = (accounts: Accounts) =>
  createMiddleware<Env>(async (c, next) => {
    const token = c.req.header(TOKEN_HEADER);
    if (token) {
      const account =
        accounts.accountOf(token) ?? refuse(401, 'Unauthorized. Invalid token. Please login again');
      c.set('account', account);
      c.set('token', token);
    }
    await next();
  });
