import { StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import type { TenderMode } from '../../tenders/tenderModes';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { Text } from '../../ui/text/Text';
import { amountBadge, cleanAmount } from './amountRange';

interface Props {
  readonly label: string;
  /** Of the currency. */
  readonly sign: string;
  readonly text: string;
  readonly tenderMode: TenderMode;
  readonly hasError: boolean;
  readonly onChange: (text: string) => void;
}

/** More digits than a number can hold exactly. */
const MOST_DIGITS = 15;

/** One end of a range, in whole units of money. */
export const AmountField = ({ sign, text, tenderMode, onChange, ...field }: Props) => {
  const badge = amountBadge(text, tenderMode);
  return (
    <CustomTextBox
      {...field}
      autoCapitalize="none"
      autoCorrect={false}
      clearButtonMode="while-editing"
      enterKeyHint="done"
      hasTextFieldBottomPadding={false}
      inputMode="numeric"
      lead={<Text style={styles.sign}>{sign}</Text>}
      maxLength={MOST_DIGITS}
      onChange={(typed) => onChange(cleanAmount(typed))}
      placeholder="Select Amount"
      tail={badge ? <Text style={styles.badge}>{badge}</Text> : undefined}
      value={text}
    />
  );
};

const styles = StyleSheet.create({
  sign: {
    ...Fonts.make({ weight: 'Medium', size: 14 }),
    paddingHorizontal: 8,
    color: Colors.textBlack,
    textAlign: 'center',
  },
  badge: {
    ...Fonts.make({ weight: 'SemiBold', size: 12 }),
    paddingHorizontal: 10,
    color: Colors.textBlack,
  },
});
