import { ActionSheetIOS, Pressable, StyleSheet } from 'react-native';
import type { ChoiceMenuProps } from './choiceMenu';

export const ChoiceMenu = ({
  label,
  value,
  choices,
  isDisabled,
  error,
  onChange,
}: ChoiceMenuProps) => {
  const open = () =>
    ActionSheetIOS.showActionSheetWithOptions(
      {
        title: label,
        options: [...choices.map((choice) => choice.label), 'Cancel'],
        cancelButtonIndex: choices.length,
      },
      (index) => {
        const chosen = choices[index];
        if (chosen) onChange(chosen.value);
      },
    );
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
