import { useCallback, useEffect, useRef, useState } from 'react';
import { isMovedByKeys } from '../platform/input/keepFocus';

/** How long a page rests before the bar at its foot comes back. */
const AT_REST_MS = 2000;

/** Whether a page is being scrolled by hand, or was a moment ago. */
export const useScrolling = () => {
  const [isScrolling, setScrolling] = useState(false);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);
  const noteScroll = useCallback(() => {
    if (isMovedByKeys()) return;
    setScrolling(true);
    clearTimeout(resting.current);
    resting.current = setTimeout(() => setScrolling(false), AT_REST_MS);
  }, []);
  return { isScrolling, noteScroll };
};
