export interface Extent {
  readonly start: number;
  readonly length: number;
}

/** How far to scroll until an item is whole in view; nothing when it is. */
export const scrollToShow = (item: Extent, view: Extent): number | undefined => {
  const itemEnd = item.start + item.length;
  if (item.start < view.start) return item.start;
  return itemEnd > view.start + view.length ? itemEnd - view.length : undefined;
};
