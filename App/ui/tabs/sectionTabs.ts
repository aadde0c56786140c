export interface SectionTab {
  readonly title: string;
  /** Its place among the sections. */
  readonly section: number;
}

/** What is known of a page's layout: the heights of its head and of the sections below it. */
export interface PageHeights {
  readonly head: number;
  readonly sections: readonly number[];
}

/** How far a page scrolls until a section lies right below the strip of tabs. */
export const startOf = ({ head, sections }: PageHeights, section: number): number =>
  sections.slice(0, section).reduce((sum, height) => sum + height, head);

interface View {
  readonly y: number;
  /** As far as the page scrolls. */
  readonly end: number;
}

/** A section is read until so little of it is left. */
const REST = 60;

/**
 * The tab of what is read. The end of a page belongs to its last one, however short that is, unless
 * its first section is still whole on the screen.
 */
export const tabAt = (
  tabs: readonly SectionTab[],
  heights: PageHeights,
  { y, end }: View,
): number => {
  if (y > heights.head && y >= end - 1) return tabs.length - 1;
  const passed = tabs.findLastIndex(({ section }) => startOf(heights, section) <= y + REST);
  return Math.max(passed, 0);
};
