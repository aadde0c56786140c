import dayjs from 'dayjs';
import type { CSSProperties } from 'react';
import type { DateInputProps, DateMode } from './datePicker';

const DATE = 'YYYY-MM-DD';
const TIME = 'HH:mm';

/** The browser's field for each mode, and how it writes its values. */
const FIELDS = {
  date: { type: 'date', format: DATE },
  datetime: { type: 'datetime-local', format: `${DATE}T${TIME}` },
  time: { type: 'time', format: TIME },
} as const;

const STYLE: CSSProperties = {
  boxSizing: 'border-box',
  width: '100%',
  height: 48,
  padding: '0 12px',
  border: '1px solid #CBD5E1',
  borderRadius: 6,
  background: 'white',
  color: '#334155',
  font: '16px Inter',
};

export const pickDate = undefined;

/** What the field doesn't ask for, such as the time of a date, stays that of the old value. */
const whole = (text: string, mode: DateMode, old: Date): string => {
  if (mode === 'date') return `${text}T${dayjs(old).format('HH:mm:ss.SSS')}`;
  return mode === 'time' ? `${dayjs(old).format(DATE)}T${text}` : text;
};

export const DateInput = ({ value, mode, minDate, maxDate, onChange }: DateInputProps) => {
  const { type, format } = FIELDS[mode];
  const limit = (date?: Date) => (date && mode !== 'time' ? dayjs(date).format(format) : undefined);
  return (
    <input
      aria-label={mode === 'time' ? 'Select time' : 'Select date'}
      defaultValue={dayjs(value).format(format)}
      max={limit(maxDate)}
      min={limit(minDate)}
      onChange={({ target }) =>
        onChange(
          target.value && target.validity.valid
            ? dayjs(whole(target.value, mode, value)).toDate()
            : undefined,
        )
      }
      style={STYLE}
      type={type}
    />
  );
};
