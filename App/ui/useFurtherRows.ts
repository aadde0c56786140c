import { useCallback, useEffect, useRef } from 'react';

/** So many lines fill every screen. */
const SCREENFUL = 30;

/**
 * Gives what a FlatList of single lines calls at its end. The toolkit tells the end once for each
 * height of a list, and not at all if rows that all fit take the place of none. So a page that
 * leaves room for more, or adds nothing to see, brings the next one by itself.
 *
 * `fetchNext` is left out while nothing more is to come. A repeated call must do no harm.
 */
export const useFurtherRows = (rows: readonly unknown[], fetchNext?: () => void): (() => void) => {
  const toldAt = useRef<number>(undefined);
  useEffect(() => {
    if (rows.length < SCREENFUL || rows.length === toldAt.current) fetchNext?.();
  }, [rows, fetchNext]);
  return useCallback(() => {
    toldAt.current = rows.length;
    fetchNext?.();
  }, [rows, fetchNext]);
};
