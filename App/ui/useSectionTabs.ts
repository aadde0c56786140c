import { useCallback, useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, ScrollView } from 'react-native';
import { type PageHeights, type SectionTab, startOf, tabAt } from './sectionTabs';

const heightOf = ({ nativeEvent }: LayoutChangeEvent): number => nativeEvent.layout.height;

/** Scrolling that pauses for so long has ended. */
const REST_MS = 150;

/** Leads from the tabs of a page to its sections, and keeps the tab of what is read selected. */
export const useSectionTabs = (tabs: readonly SectionTab[]) => {
  const list = useRef<ScrollView>(null);
  const heights = useRef({ head: 0, sections: [] as number[] } satisfies PageHeights);
  /**
   * When the page last moved on its way to a tapped tab. It passes others, and then the tab stays
   * until the user scrolls on.
   */
  const ledAt = useRef<number>(undefined);
  const [selected, setSelected] = useState(0);

  const layout = useMemo(
    () => ({
      head: (event: LayoutChangeEvent) => {
        heights.current.head = heightOf(event);
      },
      section: (place: number) => (event: LayoutChangeEvent) => {
        heights.current.sections[place] = heightOf(event);
      },
    }),
    [],
  );

  const select = useCallback(
    (index: number): void => {
      const tab = tabs[index];
      if (!tab || heights.current.sections[tab.section] === undefined) return;
      ledAt.current = Number.POSITIVE_INFINITY;
      setSelected(index);
      list.current?.scrollTo({ y: startOf(heights.current, tab.section), animated: true });
    },
    [tabs],
  );

  return {
    list,
    selected,
    layout,
    select,
    follow: ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent): void => {
      if (ledAt.current !== undefined && Date.now() - ledAt.current < REST_MS) {
        ledAt.current = Date.now();
        return;
      }
      ledAt.current = undefined;
      const end = contentSize.height - layoutMeasurement.height;
      setSelected(tabAt(tabs, heights.current, { y: contentOffset.y, end }));
    },
  };
};
