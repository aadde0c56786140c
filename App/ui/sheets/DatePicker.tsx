import { type Ref, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { formateDate } from '../../core/CommonUtils';
import { DATEPICKER_TYPE } from '../../core/Enums';
import { type DateMode, pickDate } from '../../platform/views/datePicker';
import { BOX_PADDING, boxStyle, formStylesheet } from '../form/formStylesheet';
import { Icon } from '../Icon';
import { Text } from '../text/Text';
import { DatePickerSheet } from './DatePickerSheet';

export interface DatePickerProps {
  /** In milliseconds since 1970; the empty text while there is no date. */
  readonly timeStamp: number | typeof DATEPICKER_TYPE.EMPTY_DATE;
  readonly onDateChange: (timeStamp: number) => void;
  readonly mode?: DateMode;
  readonly format?: string;
  /** Stands in the field while there is no date. */
  readonly placeholder?: string;
  readonly minDate?: Date;
  readonly maxDate?: Date;
  /** Names the field for screen readers. */
  readonly label?: string;
  readonly editable?: boolean;
  readonly hasError?: boolean;
  readonly ref?: Ref<View>;
}

/** A picker shows the nearest date within its limits, but tells only what its user changes. */
const fitted = (time: number, minDate?: Date, maxDate?: Date): Date => {
  const latest = Math.min(time, maxDate?.getTime() ?? time);
  return new Date(Math.max(latest, minDate?.getTime() ?? latest));
};

/** A date field, which opens the system's picker. */
export const DatePicker = ({
  timeStamp,
  onDateChange,
  mode = 'date',
  format,
  placeholder = 'Enter date',
  minDate,
  maxDate,
  label = 'Date',
  editable: isEditable = true,
  hasError,
  ref,
}: DatePickerProps) => {
  const [isShown, setIsShown] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const isEmpty = timeStamp === DATEPICKER_TYPE.EMPTY_DATE;
  const text = isEmpty ? placeholder : formateDate(timeStamp, format);
  const value = fitted(isEmpty ? Date.now() : timeStamp, minDate, maxDate);
  const question = { value, mode, minDate, maxDate };

  const open = async () => {
    // It would lie over the picker.
    Keyboard.dismiss();
    if (!pickDate) return setIsShown(true);
    const date = await pickDate(question);
    if (date) onDateChange(date.getTime());
  };
  const confirm = (date: Date) => {
    setIsShown(false);
    onDateChange(date.getTime());
  };

  return (
    <>
      <Pressable
        aria-label={`${label}: ${text}`}
        disabled={!isEditable}
        onBlur={() => setIsFocused(false)}
        onFocus={() => setIsFocused(true)}
        onPress={() => void open()}
        ref={ref}
        role="button"
        style={[boxStyle({ hasError, isEditable, isFocused }), styles.box]}
      >
        <Text style={[formStylesheet.text, styles.text, isEmpty && formStylesheet.placeholder]}>
          {text}
        </Text>
        <View style={[formStylesheet.end, styles.icon]}>
          <Icon name={mode === 'time' ? 'Clock' : 'NewCalendarDateIcon'} width={20} />
        </View>
      </Pressable>
      <DatePickerSheet
        {...question}
        onCancel={() => setIsShown(false)}
        onConfirm={confirm}
        visible={isShown}
      />
    </>
  );
};

const styles = StyleSheet.create({
  // The icon has a ground of its own, which would hide a part of the browser's focus frame.
  box: { overflow: 'hidden', outlineStyle: 'solid', outlineWidth: 0 },
  text: { flex: 1, marginHorizontal: BOX_PADDING },
  icon: { alignItems: 'center' },
});
