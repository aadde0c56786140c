import { buildSetting } from '../../device/buildSettings';
import { openEventStream } from './eventStream';

const SHORTEST_WAIT_MS = 1000;
const LONGEST_WAIT_MS = 5 * 60 * 1000;
/** The server says every 30 seconds that it is still there. */
const SILENCE_MS = 75_000;

type Entries = readonly (readonly [string, unknown])[];

const entriesOf = (value: unknown): Entries =>
  typeof value === 'object' && value !== null ? Object.entries(value) : [];

const withChild = (parent: unknown, key: string, child: unknown): unknown => {
  if (Array.isArray(parent) && /^\d+$/.test(key))
    return Object.assign([...parent], { [key]: child });
  const others = entriesOf(parent).filter(([name]) => name !== key);
  // Null is how the database says that there is nothing.
  const entries = child === null ? others : [...others, [key, child] as const];
  return entries.length > 0 ? Object.fromEntries(entries) : null;
};

/** The value with another one at a place inside it. */
const replaceAt = (
  value: unknown,
  [key, ...deeper]: readonly string[],
  replacement: unknown,
): unknown => {
  if (key === undefined) return replacement;
  const child = entriesOf(value).find(([name]) => name === key)?.[1] ?? null;
  return withChild(value, key, replaceAt(child, deeper, replacement));
};

/** The value after a "put", which replaces what is at its path, or a "patch" of some children. */
const changed = (value: unknown, event: string, message: string): unknown => {
  const { path, data }: { path: string; data: unknown } = JSON.parse(message);
  const place = path.split('/').filter(Boolean);
  if (event === 'put') return replaceAt(value, place, data);
  return entriesOf(data).reduce(
    (patched, [key, child]) =>
      replaceAt(patched, [...place, ...key.split('/').filter(Boolean)], child),
    value,
  );
};

const addressOf = (path: string): string =>
  `${buildSetting('REALTIME_DATABASE_URL')}/${path.replace(/^\/+|\/+$/g, '')}.json`;

/**
 * Gives the value at a path of the realtime database, and then every other value that it takes.
 * A lost connection is opened again, after waits that grow while it keeps failing. Gives the step
 * that ends it.
 */
export const subscribe = (path: string, onValue: (value: unknown) => void): (() => void) => {
  let value: unknown = null;
  let delivered: string | undefined;
  let waitMs = SHORTEST_WAIT_MS;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let close = () => {};

  const openAgain = () => {
    clearTimeout(timer);
    close();
    timer = setTimeout(open, waitMs);
    waitMs = Math.min(waitMs * 2, LONGEST_WAIT_MS);
  };

  const expectSign = () => {
    clearTimeout(timer);
    timer = setTimeout(openAgain, SILENCE_MS);
  };

  const onEvent = (event: string, message: string) => {
    if (event === 'cancel' || event === 'auth_revoked') {
      // The server no longer lets this path be read; asking at once would change nothing.
      waitMs = LONGEST_WAIT_MS;
      openAgain();
      return;
    }
    expectSign();
    if (event === 'keep-alive') {
      // Only a connection that lasts makes up for those that failed.
      waitMs = SHORTEST_WAIT_MS;
      return;
    }
    try {
      value = changed(value, event, message);
    } catch {
      // A message that can't be read leaves the value unknown; a new connection begins with it.
      openAgain();
      return;
    }
    const text = JSON.stringify(value);
    // A new connection begins with the whole value, which may be the old one.
    if (text === delivered) return;
    delivered = text;
    onValue(value);
  };

  const open = () => {
    expectSign();
    close = openEventStream(addressOf(path), {
      events: ['put', 'patch', 'keep-alive', 'cancel', 'auth_revoked'],
      onEvent,
      onEnd: openAgain,
    });
  };

  open();
  return () => {
    clearTimeout(timer);
    close();
  };
};
