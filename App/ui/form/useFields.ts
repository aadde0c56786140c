import { useRef, useState } from 'react';
import type { FieldProps } from './fieldProps';
import { type DraftRules, useDraft } from './useDraft';
import { useSubmit } from './useSubmit';

type Texts<Values> = { readonly [Name in keyof Values]: string };

/** What is wrong, by field; a field that is left out is fine. */
export type Problems<Values> = { readonly [Name in keyof Values]?: string };

interface Rules<Values> extends Pick<DraftRules, 'isNew' | 'about'> {
  readonly problemsOf: (values: Values) => Problems<Values>;
  /** The words by which a refusal of the server names a field; the message then stands there. */
  readonly subjects?: { readonly [Name in keyof Values]?: RegExp };
  /** The form and its account: what was typed is there again until it was sent. */
  readonly draft?: string;
  /** Said to who has closed the form before it was sent. */
  readonly thanks?: string;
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
  stored: Values,
  { problemsOf, subjects, draft: draftName, thanks, ...rules }: Rules<Values>,
) => {
  const draft = useDraft(draftName, { ...rules, fields: Object.keys(stored) });
  /** The fields that must be right; none before the first attempt. */
  const [tested, setTested] = useState<readonly (keyof Values)[]>([]);
  const { isBusy, error: refusal, hasFailed, setError, refuse, submit } = useSubmit({ thanks });
  const [sent, setSent] = useState<Values>();
  const answer = useRef<Promise<unknown>>(undefined);
  // From the press until it has closed, a form stays as it was sent.
  const values: Values = isBusy && sent ? sent : { ...stored, ...draft.changes };
  const problems = problemsOf(values);
  const names = Object.keys(values) as (keyof Values)[];
  const refused = names.find((name) => refusal && subjects?.[name]?.test(refusal));

  /** A function is given what stands in the fields by then. */
  const change = (changed: Partial<Values> | ((now: Values) => Partial<Values>)) => {
    if (answer.current) {
      // What is looked up for it comes too late, unless it is refused.
      answer.current.catch(() => change(changed));
      return;
    }
    setError(undefined);
    draft.type((now) => ({
      ...now,
      ...(typeof changed === 'function' ? changed({ ...values, ...now }) : changed),
    }));
  };
  const test = (needed = names): boolean => {
    setTested(needed);
    const isFine = needed.every((name) => problems[name] === undefined);
    if (!isFine) refuse();
    return isFine;
  };
  return {
    values,
    change,
    isBusy,
    hasFailed,
    /** A refusal that names no field. */
    refusal: refused === undefined ? refusal : undefined,
    field: <Name extends keyof Values>(name: Name): Field => {
      const problem = tested.includes(name) ? problems[name] : undefined;
      const error = problem ?? (name === refused ? refusal : undefined);
      return {
        value: values[name],
        error,
        hasError: error !== undefined,
        editable: !isBusy,
        onChange: (text) => change({ [name]: text } as Partial<Values>),
      };
    },
    /** The fields that the user has changed. */
    typed: Object.keys(draft.typed),
    /** For whoever gives up what was typed. */
    forget: draft.forget,
    leave: draft.leave,
    /** Says whether nothing is wrong, and from then on what is. */
    test,
    /** Sends the values if nothing is wrong with those that are needed, and says whether it did. */
    submit: (
      send: (values: Values) => Promise<unknown>,
      onSent?: () => void,
      needed?: (keyof Values)[],
    ): boolean => {
      if (!test(needed)) return false;
      setSent(values);
      void submit(async () => {
        answer.current = draft.send(() => send(values));
        try {
          await answer.current;
        } catch (reason) {
          answer.current = undefined;
          throw reason;
        }
      }, onSent);
      return true;
    },
  };
};

export type FieldsState<Values extends Texts<Values>> = ReturnType<typeof useFields<Values>>;
