import { eventStreamReader } from './eventStreamReader';

/**
 * The event without data and the last one, which no blank line ends, must give nothing.
 */
const TEXT = [
  ': a comment\r\nevent: put\r\ndata: {"path":"/",\r\ndata: "data":"a: b"}\r\n\r\n',
  'event: keep-alive\ndata: null\n\n',
  'event: nothing\n\n',
  'data:bare\n\n',
  'event: put\ndata: cut off',
].join('');

// Size 1 cuts every "\r\n" in half, while 1000 takes the whole text at once; the events must not
// differ.
test.each([1, 2, 7, 1000])('reads events out of pieces of %i characters', (size) => {
  const events: string[][] = [];
  const read = eventStreamReader((...event) => events.push(event));
  for (let at = 0; at < TEXT.length; at += size) read(TEXT.slice(at, at + size));
  expect(events).toEqual([
    ['put', '{"path":"/",\n"data":"a: b"}'],
    ['keep-alive', 'null'],
    ['message', 'bare'],
  ]);
});
