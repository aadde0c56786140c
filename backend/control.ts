/*
 * Holds a list of rules that slow down, replace or break the replies to chosen requests. The
 * routes add rules and clear them, and the middleware looks for a matching rule on each request it
 * handles. Both share the list in memory, so a new rule counts from the next request on. A rule
 * with an answer keeps the real handler from running; one without lets it run and may then send
 * its reply over a poor connection.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { Hono, type MiddlewareHandler } from 'hono';
import { type Connection, connectionOf, sendOver } from './connection';
import { escapePattern } from './lists/keywords';
import { readBody, refuse, succeed, wholeNumber } from './replies';

/**
 * The keys are what a rule may give as its "body"; any other text is refused with a list of these.
 */
const BROKEN_BODIES = new Map([
  ['cut off', '{"success":true,"data":{"tenderData":{"content":[{"tende'],
  ['not JSON', '<html><body>Bad gateway</body></html>'],
  ['no payload', '{"success":true}'],
]);

interface Rule {
  /** Tested against the method, a blank and the address with its query. */
  readonly pattern: RegExp;
  readonly delayMs: number;
  /** The answer in place of the real one; without it the request is only slow. */
  readonly answer?: { readonly status: number; readonly body: string };
  readonly connection?: Connection;
  /**
   * Counts down with each use. Without "times" it starts at infinity and so never runs out.
   */
  remaining: number;
}

const patternOf = (path: unknown): RegExp => {
  if (typeof path !== 'string' || path === '') return refuse(400, '"path" must be a text.');
  return new RegExp(path.split('*').map(escapePattern).join('.*'));
};

/**
 * A Response can't be built with a status outside this range, so the rule is refused at once and
 * doesn't fail at a later request.
 */
const statusOf = (status: unknown, fallback: number): number => {
  const number = wholeNumber('status', status, fallback);
  return number >= 200 && number <= 599 ? number : refuse(400, '"status" must be 200 to 599.');
};

/**
 * A "body" goes before "data", and "data" before a bare "status". The status is 200 by default for
 * the first two, so a broken body can arrive as a success.
 */
const answerOf = (rule: { readonly [field: string]: unknown }): Rule['answer'] => {
  if (rule.body !== undefined) {
    const body = BROKEN_BODIES.get(String(rule.body));
    return body === undefined
      ? refuse(400, `"body" must be one of ${[...BROKEN_BODIES.keys()].join(', ')}.`)
      : { status: statusOf(rule.status, 200), body };
  }
  if (rule.data !== undefined)
    return {
      status: statusOf(rule.status, 200),
      body: JSON.stringify({ success: true, data: rule.data }),
    };
  if (rule.status === undefined) return undefined;
  return {
    status: statusOf(rule.status, 500),
    body: JSON.stringify({ success: false, errorMessage: rule.message }),
  };
};

/** Lets tests and developers make the backend slow, or make it fail, for chosen requests. */
export const createControl = (): { routes: Hono; interfere: MiddlewareHandler } => {
  let rules: readonly Rule[] = [];
  const routes = new Hono()
    .post('/', async (c) => {
      const body = await readBody(c);
      // The list is replaced only after each field has been read, so a refused field adds no rule.
      rules = [
        ...rules,
        {
          pattern: patternOf(body.path),
          delayMs: wholeNumber('delayMs', body.delayMs, 0),
          answer: answerOf(body),
          connection: connectionOf(body),
          remaining: wholeNumber('times', body.times, Number.POSITIVE_INFINITY),
        },
      ];
      return succeed(c, null);
    })
    .delete('/', (c) => {
      rules = [];
      return succeed(c, null);
    });

  return {
    routes,
    interfere: async (c, next) => {
      const { pathname, search } = new URL(c.req.url);
      const request = `${c.req.method} ${pathname}${search}`;
      // The oldest matching rule wins. Once it is used up the next one that matches takes over, so
      // two rules with "times" 1 for the same path act one after the other.
      const rule = rules.find(({ pattern, remaining }) => remaining > 0 && pattern.test(request));
      if (!rule) return next();
      // Counted before the wait, so that a request arriving in the meantime doesn't use the same
      // turn.
      rule.remaining -= 1;
      if (rule.delayMs > 0) await wait(rule.delayMs);
      if (!rule.answer) {
        // The real handler has finished by now, so what it saved stays saved even if the
        // connection breaks.
        await next();
        if (!rule.connection) return;
        const reply = sendOver(c.res, rule.connection);
        // Else the headers of the old reply are added to the new one.
        c.res = undefined;
        c.res = reply;
        return;
      }
      return new Response(rule.answer.body, {
        status: rule.answer.status,
        headers: { 'Content-Type': 'application/json' },
      });
    },
  };
};
