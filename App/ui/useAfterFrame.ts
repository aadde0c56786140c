import { useEffect, useState } from 'react';

/**
 * The value as of the frame before. What somebody tapped is then drawn first, and what merely
 * follows from it, such as a summary, after that.
 */
export const useAfterFrame = <T>(value: T): T => {
  const [shown, setShown] = useState(value);
  useEffect(() => {
    // The first one comes before the frame of the tap, the second one after it.
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => setShown(() => value));
    });
    return () => cancelAnimationFrame(frame);
  }, [value]);
  return shown;
};
