import type { Browser, CDPSession, JSHandle, Locator, Page } from 'playwright-core';

const ROW = '[role=listitem]';

export const median = (values: readonly number[]): number =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

export const newPage = async (browser: Browser): Promise<Page> => {
  const context = await browser.newContext({
    viewport: { width: 400, height: 800 },
    hasTouch: true,
  });
  // The compiler of these scripts names functions with a helper that a page doesn't have.
  await context.addInitScript('globalThis.__name = (given) => given');
  return context.newPage();
};

/** What scrolls around an element. */
export const scrollerOf = (inside: Locator) =>
  inside.evaluateHandle((start) => {
    let element = start.parentElement;
    while (element && element.scrollHeight <= element.clientHeight + 1)
      element = element.parentElement;
    return element ?? document.documentElement;
  });

/** Scrolls to the end without a rest; the longest frame on the way. */
export const fling = (scroller: JSHandle<Element>): Promise<number> =>
  scroller.evaluate(
    (element) =>
      new Promise<number>((resolve) => {
        let before = performance.now();
        let worst = 0;
        // Further pages arrive on the way; the fling ends where the list ended as it began.
        const end = element.scrollHeight - element.clientHeight - 1;
        const step = (now: number) => {
          worst = Math.max(worst, now - before);
          before = now;
          element.scrollBy(0, 300);
          if (element.scrollTop >= end) resolve(worst);
          else requestAnimationFrame(step);
        };
        requestAnimationFrame((now) => {
          before = now;
          requestAnimationFrame(step);
        });
      }),
  );

/** Loads this many rows, then flings through them all from the top; the longest frame on the way. */
export const longestFrame = async (
  browser: Browser,
  url: string,
  rows: number,
): Promise<number> => {
  const page = await newPage(browser);
  let pages = 0;
  page.on('response', (reply) => {
    if (reply.request().method() === 'POST' && reply.url().includes('/api/tender/v2')) pages += 1;
  });
  await page.goto(url);
  await page.waitForSelector(ROW);
  const scroller = await scrollerOf(page.locator(ROW).first());
  while (pages * 20 < rows) {
    await scroller.evaluate((element) => {
      // The toolkit gives its lists a "scrollTo" of its own.
      element.scrollTop = element.scrollHeight;
    });
    await page.waitForTimeout(30);
  }
  await scroller.evaluate((element) => {
    element.scrollTop = 0;
  });
  await page.waitForTimeout(500);
  const longest = await fling(scroller);
  await page.context().close();
  return longest;
};

/**
 * Has the browser note how long each event of a type took from its first listener until its frame
 * was on the screen. What the browser itself needs to make a click of a touch isn't the app's.
 */
const watchFrames = (page: Page, type: 'keydown' | 'click'): Promise<void> =>
  page.evaluate((watched) => {
    const times: number[] = [];
    Object.assign(window, { frameTimes: times });
    const observer = new PerformanceObserver((list) => {
      for (const entry of list.getEntries()) {
        if (entry.name === watched && entry instanceof PerformanceEventTiming)
          times.push(entry.startTime + entry.duration - entry.processingStart);
      }
    });
    const events = { type: 'event', durationThreshold: 16 };
    observer.observe(events);
  }, type);

const frameTimes = (page: Page): Promise<number[]> =>
  page.evaluate(() => (window as { frameTimes?: number[] }).frameTimes ?? []);

const beSlow = async (page: Page): Promise<CDPSession> => {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return session;
};

/** From a key press in the search field to the frame that shows it, on a slow phone's processor. */
export const keyPressToFrame = async (browser: Browser, url: string): Promise<number[]> => {
  const page = await newPage(browser);
  await page.goto(url);
  await page.waitForSelector(ROW);
  const field = page.getByRole('combobox', { name: 'Search', exact: true });
  await field.click();
  await page.waitForTimeout(1000);
  await beSlow(page);
  await watchFrames(page, 'keydown');
  for (const letter of 'road and bridge works') await page.keyboard.type(letter, { delay: 120 });
  const times = await frameTimes(page);
  await page.context().close();
  return times;
};

/**
 * From a tap on a check box to the frame that shows its tick, on a slow phone's processor. The
 * backend must suggest as many authorities at once as the list is to hold.
 */
export const tapToFrame = async (browser: Browser, url: string): Promise<number[]> => {
  const page = await newPage(browser);
  await page.goto(url);
  await page.waitForSelector(ROW);
  await page.getByRole('button', { name: /^Filters & Sort/ }).click();
  await page.getByRole('button', { name: 'Authority' }).click();
  await page.getByRole('checkbox').nth(9).waitFor();
  await page.waitForTimeout(1000);
  const session = await beSlow(page);
  await watchFrames(page, 'click');
  for (let tap = 0; tap < 10; tap++) {
    const box = await page
      .getByRole('checkbox')
      .nth(tap % 5)
      .boundingBox();
    if (!box) continue;
    const finger = { x: box.x + 50, y: box.y + box.height / 2 };
    await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [finger] });
    // As long as a finger rests.
    await page.waitForTimeout(80);
    await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await page.waitForTimeout(300);
  }
  const times = await frameTimes(page);
  await page.context().close();
  return times;
};
