/** Room for the line that says what is wrong with a field. */
const BELOW_FIELD = 24;

interface Span {
  readonly top: number;
  readonly height: number;
}

/** Where a page has to be scrolled to for the field in use; nothing where it is seen already. */
export const scrollToField = (field: Span, view: Span): number | undefined => {
  const end = field.top + field.height + BELOW_FIELD;
  // The beginning of a field that is higher than the page stays in sight.
  const top = Math.min(end - view.height, field.top);
  return top > view.top ? top : undefined;
};

const ABOVE_FIELD = 12;

/** The same for a field that was refused, wherever it stands; a strip may lie over the page's top. */
export const scrollToWrong = (field: Span, view: Span, stripHeight = 0): number | undefined =>
  field.top < view.top + stripHeight || field.top + field.height > view.top + view.height
    ? Math.max(0, field.top - stripHeight - ABOVE_FIELD)
    : undefined;
