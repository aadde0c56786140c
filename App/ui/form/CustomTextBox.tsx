import { type ReactNode, useId, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Metrics } from '../../Themes/Metrics';
import { FieldFrame } from './FieldFrame';
import { FieldInput } from './FieldInput';
import type { LabelSettings, TextFieldProps } from './fieldProps';
import { BOX_PADDING, boxStyle, formStylesheet } from './formStylesheet';

export interface TextBoxProps extends TextFieldProps, LabelSettings {
  readonly rightFinishingText?: string;
  readonly hasTextFieldBottomPadding?: boolean;
  /** The label is only read out, where the screen says in another way what the field is for. */
  readonly isLabelHidden?: boolean;
  /** What stands before the text in the same box, such as a dialling code. */
  readonly lead?: ReactNode;
  /** What stands behind it. */
  readonly tail?: ReactNode;
  readonly boxStyle?: StyleProp<ViewStyle>;
}

/** A text in a box. */
export const CustomTextBox = ({
  help,
  rightFinishingText,
  hasTextFieldBottomPadding,
  isLabelHidden = false,
  lead,
  tail,
  boxStyle: ownStyle,
  ref,
  ...field
}: TextBoxProps) => {
  const messageId = useId();
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput, []);
  const [isFocused, setIsFocused] = useState(false);
  const { label, mandatory, hasError, error, editable: isEditable, multiline } = field;
  return (
    <FieldFrame
      {...{ help, mandatory, hasError, error, messageId, control: input, rightFinishingText }}
      hasBottomPadding={hasTextFieldBottomPadding}
      label={isLabelHidden ? undefined : label}
    >
      <View
        style={[
          boxStyle({ hasError, isEditable, isFocused }),
          styles.box,
          multiline && styles.high,
          ownStyle,
        ]}
      >
        {lead && <View style={formStylesheet.end}>{lead}</View>}
        <FieldInput
          placeholderTextColor={Colors.subText}
          {...field}
          messageId={messageId}
          onFocusChange={setIsFocused}
          ref={input}
          style={[formStylesheet.text, styles.input, multiline && styles.lines]}
        />
        {tail && <View style={formStylesheet.end}>{tail}</View>}
      </View>
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  // The ends have a ground of their own.
  box: { overflow: 'hidden' },
  high: { height: 106 },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: Metrics.touchTarget,
    paddingHorizontal: BOX_PADDING,
    paddingVertical: 0,
    // The box shows the focus, not the browser's frame.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  lines: { alignSelf: 'stretch', paddingVertical: 11, textAlignVertical: 'top' },
});
