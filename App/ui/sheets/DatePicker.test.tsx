/*
 * Opens the date field, confirms without touching the picker, and compares what is stored with
 * what was shown. The mocked module has no `pickDate`, so the field falls back to its own sheet,
 * whose `DateInput` here only records its props.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import type { DateInputProps } from '../../platform/views/datePicker';
import { DatePicker } from './DatePicker';

/**
 * Jest lifts `jest.mock` above this line and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
let mockShown: DateInputProps | undefined;

/** Like the systems' own, it tells nothing until its user changes it. */
jest.mock('../../platform/views/datePicker', () => ({
  DateInput: (props: DateInputProps) => {
    mockShown = props;
    return null;
  },
}));
// Makes today 15 June 2026, so a `minDate` of 1 July raises the empty field's date and a `maxDate`
// of 1 June lowers it.
jest.useFakeTimers({ now: new Date('2026-06-15T10:00') });

test.each([
  ['the earliest day', { minDate: new Date('2026-07-01') }, '2026-07-01'],
  ['the latest day', { maxDate: new Date('2026-06-01') }, '2026-06-01'],
  [
    'today within both',
    { minDate: new Date('2026-06-01'), maxDate: new Date('2026-07-01') },
    '2026-06-15',
  ],
])('an untouched picker stores the day that it shows: %s', (_day, limits, stored) => {
  const onDateChange = jest.fn();
  render(<DatePicker {...limits} onDateChange={onDateChange} timeStamp="" />);
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByText('Confirm'));
  const [[time]] = onDateChange.mock.calls;
  expect(new Date(time).toISOString()).toContain(stored);
  expect(mockShown?.value.getTime()).toBe(time);
});

test('a picker that opens while somebody types puts the keyboard away', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  render(<DatePicker onDateChange={() => {}} timeStamp="" />);
  fireEvent.press(screen.getByRole('button'));
  expect(dismiss).toHaveBeenCalled();
});
