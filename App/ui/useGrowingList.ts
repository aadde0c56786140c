import { useDeferredValue, useState } from 'react';

const FIRST = 3;
const FIRST_MORE = 5;
const MOST_MORE = 100;

interface Shown {
  readonly count: number;
  /** How many the next step adds: 5, 10, 20 and so on. */
  readonly more: number;
}

export const growList = ({ count, more }: Shown): Shown => ({
  count: count + more,
  more: Math.min(2 * more, MOST_MORE),
});

/**
 * Shows the head of a long list, and more of it on request. The rows are drawn after the page
 * around them, so that a tap is answered at once.
 */
export const useGrowingList = <T>(list: readonly T[]) => {
  const [{ count }, setShown] = useState<Shown>({ count: FIRST, more: FIRST_MORE });
  const drawn = useDeferredValue(count, 0);
  return {
    shown: list.slice(0, drawn),
    isDrawing: drawn !== count,
    hidden: Math.max(list.length - drawn, 0),
    showMore: () => setShown(growList),
  };
};
