/**
 * Lies on the control itself: around it, a neighbour or the edge of the screen would cut it off. A
 * dark ring with a light one inside shows on every ground. Styles of their own outweigh it.
 * A part of the page has the focus only on the way to what lies in it, and shows none.
 */
const RING = `:where(:focus-visible:not(input, textarea)) {
  outline: 2px solid #16325C; outline-offset: -2px; box-shadow: inset 0 0 0 4px #FFFFFF
}
:where([tabindex="-1"]:not([role="menuitem"])) { outline: none; box-shadow: none }`;

/** Shows which control has the focus of the keyboard. */
export const provideFocusRing = (): void => {
  const ring = new CSSStyleSheet();
  ring.replaceSync(RING);
  document.adoptedStyleSheets.push(ring);
};
