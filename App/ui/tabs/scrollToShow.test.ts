/*
 * Checks the offset that brings an item into view, from either side or not at all.
 */
import { scrollToShow } from './scrollToShow';

test.each([
  ['in view', 120, undefined],
  ['partly out at the left', 50, 50],
  ['left of the view', 0, 0],
  ['partly out at the right', 310, 110],
  ['right of the view', 500, 300],
])('an item %s', (_, start, offset) => {
  // The view spans 100 to 400; an item at 310 ends at 410, so it needs 410 - 300 = 110.
  expect(scrollToShow({ start, length: 100 }, { start: 100, length: 300 })).toBe(offset);
});
