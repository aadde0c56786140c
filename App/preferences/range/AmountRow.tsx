/*
 * Draws a text box for a number beside a picker for its unit, and keeps no state of its own. An
 * edit of either part hands `onChange` a complete amount, with the other part copied from the
 * props, and the new value shows once the parent passes it back.
 */
import { StyleSheet, View } from 'react-native';
import { CustomSelect } from '../../ui/form/CustomSelect';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { type AmountEdit, RANGE_UNITS } from './rangeEdit';

interface Props {
  readonly label: string;
  readonly amount: AmountEdit;
  readonly error?: string;
  readonly isLocked: boolean;
  readonly onChange: (amount: AmountEdit) => void;
  /**
   * Called when a touch on the number box ends. The unit picker doesn't call it.
   */
  readonly onTouch: () => void;
}

/**
 * The title is the value too, because that is what an AmountEdit holds as its unit.
 */
const CHOICES = RANGE_UNITS.map(({ title }) => ({ value: title, label: title }));

/** One end of a range: a number and its unit. */
export const AmountRow = ({ label, amount, error, isLocked, onChange, onTouch }: Props) => (
  <View style={styles.row}>
    <View onTouchEnd={() => onTouch()} style={styles.number}>
      <CustomTextBox
        autoCorrect={false}
        editable={!isLocked}
        error={error}
        hasError={Boolean(error)}
        inputMode="decimal"
        label={label}
        onChange={(text) => onChange({ ...amount, text })}
        value={amount.text}
      />
    </View>
    <View style={styles.unit}>
      <CustomSelect
        choices={CHOICES}
        editable={!isLocked}
        label={`${label} unit`}
        onChange={(unit) => onChange({ ...amount, unit })}
        value={amount.unit}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  number: { flex: 1 },
  unit: { flex: 1 },
});
