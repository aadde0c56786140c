/*
 * Asks for a date in a modal and hands it over only on Confirm. Changes in the `DateInput` stay in
 * the state of `Question` until then, so Cancel, the back key and a tap beside the sheet leave the
 * owner's value as it was.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateInput, type DateInputProps } from '../../platform/views/datePicker';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Button } from '../buttons/Button';
import { Text } from '../text/Text';
import { Modal } from './Modal';

/**
 * `onChange` is left out because `Question` supplies its own.
 */
interface QuestionProps extends Omit<DateInputProps, 'onChange'> {
  readonly onConfirm: (date: Date) => void;
  readonly onCancel: () => void;
}

interface Props extends QuestionProps {
  readonly visible: boolean;
}

/**
 * Looked up by `mode`, so a new mode needs a title here.
 */
const TITLES = { date: 'Select date', datetime: 'Select date', time: 'Select time' };

const Question = ({ onConfirm, onCancel, ...question }: QuestionProps) => {
  // Starts with the date that is shown, so Confirm works before any change. A later `value`
  // doesn't replace it while this stays mounted. When the input reports no date, Confirm is
  // disabled and the input gets the original value again.
  const [date, setDate] = useState<Date | undefined>(question.value);
  return (
    <View style={styles.sheet}>
      <Text role="heading" style={styles.title}>
        {TITLES[question.mode]}
      </Text>
      <DateInput {...question} onChange={setDate} value={date ?? question.value} />
      <View style={styles.buttons}>
        <Button isOutlined onPress={onCancel} style={styles.button} text="Cancel" />
        <Button
          isDisabled={!date}
          onPress={() => date && onConfirm(date)}
          style={styles.button}
          text="Confirm"
        />
      </View>
    </View>
  );
};

/** Asks for a date where the system has no dialog for it. */
export const DatePickerSheet = ({ visible, ...question }: Props) => (
  <Modal
    applyAppGradient={false}
    height="auto"
    label={TITLES[question.mode]}
    onBackButtonPress={question.onCancel}
    onBackdropPress={question.onCancel}
    visible={visible}
  >
    <Question {...question} />
  </Modal>
);

const styles = StyleSheet.create({
  sheet: {
    gap: Metrics.doubleBaseMargin,
    padding: Metrics.doubleBasePadding,
    backgroundColor: Colors.white,
  },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 18 }), color: Colors.darkSlateBlue },
  buttons: { flexDirection: 'row', gap: Metrics.baseMargin },
  button: { flex: 1 },
});
