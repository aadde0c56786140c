/*
 * Checks when scrollToField has to move.
 */
import { scrollToField } from './fieldInSight';

// At 368 the page ends at 768, 24 below the field's end.
test.each([
  ['seen', { top: 300, height: 44 }, undefined],
  ['above what is seen', { top: 20, height: 44 }, undefined],
  ['under the keyboard', { top: 700, height: 44 }, 368],
  ['higher than the page', { top: 380, height: 600 }, 380],
])('a field %s', (_, field, top) => {
  expect(scrollToField(field, { top: 100, height: 400 })).toBe(top);
});
