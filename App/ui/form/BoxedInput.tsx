/*
 * Draws a text input that carries the box styling itself, with no frame or label around it.
 * FieldInput reports focus, which is kept here only to choose the box style.
 */
import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { FieldInput } from './FieldInput';
import type { LabelSettings, TextFieldProps } from './fieldProps';
import { boxStyle, formStylesheet } from './formStylesheet';

interface Props extends TextFieldProps, Pick<LabelSettings, 'mandatory'> {
  readonly messageId: string;
  readonly style?: StyleProp<TextStyle>;
}

/** The text input of the boxed fields. */
export const BoxedInput = ({ style, ...field }: Props) => {
  const [isFocused, setIsFocused] = useState(false);
  // Picked out for the style but left in field, so the input gets them too.
  const { hasError, editable: isEditable, multiline: isMultiline } = field;
  return (
    <FieldInput
      placeholderTextColor={Colors.subText}
      {...field}
      onFocusChange={setIsFocused}
      style={[
        boxStyle({ hasError, isEditable, isFocused, isMultiline }),
        formStylesheet.typedText,
        isMultiline && formStylesheet.typedLines,
        style,
      ]}
    />
  );
};
