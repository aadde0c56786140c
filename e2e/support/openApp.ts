import type { BrowserContext, Page } from 'playwright-core';
import { type BackendOptions, createBackend } from '../../backend/createBackend';
import { launchBrowser, serve, serveFolder } from './local';

export interface OpenApp {
  readonly page: Page;
  readonly context: BrowserContext;
  /** Asks the backend itself, past the app. */
  readonly ask: (path: string, init?: RequestInit) => Promise<Response>;
  /** Opens the app again, as after a restart of the phone: the storage stays. */
  readonly restart: () => Promise<Page>;
  readonly close: () => Promise<void>;
}

/** Starts a backend of its own and the built app in a browser of its own. */
export const openApp = async (options: BackendOptions = {}): Promise<OpenApp> => {
  const backend = await serve(createBackend(options));
  const files = await serveFolder(process.env.WEB_BUILD ?? 'dist/web');
  const browser = await launchBrowser(backend);
  const context = await browser.newContext({
    viewport: { width: 400, height: 800 },
    hasTouch: true,
    locale: 'en-IN',
    timezoneId: 'Asia/Kolkata',
  });

  const restart = async () => {
    for (const open of context.pages()) await open.close();
    const page = await context.newPage();
    await page.goto(`http://localhost:${files.port}/`);
    return page;
  };

  const page = await restart();
  return {
    page,
    context,
    ask: (path, init) => fetch(`http://127.0.0.1:${backend.port}${path}`, init),
    restart,
    close: async () => {
      await browser.close();
      backend.stop();
      files.stop();
    },
  };
};
