import { useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView, ScrollViewProps } from 'react-native';
import type { DetailTab } from './detailPages';

/** The last tab whose section has reached the strip. */
export const tabAt = (
  tabs: readonly DetailTab[],
  starts: readonly (number | undefined)[],
  y: number,
): number =>
  Math.max(
    tabs.findLastIndex(({ section }) => (starts[section] ?? Number.POSITIVE_INFINITY) <= y),
    0,
  );

/** Leads from the tabs of a page to its sections, and keeps the tab of what is read selected. */
export const useSectionTabs = (tabs: readonly DetailTab[]) => {
  const list = useRef<ScrollView>(null);
  const starts = useRef<(number | undefined)[]>([]);
  const stripHeight = useRef(0);
  /** A tap's scroll passes other sections, which the strip must not show. */
  const isLed = useRef(false);
  const [selected, setSelected] = useState(0);

  const onSelect = (index: number): void => {
    const start = starts.current[tabs[index]?.section ?? -1];
    if (start === undefined) return;
    isLed.current = true;
    setSelected(index);
    list.current?.scrollTo({ y: start - stripHeight.current, animated: true });
  };

  const scroll = {
    ref: list,
    onScroll: ({ nativeEvent }) => {
      if (isLed.current) return;
      const y = nativeEvent.contentOffset.y + stripHeight.current;
      setSelected(tabAt(tabs, starts.current, y + 1));
    },
    onScrollBeginDrag: () => {
      isLed.current = false;
    },
    onMomentumScrollEnd: () => {
      isLed.current = false;
    },
    scrollEventThrottle: 16,
  } satisfies ScrollViewProps & { readonly ref: unknown };

  return {
    selected,
    onSelect,
    scroll,
    onStripLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      stripHeight.current = nativeEvent.layout.height;
    },
    onSectionLayout: (section: number, { nativeEvent }: LayoutChangeEvent) => {
      starts.current[section] = nativeEvent.layout.y;
    },
  };
};
