import type { Focusable } from './takeFocus';

/**
 * Leads the keyboard to a part of the page, for where the browser wouldn't go on by itself: it
 * remembers only the place of what had the focus.
 */
export const leadFocus = (id: string): void => {
  const part = globalThis.document?.getElementById(id);
  // Only what is pressed or typed in takes the focus of its own accord.
  if (part && !part.hasAttribute('tabindex')) part.tabIndex = -1;
  part?.focus({ preventScroll: true });
};

/** Only who came to it with the arrow keys: a finger or a mouse has done with the field. */
export const goOnTyping = (field: Focusable | null): boolean => {
  if (!globalThis.document?.activeElement?.matches(':focus-visible')) return false;
  field?.focus();
  return true;
};
