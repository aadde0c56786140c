import { readFile } from 'node:fs/promises';
import { Hono } from 'hono';
import { type SSEStreamingApi, streamSSE } from 'hono/streaming';
import { isRecord, mapOf, ownValue } from '../../App/core/textMap';

const LOOK_MS = 200;
const KEEP_ALIVE_MS = 30_000;

/** What changed between two values, as the database says it; nothing when they are the same. */
const changeOf = (
  before: unknown,
  after: unknown,
): { event: string; data: unknown } | undefined => {
  const differs = (a: unknown, b: unknown) => JSON.stringify(a) !== JSON.stringify(b);
  if (!differs(before, after)) return undefined;
  if (!isRecord(before) || !isRecord(after)) return { event: 'put', data: after };
  const names = [...new Set([...Object.keys(before), ...Object.keys(after)])];
  const changed = names.filter((name) => differs(ownValue(before, name), ownValue(after, name)));
  return {
    event: 'patch',
    data: mapOf(changed.map((name) => [name, ownValue(after, name) ?? null])),
  };
};

/** The value at a path of the file; undefined while the file is only half written. */
const readValue = async (file: string, path: readonly string[]): Promise<unknown> => {
  try {
    const root: unknown = JSON.parse(await readFile(file, 'utf8'));
    return path.reduce<unknown>(
      (value, key) => (isRecord(value) ? (ownValue(value, key) ?? null) : null),
      root,
    );
  } catch {
    return undefined;
  }
};

const follow = async (stream: SSEStreamingApi, file: string, path: readonly string[]) => {
  let sent: unknown;
  let silentMs = 0;
  while (!stream.aborted && !stream.closed) {
    const value = await readValue(file, path);
    const change = value === undefined ? undefined : changeOf(sent, value);
    if (change) {
      const message = { path: '/', data: change.data };
      await stream.writeSSE({ event: change.event, data: JSON.stringify(message) });
      sent = value;
      silentMs = 0;
    } else if (silentMs >= KEEP_ALIVE_MS) {
      await stream.writeSSE({ event: 'keep-alive', data: 'null' });
      silentMs = 0;
    }
    await stream.sleep(LOOK_MS);
    silentMs += LOOK_MS;
  }
};

/**
 * The realtime database over its streaming protocol. Its values stand in a file; a change of the
 * file reaches every open stream.
 */
export const realtimeRoutes = (file: string): Hono =>
  new Hono().get('/:path{.+\\.json}', (c) => {
    const path = c.req
      .param('path')
      .replace(/\.json$/, '')
      .split('/');
    return streamSSE(c, (stream) => follow(stream, file, path));
  });
