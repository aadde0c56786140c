import { runSaga } from 'redux-saga';
import { handleRequest } from './handleRequest';
import type { ApiResponse } from './reply';

const STORED = { type: 'STORED' };
const failed = (error: string) => ({ type: 'FAILED', error });

const run = async (reply: ApiResponse<string>) => {
  const seen: unknown[] = [];
  const settled = {
    resolve: (value?: unknown) => seen.push(`granted ${value}`),
    reject: (reason?: unknown) => seen.push(`refused: ${reason}`),
  };
  const worker = handleRequest(settled, {
    ask: async () => reply,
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

test.each<[string, ApiResponse<string>, unknown[]]>([
  ['makes the change on it', { ok: true, data: { data: 'theirs' } }, ['sent theirs, mine', STORED]],
  ['begins one where there is none', { ok: true, data: {} }, ['sent mine', STORED]],
  ['sends nothing where it can’t be had', { ok: false, data: { errorMessage: 'No' } }, []],
])('a save that fetches the record first %s', async (_, held, expected) => {
  const seen: unknown[] = [];
  const worker = handleRequest(
    {},
    {
      fetch: async () => held,
      ask: async (theirs) => {
        seen.push(`sent ${theirs ? `${theirs}, ` : ''}mine`);
        return { ok: true, data: { data: 'all' } };
      },
      read: (payload) => payload,
      succeeded: () => STORED,
      unanswered: [{ type: 'LOST' }],
      fallback: 'No luck',
    },
  );
  await runSaga({ dispatch: (action) => seen.push(action) }, () => worker).toPromise();
  expect(seen).toEqual(expected);
});
