import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';
import { mapOf, ownValue, type TextMap, withValue } from '../../core/textMap';
import { FormField } from './FormField';
import {
  errorOf,
  type FieldConfig,
  type FieldValue,
  type FormConfig,
  readField,
  validate,
} from './fieldConfig';
import { useRefusals } from './scroll/wrongFields';

export { Types } from './fieldConfig';

export interface FormHandle<Values> {
  /**
   * What stands in the fields. With validation, every field that fails shows its message from then
   * on, and every other field loses its own; without, the messages stay as they are.
   */
  getValue(validating?: boolean): { readonly values: Values; readonly valid: boolean };
  /** Replaces every value; a field that isn't named becomes empty. */
  setValue(values: Partial<Values>, onDrawn?: () => void): void;
  /** Like `setValue`, and clears every message. */
  reset(values: Partial<Values>, onDrawn?: () => void): void;
  focus(key: keyof Values): void;
}

interface Props<Values> {
  readonly config: FormConfig<Values>;
  /** The values at the start. */
  readonly value?: Partial<Values>;
  /** Lays the fields out; without it they stand one below the other. */
  readonly template?: (fields: { readonly [Key in keyof Values]: ReactElement }) => ReactNode;
  readonly ref?: Ref<FormHandle<Values>>;
}

interface FormState {
  readonly values: TextMap<FieldValue>;
  readonly errors: TextMap<string>;
}

/**
 * Draws fields from their configurations, keeps what is typed and hands it back, tested. When to
 * test is the screen's choice: as a rule not before the first press of its button.
 */
export const Form = <Values extends object>({ config, value, template, ref }: Props<Values>) => {
  const configs: [string, FieldConfig][] = Object.entries(config);
  const [state, setState] = useState<FormState>(() => ({
    values: mapOf(Object.entries(value ?? {})),
    errors: {},
  }));
  // A screen may read the form in the very event that changed it, before the form is drawn again.
  const latest = useRef(state);
  const drawn = useRef(new Map<string, () => void>());
  const waiting = useRef<(() => void)[]>([]);

  const update = useCallback((change: Partial<FormState>) => {
    latest.current = { ...latest.current, ...change };
    setState(latest.current);
  }, []);
  const onChange = useCallback(
    (key: string, typed: FieldValue) =>
      update({ values: withValue(latest.current.values, key, typed) }),
    [update],
  );
  const onDraw = useCallback((key: string, focus: () => void) => {
    drawn.current.set(key, focus);
    return () => {
      drawn.current.delete(key);
    };
  }, []);

  const { refuse } = useRefusals();
  useEffect(() => {
    for (const onDrawn of waiting.current.splice(0)) onDrawn();
  });

  useImperativeHandle(ref, () => {
    const setValue = (values: Partial<Values>, onDrawn?: () => void) => {
      if (onDrawn) waiting.current.push(onDrawn);
      update({ values: mapOf(Object.entries(values)) });
    };
    return {
      getValue: (validating = true) => {
        // A field that the template leaves out is neither read nor tested.
        const fields = configs
          .filter(([key]) => drawn.current.has(key))
          .map(([key, field]) => ({ key, field, value: ownValue(latest.current.values, key) }));
        // The fields are those that the values name.
        const values = Object.fromEntries(
          fields.map(({ key, field, value }) => [key, readField(field, value)]),
        ) as Values;
        if (!validating) return { values, valid: true };
        const errors = fields.flatMap(({ key, field, value }) => {
          const error = validate(field, value);
          return error ? [[key, error] as const] : [];
        });
        update({ errors: mapOf(errors) });
        if (errors.length > 0) refuse();
        return { values, valid: errors.length === 0 };
      },
      setValue,
      reset: (values, onDrawn) => {
        update({ errors: {} });
        setValue(values, onDrawn);
      },
      focus: (key) => drawn.current.get(String(key))?.(),
    };
  });

  const fields = configs.map(([key, field]) => [
    key,
    <FormField
      config={field}
      error={errorOf(state.errors, key)}
      key={key}
      name={key}
      onChange={onChange}
      onDraw={onDraw}
      value={ownValue(state.values, key)}
    />,
  ]);
  return template ? (
    template(Object.fromEntries(fields))
  ) : (
    <View>{fields.map(([, field]) => field)}</View>
  );
};
