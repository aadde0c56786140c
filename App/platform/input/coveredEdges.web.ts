/** The browser scrolls to what takes the focus, and knows nothing of the bars over the list. */
export const coveredEdges = (top: number, foot: number): object => ({
  scrollPaddingTop: top,
  scrollPaddingBottom: foot,
});
