import { afterInteractions } from '../../platform/input/afterInteractions';

/** Knows whether somebody waits for an answer, so that what can wait lets them go first. */
export const createTurns = () => {
  let awaited = 0;
  let waiting: readonly (() => void)[] = [];

  const release = (): void => {
    if (awaited > 0) return;
    const released = waiting;
    waiting = [];
    for (const go of released) go();
  };

  return {
    awaited: async <Reply>(send: () => Promise<Reply>): Promise<Reply> => {
      awaited += 1;
      try {
        return await send();
      } finally {
        awaited -= 1;
        // First the reply is drawn.
        if (waiting.length > 0) afterInteractions(release);
      }
    },
    whenIdle: (): Promise<void> =>
      new Promise((go) => {
        waiting = [...waiting, go];
        release();
      }),
  };
};
