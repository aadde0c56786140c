import type { Text } from 'react-native';
import { isLost } from './keepFocus.web';
import type { Focusable } from './takeFocus';

/** Gives the focus to what doesn't take it of its own accord, too, as only controls do. */
export const focusPart = (part?: HTMLElement | null): void => {
  if (part && !part.hasAttribute('tabindex')) part.tabIndex = -1;
  part?.focus({ preventScroll: true });
};

/**
 * Leads the keyboard to a part of the page, for where the browser wouldn't go on by itself: it
 * remembers only the place of what had the focus.
 */
export const leadFocus = (id: string): void => focusPart(globalThis.document?.getElementById(id));

/** Only who came to it with the arrow keys: a finger or a mouse has done with the field. */
export const goOnTyping = (field: Focusable | null): boolean => {
  if (!globalThis.document?.activeElement?.matches(':focus-visible')) return false;
  field?.focus();
  return true;
};

export const leadToTitle = (title: Text | null): void => {
  if (isLost() && title instanceof HTMLElement) focusPart(title);
};
