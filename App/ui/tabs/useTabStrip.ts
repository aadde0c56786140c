import { useCallback, useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView, ScrollViewProps } from 'react-native';
import { type Extent, scrollToShow } from './scrollToShow';

/** Keeps the selected tab of a strip in view: the properties of the strip and of each tab. */
export const useTabStrip = <Key extends string | number>(selected: Key) => {
  const ref = useRef<ScrollView>(null);
  const view = useRef<Extent>({ start: 0, length: 0 });
  const tabs = useRef(new Map<Key, Extent>());

  // The first one is selected before the phone has laid it out.
  const show = useCallback(() => {
    const tab = tabs.current.get(selected);
    const x = tab && view.current.length > 0 ? scrollToShow(tab, view.current) : undefined;
    if (x !== undefined) ref.current?.scrollTo({ x, animated: true });
  }, [selected]);
  useEffect(show, [show]);

  const strip = {
    horizontal: true,
    keyboardShouldPersistTaps: 'handled',
    onLayout: ({ nativeEvent }) => {
      view.current = { ...view.current, length: nativeEvent.layout.width };
      show();
    },
    onScroll: ({ nativeEvent }) => {
      view.current = { ...view.current, start: nativeEvent.contentOffset.x };
    },
    role: 'tablist',
    scrollEventThrottle: 16,
    showsHorizontalScrollIndicator: false,
  } satisfies ScrollViewProps;

  const tab = (key: Key) => ({
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      tabs.current.set(key, { start: layout.x, length: layout.width });
      if (key === selected) show();
    },
  });

  return { ref, strip, tab };
};
