import type { BrowserContext, Page } from 'playwright-core';
import { type BackendOptions, createBackend } from '../../backend/createBackend';
import { watchForFailures } from './keepFailure';
import { launchBrowser, serve, serveFolder } from './local';
import { watchForRestlessRequests } from './restlessRequests';
import { PATIENCE_MS } from './until';

export interface OpenApp {
  readonly page: Page;
  readonly context: BrowserContext;
  /** Asks the backend itself, past the app. */
  readonly ask: (path: string, init?: RequestInit) => Promise<Response>;
  /** Makes chosen requests slow, or makes them fail. */
  readonly control: (rule: object) => Promise<Response>;
  /** Opens the app again, as after a restart of the phone: the storage stays. A link may start it. */
  readonly restart: (path?: string) => Promise<Page>;
  /** The same, signed in to the demo account, whose session must be "demo". */
  readonly restartSignedIn: () => Promise<Page>;
  /** Fails the test if the app has kept asking for anything by itself. */
  readonly close: () => Promise<void>;
}

/** Starts a backend of its own and the built app in a browser of its own. */
export const openApp = async (options: BackendOptions = {}): Promise<OpenApp> => {
  const backend = await serve(createBackend(options));
  const files = await serveFolder(process.env.WEB_BUILD ?? 'dist/web');
  const browser = await launchBrowser(backend);
  watchForFailures(browser);
  const context = await browser.newContext({
    viewport: { width: 400, height: 800 },
    hasTouch: true,
    locale: 'en-IN',
    timezoneId: 'Asia/Kolkata',
  });
  context.setDefaultTimeout(PATIENCE_MS);
  const restlessRequests = await watchForRestlessRequests(context);

  const restart = async (path = '/') => {
    for (const open of context.pages()) await open.close();
    const page = await context.newPage();
    await page.goto(`http://localhost:${files.port}${path}`);
    return page;
  };

  const ask = (path: string, init?: RequestInit) =>
    fetch(`http://127.0.0.1:${backend.port}${path}`, init);

  const page = await restart();
  return {
    page,
    context,
    ask,
    control: (rule) => ask('/_control', { method: 'POST', body: JSON.stringify(rule) }),
    restart,
    restartSignedIn: async () => {
      await page.evaluate(() => localStorage.setItem('token', 'demo'));
      return restart();
    },
    close: async () => {
      await browser.close();
      backend.stop();
      files.stop();
      const restless = restlessRequests();
      if (restless.length > 0)
        throw new Error(`The app kept asking by itself for\n${restless.join('\n')}`);
    },
  };
};
