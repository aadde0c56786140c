import { type RefObject, useCallback, useEffect, useRef } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

interface ShownList {
  readonly isOnScreen: () => boolean;
  readonly offset: () => number;
  readonly scrollTo: (offset: number) => void;
}

const shownLists = new Set<ShownList>();

const listOnScreen = (): ShownList | undefined => [...shownLists].find((list) => list.isOnScreen());

/** How far down the user is in the list on screen. */
export const placeInList = (): number => listOnScreen()?.offset() ?? 0;

/** Takes the user there again once its earlier rows are back. */
export const returnToPlace = (offset: number): void => {
  // Rows that have just changed are read from the top.
  requestAnimationFrame(() => listOnScreen()?.scrollTo(offset));
};

/** Lets others note the place in a list, and return to it. Gives what the list tells its scrolling. */
export const useListPlace = <Row>(
  list: RefObject<FlatList<Row> | null>,
  isOnScreen: () => boolean,
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void,
) => {
  const place = useRef(0);
  useEffect(() => {
    const shown: ShownList = {
      isOnScreen,
      offset: () => place.current,
      scrollTo: (offset) => list.current?.scrollToOffset({ offset, animated: false }),
    };
    shownLists.add(shown);
    return () => {
      shownLists.delete(shown);
    };
  }, [list, isOnScreen]);
  return useCallback(
    (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      place.current = event.nativeEvent.contentOffset.y;
      onScroll(event);
    },
    [onScroll],
  );
};
