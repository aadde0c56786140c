import { isRecord, mapOf, type TextMap } from '../core/textMap';

type TypeName = 'Required' | 'Number' | 'Any' | 'String' | 'Boolean' | 'Date' | 'URL';
type DefaultValue = string | number | boolean | Date | null | undefined;

interface Options {
  /** The only texts that String accepts. */
  readonly enums?: readonly string[];
  /** Stands in for an empty value; a function is asked at every test. */
  readonly default?: DefaultValue | (() => DefaultValue);
  /** Date then gives the text: ISO 8601 in UTC, the one form in use. */
  readonly format?: 'YYYY-MM-DDTHH:mm:ss.sssZ';
}

/** What a value must be: of each type, in this order. */
export interface Descriptor {
  readonly types: readonly TypeName[];
  readonly options: Options;
}

/** The result of a test. */
export interface ValidationHelpers<Value = unknown, Errors = unknown> {
  readonly isValid: () => boolean;
  readonly hasErrors: () => boolean;
  readonly getValue: () => Value;
  /** Nothing for a valid value. */
  readonly getErrors: () => Errors | null;
}

/** The types that a value failed. */
type ValueErrors = TextMap<true>;

export type Rule = (value?: unknown) => ValidationHelpers;
export type ObjectRule = (
  values?: TextMap<unknown> | null,
) => ValidationHelpers<TextMap<unknown>, TextMap<ValueErrors>>;

const DIGITS = /^\d+$/;
/** The scheme may be left out, as people write addresses. */
const WEB_ADDRESS =
  /^(?:https?:\/\/(?:www\.)?)?[a-z0-9]+(?:[-.][a-z0-9]+)*\.[a-z]{2,5}(?::[0-9]{1,5})?(?:\/.*)?$/;

const isEmpty = (value: unknown): boolean =>
  value === undefined ||
  value === null ||
  value === '' ||
  (Array.isArray(value) && value.length === 0);

const readDate = (value: unknown): Date =>
  new Date(value instanceof Date || typeof value === 'string' ? value : Number(value));

const RULES: { readonly [Type in TypeName]: (value: unknown, options: Options) => boolean } = {
  Required: (value) => !isEmpty(value),
  Number: (value) => DIGITS.test(String(value)),
  Any: () => true,
  String: (value, { enums = [] }) =>
    typeof value === 'string' &&
    !DIGITS.test(value) &&
    (enums.length === 0 || enums.includes(value)),
  Boolean: (value) => typeof value === 'boolean',
  Date: (value) => readDate(value).getTime() > 0,
  URL: (value) => WEB_ADDRESS.test(String(value)),
};

const ValidationHelpers = <Value, Errors = null>(
  value: Value,
  errors: Errors | null = null,
  hasErrors = false,
): ValidationHelpers<Value, Errors> => ({
  isValid: () => !hasErrors,
  hasErrors: () => hasErrors,
  getValue: () => value,
  getErrors: () => (hasErrors ? errors : null),
});

const test = (given: unknown, { types, options }: Descriptor) => {
  const { default: fallback, format } = options;
  let value = given;
  if (isEmpty(given) && 'default' in options) {
    value = typeof fallback === 'function' ? fallback() : fallback;
  }
  const mayBeEmpty = !types.includes('Required');
  const failed: TypeName[] = [];
  for (const type of types) {
    const passes = RULES[type](value, options);
    if (!passes && !(mayBeEmpty && isEmpty(value))) failed.push(type);
    if (passes && type === 'Date' && format) value = readDate(value).toISOString();
  }
  const errors: ValueErrors = mapOf(failed.map((type) => [type, true] as const));
  return ValidationHelpers(value, errors, failed.length > 0);
};

const descriptor = ({ types = [], options = {} }: Partial<Descriptor> = {}): Descriptor => ({
  types,
  options,
});

/** A rule for one value. */
const Construct = (given?: Partial<Descriptor>): Rule => {
  const complete = descriptor(given);
  return (value) => test(value, complete);
};

const explain = (error: unknown): string =>
  JSON.stringify(error instanceof Error ? error.message : error);

/** A rule for a map of values. What the schema doesn't name is left out of the result. */
const Schema = (schema: TextMap<Descriptor>): ObjectRule => {
  const keys = Object.entries(schema).filter(([, { types }]) => types.length > 0);
  return (values) => {
    if (!isRecord(values) || Object.keys(values).length === 0) return ValidationHelpers({});
    const results = keys.map(([key, expected]) => {
      try {
        return [key, test(Object.hasOwn(values, key) ? values[key] : undefined, expected)] as const;
      } catch (error) {
        throw new Error(`Error(${key}): ${explain(error)}`, { cause: error });
      }
    });
    const errors = results.flatMap(([key, result]) => {
      const failed = result.getErrors();
      return failed ? [[key, failed] as const] : [];
    });
    const value = mapOf(results.map(([key, result]) => [key, result.getValue()] as const));
    return ValidationHelpers(value, mapOf(errors), errors.length > 0);
  };
};

/** Types nest: `String(Required())` must be there and be a text. */
const typed =
  (type: TypeName) =>
  (inner?: Partial<Descriptor>): Descriptor => {
    const { types, options } = descriptor(inner);
    return { types: [...types, type], options };
  };

/** Describes values, and tests them against the description. */
export default {
  Construct,
  Schema,
  ValidationHelpers,
  Required: typed('Required'),
  Number: typed('Number'),
  Any: typed('Any'),
  String: typed('String'),
  Boolean: typed('Boolean'),
  Date: typed('Date'),
  URL: typed('URL'),
};
