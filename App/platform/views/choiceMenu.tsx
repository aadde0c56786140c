import { Picker } from '@react-native-picker/picker';
import type { RefCallback } from 'react';
import { StyleSheet } from 'react-native';
import type { Focusable } from '../input/takeFocus';

export interface ChoiceMenuProps {
  readonly label: string;
  readonly value: string;
  readonly choices: readonly { readonly value: string; readonly label: string }[];
  /** The entry that stands for no choice; without it there always is one. */
  readonly placeholder?: string;
  readonly isDisabled?: boolean;
  readonly isRequired?: boolean;
  readonly onChange: (value: string) => void;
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
export const ChoiceMenu = (menu: ChoiceMenuProps) => (
  <Picker
    accessibilityHint={menu.error}
    accessibilityLabel={menu.label}
    enabled={!menu.isDisabled}
    mode="dropdown"
    onBlur={menu.onBlur}
    onFocus={menu.onFocus}
    onValueChange={menu.onChange}
    selectedValue={menu.value}
    style={styles.unseen}
  >
    {menu.placeholder !== undefined && (
      <Picker.Item color="#9EA0A4" label={menu.placeholder} value="" />
    )}
    {menu.choices.map((choice) => (
      <Picker.Item key={choice.value} label={choice.label} value={choice.value} />
    ))}
  </Picker>
);

const styles = StyleSheet.create({ unseen: { position: 'absolute', inset: 0, opacity: 0 } });
