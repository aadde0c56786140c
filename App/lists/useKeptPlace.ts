import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import type { FlatList, ViewToken } from 'react-native';

/**
 * The bars may cover the row above. A window that has just been turned gives the old lines other heights
 * before the list is made anew: what stands for so short a time doesn't count.
 */
const VIEWABILITY = { itemVisiblePercentThreshold: 50, minimumViewTime: 250 };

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
    // Who turns the window back at once is still on the way to the first place.
    const first = wanted.line > 0 ? wanted.line * wanted.columnCount : top.current;
    setWanted({ columnCount, line: Math.floor(first / columnCount) });
  } else if (wanted.line > 0 && wanted.line * columnCount >= rowCount) {
    // Other rows, and fewer, have come meanwhile.
    setWanted({ columnCount, line: 0 });
  }
  const { line } = wanted;

  useEffect(() => {
    if (line === 0) return;
    let looks = 0;
    const timer = setInterval(() => {
      looks += 1;
      isMeasured.current = true;
      list.current?.scrollToIndex({ index: line, animated: false });
      if (!isMeasured.current && looks < MOST_LOOKS) return;
      // The list tells it only a moment later.
      if (isMeasured.current) top.current = line * columnCount;
      setWanted({ columnCount, line: 0 });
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
