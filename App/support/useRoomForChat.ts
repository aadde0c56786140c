import { useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent } from 'react-native';

/** As far as this below or above the foot of the screen, the last lines of a page lie under the button. */
const LEVEL = 60;

interface PagePlace {
  /** How far it has been scrolled. */
  readonly top: number;
  readonly viewHeight: number;
  readonly height: number;
}

/** What lies under the button there can't be scrolled out from under it. */
export const isEndUnderChat = ({ top, viewHeight, height }: PagePlace): boolean =>
  Math.abs(height - top - viewHeight) < LEVEL;

/** Whether the chat button has to make room for the end of a page, which takes the handlers. */
export const useRoomForChat = () => {
  const place = useRef<PagePlace>({ top: 0, viewHeight: 0, height: 0 });
  const [isEndUnder, setIsEndUnder] = useState(false);
  const handlers = useMemo(() => {
    const note = (change: Partial<PagePlace>): void => {
      place.current = { ...place.current, ...change };
      setIsEndUnder(isEndUnderChat(place.current));
    };
    return {
      noteScroll: ({ contentOffset }: NativeScrollEvent) => note({ top: contentOffset.y }),
      onContentSizeChange: (_: number, height: number) => note({ height }),
      onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
        note({ viewHeight: nativeEvent.layout.height }),
    };
  }, []);
  return { isEndUnder, ...handlers };
};
