/*
 * Draws a text input in one row behind a piece that is always there, inside a FieldFrame that gets
 * the label, the help and the error. The input takes the rest of the width.
 */
import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Metrics } from '../../Themes/Metrics';
import { BoxedInput } from './BoxedInput';
import { FieldFrame } from './FieldFrame';
import type { LabelSettings, TextFieldProps } from './fieldProps';
import { formStylesheet } from './formStylesheet';

interface Props extends TextFieldProps, LabelSettings {
  /**
   * As it is required, the input takes its joined style without a condition.
   */
  readonly lead: ReactNode;
}

/** A text in a box, behind what belongs to it, such as a dialling code. */
export const LedTextBox = ({ lead, help, ...field }: Props) => {
  // One id for the frame and the input, so that the message belongs to this input.
  const messageId = useId();
  // Read here for the frame, yet still part of what the input gets.
  const { label, mandatory, hasError, error } = field;
  return (
    <FieldFrame {...{ label, help, mandatory, hasError, error, messageId }}>
      <View style={styles.row}>
        <View style={styles.lead}>{lead}</View>
        <BoxedInput
          {...field}
          messageId={messageId}
          style={[styles.input, formStylesheet.joinedLeft]}
        />
      </View>
    </FieldFrame>
  );
};

/**
 * The input's minWidth of 0 lets it shrink below the width of its content.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  lead: {
    minWidth: Metrics.touchTarget,
    minHeight: Metrics.touchTarget,
    justifyContent: 'center',
    borderWidth: 1,
    borderRightWidth: 0,
    borderColor: Colors.formBorderColorGrey,
    borderTopLeftRadius: 5,
    borderBottomLeftRadius: 5,
    backgroundColor: '#f0f6fc',
  },
  input: { flex: 1, minWidth: 0 },
});
