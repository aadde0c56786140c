import { useEffect, useState } from 'react';

/**
 * The value as of the frame before. What somebody tapped is then drawn first, and what merely
 * follows from it, such as a summary, after that.
 */
export const useAfterFrame = <T>(value: T): T => {
  const [shown, setShown] = useState(value);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setShown(() => value), 0);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [value]);
  return shown;
};
