import type { Browser, Page } from 'playwright-core';
import type { Served } from '../e2e/support/local';
import { control, endControl } from './control';
import { fling, newPage, scrollerOf } from './measure';

/** Stands at the end of every full record's page, and nowhere before it has arrived. */
const LAST_TEXT = 'Disclaimer:';

/** How long people look at a list before they open its first row. */
const LOOK_MS = 1000;

/** Makes one record the whole list of tenders. */
export const listOnly = async (backend: Served, tenderId: string, delayMs = 0): Promise<void> => {
  const reply = await fetch(
    `http://127.0.0.1:${backend.port}/api/tender-listings/meta/${tenderId}`,
  );
  const { tender } = (await reply.json()).data;
  const { boqItems, tenderChangeTimelineList, documents, packageSummaries, ...row } = tender;
  await endControl(backend);
  await control(backend, {
    path: 'POST /api/tender/v2*',
    data: { tenderData: { content: [row], totalElements: 1 } },
    delayMs,
  });
  await control(backend, { path: '/api/', delayMs });
};

/** Taps the first row; the time until its page stands there with the full record. */
const open = async (page: Page): Promise<number> => {
  await page.getByRole('listitem').first().waitFor();
  await page.waitForTimeout(LOOK_MS);
  const drawn = page.evaluate(
    (text) =>
      new Promise<number>((resolve) => {
        const from = ({ timeStamp }: Event) => {
          const look = () => {
            const found = document.evaluate(`//*[starts-with(text(), "${text}")]`, document);
            // Long lists draw their first rows a moment later, behind a spinner.
            if (found.iterateNext() && !document.querySelector('main [role=progressbar]')) {
              requestAnimationFrame(() => resolve(performance.now() - timeStamp));
            } else requestAnimationFrame(look);
          };
          look();
        };
        window.addEventListener('click', from, { capture: true, once: true });
      }),
    LAST_TEXT,
  );
  await page
    .getByRole('listitem')
    .first()
    .click({ position: { x: 60, y: 60 } });
  return drawn;
};

/** The texts of the page, one for each element that has any. */
const textsOf = (page: Page): Promise<string[]> =>
  page.getByText(LAST_TEXT).evaluate((last) => {
    const texts: string[] = [];
    const walker = document.createTreeWalker(
      last.closest('main') ?? document,
      NodeFilter.SHOW_TEXT,
    );
    while (walker.nextNode()) texts.push(walker.currentNode.textContent ?? '');
    return texts.filter((text) => text.trim());
  });

const openPage = async (browser: Browser, url: string, texts: readonly string[]): Promise<Page> => {
  const page = await newPage(browser);
  await page.addInitScript((given) => {
    Object.assign(globalThis, { recordTexts: given });
    // Signed in, since others see only parts. An older kind of state has its token in the clear.
    localStorage.setItem('reducerVersion', '1.12');
    localStorage.setItem('token', 'demo');
  }, texts);
  await page.goto(url);
  return page;
};

/** A list takes no longer to show more of itself. */
const DRAWN_MS = 2000;

/** Opens the whole of every long list on the page. */
const showAll = async (page: Page): Promise<void> => {
  const more = page.getByRole('button', { name: /^\d+ More$/ }).first();
  const isThere = () =>
    more.waitFor({ timeout: DRAWN_MS }).then(
      () => true,
      () => false,
    );
  while (await isThere()) await more.click();
};

/** What the app's page of the listed record says, with every long list opened or not. */
export const readRecord = async (
  browser: Browser,
  url: string,
  isWhole: boolean,
): Promise<readonly string[]> => {
  const page = await openPage(browser, url, []);
  // The account is there by then, however busy the machine is.
  await page.getByRole('button', { name: 'Account', exact: true }).waitFor();
  await open(page);
  if (isWhole) await showAll(page);
  const texts = await textsOf(page);
  await page.context().close();
  return texts;
};

/** From the tap on a row to its page with the full record. */
export const tapToRecord = async (
  browser: Browser,
  url: string,
  texts: readonly string[],
): Promise<number> => {
  const page = await openPage(browser, url, texts);
  const time = await open(page);
  await page.context().close();
  return time;
};

/** The longest frame while a page with every long list opened is flung through. */
export const longestFrameOfRecord = async (
  browser: Browser,
  url: string,
  texts: readonly string[],
): Promise<number> => {
  const page = await openPage(browser, url, texts);
  await open(page);
  await showAll(page);
  await page.waitForTimeout(500);
  const longest = await fling(await scrollerOf(page.getByText(LAST_TEXT)));
  await page.context().close();
  return longest;
};
