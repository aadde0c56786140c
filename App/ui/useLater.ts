import { useCallback, useEffect, useRef } from 'react';

/** How long a field rests before what was typed counts. */
export const AFTER_LAST_KEY_MS = 350;

/** Takes a step later, in place of one that still waits; never once its screen has gone. */
export const useLater = (delayMs = AFTER_LAST_KEY_MS) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancel = useCallback(() => clearTimeout(timer.current), []);
  useEffect(() => cancel, [cancel]);
  const later = useCallback(
    (step: () => void) => {
      cancel();
      timer.current = setTimeout(step, delayMs);
    },
    [cancel, delayMs],
  );
  return { later, cancel };
};
