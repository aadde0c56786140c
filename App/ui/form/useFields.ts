import { useState } from 'react';
import { mapOf, type TextMap } from '../../core/textMap';
import { withWritten, writeChange } from './choiceTexts';
import type { FieldProps } from './fieldProps';
import { type DraftRules, useDraft } from './useDraft';

type Texts<Values> = { readonly [Name in keyof Values]: string };

/** What is wrong, by field; a field that is left out is fine. */
export type Problems<Values> = { readonly [Name in keyof Values]?: string };

interface Rules<Values> extends DraftRules {
  readonly problemsOf: (values: Values) => Problems<Values>;
  /** The words by which a refusal of the server names a field; the message then stands there. */
  readonly subjects?: { readonly [Name in keyof Values]?: RegExp };
  /** The fields that stand in the form, if not all do: no other one can show a message. */
  readonly shown?: readonly (keyof Values)[];
  /** What the account signs in with: it isn't changed here, nor ever wrong, as nobody could mend it. */
  readonly locked?: keyof Values;
  /** The fields that hold several choices. Their drafts keep which of them were changed. */
  readonly lists?: readonly (keyof Values & string)[];
}

interface Field extends FieldProps<string> {
  readonly editable: boolean;
}

/** The texts of those names that have one. */
const textsOf = <Name extends string>(
  names: readonly Name[],
  textOf: (name: Name) => string | undefined,
): TextMap<string> =>
  mapOf(
    names.flatMap((name) => {
      const text = textOf(name);
      return text === undefined ? [] : [[name, text] as const];
    }),
  );

/**
 * The texts of a form that closes once it was saved. Messages come with the first attempt and
 * follow every change from then on. While the form is being saved its fields are locked, so that
 * nothing is typed that the save doesn't take along.
 */
export const useFields = <Values extends Texts<Values>>(
  stored: Values,
  { problemsOf, subjects, shown, locked, lists = [], ...rules }: Rules<Values>,
) => {
  const form = useDraft(rules);
  const { changes, isBusy, error: refusal } = form;
  /** The fields that must be right; none before the first attempt. */
  const [tested, setTested] = useState<readonly (keyof Values)[]>([]);
  const over = (now: Values, typed: TextMap<string> = changes): Values => ({
    ...now,
    ...typed,
    ...textsOf(lists, (name) => typed[name] && withWritten(now[name], typed[name])),
  });
  const values = over(stored);
  const problems = problemsOf(values);
  const names = (Object.keys(values) as (keyof Values)[]).filter((name) => name !== locked);
  const refused = (shown ?? names).find((name) => refusal && subjects?.[name]?.test(refusal));

  /**
   * A function brings what was looked up: it is given what stands in the fields by then, and leaves a
   * refusal to be read.
   */
  const change = (changed: Partial<Values> | ((now: Values) => Partial<Values>)) => {
    if (typeof changed !== 'function') form.setError(undefined);
    form.fill((typed) => {
      const now = over(stored, typed);
      const next = typeof changed === 'function' ? changed(now) : changed;
      const written = textsOf(lists, (name) => {
        const chosen: string | undefined = next[name];
        return chosen === undefined ? undefined : writeChange(now[name], chosen, typed[name]);
      });
      return { ...typed, ...next, ...written };
    });
  };
  const test = (needed = names): boolean => {
    setTested(needed);
    const isFine = needed.every((name) => problems[name] === undefined);
    if (!isFine) form.refuse();
    return isFine;
  };
  return {
    values,
    /** What the user has changed, made on what is stored by then. */
    over: (now: Values): Values => over(now),
    change,
    isBusy,
    isWaiting: form.isWaiting,
    hasFailed: form.hasFailed,
    /** A refusal stands in the form, at a field or not. */
    isRefused: refusal !== undefined,
    /** A refusal that names no field. */
    refusal: refused === undefined ? refusal : undefined,
    field: <Name extends keyof Values>(name: Name): Field => {
      const problem = tested.includes(name) ? problems[name] : undefined;
      const error = problem ?? (name === refused ? refusal : undefined);
      return {
        value: values[name],
        error,
        hasError: error !== undefined,
        editable: !isBusy && name !== locked,
        onChange: (text) => change({ [name]: text } as Partial<Values>),
      };
    },
    /** The fields that the user has changed. */
    typed: Object.keys(changes),
    /** For whoever gives up what was typed. */
    forget: form.forget,
    /** Says whether nothing is wrong, and from then on what is. */
    test,
    /** Sends the values if nothing is wrong with those that are needed, and says whether it did. */
    submit: (
      send: (values: Values) => Promise<unknown>,
      onSent?: () => void,
      needed?: (keyof Values)[],
    ): boolean => {
      if (!test(needed)) return false;
      void form.submit(() => send(values), onSent);
      return true;
    },
  };
};

export type FieldsState<Values extends Texts<Values>> = ReturnType<typeof useFields<Values>>;
