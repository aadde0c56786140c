import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';

/**
 * Sends several streams over one connection, of which a browser has only few. `of` names the path of
 * each; the number of its stream stands before the name of an event.
 */
export const joinStreams = (streams: Hono): Hono =>
  new Hono().get('/', (c) =>
    streamSSE(c, async (joined) => {
      const add = async (path: string, index: number): Promise<void> => {
        const { body } = await streams.request(path);
        const reader = body?.getReader();
        const decoder = new TextDecoder();
        joined.onAbort(() => void reader?.cancel());
        for (;;) {
          // Each piece is a whole message.
          const { value } = (await reader?.read()) ?? {};
          if (value === undefined) return;
          const message = decoder.decode(value);
          await joined.write(message.replace(/^event: /gm, `event: ${index} `));
        }
      };
      await Promise.all((c.req.queries('of') ?? []).map(add));
    }),
  );
