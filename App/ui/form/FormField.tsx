import { memo, useCallback, useLayoutEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { CustomSelect } from './CustomSelect';
import { CustomTextBox } from './CustomTextBox';
import { DateField } from './DateField';
import { dateOf, type FieldConfig, type FieldValue, Types, textOf } from './fieldConfig';

interface Props {
  readonly name: string;
  readonly config: FieldConfig;
  readonly value: FieldValue;
  readonly error: string;
  readonly onChange: (name: string, value: FieldValue) => void;
  /** Told when the field comes to the screen, with how to focus it; the answer takes it back. */
  readonly onDraw: (name: string, focus: () => void) => () => void;
}

/** One field of a form. A key press draws only the field that it was typed into. */
export const FormField = memo(({ name, config, value, error, onChange, onDraw }: Props) => {
  const input = useRef<TextInput>(null);
  useLayoutEffect(() => onDraw(name, () => input.current?.focus()), [name, onDraw]);
  const change = useCallback((changed: FieldValue) => onChange(name, changed), [name, onChange]);
  const { label, mandatory, disabled = false } = config;
  const common = { label, mandatory, error, hasError: error !== '', onChange: change };

  if (config.type === Types.TEXT) {
    const field = {
      ...common,
      editable: !disabled,
      ...config.attrs,
      ref: input,
      value: textOf(value),
    };
    return config.render ? config.render(field) : <CustomTextBox autoCorrect={false} {...field} />;
  }
  if (config.type === Types.SELECT) {
    const field = { ...common, editable: !disabled, value: textOf(value) };
    return config.render ? (
      config.render(field)
    ) : (
      <CustomSelect {...field} choices={config.data ?? []} />
    );
  }
  return <DateField {...common} {...config.attrs} value={dateOf(value)} />;
});
