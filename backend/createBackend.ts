/*
 * Puts the whole backend together as one Hono app. It makes the catalogue, accounts, counts,
 * search and control once per call and hands the same objects to the routes that need them, so a
 * change made through one route is seen by the others. A request passes CORS first, then the
 * control, stream and front-end routes, and at last the API with its own middleware. What no route
 * answers becomes a 404, and what a route throws becomes a reply with success set to false. The
 * order in which the parts are mounted is part of the behaviour.
 */
import { join } from 'node:path';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';
import { createAccounts } from './accounts/accounts';
import { companyGate } from './accounts/companyGate';
import { createOneTimePasswords } from './accounts/oneTimePasswords';
import { createDemoAccount, createOtherAccounts, DEMO } from './accounts/seededAccounts';
import { type Env, readSession } from './accounts/session';
import { createCache } from './cache';
import { createWrittenContracts } from './contracts/writtenContracts';
import { createControl } from './control';
import { createCatalogue } from './data/catalogue';
import { createContractResponses } from './details/contractResponses';
import { createResultLookups } from './details/resultLookups';
import { createCounts } from './lists/counts';
import { createListSearch } from './lists/search';
import type { Say } from './mail';
import { createPush } from './notifications/push';
import { createReminding } from './notifications/reminders';
import { joinStreams } from './realtime/joinStreams';
import { realtimeRoutes } from './realtime/realtimeRoutes';
import { reply } from './replies';
import { accountChangeRoutes } from './routes/accountChangeRoutes';
import { accountRoutes, placeIn } from './routes/accountRoutes';
import { activityRoutes } from './routes/activityRoutes';
import { companyRoutes } from './routes/companyRoutes';
import { contractRoutes } from './routes/contractRoutes';
import { contractWritingRoutes } from './routes/contractWritingRoutes';
import { detailRoutes } from './routes/detailRoutes';
import { documentRoutes } from './routes/documentRoutes';
import { emailRoutes } from './routes/emailRoutes';
import { frontEndRoutes } from './routes/frontEndRoutes';
import { listRoutes } from './routes/listRoutes';
import { locationRoutes } from './routes/locationRoutes';
import { lookupRoutes } from './routes/lookupRoutes';
import { notificationRoutes } from './routes/notificationRoutes';
import { preferenceRoutes } from './routes/preferenceRoutes';
import { profileRoutes } from './routes/profileRoutes';
import { pushRoutes } from './routes/pushRoutes';
import { savedFilterRoutes } from './routes/savedFilterRoutes';
import { signInRoutes } from './routes/signInRoutes';
import { suggestionRoutes } from './routes/suggestionRoutes';
import { supportRoutes } from './routes/supportRoutes';

/**
 * What a caller may replace, above all in tests. With no options the backend runs on the real
 * clock, prints its messages to the console and has no session for the demo account.
 */
export interface BackendOptions {
  /** The session of the demo account; without one nobody can use it. */
  readonly demoToken?: string;
  /** The name of the country where every phone is; India, if no other. */
  readonly country?: string;
  /**
   * The clock, in milliseconds. It is a function because most parts ask for the time again as they
   * work, while the catalogue is written for the one moment of the start.
   */
  readonly now?: () => number;
  /** Hears what would reach people by text message or mail. */
  readonly say?: Say;
  /** The values of the realtime database. */
  readonly realtimeFile?: string;
}

/**
 * Resolved from the folder of this module, so it doesn't matter where the process was started.
 */
const REALTIME_FILE = join(__dirname, 'realtime/values.json');

/** A change that can't be made is refused with a good status: only `success` tells it from consent. */
const sayRefusal = (c: Context, { status, message }: HTTPException): Response =>
  reply(
    c,
    { success: false, errorMessage: message },
    status === 400 && c.req.method !== 'GET' ? 200 : status,
  );

