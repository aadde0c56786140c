/*
 * Stores successful JSON answers to GET requests in memory and repeats one while it is younger
 * than the max-age that the request itself names.
 */
import { createMiddleware } from 'hono/factory';
import type { Env } from './accounts/session';

interface Kept {
  readonly at: number;
  readonly body: string;
}

const secondsOf = (cacheControl = ''): number =>
  Number(/max-age=(\d+)/.exec(cacheControl)?.[1] ?? 0);

/** Answers as caches on the way may: as old as the question allows. */
export const createCache = (now: () => number) => {
  const answers = new Map<string, Kept>();
  return createMiddleware<Env>(async (c, next) => {
    if (c.req.method !== 'GET') return next();
    // The token is part of the key, so one account's answer isn't repeated to another; whatever
    // sets it must run before this middleware.
    const question = `${c.get('token')} ${c.req.url}`;
    const kept = answers.get(question);
    // Without a max-age the limit is 0, which no age is below, so the real answer is fetched.
    if (kept && now() - kept.at < secondsOf(c.req.header('Cache-Control')) * 1000)
      return c.body(kept.body, 200, { 'Content-Type': 'application/json' });
    await next();
    const isRecord = c.res.headers.get('Content-Type')?.startsWith('application/json');
    if (c.res.ok && isRecord)
      answers.set(question, { at: now(), body: await c.res.clone().text() });
  });
};
