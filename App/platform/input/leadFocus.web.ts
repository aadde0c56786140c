import type { Text, View } from 'react-native';
import { CONTROLS, isLost, isMovedByKeys } from './keepFocus.web';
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

/** A screen that opens has the focus itself, and no name: leads on to the part that has one. */
export const leadIntoScreen = (part: View | null): void => {
  const screen = globalThis.document?.activeElement;
  if (!screen?.matches('div[tabindex="-1"]') || !(part instanceof HTMLElement)) return;
  const isNamed = Boolean(part.ariaLabel || part.textContent);
  if (isNamed && part !== screen && screen.contains(part)) focusPart(part);
};

/**
 * For a button that shows more above itself. Gives the step that leads the keyboard to the first of
 * that: the button is far below by then, or has gone.
 */
export const leadToGrown = (): (() => void) => {
  const button = globalThis.document?.activeElement;
  if (!button || !isMovedByKeys()) return () => {};
  const parts = document.createTreeWalker(document.body, NodeFilter.SHOW_ELEMENT);
  parts.currentNode = button;
  parts.previousNode();
  return () => {
    const first = parts.nextNode();
    if (!(first instanceof HTMLElement) || first === button) return;
    const control = first.matches(CONTROLS) ? first : first.querySelector<HTMLElement>(CONTROLS);
    if (control) control.focus();
    else focusPart(first);
  };
};
