import { mkdirSync, writeFileSync } from 'node:fs';
import type { Browser, Page } from 'playwright-core';

const FOLDER = 'dist/failures';

/** The screens, dialogs and sheets that are open, the topmost last. */
const openScreens = (page: Page): Promise<string[]> =>
  page.evaluate(() =>
    [...document.querySelectorAll('[data-testid], [role=dialog], [role=alertdialog]')].map(
      (element) =>
        element.getAttribute('data-testid') ??
        `${element.role} ${element.ariaLabel ?? element.textContent}`,
    ),
  );

const browsers = new Set<Browser>();

/** The environment of the tests calls it. */
const keepFailure = async (test = 'preparation'): Promise<void> => {
  mkdirSync(FOLDER, { recursive: true });
  const pages = [...browsers].flatMap((browser) =>
    browser.contexts().flatMap((context) => context.pages()),
  );
  for (const [index, page] of pages.entries()) {
    const path = `${FOLDER}/${test.replace(/\W+/g, '-').slice(0, 80)}-${index + 1}`;
    try {
      const lines = [test, page.url(), ...(await openScreens(page))];
      writeFileSync(`${path}.txt`, `${lines.join('\n')}\n`);
      await page.screenshot({ path: `${path}.png`, timeout: 5000 });
    } catch (error) {
      // The failure itself is what has to be reported.
      writeFileSync(`${path}.txt`, `${test}\n${page.url()}\n${error}\n`);
    }
  }
};

/** Has a failed test keep pictures of the browser, and the names of its screens, in dist/failures. */
export const watchForFailures = (browser: Browser): void => {
  browsers.add(browser);
  browser.on('disconnected', () => browsers.delete(browser));
  Object.assign(globalThis, { keepFailure });
};
