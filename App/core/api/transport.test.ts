import { ask, readJson } from './transport';

const realFetch = global.fetch;

afterEach(() => {
  global.fetch = realFetch;
});

test('a body that never ends is given up in time, though the phone goes on reading it', async () => {
  const endless = new Response();
  // This promise never settles, so only the 10 ms timer can end the race.
  endless.text = () => new Promise<string>(() => {});
  global.fetch = async () => endless;
  const question = { method: 'get', url: 'http://api.test', headers: {} } as const;
  expect(await ask(question, 10)).toEqual({ ok: false, problem: 'TIMEOUT_ERROR' });
});

test('half a character, as a cut name ends, is read as one that an address can hold', () => {
  // String.raw keeps each backslash for the parser.
  const json = String.raw`{"Dam \ud83d": ["\uDE00", "\ud83d\ude00", "😀", "\\ud83d", "\\\ud83d\n", "\ud83d\uD83D\uDE00"]}`;
  expect(readJson(json)).toEqual({
    'Dam \ufffd': ['\ufffd', '😀', '😀', '\\ud83d', '\\\ufffd\n', '\ufffd😀'],
  });
});
