/*
 * Checks `isEndUnderChat` on a screen 700 high: a foot 20 short of it (680 - 700) lies under the
 * button, one 400 short (300 - 700) does not.
 */
import { isEndUnderChat } from './useRoomForChat';

test.each([
  ['in the middle of a long page', { top: 500, height: 2000 }, false],
  ['at its end', { top: 1300, height: 2000 }, true],
  ['on a page of one row', { top: 0, height: 300 }, false],
  ['on a page whose last row reaches the button', { top: 0, height: 680 }, true],
])('the chat button makes room for the end of a page: %s', (_, place, isUnder) => {
  expect(isEndUnderChat({ ...place, viewHeight: 700 })).toBe(isUnder);
});
