/*
 * Puts a text input into a MaterialFrame, which tells it the message's id and hears of its focus.
 * A caller can change autoCorrect, but not the style or what the frame hands over, as these come
 * after the field's own settings.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { FieldInput } from './FieldInput';
import type { TextFieldProps } from './fieldProps';
import { MaterialFrame } from './MaterialFrame';

/** A text over a line. */
export const MaterialTextField = (field: TextFieldProps) => (
  <MaterialFrame field={field}>
    {(input) => <FieldInput autoCorrect={false} {...field} {...input} style={styles.input} />}
  </MaterialFrame>
);

/**
 * Size, height and padding match the frame's label, which lies over the empty input.
 */
const styles = StyleSheet.create({
  input: {
    ...Fonts.make({ size: 16 }),
    minHeight: Metrics.touchTarget,
    paddingHorizontal: 0,
    paddingVertical: 10,
    color: Colors.darkSlateBlue,
    // The line shows the focus, not the browser's frame.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
