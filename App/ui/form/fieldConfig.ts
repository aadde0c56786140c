import type { ReactElement } from 'react';
import { ownValue, type TextMap } from '../../core/textMap';
import type {
  Choice,
  FieldProps,
  InputSettings,
  LabelSettings,
  TextFieldProps,
} from './fieldProps';

export const Types = { TEXT: 'TEXT', SELECT: 'SELECT', DATE: 'DATE' } as const;

/** A rule answers by itself, or with the result of the schema kit. */
type Verdict = boolean | { readonly isValid: () => boolean };

interface Settings<Value> {
  readonly label?: string;
  /** Marks the field as a required one; its rule is what requires it. */
  readonly mandatory?: boolean;
  /** A field without a rule is always valid. */
  readonly validation?: (value: Value) => Verdict;
  /** Says what is wrong when the rule fails. */
  readonly error?: string;
  /** Said of the field while it is empty; without it, only the rule decides. */
  readonly missing?: string;
  readonly disabled?: boolean;
}

export interface TextConfig extends Settings<string> {
  readonly type: typeof Types.TEXT;
  /** Settings of the input; they outweigh the form's own. */
  readonly attrs?: InputSettings;
  /** Draws the field in another way, such as in a box. */
  readonly render?: (field: TextFieldProps & LabelSettings) => ReactElement;
}

interface SelectConfig extends Settings<string> {
  readonly type: typeof Types.SELECT;
  readonly data?: readonly Choice[];
  readonly render?: (field: FieldProps<string> & LabelSettings) => ReactElement;
}

/** Epoch milliseconds, or the empty text for no date. */
export type DateValue = number | '';

interface DateConfig extends Settings<DateValue> {
  readonly type: typeof Types.DATE;
  readonly attrs?: { readonly minDate?: Date; readonly maxDate?: Date };
}

export type FieldConfig = TextConfig | SelectConfig | DateConfig;

/** The fields of a form, in the order in which they stand. */
export type FormConfig<Values> = {
  readonly [Key in keyof Values]: Values[Key] extends string
    ? TextConfig | SelectConfig
    : DateConfig;
};

export type FieldValue = string | number | undefined;

export const textOf = (value: FieldValue): string => (typeof value === 'string' ? value : '');

/** The first moment of 1970 counts as no date. */
export const dateOf = (value: FieldValue): DateValue =>
  typeof value === 'number' && value !== 0 ? value : '';

const test = (config: FieldConfig, value: FieldValue): Verdict =>
  (config.type === Types.DATE
    ? config.validation?.(dateOf(value))
    : config.validation?.(textOf(value))) ?? true;

export const readField = (config: FieldConfig, value: FieldValue): string | number =>
  config.type === Types.DATE ? dateOf(value) : textOf(value);

/** What is wrong with a value; the empty text when nothing is. */
export const validate = (config: FieldConfig, value: FieldValue): string => {
  if (config.missing && String(readField(config, value)).trim() === '') return config.missing;
  const verdict = test(config, value);
  const passes = typeof verdict === 'boolean' ? verdict : verdict.isValid();
  return passes ? '' : config.error || 'Field is invalid';
};

export const errorOf = (errors: TextMap<string>, key: string): string =>
  ownValue(errors, key) ?? '';
