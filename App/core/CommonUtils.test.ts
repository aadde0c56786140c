/*
 * Pins down the edge cases of the shared helpers: rounding of days, broken version texts, lists in
 * another order, random draws and links. Whatever depends on time or chance is passed in, as `now`
 * or as a random source, so each result is fixed. The link opener is replaced by a mock that
 * records the addresses it is given.
 */
import {
  areArraysEqual,
  convertVersionToInt,
  executeInNextRunloop,
  formateDate,
  generateRealPositiveRandomNumber,
  getDaysAgo,
  getRandomItem,
  getWeightedRandomItem,
  isiPhoneIdOlderThenSeries,
  openWebsiteLink,
  renderTextForCrossPlatform,
  stripHTMLTags,
  textToSlug,
} from './CommonUtils';
import { normalisePhoneNumber, unNormalisePhoneNumber } from './contact/MobileNumberUtils';

/**
 * Async because openWebsiteLink calls catch on what it gets back.
 */
const mockOpenLink = jest.fn(async (_address: string) => {});
// Jest lifts this call above the imports, so the inner arrow puts off reading mockOpenLink until a
// link is really opened.
jest.mock('../platform/services/linkOpener', () => ({
  openLink: (address: string) => mockOpenLink(address),
}));

test.each([
  [0, 'Today'],
  [1, '1 day ago'],
  [-2, '2 days ago'],
  [13, '1 week ago'],
  [14, '2 weeks ago'],
  [59, '1 month ago'],
  [364, '12 months ago'],
  [400, '1 year ago'],
  [730, '2 years ago'],
])('%i days back reads "%s"', (days, text) => {
  // One minute before midnight against one minute after it: the hours must not count, only the
  // calendar days.
  const now = new Date(2024, 2, 20, 23, 59);
  expect(getDaysAgo(new Date(2024, 2, 20 - days, 0, 1), false, now)).toBe(text);
  expect(getDaysAgo(new Date(2024, 2, 20 - days), true, now)).toBe(`${Math.abs(days)} days ago`);
});

test.each([
  ['5.12.1', 5120100],
  ['5.12', 5120000],
  ['5.12.1-beta', Number.NaN],
  [undefined, 0],
])('version %s counts as %d', (version, number) => {
  // "1-beta" loses its hyphen and becomes "1beta", which is no number. toBe takes NaN as equal to
  // NaN.
  expect(convertVersionToInt(version)).toBe(number);
});

test.each([
  [[1, 2], [2, 1], true],
  [[10, 9, 1], [1, 9, 10], true],
  [[1, 1], [1, 2], false],
  [[1], undefined, false],
  [undefined, null, true],
])('%j and %j hold the same: %s', (a, b, same) => {
  // Both lists are sorted as texts, so 10 comes before 9 in each of them and they still agree.
  expect(areArraysEqual(a, b)).toBe(same);
});

test('texts are cleaned up', () => {
  expect(textToSlug(' Roads &  Bridges_2 ')).toBe('roads-bridges_2');
  expect(textToSlug(undefined)).toBe('');
  expect(stripHTMLTags('<p>a <> b</p>')).toBe('a <> b');
  expect(renderTextForCrossPlatform('Detail')).toBe('  Detail  ');
  expect(renderTextForCrossPlatform('')).toBe('');
  expect(formateDate('')).toBe('');
  expect(formateDate(new Date(2024, 0, 5))).toBe('05 Jan 2024');
  expect(isiPhoneIdOlderThenSeries(99)).toBe(false);
});

test('an Indian number gains and loses its dialling code once', () => {
  expect(normalisePhoneNumber('9876543210')).toBe('+919876543210');
  expect(normalisePhoneNumber('+919876543210')).toBe('+919876543210');
  expect(unNormalisePhoneNumber('+919876543210')).toBe('9876543210');
  expect([normalisePhoneNumber(''), unNormalisePhoneNumber(undefined)]).toEqual(['', undefined]);
});

test('draws stay inside their range', () => {
  const drawn = [0, 0.01, 0.5, 0.999];
  const numbers = drawn.map((r) => generateRealPositiveRandomNumber({ max: 6 }, () => r));
  // A draw of 0 counts as 1 and gives 6, so 0 itself never comes out; 0.01 gives 0.06, rounded up
  // to 1.
  expect(numbers).toEqual([6, 1, 3, 6]);
  expect(drawn.map((r) => getRandomItem(['a', 'b', 'c'], () => r))).toEqual(['a', 'a', 'b', 'c']);
  expect(getRandomItem([])).toBeNull();
  const weighted = drawn.map((r) => getWeightedRandomItem({ a: 0.3, b: 0.3 }, () => r));
  // The weights add up to 0.6: 0.5 falls to b, and 0.999 lies beyond both.
  expect(weighted).toEqual(['a', 'a', 'b', null]);
});

test('a website opens with or without its scheme, and nothing else does', () => {
  for (const address of [
    'example.com',
    'https://a.in',
    '-',
    '',
    undefined,
    'intent://a',
    'javascript://%0Aalert()',
  ])
    openWebsiteLink(address);
  expect(mockOpenLink.mock.calls).toEqual([['http://example.com'], ['https://a.in']]);
});

test('a deferred step runs after this turn and before any timer', async () => {
  const order: string[] = [];
  const timer = new Promise<void>((done) => {
    setTimeout(() => {
      order.push('timer');
      done();
    }, 0);
  });
  executeInNextRunloop(() => order.push('step'));
  order.push('turn');
  await timer;
  expect(order).toEqual(['turn', 'step', 'timer']);
});
