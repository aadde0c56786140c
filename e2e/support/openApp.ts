import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { type BrowserContext, chromium, type Page } from 'playwright-core';
import { type BackendOptions, createBackend } from '../../backend/createBackend';

/** The addresses that `npm test` builds into the app; the browser maps them to local ports. */
export const API_URL = 'http://api.moxlet.test';

export interface OpenApp {
  readonly page: Page;
  readonly context: BrowserContext;
  /** Asks the backend itself, past the app. */
  readonly ask: (path: string, init?: RequestInit) => Promise<Response>;
  /** Opens the app again, as after a restart of the phone: the storage stays. */
  readonly restart: () => Promise<Page>;
  readonly close: () => Promise<void>;
}

const serve = async (app: Hono): Promise<{ port: number; stop: () => void }> => {
  const server = createServer(getRequestListener(app.fetch));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    port: (server.address() as AddressInfo).port,
    stop: () => {
      server.close();
      server.closeAllConnections();
    },
  };
};

/** Starts a backend of its own and the built app in a browser of its own. */
export const openApp = async (options: BackendOptions = {}): Promise<OpenApp> => {
  const backend = await serve(createBackend(options));
  const files = await serve(new Hono().use('*', serveStatic({ root: process.env.WEB_BUILD ?? 'dist/web' })));
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: [
      '--disable-gpu',
      '--disable-quic',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      `--host-resolver-rules=MAP api.moxlet.test:80 127.0.0.1:${backend.port}`,
    ],
  });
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
