import { StyleSheet, TextInput, View } from 'react-native';
import type { TenderMode } from '../../search/tenderModes';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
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
  readonly onFocus: () => void;
}

/** More digits than a number can hold exactly. */
const MOST_DIGITS = 15;

/** One end of a range, in whole units of money. */
export const AmountField = (props: Props) => {
  const { label, sign, text, tenderMode, hasError, onChange, onFocus } = props;
  const badge = amountBadge(text, tenderMode);
  return (
    <View style={styles.field}>
      <Text aria-hidden style={styles.label}>
        {label}
      </Text>
      <View style={[styles.box, hasError && styles.wrong]}>
        <View style={styles.prefix}>
          <Text style={styles.sign}>{sign}</Text>
        </View>
        <TextInput
          aria-label={label}
          autoCapitalize="none"
          autoCorrect={false}
          clearButtonMode="while-editing"
          enterKeyHint="done"
          inputMode="numeric"
          maxLength={MOST_DIGITS}
          onChangeText={(typed) => onChange(cleanAmount(typed))}
          onFocus={onFocus}
          placeholder="Select Amount"
          placeholderTextColor={Colors.subText}
          style={styles.input}
          value={text}
        />
        {badge ? <Text style={styles.badge}>{badge}</Text> : null}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  field: { gap: 6, marginBottom: 4 },
  label: { ...Fonts.make({ weight: 'Medium', size: 14 }), color: Colors.subText },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.formBorderColorGrey,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  wrong: { borderColor: Colors.secondaryRed },
  prefix: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    minWidth: 44,
    paddingHorizontal: 12,
    backgroundColor: '#F1F5F9',
  },
  sign: {
    ...Fonts.make({ weight: 'Medium', size: 14 }),
    color: Colors.textBlack,
    textAlign: 'center',
  },
  input: {
    ...Fonts.make({ size: 16 }),
    flex: 1,
    minWidth: 0,
    minHeight: Metrics.touchTarget,
    paddingHorizontal: 12,
    color: Colors.textBlack,
    // The caret shows the focus: the field has it as long as somebody types.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  badge: {
    ...Fonts.make({ weight: 'SemiBold', size: 12 }),
    overflow: 'hidden',
    marginRight: 8,
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderRadius: 6,
    color: Colors.textBlack,
    backgroundColor: '#F1F5F9',
  },
});
