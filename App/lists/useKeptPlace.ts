import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import type { FlatList, ViewToken } from 'react-native';

/** The bars may cover the row above. */
const VIEWABILITY = { itemVisiblePercentThreshold: 50 };

/** Between looks whether the lines have been measured, which takes one or two. */
const LOOK_MS = 50;
const MOST_LOOKS = 20;

/**
 * A list is made anew when its window gets room for another number of columns. It then draws all lines
 * down to the one that was on top, since only a drawn one has a place, and goes there.
 */
export const useKeptPlace = <Row>(
  list: RefObject<FlatList<Row> | null>,
  rowCount: number,
  columnCount: number,
) => {
  const top = useRef(0);
  const isMeasured = useRef(false);
  const [wanted, setWanted] = useState({ columnCount, line: 0 });
  if (wanted.columnCount !== columnCount) {
    setWanted({ columnCount, line: Math.floor(top.current / columnCount) });
  }
  // Other rows, and fewer, may have come meanwhile.
  const line = wanted.line * columnCount < rowCount ? wanted.line : 0;

  useEffect(() => {
    if (line === 0) return;
    let looks = 0;
    const timer = setInterval(() => {
      looks += 1;
      isMeasured.current = true;
      list.current?.scrollToIndex({ index: line, animated: false });
      if (isMeasured.current || looks === MOST_LOOKS) setWanted({ columnCount, line: 0 });
    }, LOOK_MS);
    return () => clearInterval(timer);
  }, [list, columnCount, line]);

  return {
    lastLine: line,
    place: {
      onScrollToIndexFailed: useCallback(() => {
        isMeasured.current = false;
      }, []),
      onViewableItemsChanged: useCallback(
        ({ viewableItems }: { readonly viewableItems: ViewToken[] }) => {
          top.current = viewableItems[0]?.index ?? top.current;
        },
        [],
      ),
      viewabilityConfig: VIEWABILITY,
    },
  };
};
