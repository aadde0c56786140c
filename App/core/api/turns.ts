import { afterInteractions } from '../../platform/input/afterInteractions';

/** A browser opens six connections to one host; the others stay free for what is asked meanwhile. */
const AT_ONCE = 2;

type Send<Reply> = () => Promise<Reply>;

/**
 * Lets the requests that nobody waits for go while no other is on its way, and few at a time. The
 * others never wait.
 */
export const createTurns = () => {
  const waiting: (() => void)[] = [];
  let awaited = 0;
  let running = 0;

  const next = (): void => {
    while (awaited === 0 && running < AT_ONCE) {
      const start = waiting.shift();
      if (!start) return;
      running += 1;
      start();
    }
  };

  return {
    atOnce: async <Reply>(send: Send<Reply>): Promise<Reply> => {
      awaited += 1;
      try {
        return await send();
      } finally {
        awaited -= 1;
        // First the reply is drawn.
        if (waiting.length > 0) afterInteractions(next);
      }
    },
    whenIdle: async <Reply>(send: Send<Reply>): Promise<Reply> => {
      await new Promise<void>((start) => {
        waiting.push(start);
        next();
      });
      try {
        return await send();
      } finally {
        running -= 1;
        next();
      }
    },
  };
};
