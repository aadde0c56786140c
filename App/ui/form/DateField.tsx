/*
 * Puts the date picker into the common field frame. The frame and the picker share one ref, which
 * lets the frame reach the control.
 */
import { useId, useRef } from 'react';
import type { View } from 'react-native';
import { DatePicker, type DatePickerProps } from '../sheets/DatePicker';
import { FieldFrame } from './FieldFrame';
import type { FieldProps, LabelSettings } from './fieldProps';

interface Props
  extends Omit<FieldProps<DatePickerProps['timeStamp']>, 'onChange'>,
    LabelSettings,
    Omit<DatePickerProps, 'timeStamp' | 'onDateChange' | 'label' | 'hasError' | 'ref'> {
  /**
   * Narrower than value: a picked date is a number, whatever else an unset value may be.
   */
  readonly onChange: (time: number) => void;
}

/** A date in a box. */
export const DateField = ({
  label = '',
  value,
  onChange,
  hasError = false,
  error,
  help,
  mandatory,
  ...settings
}: Props) => {
  const control = useRef<View>(null);
  // Joined to the picker's label: 'Closing Date' with the error 'Too early' becomes 'Closing Date
  // (Too early)'.
  const message = hasError ? error : undefined;
  return (
    <FieldFrame {...{ label, help, mandatory, hasError, error, control }} messageId={useId()}>
      <DatePicker
        {...settings}
        hasError={hasError}
        label={message ? `${label} (${message})` : label}
        onDateChange={onChange}
        ref={control}
        timeStamp={value}
      />
    </FieldFrame>
  );
};
