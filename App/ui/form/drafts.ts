import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { isEmptyRecord, mapOf, type TextMap, withoutKeys } from '../../core/textMap';
import { useIsLeaving } from '../../platform/layers/modalLayer';
import { useAfterTwin } from '../useAfterTwin';
import { createUnanswered } from './unanswered';
import { useReadableState } from './useReadableState';

type Texts = TextMap<string>;

/**
 * What was typed into forms and neither sent nor given up, by form and account. It lives as long as
 * the process, and only the same account gets it back.
 */
const drafts = new Map<string, Texts>();
/** New things that were refused after their forms had closed. Each waits for an empty form. */
const refused = new Map<string, Texts[]>();
const unanswered = createUnanswered<Texts>();

interface OpenForm {
  name?: string;
  /** The same form has been sent from another screen. */
  isOvertaken: boolean;
}
const openForms = new Set<OpenForm>();

const NONE: Texts = {};

/** Nothing is kept for an account that isn't known yet: it may be anybody's. */
export const draftName = (form: string, accountId?: number | string): string | undefined =>
  accountId ? `${form} of ${accountId}` : undefined;

const draftOf = (name?: string): Texts => (name !== undefined && drafts.get(name)) || NONE;

const keepDraft = (name: string | undefined, texts: Texts): void => {
  if (name !== undefined && !isEmptyRecord(texts)) drafts.set(name, texts);
};

export const forgetDraft = (name?: string): void => {
  if (name !== undefined) drafts.delete(name);
};

/** For what saves something without a form that has a draft. */
export const whileSent = unanswered.during;

/** The last text for each field, of all that is on its way. */
export const sentAbout = (subject?: string): Texts =>
  mapOf(unanswered.about(subject).flatMap((texts) => Object.entries(texts)));

export interface DraftRules {
  /** It tells the server of something new: opened again while that is on its way, it starts anew. */
  readonly isNew?: boolean;
  /** What it saves, if other forms save that too, under the same names. */
  readonly about?: string;
  /** Those of them that it has; else all. */
  readonly fields?: readonly string[];
}

const textsToOpenWith = (name: string | undefined, { about = name, fields }: DraftRules): Texts => {
  const sent = Object.entries(sentAbout(about)).filter(
    ([field]) => fields?.includes(field) ?? true,
  );
  return sent.length > 0 ? { ...mapOf(sent), ...draftOf(name) } : draftOf(name);
};

/**
 * What is typed into a form, kept under the form's name until it is sent or forgotten. The form opens
 * with that, and with what is still on its way. Right after a sign-in there is no name yet: it comes
 * with the account, and what was typed meanwhile joins what was kept.
 */
export const useDraft = (currentName?: string, rules: DraftRules = {}) => {
  const {
    value: typed,
    read,
    change,
  } = useReadableState(() => textsToOpenWith(currentName, rules));
  // The account may be gone by the time that its form leaves the screen.
  const [name, setName] = useState(currentName);
  if (name === undefined && currentName !== undefined) setName(currentName);
  const form = useRef<OpenForm>({ name, isOvertaken: false }).current;
  const isLeaving = useIsLeaving();

  const type = useCallback(
    (step: (before: Texts) => Texts) => {
      change(step);
      if (openForms.has(form)) keepDraft(form.name, read());
    },
    [change, form, read],
  );
  const reopen = () => change(() => textsToOpenWith(form.name, rules));
  const recover = () => {
    if (form.name === undefined) return;
    if (rules.isNew && (!openForms.has(form) || isLeaving())) {
      refused.set(form.name, [...(refused.get(form.name) ?? []), read()]);
    } else if (draftOf(form.name) === NONE) {
      // What was typed or saved since comes first.
      keepDraft(form.name, withoutKeys(read(), Object.keys(sentAbout(rules.about ?? form.name))));
    }
  };

  const begin = useEffectEvent((own: string) => {
    if (form.name === undefined) {
      form.name = own;
      type((early) => ({ ...textsToOpenWith(own, rules), ...early }));
    }
    const waiting = isEmptyRecord(read()) && refused.get(own)?.shift();
    if (waiting) type(() => waiting);
  });
  useEffect(() => {
    openForms.add(form);
    if (name !== undefined) begin(name);
    return () => void openForms.delete(form);
  }, [form, name]);
  useAfterTwin(name, () => {
    // Another that was only given up leaves this one as it is.
    if (form.isOvertaken || draftOf(name) !== NONE) reopen();
    form.isOvertaken = false;
  });

  return {
    typed,
    /** Also in the very event that changed it. */
    read,
    type,
    /** For whoever gives it up. */
    forget: () => forgetDraft(form.name),
    /** For a form that closes and opens within a page that stays. */
    reopen,
    /** Runs the request that saves it. What is refused is a draft again. */
    send: async (request: () => Promise<unknown>): Promise<void> => {
      forgetDraft(form.name);
      for (const other of openForms)
        other.isOvertaken ||= other !== form && other.name === form.name;
      try {
        await (rules.isNew ? request() : whileSent(rules.about ?? form.name, read(), request));
      } catch (reason) {
        recover();
        throw reason;
      }
      // Leaves alone what was typed since, when the form was closed and opened again.
      if (draftOf(form.name) === read()) forgetDraft(form.name);
    },
  };
};
