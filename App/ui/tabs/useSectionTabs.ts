import { useCallback, useId, useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, ScrollView } from 'react-native';
import { leadFocus } from '../../platform/input/leadFocus';
import { type PageHeights, type SectionTab, startOf, tabAt } from './sectionTabs';

const heightOf = ({ nativeEvent }: LayoutChangeEvent): number => nativeEvent.layout.height;

/** Leads from the tabs of a page to its sections, and keeps the tab of what is read selected. */
export const useSectionTabs = (tabs: readonly SectionTab[]) => {
  const list = useRef<ScrollView>(null);
  const heights = useRef({ head: 0, sections: [] as number[] } satisfies PageHeights);
  const pageId = useId();
  /**
   * The way to a tapped tab, and what is left of it. The page passes other sections there; the tab
   * stays until the user scrolls away from it.
   */
  const way = useRef<{ readonly to: number; readonly left: number }>(undefined);
  const [selected, setSelected] = useState(0);
  const scrolled = useRef(0);

  const layout = useMemo(
    () => ({
      head: (event: LayoutChangeEvent) => {
        heights.current.head = heightOf(event);
      },
      section: (place: number) => ({
        id: `${pageId}${place}`,
        onLayout: (event: LayoutChangeEvent) => {
          heights.current.sections[place] = heightOf(event);
        },
      }),
    }),
    [pageId],
  );

  const select = useCallback(
    (index: number): void => {
      const tab = tabs[index];
      if (!tab || heights.current.sections[tab.section] === undefined) return;
      const to = startOf(heights.current, tab.section);
      way.current = { to, left: Number.POSITIVE_INFINITY };
      setSelected(index);
      list.current?.scrollTo({ y: to, animated: true });
      leadFocus(`${pageId}${tab.section}`);
    },
    [tabs, pageId],
  );

  return {
    list,
    selected,
    layout,
    select,
    /** Goes back to the strip of tabs, for another section that takes the place of the one below it. */
    toStrip: (): void => {
      const { head } = heights.current;
      if (scrolled.current > head) list.current?.scrollTo({ y: head, animated: false });
    },
    follow: ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent): void => {
      scrolled.current = contentOffset.y;
      if (way.current) {
        const { to, left: before } = way.current;
        const left = Math.abs(contentOffset.y - to);
        way.current = left <= before ? { to, left } : undefined;
        if (way.current) return;
      }
      const end = contentSize.height - layoutMeasurement.height;
      setSelected(tabAt(tabs, heights.current, { y: contentOffset.y, end }));
    },
  };
};
