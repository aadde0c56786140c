/** What each key presses that neither the browser nor the toolkit sees to. */
const PRESSED_BY: { readonly [key: string]: string | undefined } = {
  // The browser opens only links with an address.
  Enter: '[role="link"]:not([href])',
  // The toolkit takes the space bar for buttons alone; elsewhere the page would scroll.
  ' ': ['checkbox', 'radio', 'tab', 'menuitem'].map((role) => `div[role="${role}"]`).join(),
};

const typed = (event: KeyboardEvent): void => {
  const { key, repeat, target } = event;
  const pressed = PRESSED_BY[key];
  if (!pressed || !(target instanceof HTMLElement) || !target.matches(pressed)) return;
  event.preventDefault();
  event.stopPropagation();
  // A key that is held down must not press what comes next, too.
  if (!repeat) target.click();
};

/**
 * The enter key opens the link that has the focus, and the space bar presses the choice or tab.
 * Gives the step that ends it.
 */
export const pressByKeys = (): (() => void) => {
  addEventListener('keydown', typed, { capture: true });
  return () => removeEventListener('keydown', typed, { capture: true });
};
