/*
 * Runs the real client against an HTTP server on the loopback address, which keeps each request it
 * gets and replies with whatever `answer` holds at that moment. A test sets `answer`, asks through
 * `client`, and then looks at the reply, at `requests` or at the calls of `monitor`. These are
 * shared by the whole file, so they are renewed before each test. Cases that need a lost server, a
 * restarted app or a request that hangs make a second client or replace `fetch`.
 */
import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type ApiClient, createClient, QUESTION, type ReplyMonitor } from './client';

const NO_MESSAGE = 'Some error occurred, please try after some time';

let server: Server;
let baseURL: string;
/**
 * `whileAsked` runs after the request has arrived and before its reply is written, so a test can
 * change the session while a request is under way.
 */
let answer: { status: number; body: string; whileAsked?: () => void };
const requests: IncomingMessage[] = [];
const monitor = jest.fn<ReturnType<ReplyMonitor>, Parameters<ReplyMonitor>>();
let client: ApiClient;

beforeAll(async () => {
  server = createServer((request, response) => {
    requests.push(request);
    answer.whileAsked?.();
    response.writeHead(answer.status, { 'Content-Type': 'application/json' }).end(answer.body);
  });
  await new Promise<void>((done) => {
    // Port 0 lets the system pick a free port, which is why `baseURL` can be put together only
    // after the server listens.
    server.listen(0, '127.0.0.1', done);
  });
  baseURL = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(async () => {
  // Connections that are kept alive would hold up the callback of `close`, and with it the end of
  // the run.
  server.closeAllConnections();
  await new Promise((done) => server.close(done));
});

beforeEach(() => {
  // Emptied before the client is made, since `createClient` starts reading the stored
  // `answersOutdatedUntil` at once.
  localStorage.clear();
  requests.length = 0;
  monitor.mockReset();
  answer = { status: 200, body: '{"success":true}' };
  // `X-CLIENT-NAME` is set here to be overruled: the client spreads extra headers first and its
  // fixed ones over them. `X-MORE` clashes with none and gets through.
  client = createClient({ baseURL, monitor, headers: { 'X-CLIENT-NAME': 'other', 'X-MORE': '1' } });
});

test('every request carries the fixed headers, and the token while there is one', async () => {
  await client.get('api/a');
  client.setToken('t1');
  // Setting a token doesn't outdate cached answers, so the `no-cache` expected of this request can
  // come from `fresh` alone.
  await client.get('/api/b', { otp: '1 2' }, { fresh: true });
  client.removeToken();
  await client.post('/api/c');

  expect(requests.map(({ method, url }) => `${method} ${url}`)).toEqual([
    'GET /api/a',
    'GET /api/b?otp=1%202',
    'POST /api/c',
  ]);
  // Node gives the names of incoming headers in lower case, whatever the client wrote.
  expect(requests[0]?.headers).toMatchObject({
    'cache-control': 'public, max-age=60',
    'x-client-name': 'TENDER_APP',
    'x-client-os': 'android',
    'x-qdx-platform': 'APP',
    'x-more': '1',
  });
  expect(requests.map(({ headers }) => headers['x-qdx-token'])).toEqual([
    undefined,
    't1',
    undefined,
  ]);
  expect(requests[1]?.headers['cache-control']).toBe('no-cache');
});

// `replace` has three meanings: a string is set as the new token while the request is under way,
// `null` removes the token, and `undefined` leaves it. With `t2` the old `t1` is neither current
// nor the one ended last, so the 401 ends nothing. With `null` it is the one ended last, so the
// reply still has `endsSession` although the monitor isn't told.
test.each([
  { why: 'the current token', replace: undefined, seen: 1, endsSession: true },
  { why: 'a token that was replaced since', replace: 't2', seen: 0 },
  { why: 'the token of an ended session', replace: null, seen: 0, endsSession: true },
  { why: 'no token', token: '', replace: undefined, seen: 0 },
])(
  'a reply to a request with $why is seen $seen times',
  async ({ token = 't1', replace, seen, endsSession }) => {
    client.setToken(token);
    answer = {
      status: 401,
      body: '{}',
      whileAsked: () => {
        if (replace) client.setToken(replace);
        if (replace === null) client.removeToken();
      },
    };
    // Of the end of a session the app tells by itself.
    expect((await client.get('/api')).endsSession).toBe(endsSession);
    // The monitor compares tokens after the reply has come, so the change made in `whileAsked`
    // already counts.
    expect(monitor).toHaveBeenCalledTimes(seen);
  },
);

// The last column is the message a caller finds. Where it is empty or undefined, `handleRequest`
// takes its own fallback, as it reads `errorMessage || fallback`. The apology is cut off only in
// its exact spelling, and what follows it is trimmed.
test.each([
  ['a refusal', 400, '{"errorMessage":"No such tender"}', 'No such tender'],
  [
    'the apology before the reason',
    500,
    '{"errorMessage":"System is experiencing some turbulence..., Try later "}',
    'Try later',
  ],
  ['the apology alone', 500, '{"errorMessage":"System is experiencing some turbulence."}', ''],
  [
    'another spelling',
    500,
    '{"errorMessage":"system is experiencing some turbulence"}',
    'system is experiencing some turbulence',
  ],
  ['no message', 500, '{}', NO_MESSAGE],
  ['a message that is null', 500, '{"errorMessage":null}', NO_MESSAGE],
  [
    'a refusal with a good status',
    200,
    '{"success":false,"errorMessage":"Not yours"}',
    'Not yours',
  ],
  ['a refusal without a word', 200, '{"success":false,"errorMessage":null}', undefined],
  ['a message that is a record', 500, '{"errorMessage":{"code":5}}', undefined],
  ['no body', 502, '', NO_MESSAGE],
  ['a page in place of a record', 200, '<html>Sign in to the network</html>', NO_MESSAGE],
  ['a record that was cut off', 200, '{"success":true,"data":{"tenderDa', NO_MESSAGE],
  ['no body though all is well', 200, '', NO_MESSAGE],
])('a failed reply has a message: %s', async (_, status, body, errorMessage) => {
  answer = { status, body };
  // The status stays as the server sent it, even 200: an unreadable body or `success: false` is
  // enough to make `ok` false.
  expect(await client.get('/api')).toMatchObject({ ok: false, status, data: { errorMessage } });
});

test('a good reply arrives, and a lost server is a failed reply', async () => {
  // `success` is null here, which is no refusal. Null fields of records are dropped, but the null
  // inside the list stays, so the other entries keep their positions.
  answer.body = '{"success":null,"errorMessage":"","data":[1,null,{"name":null,"id":7}]}';
  expect(await client.get('/api')).toEqual({
    ok: true,
    status: 200,
    // What is null is as if it weren't there.
    data: { errorMessage: '', data: [1, null, { id: 7 }] },
  });
  // No server is expected on port 1, so the connection fails before there is any HTTP status, and
  // none is checked.
  const lost = createClient({ baseURL: 'http://127.0.0.1:1' });
  expect(await lost.get('/api')).toMatchObject({ ok: false, data: { errorMessage: NO_MESSAGE } });
});

test('what can wait goes one after another, once nobody waits for an answer', async () => {
  const answered: string[] = [];
  const ask = async (path: string) => {
    await client.get(path);
    answered.push(path);
  };
  // Each path waits for `whenIdle` and is then sent without being awaited, so it is the next
  // `whenIdle` that has to hold back `/2` until `/1` is answered.
  const askLater = async () => {
    for (const path of ['/1', '/2']) {
      await client.whenIdle();
      void ask(path);
    }
    // Without this last wait the function would end while `/2` is still on its way, and the list
    // would be compared too early.
    await client.whenIdle();
  };
  // `/more` is asked for only in the continuation of `/list`. The moment between the two must not
  // count as idle, or `/1` would slip in before `/more`.
  const later = ask('/list').then(() => ask('/more'));
  await Promise.all([later, askLater()]);
  expect(answered).toEqual(['/list', '/more', '/1', '/2']);
});

// The second column is the `Cache-Control` of a GET that follows the act. Changes and a sign-out
// outdate cached answers; a GET, or a post marked with `QUESTION`, does not.
test.each<[string, string, () => Promise<unknown>]>([
  ['a saved change', 'no-cache', () => client.post('/api/filters')],
  ['a change that was refused or lost', 'no-cache', () => client.put('/lost')],
  ['a sign-out', 'no-cache', async () => client.removeToken()],
  ['a posted question', 'public, max-age=60', () => client.post('/api', {}, QUESTION)],
  ['another GET', 'public, max-age=60', () => client.get('/api')],
])(
  'after %s GETs take answers as old as "%s" allows, after a restart too',
  async (_, expected, act) => {
    // Every act that sends something fails with 500, which shows that a change outdates cached
    // answers whatever its reply, since it may have been made all the same.
    answer.status = 500;
    await act();
    // The second client plays the app after a restart: it knows of the change only through what
    // the first one stored.
    for (const phone of [client, createClient({ baseURL })]) {
      // Lets the new client finish reading the stored time. Until then its `outdatedUntil` is 0,
      // and it would accept a cached answer.
      await new Promise((resolve) => setTimeout(resolve));
      await phone.get('/api/filters');
      expect(requests.at(-1)?.headers['cache-control']).toBe(expected);
    }
    // The act set the limit 60,000 ms ahead, so a clock moved on by 61,000 ms is past it and the
    // GET may use caches again.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
    await client.get('/api/filters');
    jest.restoreAllMocks();
    expect(requests.at(-1)?.headers['cache-control']).toBe('public, max-age=60');
  },
);

test('a form travels as a form', async () => {
  const form = new FormData();
  form.append('model', '{}');
  await client.post('/api', form);
  // Only the beginning is compared, because a boundary that differs from request to request
  // follows it.
  expect(requests[0]?.headers['content-type']).toMatch(/^multipart\/form-data/);
});

// A `Blob` is a part that isn't a string, so the form counts as carrying files and gets ten
// minutes in place of one.
test.each<[string, Blob | string, number]>([
  ['a file', new Blob(['1']), 600_000],
  ['no file', '1', 60_000],
])('a form with %s is given up in its own time', async (_, part, ms) => {
  jest.useFakeTimers();
  const realFetch = global.fetch;
  // A `fetch` that never settles leaves the client's own timeout as the only way for the request
  // to end.
  global.fetch = () => new Promise(() => {});
  try {
    const form = new FormData();
    form.append('file', part);
    const answered = jest.fn();
    void client.post('/api', form).then(answered);
    // One millisecond short of the limit nothing may have happened, and the next one must bring
    // the failed reply. Together the two steps pin the limit exactly.
    await jest.advanceTimersByTimeAsync(ms - 1);
    expect(answered).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(answered).toHaveBeenCalledWith(expect.objectContaining({ ok: false }));
  } finally {
    // Put back even when an expectation fails, since other tests need the real network and clock.
    global.fetch = realFetch;
    jest.useRealTimers();
  }
});
