import { useMemo, useState } from 'react';
import { useDraft } from './drafts';
import type { FieldProps } from './fieldProps';
import { useSubmit } from './useSubmit';

type Texts<Values> = { readonly [Name in keyof Values]: string };

/** What is wrong, by field; a field that is left out is fine. */
export type Problems<Values> = { readonly [Name in keyof Values]?: string };

interface Rules<Values> {
  readonly problemsOf: (values: Values) => Problems<Values>;
  /** The words by which a refusal of the server names a field; the message then stands there. */
  readonly subjects?: { readonly [Name in keyof Values]?: RegExp };
  /** The form and its account: what was typed is there again until it was sent. */
  readonly draft?: string;
}

interface Field extends FieldProps<string> {
  readonly editable: boolean;
}

/**
 * The texts of a form that closes once it was saved. Messages come with the first attempt and
 * follow every change from then on. While the form is being saved its fields are locked, so that
 * nothing is typed that the save doesn't take along.
 */
export const useFields = <Values extends Texts<Values>>(
  start: Values,
  { problemsOf, subjects, draft }: Rules<Values>,
) => {
  const [opened] = useState(start);
  const [typed, setTyped, forget] = useDraft(draft);
  const values = useMemo((): Values => ({ ...opened, ...typed }), [opened, typed]);
  const [isTested, setIsTested] = useState(false);
  const { isBusy, error: refusal, setError, refuse, submit } = useSubmit();
  const problems: Problems<Values> = isTested ? problemsOf(values) : {};
  const names = Object.keys(values) as (keyof Values)[];
  const refused = names.find((name) => refusal && subjects?.[name]?.test(refusal));

  /** A function is given what stands in the fields by then. */
  const change = (changed: Partial<Values> | ((now: Values) => Partial<Values>)) => {
    setError(undefined);
    setTyped((now) => ({
      ...now,
      ...(typeof changed === 'function' ? changed({ ...opened, ...now }) : changed),
    }));
  };
  const test = (): boolean => {
    setIsTested(true);
    const isFine = Object.values(problemsOf(values)).every((problem) => problem === undefined);
    if (!isFine) refuse();
    return isFine;
  };
  return {
    values,
    change,
    isBusy,
    /** A refusal that names no field. */
    refusal: refused === undefined ? refusal : undefined,
    field: <Name extends keyof Values>(name: Name): Field => {
      const error = problems[name] ?? (name === refused ? refusal : undefined);
      return {
        value: values[name],
        error,
        hasError: error !== undefined,
        editable: !isBusy,
        onChange: (text) => change({ [name]: text } as Partial<Values>),
      };
    },
    /** For whoever gives up what was typed. */
    forget,
    /** Says whether nothing is wrong, and from then on what is. */
    test,
    /** Sends the values if nothing is wrong with them, and says whether it did. */
    submit: (send: (values: Values) => Promise<unknown>, onSent?: () => void): boolean => {
      if (!test()) return false;
      const sendWhole = async () => {
        await send(values);
        forget();
      };
      void submit(sendWhole, onSent);
      return true;
    },
  };
};

export type FieldsState<Values extends Texts<Values>> = ReturnType<typeof useFields<Values>>;
