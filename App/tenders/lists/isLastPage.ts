import type { PageData } from './searchTypes';

/**
 * Whether nothing follows the rows that came so far, this page's included. Servers say it in one
 * way or another; where one says nothing, the end is a page without rows.
 */
export const isLastPage = (
  { last, number = 0, totalPages, totalElements, numberOfElements }: PageData,
  rowCount: number,
): boolean =>
  last ||
  numberOfElements === 0 ||
  (totalElements !== undefined && rowCount >= totalElements) ||
  (last === undefined && totalPages !== undefined && number + 1 >= totalPages);
