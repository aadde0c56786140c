import { useDeferredValue, useEffect, useRef, useState } from 'react';
import { leadToGrown } from '../../platform/input/leadFocus';

/** How many show at first, and how many each step adds: twice as many as the last, up to a limit. */
export interface ListSteps {
  readonly first: number;
  readonly more: number;
  readonly most: number;
}

const DOUBLING: ListSteps = { first: 3, more: 5, most: 100 };

interface Shown {
  readonly count: number;
  readonly more: number;
}

export const growList = ({ count, more }: Shown, most: number): Shown => ({
  count: count + more,
  more: Math.min(2 * more, most),
});

/**
 * Shows the head of a long list, and more of it on request. Those are drawn after the
 * tap is answered; the head stands with the page, which would grow under its reader else.
 */
export const useGrowingList = <T>(list: readonly T[], { first, more, most } = DOUBLING) => {
  const [{ count }, setShown] = useState({ count: first, more });
  const drawn = useDeferredValue(count);
  const goOn = useRef<() => void>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: those that were asked for stand there now
  useEffect(() => {
    goOn.current?.();
    goOn.current = undefined;
  }, [drawn]);
  return {
    shown: list.slice(0, drawn),
    isDrawing: drawn !== count,
    hidden: Math.max(list.length - drawn, 0),
    showMore: () => {
      goOn.current = leadToGrown();
      setShown((last) => growList(last, most));
    },
  };
};
