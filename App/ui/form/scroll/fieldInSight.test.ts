import { scrollToField, scrollToWrong } from './fieldInSight';

test.each([
  ['seen', { top: 300, height: 44 }, undefined],
  ['above what is seen', { top: 20, height: 44 }, undefined],
  ['under the keyboard', { top: 700, height: 44 }, 368],
  ['higher than the page', { top: 380, height: 600 }, 380],
])('a field %s', (_, field, top) => {
  expect(scrollToField(field, { top: 100, height: 400 })).toBe(top);
});

test.each([
  ['seen', { top: 300, height: 44 }, undefined],
  ['above what is seen', { top: 80, height: 44 }, 68],
  ['below it', { top: 480, height: 44 }, 468],
  ['at the very top', { top: 4, height: 44 }, 0],
])('a refused field %s', (_, field, top) => {
  expect(scrollToWrong(field, { top: 100, height: 400 })).toBe(top);
});
