/*
 * Exercises the form through its handle, the way a screen would: render it, type into fields found
 * by their labels, then read, replace or reset the values. The checks are about which fields show
 * a message after each step, since only a validating read and a reset change the messages. Each
 * test renders its own form.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import validator from '../../analytics/validator';
import { Form, type FormHandle, Types } from './AppForm';
import { CustomTextBox } from './CustomTextBox';
import type { FormConfig } from './fieldConfig';
import { optional, refinements } from './formRefinements';

jest.mock('@react-native-community/datetimepicker', () => 'DateTimePicker');

// The labels move on timers.
jest.useFakeTimers();

interface Report {
  readonly authority: string;
  readonly email: string;
  readonly closing: number | '';
}

const CONFIG: FormConfig<Report> = {
  authority: {
    type: Types.TEXT,
    label: 'Authority',
    validation: validator.Construct(validator.Required()),
    error: 'Authority must not be blank',
  },
  email: {
    type: Types.TEXT,
    label: 'Email',
    validation: optional(refinements.email),
    // Draws this field through its own render function instead of leaving the choice to the type.
    render: (field) => <CustomTextBox {...field} />,
  },
  closing: { type: Types.DATE, label: 'Closing Date' },
};

const open = (value: Partial<Report> = {}) => {
  const ref = createRef<FormHandle<Report>>();
  render(<Form config={CONFIG} ref={ref} value={value} />);
  const form = () => {
    if (!ref.current) throw new Error('No form');
    return ref.current;
  };
  const type = (label: string, text: string) =>
    fireEvent.changeText(screen.getByLabelText(label), text);
  // The validating read updates the form's state, so it runs inside act. The reading before it
  // gives result a first value, and changes nothing because it doesn't validate.
  const read = (validating?: boolean) => {
    let result = form().getValue(false);
    act(() => {
      result = form().getValue(validating);
    });
    return result;
  };
  return { form, type, read };
};

const BLANK = 'Authority must not be blank';
/**
 * The email field configures no error text, so this general one is expected for it.
 */
const INVALID = 'Field is invalid';

test('messages come with a reading that tests, and stay until the next one', () => {
  const { type, read } = open();
  type('Email', 'a@b');
  // A reading without validation reports valid: true even for 'a@b', because no rule is run.
  expect(read(false)).toEqual({
    values: { authority: '', email: 'a@b', closing: '' },
    valid: true,
  });
  expect(screen.queryByText(BLANK)).toBeNull();

  expect(read().valid).toBe(false);
  expect([screen.queryByText(BLANK), screen.queryByText(INVALID)]).not.toContain(null);

  type('Authority', 'Public Works');
  read(false);
  expect(screen.queryByText(BLANK)).not.toBeNull();
  // Still false because of the email, but the new errors replace the old ones as a whole, so
  // Authority loses its message.
  expect(read().valid).toBe(false);
  expect(screen.queryByText(BLANK)).toBeNull();

  type('Email', '');
  expect(read()).toEqual({
    values: { authority: 'Public Works', email: '', closing: '' },
    valid: true,
  });
});

test('a tap as soon as the form opens reads what was there', () => {
  const { read } = open({ authority: 'Public Works', closing: 1_700_000_000_000 });
  expect(read()).toEqual({
    values: { authority: 'Public Works', email: '', closing: 1_700_000_000_000 },
    valid: true,
  });
});

test('values are replaced as a whole; only a reset clears the messages', () => {
  const { form, type, read } = open({ authority: 'Public Works' });
  type('Email', 'a@b');
  read();
  // getByDisplayValue throws when 'Railways' isn't on the screen, so the callback also proves that
  // it runs after the drawing.
  const onDrawn = jest.fn(() => screen.getByDisplayValue('Railways'));
  // The current values are spread in because a field left unnamed would become empty.
  act(() => form().setValue({ ...form().getValue(false).values, authority: 'Railways' }, onDrawn));
  expect(onDrawn).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(INVALID)).not.toBeNull();
  act(() => form().reset({}));
  expect(screen.queryByText(INVALID)).toBeNull();
  expect(screen.getByLabelText('Authority').props.value).toBe('');
});

test('a field that the template leaves out is neither read nor tested', () => {
  const ref = createRef<FormHandle<Report>>();
  // Authority is required and blank, yet the form is valid, since only drawn fields count.
  render(<Form config={CONFIG} ref={ref} template={({ email }) => email} />);
  act(() => expect(ref.current?.getValue()).toEqual({ values: { email: '' }, valid: true }));
});
