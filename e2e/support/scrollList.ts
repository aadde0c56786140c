import type { Locator, Page } from 'playwright-core';
import { until } from './until';

/** Scrolls the list on screen, and lets it draw. */
export const scrollList = (page: Page, distance: number): Promise<void> =>
  page.evaluate((by) => {
    const middle = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
    middle?.closest('[role=list]')?.scrollBy(0, by);
    return new Promise<void>((resolve) => {
      requestAnimationFrame(() => setTimeout(resolve));
    });
  }, distance);

/** Scrolls down the list until something has happened. */
export const scrollUntil = (page: Page, condition: () => Promise<boolean>): Promise<void> =>
  until(async () => {
    if (await condition()) return true;
    await scrollList(page, 400);
    return false;
  });

/** Scrolls down the list to something that is drawn only near the screen. */
export const scrollListTo = async (wanted: Locator): Promise<void> => {
  await scrollUntil(wanted.page(), async () => (await wanted.count()) > 0);
  await wanted.first().scrollIntoViewIfNeeded();
};
