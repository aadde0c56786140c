import { ask } from './transport';

const realFetch = global.fetch;

afterEach(() => {
  global.fetch = realFetch;
});

test('a body that never ends is given up in time, though the phone goes on reading it', async () => {
  const endless = new Response();
  endless.text = () => new Promise<string>(() => {});
  global.fetch = async () => endless;
  const question = { method: 'get', url: 'http://api.test', headers: {} } as const;
  expect(await ask(question, 10)).toEqual({ ok: false, problem: 'TIMEOUT_ERROR' });
});
