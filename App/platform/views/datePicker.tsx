/*
 * Asks for a date or time in two ways: `pickDate` opens Android's dialogs and resolves with the
 * answer, while `DateInput` renders a picker in place and reports each change. On iOS `pickDate`
 * is undefined, so a caller has to check for it first.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { isIos } from '../device/deviceInfo';

export type DateMode = 'date' | 'datetime' | 'time';

interface DateQuestion {
  readonly value: Date;
  readonly mode: DateMode;
  readonly minDate?: Date;
  readonly maxDate?: Date;
}

export interface DateInputProps extends DateQuestion {
  /** Nothing is chosen while the field holds no whole date within its limits. */
  readonly onChange: (date: Date | undefined) => void;
}

/**
 * Turns the dialog's callbacks into one promise. Dismissing it resolves with undefined rather than
 * rejecting, so callers need no catch for it.
 */
const ask = (mode: 'date' | 'time', { value, minDate, maxDate }: DateQuestion) =>
  new Promise<Date | undefined>((resolve) => {
    DateTimePickerAndroid.open({
      mode,
      value,
      minimumDate: minDate,
      maximumDate: maxDate,
      positiveButton: { label: 'Confirm' },
      negativeButton: { label: 'Cancel' },
      onValueChange: (_, date) => resolve(date),
      onDismiss: () => resolve(undefined),
    });
  });

const askInDialogs = async (question: DateQuestion): Promise<Date | undefined> => {
  if (question.mode !== 'datetime') return ask(question.mode, question);
  const value = await ask('date', question);
  // The time dialog starts from the day just picked: 5 May, then 14:30, gives 5 May 14:30.
  // Dismissing either dialog gives undefined, and after the first no time is asked for.
  return value && ask('time', { ...question, value });
};

/** Android picks a date in dialogs of its own. Where there are none, `DateInput` is shown. */
export const pickDate: ((question: DateQuestion) => Promise<Date | undefined>) | undefined = isIos()
  ? undefined
  : askInDialogs;

export const DateInput = ({ value, mode, minDate, maxDate, onChange }: DateInputProps) => (
  <DateTimePicker
    display={mode === 'time' ? 'spinner' : 'inline'}
    maximumDate={maxDate}
    minimumDate={minDate}
    mode={mode}
    onValueChange={(_, date) => onChange(date)}
    themeVariant="light"
    value={value}
  />
);
