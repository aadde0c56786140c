/*
 * Drives subscribe with a fake event stream and fake timers. Each opened stream is recorded with
 * its listener, so a test can play the server by calling onEvent or onEnd on the newest one, and
 * can see from its closed flag whether subscribe let go of it. Time moves only when a test
 * advances it, which makes the waits between streams measurable.
 */
import type { EventStreamListener } from './eventStream';
import { subscribe } from './realtimeDatabase';

const streams: (EventStreamListener & { readonly address: string; closed: boolean })[] = [];

jest.mock('./eventStream', () => ({
  openEventStream: (address: string, listener: EventStreamListener) => {
    const stream = { ...listener, address, closed: false };
    streams.push(stream);
    return () => {
      stream.closed = true;
    };
  },
}));

/**
 * Without a path the message is the text "null", which suits events such as keep-alive and cancel
 * that carry no change.
 */
const send = (event: string, path?: string, data?: unknown) =>
  streams.at(-1)?.onEvent(event, path === undefined ? 'null' : JSON.stringify({ path, data }));

const onValue = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  streams.length = 0;
  onValue.mockReset();
});
afterEach(() => jest.useRealTimers());

// Each row starts from the same value and holds one change. Null removes a key, and a parent left
// without keys becomes null itself.
test.each<[string, [event: string, path: string, data: unknown][], unknown]>([
  ['a put deep inside', [['put', '/a/b', 2]], { a: { b: 2, c: 1 }, list: ['x', 'y'] }],
  ['a put of nothing', [['put', '/a', null]], { list: ['x', 'y'] }],
  ['a put into a list', [['put', '/list/1', 'z']], { a: { b: 1, c: 1 }, list: ['x', 'z'] }],
  [
    'a put where nothing is',
    [['put', '/n/m', 1]],
    { a: { b: 1, c: 1 }, list: ['x', 'y'], n: { m: 1 } },
  ],
  ['a patch', [['patch', '/a', { b: null, d: 3 }]], { a: { c: 1, d: 3 }, list: ['x', 'y'] }],
  ['a patch of paths', [['patch', '/', { 'a/b': 5, list: null }]], { a: { b: 5, c: 1 } }],
  ['the end of everything', [['put', '/', null]], null],
])('gives the value after %s', (_, changes, expected) => {
  const end = subscribe('/config', onValue);
  send('put', '/', { a: { b: 1, c: 1 }, list: ['x', 'y'] });
  for (const change of changes) send(...change);
  // One call for the first value and one for each change.
  expect(onValue).toHaveBeenCalledTimes(1 + changes.length);
  expect(onValue).toHaveBeenLastCalledWith(expected);
  end();
  expect(streams.map(({ closed }) => closed)).toEqual([true]);
});

/** How long it takes until the next stream is opened. */
const nextOpenMs = () => {
  const count = streams.length;
  let ms = 0;
  // Steps of 500 ms measure the tested waits exactly, as they are all multiples of it. The loop
  // ends only when a stream is opened, so a subscription that gave up would hang here.
  for (; streams.length === count; ms += 500) jest.advanceTimersByTime(500);
  return ms;
};

test('opens a lost stream again, ever later while it keeps failing, and repeats no value', () => {
  subscribe('/config', onValue);
  send('put', '/', 'first');
  const waits = [0, 1, 2].map(() => {
    streams.at(-1)?.onEnd();
    return nextOpenMs();
  });
  expect(waits).toEqual([1000, 2000, 4000]);
  send('put', '/', 'first');
  // The repeated put alone would leave the next wait at 8000 ms; the keep-alive is what brings it
  // back to 1000.
  send('keep-alive');
  streams.at(-1)?.onEnd();
  expect(nextOpenMs()).toBe(1000);
  expect(onValue).toHaveBeenCalledTimes(1);

  send('cancel');
  expect(streams.at(-1)?.closed).toBe(true);
  expect(nextOpenMs()).toBe(5 * 60 * 1000);
});

test('a stream that has gone silent, or says what nobody understands, is opened again', () => {
  subscribe('/config', onValue);
  // 75 seconds of silence close the stream, and the first wait of 1 second follows.
  expect(nextOpenMs()).toBe(76_000);
  streams.at(-1)?.onEvent('put', '{"path":');
  expect(streams.at(-1)?.closed).toBe(true);
  // The wait has doubled, because no keep-alive came in between.
  expect(nextOpenMs()).toBe(2000);
  send('put', '/', 'value');
  expect(onValue.mock.calls).toEqual([['value']]);
});
