/*
 * Runs `handleRequest` as a saga without a store and feeds it prepared replies in place of
 * endpoints. Dispatched actions go into a list `seen`, in the first two groups together with what
 * the waiting caller is told, so the expected lists also fix the order. The first group covers how
 * an outcome is settled, the second saves that fetch the record before they send, the third saves
 * whose answer may lack the record.
 */
import { runSaga } from 'redux-saga';
import { handleRequest } from './handleRequest';
import { type ApiResponse, CHANGED_ELSEWHERE } from './reply';

const STORED = { type: 'STORED' };
const failed = (error: string) => ({ type: 'FAILED', error });

const run = async (reply: ApiResponse<string>) => {
  const seen: unknown[] = [];
  // `reject` without a reason is written down as `refused: undefined`. That is how the table tells
  // failures the app explains elsewhere from those the caller has to show.
  const settled = {
    resolve: (value?: unknown) => seen.push(`granted ${value}`),
    reject: (reason?: unknown) => seen.push(`refused: ${reason}`),
  };
  const worker = handleRequest(settled, {
    ask: async () => reply,
    // The payload is passed on as it is, so a reply without `data` reads as undefined and counts
    // as failed even with `ok` true.
    read: (payload) => payload,
    succeeded: () => STORED,
    failed,
    fallback: 'No luck',
  });
  await runSaga({ dispatch: (action) => seen.push(action) }, () => worker).toPromise();
  return seen;
};

test.each<[string, ApiResponse<string>, unknown[]]>([
  ['an answer', { ok: true, data: { success: true, data: 'it' } }, [STORED, 'granted it']],
  ['a refusal', { ok: false, data: { errorMessage: 'No' } }, [failed('No'), 'refused: No']],
  [
    'the end of the session, which is told elsewhere,',
    { ok: false, endsSession: true, data: { errorMessage: 'No' } },
    [failed('No'), 'refused: undefined'],
  ],
  [
    'a company that is missing, which is asked for elsewhere,',
    { ok: false, data: { errorMessage: 'No', errorCode: 'MISSING_COMPANY_NAME_OR_GST' } },
    [failed('No'), 'refused: undefined'],
  ],
  [
    'a refusal with a good status',
    { ok: true, data: { success: false, data: 'it' } },
    [failed('No luck'), 'refused: No luck'],
  ],
  [
    'an answer without what was asked for',
    { ok: true, data: { success: true } },
    [failed('No luck'), 'refused: No luck'],
  ],
])('%s is stored, and whoever waits hears of it', async (_, reply, expected) => {
  expect(await run(reply)).toEqual(expected);
});

interface Held {
  readonly id?: number;
  readonly words?: readonly string[];
}
/**
 * What the phone holds: a record with an id and one word that the save must not lose.
 */
const BOTH: Held = { id: 1, words: ['theirs'] };
const RENEWED = { type: 'RENEWED' };

// The columns are the fetched reply, what the phone knows, and what is seen. `known` with an id
// against an empty reply stops the save and dispatches `RENEWED`, while an empty `words` has
// nothing to lose, so `mine` is sent. A fetch that fails is marked `success: false` and so counts
// as a refusal: nothing was sent, and `RENEWED` isn't needed.
test.each<[string, ApiResponse<Held>, Held, unknown[]]>([
  [
    'makes the change on it',
    { ok: true, data: { data: BOTH } },
    BOTH,
    ['sent theirs, mine', STORED],
  ],
  ['begins one where there is none', { ok: true, data: {} }, {}, ['sent mine', STORED]],
  [
    'refuses where it has gone',
    { ok: true, data: {} },
    { id: 1, words: [] },
    [RENEWED, CHANGED_ELSEWHERE],
  ],
  [
    'refuses where a part has gone',
    { ok: true, data: { data: { id: 1 } } },
    BOTH,
    [RENEWED, CHANGED_ELSEWHERE],
  ],
  [
    'fills a part that was empty',
    { ok: true, data: { data: { id: 1 } } },
    { id: 1, words: [] },
    ['sent mine', STORED],
  ],
  [
    'sends nothing where it can’t be had',
    { ok: false, data: { errorMessage: 'No' } },
    BOTH,
    ['No'],
  ],
])('a save that fetches the record first %s', async (_, held, known, expected) => {
  const seen: unknown[] = [];
  const worker = handleRequest(
    { reject: (reason) => seen.push(reason) },
    {
      fetch: async () => held,
      known,
      ask: async (theirs?: Held) => {
        // Adds `mine` to the fetched words, not to the known ones, so the text shows which record
        // the change was made on.
        seen.push(`sent ${[...(theirs?.words ?? []), 'mine'].join(', ')}`);
        return { ok: true, data: { data: 'all' } };
      },
      read: (payload) => payload,
      succeeded: () => STORED,
      unanswered: [RENEWED],
      fallback: 'No luck',
    },
  );
  await runSaga({ dispatch: (action) => seen.push(action) }, () => worker).toPromise();
  expect(seen).toEqual(expected);
});

// The columns are the answer to the save, the reply to `refetch`, the value of the outcome and the
// dispatched actions. In the first row `refetch` would fail, and a needless call of it would show
// as an extra `RENEWED`.
test.each<[string, ApiResponse<Held>, ApiResponse<Held>, unknown, unknown[]]>([
  ['brings the record', { ok: true, data: { data: BOTH } }, { ok: false }, BOTH, [STORED]],
  [
    'grants it alone',
    { ok: true, data: { success: true } },
    { ok: true, data: { data: BOTH } },
    BOTH,
    [STORED],
  ],
  [
    'grants it alone, and there is no record',
    { ok: true, data: { success: true } },
    { ok: true, data: { success: true } },
    {},
    [STORED],
  ],
  [
    'grants it alone, and the record can’t be had',
    { ok: true, data: { success: true } },
    { ok: false },
    {},
    [STORED, RENEWED],
  ],
  [
    'refuses it',
    { ok: false, data: { success: false } },
    { ok: true, data: { data: BOTH } },
    undefined,
    [],
  ],
])('a save is made where the answer %s', async (_, reply, record, expected, dispatched) => {
  const seen: unknown[] = [];
  // Nobody waits here, which is allowed because both callbacks are optional. The value is taken
  // from the outcome that the worker returns.
  const worker = handleRequest(
    {},
    {
      ask: async () => reply,
      refetch: async () => record,
      // Turns a missing payload into an empty record, so a save answered by `success` alone counts
      // as made and not as failed.
      read: (payload): Held => payload ?? {},
      // `STORED` is also among the `unanswered` actions. When the record can't be had, it is left
      // out of those because it was just dispatched, so the result is `STORED`, `RENEWED` and not
      // `STORED` twice.
      succeeded: () => STORED,
      unanswered: [STORED, RENEWED],
      fallback: 'No luck',
    },
  );
  const running = runSaga({ dispatch: (action) => seen.push(action) }, () => worker);
  expect((await running.toPromise()).value).toEqual(expected);
  expect(seen).toEqual(dispatched);
});
