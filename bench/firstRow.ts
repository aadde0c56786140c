import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { browserArguments, browserPath, type Served, serve } from '../e2e/support/local';

/** Tells when the first row stands on the screen. */
const WATCH = `<script>
  const look = () => {
    if (!document.querySelector('[role=listitem]')) return requestAnimationFrame(look);
    fetch('/first-row', { method: 'POST', body: String(performance.now()) });
  };
  requestAnimationFrame(look);
</script>`;

/**
 * Opens a build in a new browser that nobody inspects, since inspecting costs the larger page more,
 * and lets the page itself say when its first row came.
 */
export const timeToFirstRow = async (backend: Served, build: string): Promise<number> => {
  let tell: (time: number) => void = () => {};
  const told = new Promise<number>((resolve) => {
    tell = resolve;
  });
  const index = readFileSync(`${build}/index.html`, 'utf8').replace('<head>', `<head>${WATCH}`);
  const site = await serve(
    new Hono()
      .post('/first-row', async (c) => {
        tell(Number(await c.req.text()));
        return c.body(null, 204);
      })
      .get('/', (c) => c.html(index))
      .use(serveStatic({ root: build })),
  );
  const profile = mkdtempSync(`${tmpdir()}/first-row-`);
  const browser = spawn(
    browserPath(),
    [
      ...browserArguments(backend),
      '--headless',
      '--no-first-run',
      '--window-size=400,800',
      `--user-data-dir=${profile}`,
      // Only needed, and only allowed, where everything runs as root.
      ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
      `http://localhost:${site.port}/`,
    ],
    { stdio: 'ignore', detached: true },
  );
  const ended = new Promise((resolve) => browser.on('exit', resolve));
  const time = await told;
  // The browser is a family of processes, and all of them write to the profile.
  if (browser.pid) process.kill(-browser.pid, 'SIGKILL');
  await ended;
  site.stop();
  await rm(profile, { recursive: true, force: true, maxRetries: 20, retryDelay: 50 });
  return time;
};
