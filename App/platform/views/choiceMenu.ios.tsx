/*
 * Lays an unseen pressable over its parent; a tap opens the system's action sheet, or hands over
 * to `onLong` where there are too many choices for it.
 */
import { ActionSheetIOS, Pressable, StyleSheet } from 'react-native';
import type { ChoiceMenuProps } from './choiceMenu';

/** So many fit on the screen; a longer menu would always open at its first entry. */
const MOST_IN_MENU = 12;

export const ChoiceMenu = ({
  label,
  value,
  choices,
  isDisabled,
  error,
  onChange,
  onLong,
}: ChoiceMenuProps) => {
  const open = () => {
    // Exactly 12 choices still open the sheet, and so does a longer menu without `onLong`.
    if (onLong && choices.length > MOST_IN_MENU) return onLong();
    ActionSheetIOS.showActionSheetWithOptions(
      {
        title: label,
        options: [...choices.map((choice) => choice.label), 'Cancel'],
        cancelButtonIndex: choices.length,
      },
      (index) => {
        // Cancel stands after the last choice: with 3 choices its index is 3, where the array
        // holds nothing, so `onChange` isn't called.
        const chosen = choices[index];
        if (chosen) onChange(chosen.value);
      },
    );
  };
  return (
    <Pressable
      accessibilityHint={error}
      aria-label={label}
      aria-valuetext={choices.find((choice) => choice.value === value)?.label}
      disabled={isDisabled}
      onPress={open}
      role="combobox"
      style={StyleSheet.absoluteFill}
    />
  );
};
