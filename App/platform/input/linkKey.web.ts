const typed = (event: KeyboardEvent): void => {
  const { key, repeat, target } = event;
  if (key !== 'Enter' || !(target instanceof HTMLElement)) return;
  if (!target.matches('[role="link"]:not([href])')) return;
  event.preventDefault();
  event.stopPropagation();
  // A key that is held down must not open what comes next, too.
  if (!repeat) target.click();
};

/**
 * The enter key opens the link that has the focus. The toolkit leaves that to the browser, which
 * does it only for links with an address. Gives the step that ends it.
 */
export const openLinksByKey = (): (() => void) => {
  addEventListener('keydown', typed, { capture: true });
  return () => removeEventListener('keydown', typed, { capture: true });
};
