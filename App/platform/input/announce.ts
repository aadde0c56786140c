import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say what has changed beside the place that it reads. */
export const announce = (text: string): void =>
  // iOS would break off what it says of the key or button that was pressed.
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
