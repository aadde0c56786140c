import { StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import type { TextFieldProps } from '../../ui/form/fieldProps';
import { JoinedTextBox } from '../../ui/form/JoinedTextBox';
import { Text } from '../../ui/text/Text';
import { rupeeText } from './workDescription';

/** An amount in rupees, with its short form beside it. */
export const RupeeBox = (field: TextFieldProps) => {
  const short = rupeeText(field.value);
  return (
    <JoinedTextBox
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
