import type { Page } from 'playwright-core';

/**
 * Waits until what must not happen would have happened: for a while of the page's own time, since a
 * busy machine keeps it from its work.
 */
export const settled = (page: Page, ms = 1000): Promise<void> =>
  page.evaluate((time) => new Promise<void>((resolve) => setTimeout(resolve, time)), ms);
