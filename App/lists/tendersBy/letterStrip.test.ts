/*
 * Checks the step between letters: 26 letters need 26 × 11 = 286, and 286 / 200 = 1.43 rounds up
 * to 2.
 */
import { lettersBetween } from './letterStrip';

test.each([
  ['all of them on an upright phone', 600, 26, 1],
  ['all of them where they stand close', 290, 26, 1],
  ['every second one', 200, 26, 2],
  ['every third one', 100, 26, 3],
  ['all of a few', 100, 6, 1],
  ['all until the room is known', 0, 26, 1],
])('the strip shows %s', (_, room, count, step) => {
  expect(lettersBetween(room, count)).toBe(step);
});
