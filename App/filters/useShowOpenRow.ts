import { type RefObject, useEffect } from 'react';
import type { FlatList } from 'react-native';

/** What opened under the row has its full height by then. */
const SHOWN_AFTER_MS = 300;

/** Scrolls a list to the row that has been opened; none is where the index is negative. */
export const useShowOpenRow = (
  list: RefObject<Pick<FlatList, 'scrollToIndex'> | null>,
  openIndex: number,
): void => {
  useEffect(() => {
    if (openIndex < 0) return;
    const timer = setTimeout(
      () => list.current?.scrollToIndex({ index: openIndex, viewOffset: 20 }),
      SHOWN_AFTER_MS,
    );
    return () => clearTimeout(timer);
  }, [list, openIndex]);
};
