import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import type { TenderMode } from '../../tenders/tenderModes';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { Text } from '../../ui/text/Text';
import { amountBadge, cleanAmount, isTooLong, restBehindCaret } from './amountRange';

interface Props {
  readonly label: string;
  /** Of the currency. */
  readonly sign: string;
  readonly text: string;
  readonly tenderMode: TenderMode;
  readonly hasError: boolean;
  readonly onChange: (text: string) => void;
}

/**
 * Takes out of a field what is no part of an amount. Where nothing else was typed, the caret would jump
 * behind the text that comes back, so that stands as typed for a moment, until the caret is set with it.
 */
const useCleanText = (text: string, onChange: (text: string) => void) => {
  const [edit, setEdit] = useState<{ readonly typed: string; readonly rest: number }>();
  const [caret, setCaret] = useState<number>();
  useEffect(() => {
    setEdit(undefined);
    setCaret(edit && text.length - edit.rest);
  }, [edit, text]);
  return {
    value: edit?.typed ?? text,
    selection: caret === undefined ? undefined : { start: caret, end: caret },
    onChange: (typed: string) => {
      const amount = cleanAmount(typed);
      if (amount !== text && !isTooLong(amount)) onChange(amount);
      else if (typed !== text) setEdit({ typed, rest: restBehindCaret(text, typed) });
    },
  };
};

/** One end of a range, in whole units of money. */
export const AmountField = ({ sign, text, tenderMode, onChange, ...field }: Props) => {
  const badge = amountBadge(text, tenderMode);
  const clean = useCleanText(text, onChange);
  return (
    <CustomTextBox
      {...field}
      {...clean}
      autoCapitalize="none"
      autoCorrect={false}
      clearButtonMode="while-editing"
      enterKeyHint="done"
      hasTextFieldBottomPadding={false}
      inputMode="numeric"
      lead={<Text style={styles.sign}>{sign}</Text>}
      placeholder="Select Amount"
      tail={badge ? <Text style={styles.badge}>{badge}</Text> : undefined}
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