/** The app's HTTP API over made-up data. Each backend has data and accounts of its own. */
export const createBackend = ({
  demoToken,
  country = 'INDIA',
  now = Date.now,
  say = console.log,
  realtimeFile = REALTIME_FILE,
}: BackendOptions = {}): Hono => {
  const contracts = createWrittenContracts(createCatalogue(now(), DEMO), now);
  // From here on the routes use the catalogue that contracts hands back, not the one passed into
  // it, so that they and the contract writing work on the same one.
  const { catalogue } = contracts;
  const accounts = createAccounts(now);
  const demo = accounts.add(createDemoAccount(catalogue, now()));
  if (demoToken) accounts.createSession(demo, demoToken);
  for (const account of createOtherAccounts()) accounts.add(account);
  const passwords = createOneTimePasswords(say, now);
  const responses = createContractResponses();
  // One object for both the suggestions, which show the counts, and the contract writing. A second
  // one would not know what happened to the first.
  const counts = createCounts(catalogue, now);
  const search = createListSearch(catalogue, responses, now);
  const control = createControl();
  const push = createPush(accounts);
  const tellOfDueReminders = createReminding(catalogue, push, now);

  // Middleware runs in the order given here and ahead of the routes. The control wraps the rest,
  // so an ordered failure covers the session check too, and the session is read before the company
  // gate and the routes.
  const api = new Hono<Env>()
    .use(control.interfere)
    .use(readSession(accounts))
    .use(companyGate)
    .use(createCache(now))
    .route('/', listRoutes(search, now))
    .route('/', suggestionRoutes(counts))
    .route('/', signInRoutes(accounts, passwords))
    .route('/', accountRoutes(country, now))
    .route('/', accountChangeRoutes(accounts, passwords, now))
    .route('/', locationRoutes(placeIn(country).city))
    .route('/', companyRoutes())
    .route('/', preferenceRoutes())
    .route('/', notificationRoutes(push, tellOfDueReminders))
    .route('/', savedFilterRoutes(now))
    .route('/', profileRoutes(say))
    .route('/', detailRoutes(catalogue, responses, createResultLookups(catalogue), now))
    .route('/', activityRoutes(catalogue, now))
    .route('/', documentRoutes(catalogue, say, now))
    .route('/', emailRoutes(catalogue, search, say, now))
    .route('/', contractRoutes(catalogue, responses, now))
    .route('/', contractWritingRoutes(contracts, counts, now))
    .route('/', supportRoutes(catalogue, say))
    .route('/', lookupRoutes(now));

  // Kept apart from the API, so neither the session middleware nor ordered failures touch these
  // routes. They are reachable directly and also through /_streams.
  const streams = new Hono()
    .route('/_realtime', realtimeRoutes(realtimeFile))
    .route('/_push', pushRoutes(push, tellOfDueReminders, accounts.find));

  // CORS stands in front so that failures carry its headers as well. The control is mounted
  // outside the API, so its own orders can't block the request that withdraws them. The API comes
  // last because its middleware matches any path: mounted earlier, it would also run for the
  // routes after it. Browsers may keep a preflight answer for 600 seconds.
  return new Hono()
    .use(cors({ origin: '*', maxAge: 600 }))
    .route('/_control', control.routes)
    .route('/_streams', joinStreams(streams))
    .route('/', streams)
    .route('/', frontEndRoutes())
    .route('/', api)
    .notFound((c) =>
      reply(c, { success: false, errorMessage: `There is nothing at ${c.req.path}.` }, 404),
    )
    .onError((error, c) => {
      // Routes throw an HTTPException to refuse a request, and its message is meant for the user.
      // Anything else is unexpected: the details go to the console and the caller gets a general
      // text. A POST refused with 400 is answered with 200, a GET with 400 keeps it, and a 401
      // stays a 401 for both.
      if (error instanceof HTTPException) return sayRefusal(c, error);
      console.error(error);
      return reply(
        c,
        { success: false, errorMessage: 'The backend failed; see its console.' },
        500,
      );
    });
};
