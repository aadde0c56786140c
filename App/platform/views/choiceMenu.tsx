import { Picker } from '@react-native-picker/picker';
import type { RefCallback } from 'react';
import { StyleSheet } from 'react-native';
import type { Focusable } from '../input/takeFocus';

export interface ChoiceMenuProps {
  readonly label: string;
  readonly value: string;
  readonly choices: readonly { readonly value: string; readonly label: string }[];
  /** Stands where the choice will be, and is none itself. */
  readonly placeholder?: string;
  readonly isDisabled?: boolean;
  readonly isRequired?: boolean;
  /** Phones tell of each choice, also of the same one again. */
  readonly onChange: (value: string) => void;
  /** Shows the choices in a list, where they are too many for the phone's own menu. */
  readonly onLong?: () => void;
  readonly onFocus?: () => void;
  readonly onBlur?: () => void;
  /** What is wrong with the choice. */
  readonly error?: string;
  /** The id of the text that says so on the screen. */
  readonly messageId?: string;
  /** Android's menu would open with the focus, and stays without. */
  readonly ref?: RefCallback<Focusable>;
}

/** The platform's own menu. It lies unseen over whatever shows the choice, and opens at a tap. */
export const ChoiceMenu = ({
  label,
  value,
  choices,
  placeholder = '',
  ...menu
}: ChoiceMenuProps) => {
  const chosen = choices.find((choice) => choice.value === value);
  return (
    <Picker
      // TalkBack reads it in place of the choice.
      accessibilityLabel={`${label}: ${chosen?.label ?? placeholder}`}
      // Without choices it would open an empty window.
      enabled={!menu.isDisabled && choices.length > 0}
      mode="dropdown"
      onBlur={menu.onBlur}
      onFocus={menu.onFocus}
      onValueChange={menu.onChange}
      selectedValue={value}
      style={styles.unseen}
    >
      {choices.map((choice) => (
        <Picker.Item key={choice.value} label={choice.label} value={choice.value} />
      ))}
    </Picker>
  );
};

const styles = StyleSheet.create({
  // TalkBack passes over what can't be seen at all.
  unseen: { position: 'absolute', inset: 0, opacity: 0.01 },
});
