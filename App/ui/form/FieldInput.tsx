import { type StyleProp, TextInput, type TextStyle } from 'react-native';
import type { LabelSettings, TextFieldProps } from './fieldProps';

interface Props extends TextFieldProps, Pick<LabelSettings, 'mandatory'> {
  /** The id of the text that says what is wrong. */
  readonly messageId: string;
  readonly onFocusChange: (isFocused: boolean) => void;
  readonly style?: StyleProp<TextStyle>;
}

/** The text input inside a field. It bears the field's label as its name, and its error. */
export const FieldInput = ({
  label,
  mandatory = false,
  onChange,
  onChangeText,
  onFocus,
  onBlur,
  onFocusChange,
  hasError = false,
  error,
  messageId,
  ...settings
}: Props) => {
  // Browsers find the message by its id, phones read the hint.
  const described = hasError && error ? { 'aria-describedby': messageId } : {};
  return (
    <TextInput
      {...settings}
      {...described}
      {...{ 'aria-invalid': hasError, 'aria-required': mandatory || undefined }}
      accessibilityHint={hasError ? error : undefined}
      aria-label={label}
      onBlur={(event) => {
        onFocusChange(false);
        onBlur?.(event);
      }}
      onChangeText={(text) => {
        onChange(text);
        onChangeText?.(text);
      }}
      onFocus={(event) => {
        onFocusChange(true);
        onFocus?.(event);
      }}
    />
  );
};
