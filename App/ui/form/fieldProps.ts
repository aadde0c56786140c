import type { Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

/** What a field is given, by a form or by a screen that keeps the value itself. */
export interface FieldProps<Value> {
  readonly label?: string;
  readonly value: Value;
  readonly onChange: (value: Value) => void;
  readonly hasError?: boolean;
  /** Shown while the field is in error. */
  readonly error?: string;
}

/** The settings of a text input that a field hands on as they are. */
type InputSettings = Omit<
  TextInputProps,
  'value' | 'defaultValue' | 'onChange' | 'style' | 'aria-label' | 'children'
>;

export interface TextFieldProps extends FieldProps<string>, InputSettings {
  readonly ref?: Ref<TextInput>;
}

/** What all fields take besides. */
export interface LabelSettings {
  /** Puts a red asterisk before the label. */
  readonly mandatory?: boolean;
  readonly help?: string;
}

export interface SelectChoice {
  readonly value: string;
  readonly label: string;
}
