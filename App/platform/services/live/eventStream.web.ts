import { buildSetting } from '../../device/buildSettings';
import type { EventStreamListener } from './eventStream';

interface Part extends EventStreamListener {
  readonly address: string;
}

/** Gives each part its events, by the names that the source has for them, until the source fails. */
const openSource = (
  address: string,
  parts: readonly Part[],
  nameOf: (event: string, index: number) => string,
  onEnd: () => void,
): EventSource => {
  const source = new EventSource(address);
  for (const [index, { events, onEvent }] of parts.entries()) {
    for (const event of events) {
      source.addEventListener(nameOf(event, index), ({ data }: MessageEvent<string>) =>
        onEvent(event, data),
      );
    }
  }
  source.onerror = () => {
    // Left alone it would try again by itself, at a pace of its own.
    source.close();
    onEnd();
  };
  return source;
};

/** What the page hears of the development backend, and the one connection over which it comes. */
let joined: readonly Part[] = [];
let connection: EventSource | undefined;

const join = (parts: readonly Part[]): void => {
  joined = parts;
  connection?.close();
  if (parts.length === 0) return;
  const paths = new URLSearchParams(parts.map(({ address }) => ['of', new URL(address).pathname]));
  connection = openSource(
    `${buildSetting('BROWSER_STREAMS_URL')}?${paths}`,
    parts,
    (event, index) => `${index} ${event}`,
    () => {
      joined = [];
      for (const { onEnd } of parts) onEnd();
    },
  );
};

const isJoinable = (address: string): boolean => {
  const joint = buildSetting('BROWSER_STREAMS_URL');
  return joint !== '' && new URL(joint).origin === new URL(address).origin;
};

/**
 * A browser opens only six connections to a host, for all its tabs together, and a stream keeps one
 * for good. So a page has one for all that it hears of the development backend.
 */
export const openEventStream = (address: string, listener: EventStreamListener): (() => void) => {
  const part: Part = { ...listener, address };
  if (!isJoinable(address)) {
    const source = openSource(address, [part], (event) => event, listener.onEnd);
    return () => source.close();
  }
  join([...joined, part]);
  return () => {
    if (joined.includes(part)) join(joined.filter((other) => other !== part));
  };
};
