/*
 * Checks the select through the platform menu laid over it, by sending the menu's own select event
 * with a position. A small form holds the value, so each pick is drawn before the next one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { CustomSelect } from './CustomSelect';

/**
 * 'Email' becomes { value: 'EMAIL', label: 'Email' }, so a mix-up of value and label would show.
 */
const CHOICES = ['Email', 'SMS'].map((label) => ({ value: label.toUpperCase(), label }));

interface FormProps {
  readonly canBeEmpty?: boolean;
  readonly onChange: (value: string) => void;
}

const Form = ({ canBeEmpty, onChange }: FormProps) => {
  const [value, setValue] = useState('');
  return (
    <CustomSelect
      canBeEmpty={canBeEmpty}
      choices={CHOICES}
      label="Medium"
      onChange={(chosen) => {
        onChange(chosen);
        setValue(chosen);
      }}
      placeholder="Select medium"
      value={value}
    />
  );
};

interface MenuProps {
  readonly items: readonly { readonly label: string }[];
}

const open = (settings: Omit<FormProps, 'onChange'> = {}) => {
  const onChange = jest.fn();
  render(<Form {...settings} onChange={onChange} />);
  // Looked up anew at each call, because the label and the items change with the value.
  const menu = () => screen.getByLabelText(/^Medium: /);
  return {
    onChange,
    menu,
    entries: () => (menu().props as MenuProps).items.map(({ label }) => label),
    /** Android tells of every press, also on the entry that is chosen. */
    pick: (position: number) => fireEvent(menu(), 'select', { nativeEvent: { position } }),
  };
};

test('offers the choices alone, and counts the first of them where none was made', () => {
  const { entries, menu, pick, onChange } = open();
  expect(entries()).toEqual(['Email', 'SMS']);
  expect(menu()).toHaveProp('accessibilityLabel', 'Medium: Select medium');
  pick(0);
  pick(0);
  pick(1);
  // Three picks give two calls: the second pick(0) finds 'EMAIL' already chosen and is dropped.
  expect(onChange.mock.calls).toEqual([['EMAIL'], ['SMS']]);
  expect(menu()).toHaveProp('accessibilityLabel', 'Medium: SMS');
});

test('lets somebody take back what the form can do without', () => {
  const { pick, onChange } = open({ canBeEmpty: true });
  // The empty entry comes first here, so position 1 is Email and position 0 is ''.
  pick(1);
  pick(0);
  expect(onChange.mock.calls).toEqual([['EMAIL'], ['']]);
  // The visible text is aria-hidden, so the query has to include hidden elements.
  expect(screen.getByText('Select medium', { includeHiddenElements: true })).toBeTruthy();
});
