import { useId } from 'react';
import { DatePicker, type DatePickerProps } from '../sheets/DatePicker';
import { FieldFrame } from './FieldFrame';
import type { DateValue } from './fieldConfig';
import type { FieldProps, LabelSettings } from './fieldProps';

interface Props
  extends Omit<FieldProps<DateValue>, 'onChange'>,
    LabelSettings,
    Omit<DatePickerProps, 'timeStamp' | 'onDateChange' | 'label' | 'hasError'> {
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
  const message = hasError ? error : undefined;
  return (
    <FieldFrame {...{ label, help, mandatory, hasError, error }} messageId={useId()}>
      <DatePicker
        {...settings}
        hasError={hasError}
        label={message ? `${label} (${message})` : label}
        onDateChange={onChange}
        timeStamp={value}
      />
    </FieldFrame>
  );
};
