import type { BrowserContext, Page } from 'playwright-core';
import { API_URL } from './local';

/** A screen, the sign-in before it and a late answer may each have a reason to ask for the same. */
const MOST_REPEATS = 5;

/** The look-ups that ask until the server is done, or they give up. */
const POLLED = ['/api/trackTenderStatusRequest', '/api/v1/user/fetch/gstDetails/'];
const MOST_POLLS = 11;

/** What people do to a page, and what happens to it from outside. */
const OCCASIONS = ['pointerdown', 'keydown', 'input', 'wheel', 'popstate', 'online'];

/**
 * Notes what the app keeps asking for by itself: the same request again and again, while nobody
 * touches it. Gives the step that names those requests.
 */
export const watchForRestlessRequests = async (
  context: BrowserContext,
): Promise<() => readonly string[]> => {
  const restless = new Set<string>();
  const counts = new WeakMap<Page, Map<string, number>>();
  await context.exposeBinding('noteOccasion', ({ page }) => counts.get(page)?.clear());
  await context.addInitScript(`
    for (const type of ${JSON.stringify(OCCASIONS)})
      addEventListener(type, () => noteOccasion(), { capture: true, passive: true });
  `);
  context.on('page', (page) => {
    const asked = new Map<string, number>();
    counts.set(page, asked);
    page.on('load', () => asked.clear());
    page.on('request', (request) => {
      const url = request.url();
      if (!url.startsWith(`${API_URL}/api/`)) return;
      const question = `${request.method()} ${url} ${request.postData() ?? ''}`.trim();
      const count = (asked.get(question) ?? 0) + 1;
      asked.set(question, count);
      const most = POLLED.some((path) => url.includes(path)) ? MOST_POLLS : MOST_REPEATS;
      if (count > most) restless.add(question);
    });
  });
  return () => [...restless];
};
