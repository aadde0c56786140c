/*
 * Wraps `CustomTextBox` for amounts, with the rupee sign before the text and the result of
 * `rupeeText` after it.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import type { LabelSettings, TextFieldProps } from '../../ui/form/fieldProps';
import { Text } from '../../ui/text/Text';
import { rupeeText } from './workDescription';

/** An amount in rupees, with its short form beside it. */
export const RupeeBox = (field: TextFieldProps & LabelSettings) => {
  const short = rupeeText(field.value);
  // The caller's props come after `inputMode`, so they may replace it, but before `lead` and
  // `tail`, which stay as set here.
  return (
    <CustomTextBox
      inputMode="decimal"
      {...field}
      lead={<Text style={styles.sign}>₹</Text>}
      tail={short ? <Text style={styles.short}>{short}</Text> : undefined}
    />
  );
};

const styles = StyleSheet.create({
  sign: { ...Fonts.make({ size: 15 }), textAlign: 'center', color: Colors.darkSlateBlue },
  short: { ...Fonts.make({ size: 14 }), paddingHorizontal: 10, color: Colors.subText },
});
