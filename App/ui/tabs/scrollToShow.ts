export interface Extent {
  readonly start: number;
  readonly length: number;
}

/** How far to scroll until an item is in view; nothing when half of it is seen already. */
export const scrollToShow = (item: Extent, view: Extent): number | undefined => {
  const itemEnd = item.start + item.length;
  const viewEnd = view.start + view.length;
  const seen = Math.min(itemEnd, viewEnd) - Math.max(item.start, view.start);
  if (seen >= item.length / 2) return undefined;
  return item.start < view.start ? item.start : itemEnd - view.length;
};
