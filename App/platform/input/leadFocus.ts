import { AccessibilityInfo, type Text, type View } from 'react-native';
import type { Focusable } from './takeFocus';

/** What was asked for is in sight, and a finger finds it there. */
export const leadFocus = (_id: string): void => {};

/** Says whether the typing goes on in a field that led to what was picked. A phone's keyboard goes. */
export const goOnTyping = (_field: Focusable | null): boolean => false;

/** Leads a screen reader to what has come in the place of what it read. */
export const leadToTitle = (title: Text | null): void => {
  if (title) AccessibilityInfo.sendAccessibilityEvent(title, 'focus');
};

/** Phones lead screen readers to a screen that opens by themselves. */
export const leadIntoScreen = (_part: View | null): void => {};

/** A screen reader stays with the button that was pressed. Gives the step that follows it. */
export const leadToGrown = (): (() => void) => () => {};
