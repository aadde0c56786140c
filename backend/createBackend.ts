import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';
import { createAccounts, type Env } from './accounts';
import { createControl } from './control';
import { createCatalogue } from './data/catalogue';
import { createDemoAccount, DEMO } from './demoAccount';
import { createCounts } from './lists/counts';
import { refuse } from './replies';
import { accountRoutes } from './routes/accountRoutes';
import { listRoutes } from './routes/listRoutes';
import { suggestionRoutes } from './routes/suggestionRoutes';

export interface BackendOptions {
  /** The session of the demo account; without one nobody can use it. */
  readonly demoToken?: string;
  readonly now?: () => number;
}

const TOKEN_HEADER = 'X-QDX-TOKEN';

/** The app's HTTP API over made-up data. Each backend has data and accounts of its own. */
export const createBackend = ({ demoToken, now = Date.now }: BackendOptions = {}): Hono => {
  const catalogue = createCatalogue(now(), DEMO);
  const accounts = createAccounts();
  if (demoToken) accounts.createSession(createDemoAccount(catalogue, now()), demoToken);
  const control = createControl();

  const api = new Hono<Env>()
    .use(control.interfere)
    .use(async (c, next) => {
      const token = c.req.header(TOKEN_HEADER);
      const account = token ? accounts.accountOf(token) : undefined;
      if (token && !account) refuse(401, 'Your session has ended. Please sign in again.');
      c.set('account', account);
      await next();
    })
    .route('/', listRoutes(catalogue, now))
    .route('/', suggestionRoutes(createCounts(catalogue, now)))
    .route('/', accountRoutes());

  return new Hono()
    .use(cors({ origin: '*', maxAge: 600 }))
    .route('/_control', control.routes)
    .route('/', api)
    .notFound((c) =>
      c.json({ success: false, errorMessage: `There is nothing at ${c.req.path}.` }, 404),
    )
    .onError((error, c) => {
      if (error instanceof HTTPException)
        return c.json({ success: false, errorMessage: error.message }, error.status);
      console.error(error);
      return c.json({ success: false, errorMessage: 'The backend failed; see its console.' }, 500);
    });
};
