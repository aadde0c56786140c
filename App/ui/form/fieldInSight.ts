/** Room for the line that says what is wrong with a field. */
const BELOW_FIELD = 24;

interface Span {
  readonly top: number;
  readonly height: number;
}

/** Where a page has to be scrolled to for a field to be seen; nothing where it is seen already. */
export const scrollToField = (field: Span, view: Span): number | undefined => {
  const end = field.top + field.height + BELOW_FIELD;
  // The beginning of a field that is higher than the page stays in sight.
  const top = Math.min(end - view.height, field.top);
  return top > view.top ? top : undefined;
};
