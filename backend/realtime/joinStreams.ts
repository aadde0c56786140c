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
        const reader = body?.pipeThrough(new TextDecoderStream()).getReader();
        joined.onAbort(() => void reader?.cancel());
        for (;;) {
          // Each piece is a whole message.
          const { value } = (await reader?.read()) ?? {};
          if (value === undefined) return;
          await joined.write(value.replace(/^event: /gm, `event: ${index} `));
        }
      };
      await Promise.all((c.req.queries('of') ?? []).map(add));
    }),
  );
