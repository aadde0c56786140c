/*
 * Checks where a page 400 high, scrolled to 100, moves for a field in use and for a refused one.
 */
import { scrollToField, scrollToWrong } from './fieldInSight';

// Under the keyboard: 700 + 44 + 24 - 400 = 368.
test.each([
  ['seen', { top: 300, height: 44 }, undefined],
  ['above what is seen', { top: 20, height: 44 }, undefined],
  ['under the keyboard', { top: 700, height: 44 }, 368],
  ['higher than the page', { top: 380, height: 600 }, 380],
])('a field %s', (_, field, top) => {
  expect(scrollToField(field, { top: 100, height: 400 })).toBe(top);
});

// Under the strip, 120 is less than 100 + 60, so the page goes to 120 - 60 - 12 = 48; at the very
// top, 4 - 12 is raised to 0.
test.each([
  ['seen', { top: 300, height: 44 }, undefined, 0],
  ['above what is seen', { top: 80, height: 44 }, 68, 0],
  ['below it', { top: 480, height: 44 }, 468, 0],
  ['at the very top', { top: 4, height: 44 }, 0, 0],
  ['under a strip', { top: 120, height: 44 }, 48, 60],
])('a refused field %s', (_, field, top, stripHeight) => {
  expect(scrollToWrong(field, { top: 100, height: 400 }, stripHeight)).toBe(top);
});
