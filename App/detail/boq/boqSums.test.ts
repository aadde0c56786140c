/*
 * Pins down the arithmetic and the reading of percentages, with signs, spaces and half-typed
 * input.
 */
import { estimateBid, readPercentage, totalOf } from './boqSums';

// Plain floating point would give 0.30000000000000004 here. The empty line counts as 0.
test('sums up what the lines tell', () => {
  expect(totalOf([{ amount: 0.1 }, { amount: 0.2 }, {}])).toBe(0.3);
});

test.each([
  ['', 0],
  ['-', undefined],
  ['-5', -5],
  ['+5', 5],
  [' 7.5', 7.5],
  ['5-', undefined],
  ['--5', undefined],
  ['1e5', undefined],
  ['five', undefined],
])('reads %j as %s per cent', (text, percentage) => {
  expect(readPercentage(text)).toBe(percentage);
});

// The first row shows that a bid isn't cut off at zero.
test.each([
  [1000, -150, -500],
  [1000, -100, 0],
  [100, 10.1, 110.1],
])('a total of %i at %i %% gives %i', (total, percentage, bid) => {
  expect(estimateBid(total, percentage)).toBe(bid);
});
