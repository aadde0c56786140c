import { setTimeout as wait } from 'node:timers/promises';
import { wholeNumber } from './replies';

/** What a reply meets on its way to the phone. */
export interface Road {
  readonly bytesPerSecond: number;
  /** The connection breaks after so many bytes. */
  readonly breaksAfter: number;
  /** The reply doesn't say how long it is. */
  readonly hidesSize: boolean;
}

export const roadOf = (rule: { readonly [field: string]: unknown }): Road | undefined => {
  const { bytesPerSecond, breaksAfter, hidesSize } = rule;
  if (bytesPerSecond === undefined && breaksAfter === undefined && !hidesSize) return undefined;
  return {
    bytesPerSecond: wholeNumber('bytesPerSecond', bytesPerSecond, Number.POSITIVE_INFINITY),
    breaksAfter: wholeNumber('breaksAfter', breaksAfter, Number.POSITIVE_INFINITY),
    hidesSize: Boolean(hidesSize),
  };
};

const STEP_MS = 100;

async function* pieces(reply: Response, { bytesPerSecond, breaksAfter }: Road) {
  const body = new Uint8Array(await reply.arrayBuffer());
  // No longer than the road, else a short reply arrives whole.
  const most = Math.min(Math.floor((bytesPerSecond * STEP_MS) / 1000), 65_536, breaksAfter);
  const step = Math.max(1, most);
  for (let start = 0; start < body.length; start += step) {
    if (start >= breaksAfter) throw new Error('The connection was cut, as it was asked to be');
    yield body.subarray(start, start + step);
    if (Number.isFinite(bytesPerSecond)) await wait(STEP_MS);
  }
}

/** Sends a reply on at the speed of its road, as far as that leads. */
export const travel = (reply: Response, road: Road): Response => {
  const headers = new Headers(reply.headers);
  if (road.hidesSize) {
    headers.delete('Content-Length');
    // Else the server waits for the end of a short reply, and counts it.
    headers.set('Transfer-Encoding', 'chunked');
  }
  const parts = pieces(reply, road);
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
