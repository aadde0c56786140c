/*
 * Draws the chosen label between an optional icon and an arrow, and lays the platform's menu over
 * them. The menu reports choices straight to the caller, and focus goes to the caller as well, so
 * nothing is stored here.
 */
import { StyleSheet, View } from 'react-native';
import { ChoiceMenu } from '../../platform/views/choiceMenu';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Icon, type IconName } from '../Icon';
import { Text } from '../text/Text';
import type { Choice, FieldProps } from './fieldProps';

/**
 * Kept apart from the props below so that callers needn't know of the message id and the focus
 * callback, which the surrounding field supplies.
 */
export interface ChoiceFieldProps extends FieldProps<string> {
  readonly choices: readonly Choice[];
  readonly placeholder?: string;
  readonly editable?: boolean;
  /** Stands before the choice. */
  readonly icon?: IconName;
}

interface Props extends ChoiceFieldProps {
  readonly messageId: string;
  readonly onFocusChange: (isFocused: boolean) => void;
}

/** Shows the choice; the platform's own menu lies over it. */
export const ChoiceFace = ({
  label,
  value,
  onChange,
  hasError = false,
  error,
  choices,
  placeholder = '',
  editable = true,
  icon,
  messageId,
  onFocusChange,
}: Props) => {
  // A value that matches no choice, such as '' at the start, leaves this undefined; the
  // placeholder then shows in its own colour.
  const chosen = choices.find((choice) => choice.value === value);
  return (
    <View style={styles.face}>
      {icon && <Icon fill={Colors.colorBorderDark} name={icon} style={styles.icon} width={16} />}
      <Text aria-hidden numberOfLines={1} style={[styles.text, !chosen && styles.placeholder]}>
        {chosen?.label ?? placeholder}
      </Text>
      <Icon fill={Colors.darkSlateBlueAlpha70} name="ArrowDropDown" width={24} />
      <ChoiceMenu
        choices={choices}
        error={hasError ? error : undefined}
        isDisabled={!editable}
        label={label ?? placeholder}
        messageId={messageId}
        onBlur={() => onFocusChange(false)}
        onChange={onChange}
        onFocus={() => onFocusChange(true)}
        placeholder={placeholder}
        value={value}
      />
    </View>
  );
};

/**
 * The text takes all the width left over, which keeps the arrow at the right end.
 */
const styles = StyleSheet.create({
  face: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  icon: { marginRight: 8 },
  text: { ...Fonts.make({ size: 14 }), flex: 1, color: Colors.darkSlateBlue },
  placeholder: { color: Colors.subText },
});
