import { useEffect, useState } from 'react';
import { isEmptyRecord, type TextMap } from '../../core/textMap';

/**
 * What was typed into forms that an end of the session closed, by form and account. It lives as
 * long as the process, and only the same account gets it back.
 */
const drafts = new Map<string, TextMap<string>>();

const NONE: TextMap<string> = {};

/** Nothing is kept for an account that isn't known yet: it may be anybody's. */
export const draftName = (form: string, accountId?: string): string | undefined =>
  accountId && `${form} of ${accountId}`;

export const draftOf = (name?: string): TextMap<string> =>
  (name !== undefined && drafts.get(name)) || NONE;

export const keepDraft = (name: string | undefined, values: TextMap<string>): void => {
  if (name !== undefined) drafts.set(name, values);
};

/** For whoever closes a form on purpose, saved or not. */
export const forgetDrafts = (): void => drafts.clear();

/**
 * What is typed into a form, kept under the form's name. Right after a sign-in there is no name yet:
 * it comes with the account, which then gets what was typed meanwhile.
 */
export const useDraft = (currentName?: string) => {
  // The account may be gone by the time that its form leaves the screen.
  const [name, setName] = useState(currentName);
  const [typed, setTyped] = useState(() => draftOf(name));
  if (name === undefined && currentName !== undefined) {
    setName(currentName);
    if (isEmptyRecord(typed)) setTyped(draftOf(currentName));
  }
  useEffect(() => {
    // What was only read may have been forgotten since.
    if (typed !== NONE) keepDraft(name, typed);
  }, [name, typed]);
  return [typed, setTyped] as const;
};
