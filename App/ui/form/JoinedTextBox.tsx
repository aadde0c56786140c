/*
 * Draws a text input in one row with an optional piece at either end, inside a FieldFrame that
 * gets the label, the help and the error. The input takes a joined style only on a side where a
 * piece was given, so a box without lead and tail keeps its own edges.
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
  /** What stands before the text in the same frame, such as a dialling code. */
  readonly lead?: ReactNode;
  /** What stands behind it. */
  readonly tail?: ReactNode;
}

/** A text in a box that it shares with what belongs to it. */
export const JoinedTextBox = ({ lead, tail, help, ...field }: Props) => {
  // The frame and the input get the same id, which ties the message to its input; useId makes it
  // differ between fields.
  const messageId = useId();
  // These are read without being taken out of field, so the input gets them too; help goes to the
  // frame alone.
  const { label, mandatory, hasError, error } = field;
  return (
    <FieldFrame {...{ label, help, mandatory, hasError, error, messageId }}>
      <View style={styles.row}>
        {lead && <View style={[styles.end, styles.lead]}>{lead}</View>}
        <BoxedInput
          {...field}
          messageId={messageId}
          style={[
            styles.input,
            lead !== undefined && formStylesheet.joinedLeft,
            tail !== undefined && formStylesheet.joinedRight,
          ]}
        />
        {tail && <View style={[styles.end, styles.tail]}>{tail}</View>}
      </View>
    </FieldFrame>
  );
};

/**
 * Each end has no border where it meets the input.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  end: {
    minWidth: Metrics.touchTarget,
    minHeight: Metrics.touchTarget,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.formBorderColorGrey,
    backgroundColor: '#f0f6fc',
  },
  lead: { borderRightWidth: 0, borderTopLeftRadius: 5, borderBottomLeftRadius: 5 },
  tail: { borderLeftWidth: 0, borderTopRightRadius: 5, borderBottomRightRadius: 5 },
  input: { flex: 1, minWidth: 0 },
});
