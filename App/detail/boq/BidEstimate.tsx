/*
 * Shows the total of the lines and a field for a percentage, and works out the bid from both while
 * the user types. The typed text and the number read from it are separate states: the field shows
 * exactly what was typed, while the estimate uses the last text that read as a number.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { getAmountString } from '../../tenders/filters/amounts/amountTexts';
import type { BoqItem } from '../../tenders/records/recordParts';
import type { TenderMode } from '../../tenders/tenderModes';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { Text } from '../../ui/text/Text';
import { estimateBid, readPercentage, totalOf } from './boqSums';

interface Props {
  readonly lines: readonly BoqItem[];
  readonly tenderMode: TenderMode;
  readonly currency?: string;
}

/** The total of the bill, and what a bid above or below it comes to. */
export const BidEstimate = ({ lines, tenderMode, currency }: Props) => {
  // Summed again only when the array itself changes, not at each keystroke.
  const total = useMemo(() => totalOf(lines), [lines]);
  const [typed, setTyped] = useState('');
  const [percentage, setPercentage] = useState(0);
  // Typing 12 and then a letter leaves the estimate at 12 per cent, since readPercentage gives
  // undefined for '12a'. Clearing the field sets it back to 0, and the estimate equals the total
  // again.
  const type = (text: string) => {
    setTyped(text);
    // A lone minus sign is no number yet.
    setPercentage((last) => readPercentage(text) ?? last);
  };
  const amountText = (amount: number) => getAmountString(amount, tenderMode, currency, false, '0');
  // Any percentage of zero is zero, so there is nothing to estimate. The return has to stay below
  // the hooks, which must run in the same order on each render.
  if (total === 0) return null;
  // With a total of 1000, typing -5 gives 1000 × (1 − 0.05) = 950 in the last line.
  return (
    <View style={styles.panel}>
      <View style={styles.line}>
        <Text style={styles.title}>Total Amount</Text>
        <Text style={styles.amount}>{amountText(total)}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.title}>Quoted Amount</Text>
        <CustomTextBox
          autoCorrect={false}
          boxStyle={styles.input}
          hasTextFieldBottomPadding={false}
          isLabelHidden
          label="Quoted Amount in per cent above or below the total"
          onChange={type}
          placeholder="ex: -5"
          value={typed}
        />
        <Text style={styles.amount}>%</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.title}>Calculate Bid Estimation</Text>
        <Text aria-live="polite" style={styles.amount}>
          {amountText(estimateBid(total, percentage))}
        </Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { gap: 12, padding: 12, borderRadius: 8, backgroundColor: Colors.colorBackground },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Fonts.make({ size: 14 }), flex: 1, lineHeight: 20, color: Colors.textBlack },
  input: { width: 76 },
  amount: {
    ...Fonts.make({ weight: 'SemiBold', size: 15 }),
    lineHeight: 21,
    color: Colors.darkSlateBlue,
  },
});
