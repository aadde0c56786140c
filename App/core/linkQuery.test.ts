/*
 * Checks reading and writing of link queries, from damaged and doubly encoded input to a round
 * trip through both functions.
 */
import { makeFilterString, makeQueryFilter } from './linkQuery';

/**
 * Holds the signs that separate fields, names and values, and a bare "%", so a missed encoding or
 * one decoding too many changes it.
 */
const VALUE = 'Roads & Bridges: 50% = "new" #1|+';

test.each([
  ['', { filter: {} }],
  ['?#filter=VALUE:1', { filter: {} }],
  ['?filter=VALUE:100%7C500&year=2023#top', { filter: { VALUE: '100|500' }, year: '2023' }],
  // Old links are encoded twice.
  ['filter=VALUE:100%257C500', { filter: { VALUE: '100|500' } }],
  ['filter=STATE%3AGoa&filter=STATE:Kerala', { filter: { STATE: 'Kerala' } }],
  ['sort=RELEVANCE:DESC&flag', { filter: {}, sort: 'RELEVANCE:DESC', flag: undefined }],
  ['tag=a&tag=b:c', { filter: {}, tag: { a: '', b: 'c' } }],
  ['filter=KEYWORD:50%&name=%E0%A4%A', { filter: { KEYWORD: '50%' }, name: '%E0%A4%A' }],
  [
    encodeURIComponent(`?filter=KEYWORD:${encodeURIComponent(VALUE)}&year=2023`),
    { filter: { KEYWORD: VALUE }, year: '2023' },
  ],
])('the query %s', (query, fields) => {
  expect(makeQueryFilter(query)).toEqual(fields);
});

test('a field may come thousands of times', () => {
  const began = performance.now();
  // Every "a" comes without a value; repeated fields make a map, and parts without a value add
  // nothing to it.
  expect(makeQueryFilter('a&'.repeat(100_000))).toEqual({ filter: {}, a: {} });
  // Copying the list of values for each further field would make the time grow with the square of
  // their number.
  expect(performance.now() - began).toBeLessThan(2000);
});

test('no name in a link reaches the prototype of anything', () => {
  const query = makeQueryFilter('__proto__=a&__proto__=b&filter=__proto__:x&constructor=c');
  expect(Object.getPrototypeOf(query)).toBe(Object.prototype);
  // The name must arrive as an entry of its own, not as a changed prototype.
  expect(Object.entries(query.filter)).toEqual([['__proto__', 'x']]);
  expect(Object.keys(query).sort()).toEqual(['__proto__', 'constructor', 'filter']);
});

test('what is written is read back', () => {
  const written = makeFilterString({
    KEYWORD: VALUE,
    STATE: ['Goa', 'Kerala'],
    MFA: { ADB: 'ADB' },
    EMD: '',
    sort: 'VALUE:ASC',
  });
  expect(written.startsWith('&filter=KEYWORD:Roads%20%26')).toBe(true);
  // A list is joined with "|" between its values, while a record puts "|" after each one, hence
  // "ADB|". The empty EMD and the sort are not written.
  expect(makeQueryFilter(written)).toEqual({
    filter: { KEYWORD: VALUE, STATE: 'Goa|Kerala', MFA: 'ADB|' },
  });
});
