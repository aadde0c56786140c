import { useCallback, useEffect, useRef, useState } from 'react';
import type { TextMap } from '../../core/textMap';

/**
 * What was typed into forms and neither sent nor given up, by form and account. It lives as long as
 * the process, and only the same account gets it back.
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

export const forgetDraft = (name?: string): void => {
  if (name !== undefined) drafts.delete(name);
};

/**
 * What is typed into a form, kept under the form's name until it is forgotten. Right after a sign-in
 * there is no name yet: it comes with the account, and what was typed meanwhile joins what was kept.
 */
export const useDraft = (currentName?: string) => {
  // The account may be gone by the time that its form leaves the screen.
  const [name, setName] = useState(currentName);
  const [typed, setTyped] = useState(() => draftOf(name));
  if (name === undefined && currentName !== undefined) {
    setName(currentName);
    setTyped({ ...draftOf(currentName), ...typed });
  }
  const kept = useRef({ name, typed });
  useEffect(() => {
    kept.current = { name, typed };
    // What was only read may have been forgotten since.
    if (typed !== NONE) keepDraft(name, typed);
  }, [name, typed]);
  /** Leaves alone what was typed since, when the form was closed and opened again. */
  const forget = useCallback(() => {
    if (draftOf(kept.current.name) === kept.current.typed) forgetDraft(kept.current.name);
  }, []);
  /** For what was refused after its form had closed. Here, too, what was typed since comes first. */
  const recover = useCallback(() => {
    const { name: ownName, typed: refused } = kept.current;
    if (draftOf(ownName) === NONE) keepDraft(ownName, refused);
  }, []);
  return [typed, setTyped, forget, recover] as const;
};
