import { AccessibilityInfo, Keyboard, TextInput, type View } from 'react-native';

/** What takes the focus, such as a text input. */
export interface Focusable {
  focus(): void;
}

/** Takes the keyboard to a field or, where nothing is typed, a screen reader alone. */
export const takeFocus = (field: View, control: Focusable | null): void => {
  control?.focus();
  if (control && TextInput.State.currentlyFocusedInput() === control) return;
  // What is typed would go on landing in another field.
  Keyboard.dismiss();
  AccessibilityInfo.sendAccessibilityEvent(field, 'focus');
};
