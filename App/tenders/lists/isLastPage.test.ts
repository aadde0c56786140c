/*
 * Checks the ways in which a page can show that it is the last, with 40 rows loaded in each case,
 * so only the page's own fields change the outcome.
 */
import { isLastPage } from './isLastPage';

test.each([
  ['nothing is known', {}, false],
  ['the page says so', { last: true, totalElements: 50 }, true],
  ['the page says that others follow', { last: false, number: 1, totalPages: 2 }, false],
  ['it is the last by its number', { number: 1, totalPages: 2 }, true],
  ['the rows reach the total', { last: false, totalElements: 40 }, true],
  ['the rows are fewer than the total', { totalElements: 41 }, false],
  ['it brought nothing', { numberOfElements: 0, totalElements: 50 }, true],
])('40 rows, and %s', (_, page, isLast) => {
  expect(isLastPage(page, 40)).toBe(isLast);
});
