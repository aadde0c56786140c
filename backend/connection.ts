import { setTimeout as wait } from 'node:timers/promises';
import { wholeNumber } from './replies';

/** How a reply is sent where a rule slows it down or cuts it off. */
export interface Connection {
  readonly bytesPerSecond: number;
  /** The connection breaks after so many bytes. */
  readonly breaksAfter: number;
  /** The reply doesn't say how long it is. */
  readonly hidesSize: boolean;
}

export const connectionOf = (rule: {
  readonly [field: string]: unknown;
}): Connection | undefined => {
  const { bytesPerSecond, breaksAfter, hidesSize } = rule;
  if (bytesPerSecond === undefined && breaksAfter === undefined && !hidesSize) return undefined;
  return {
    bytesPerSecond: wholeNumber('bytesPerSecond', bytesPerSecond, Number.POSITIVE_INFINITY),
    breaksAfter: wholeNumber('breaksAfter', breaksAfter, Number.POSITIVE_INFINITY),
    hidesSize: Boolean(hidesSize),
  };
};

const STEP_MS = 100;

async function* pieces(reply: Response, { bytesPerSecond, breaksAfter }: Connection) {
  const body = new Uint8Array(await reply.arrayBuffer());
  // No longer than what is sent before the break, else a short reply arrives whole.
  const most = Math.min(Math.floor((bytesPerSecond * STEP_MS) / 1000), 65_536, breaksAfter);
  const step = Math.max(1, most);
  for (let start = 0; start < body.length; start += step) {
    if (start >= breaksAfter) throw new Error('The connection was cut, as it was asked to be');
    yield body.subarray(start, start + step);
    if (Number.isFinite(bytesPerSecond)) await wait(STEP_MS);
  }
}

/** Sends a reply at the speed of the connection, until that breaks. */
export const sendOver = (reply: Response, connection: Connection): Response => {
  const headers = new Headers(reply.headers);
  if (connection.hidesSize) {
    headers.delete('Content-Length');
    // Else the server waits for the end of a short reply, and counts it.
    headers.set('Transfer-Encoding', 'chunked');
  }
  const parts = pieces(reply, connection);
  const body = new ReadableStream<Uint8Array>({
    pull: async (stream) => {
      const { done, value } = await parts.next();
      if (done) stream.close();
      else stream.enqueue(value);
    },
    cancel: async () => {
      await parts.return();
    },
  });
  return new Response(body, { status: reply.status, headers });
};
