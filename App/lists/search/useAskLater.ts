/*
 * Delays a call until no new text has come for 350 ms.
 */
import { useCallback, useEffect, useRef } from 'react';

const AFTER_LAST_KEY_MS = 350;

/** Asks for suggestions once the typing pauses. */
export const useAskLater = (ask: (text: string) => void) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancel = useCallback(() => clearTimeout(timer.current), []);
  // Unmounting drops a waiting call.
  useEffect(() => cancel, [cancel]);
  const askLater = useCallback(
    (text: string) => {
      // Keys at 0 and 200 ms lead to one call, at 550 ms, with the later text.
      cancel();
      timer.current = setTimeout(ask, AFTER_LAST_KEY_MS, text);
    },
    [ask, cancel],
  );
  return { askLater, cancel };
};
