import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { type Browser, chromium } from 'playwright-core';

/** The address of the backend in builds for tests; the browser maps it to a local port. */
export const API_URL = 'http://api.moxlet.test';

export interface Served {
  readonly port: number;
  readonly stop: () => void;
}

export const serve = async (app: Hono): Promise<Served> => {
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

/** A page that is no file is a screen of the app, which finds it by the address. */
export const serveFolder = (root: string): Promise<Served> => {
  const index = serveStatic({ root, path: 'index.html' });
  const isPage = (c: Context) => c.req.header('accept')?.includes('text/html');
  return serve(
    new Hono()
      .use('*', serveStatic({ root }))
      .get('*', (c, next) => (isPage(c) ? index(c, next) : next())),
  );
};

export const browserPath = (): string => process.env.CHROMIUM ?? '/usr/bin/chromium';

/** To a browser with these, the backend's address means this backend. */
export const browserArguments = (backend: Served): string[] => [
  '--disable-gpu',
  '--disable-quic',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  `--host-resolver-rules=MAP api.moxlet.test:80 127.0.0.1:${backend.port}`,
];

export const launchBrowser = (backend: Served): Promise<Browser> =>
  chromium.launch({ executablePath: browserPath(), args: browserArguments(backend) });
