/*
 * Shows one amount with its currency sign in front and, where there is one, a badge behind it. The
 * parent owns the cleaned text, while the field keeps the text as it was typed. The typed form is
 * shown as long as it cleans to the parent's text; otherwise, as after a pick from a list, the
 * parent's text wins.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import type { TenderMode } from '../../tenders/tenderModes';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { Text } from '../../ui/text/Text';
import { amountBadge, cleanAmount, isTooLong } from './amountRange';

interface Props {
  readonly label: string;
  /** Of the currency. */
  readonly sign: string;
  readonly text: string;
  readonly tenderMode: TenderMode;
  readonly hasError: boolean;
  readonly onChange: (text: string) => void;
}

/** One end of a range, in whole units of money. */
export const AmountField = ({ sign, text, tenderMode, onChange, ...field }: Props) => {
  const badge = amountBadge(text, tenderMode);
  // A text that came back without its commas would put the next digits in other places.
  const [typed, setTyped] = useState(text);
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
      onBlur={() => setTyped(text)}
      onChange={(changed) => {
        const amount = cleanAmount(changed);
        // An amount that is too long is dropped before anything is stored, so the field and the
        // parent both stay at the text before it.
        if (isTooLong(amount)) return;
        setTyped(changed);
        // The parent gets the cleaned amount, never the raw text.
        onChange(amount);
      }}
      placeholder="Select Amount"
      tail={badge ? <Text style={styles.badge}>{badge}</Text> : undefined}
      value={cleanAmount(typed) === text ? typed : text}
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
