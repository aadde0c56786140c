import { memoryOwner } from '../../core/store/processSlots';
import { isEmptyRecord, type TextMap, withoutKeys } from '../../core/textMap';

/** What was typed into a form and isn't saved. */
interface Draft<Changes> {
  /** What it changes; other forms may change the same. */
  readonly subject: string;
  readonly changes: Changes;
  /** Why it was refused, until its user has read that in the form; empty if that isn't for people. */
  readonly refusal?: string;
}

/** Named after its draft. */
export interface Form {
  readonly name: string;
}

interface Save {
  readonly subject: string;
  /** Where it comes from, if from a form. */
  readonly form?: Form;
}

let saves: readonly Save[] = [];
const listeners = new Set<() => void>();
const tell = (): void => {
  for (const listener of listeners) listener();
};

export const subscribeToForms = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** What a person's forms are kept under. An account that isn't known yet may be anybody's. */
export const ofPerson = (name: string): string => `${name} of ${memoryOwner()}`;

/** Whether a form has to wait for what others are saving. */
export const hasToWait = (form: Form, subject: string): boolean =>
  saves.some((save) => save.subject === subject && save.form !== form);

/** Whether the draft is on its way, also from a form that has closed since. */
export const isSent = ({ name }: Form): boolean => saves.some(({ form }) => form?.name === name);

/** Runs the request that saves something. Forms about the same wait until it is answered. */
export const whileSaved = async <Answer>(
  subject: string,
  request: () => Promise<Answer>,
  form?: Form,
): Promise<Answer> => {
  const save = { subject, form };
  saves = [...saves, save];
  tell();
  try {
    return await request();
  } finally {
    saves = saves.filter((other) => other !== save);
    tell();
  }
};

/** Drafts live as long as the process. Those of forms that change the same belong together. */
export const createDrafts = <Changes extends object>(none: Changes) => {
  const drafts = new Map<string, Draft<Changes>>();
  const put = (name: string, draft: Draft<Changes>): void => {
    if (isEmptyRecord(draft.changes)) drafts.delete(name);
    else drafts.set(name, draft);
    tell();
  };
  const drop = (name: string): Draft<Changes> | undefined => {
    const dropped = drafts.get(name);
    drafts.delete(name);
    tell();
    return dropped;
  };
  return {
    none,
    read: (name: string): Draft<Changes> | undefined => drafts.get(name),
    put,
    drop,
    /** Gives up what was typed, unless it is being sent. */
    forget: (name: string): void => {
      if (!isSent({ name })) drop(name);
    },
    /**
     * Whatever was typed before about all fields of a draft, or about those that are named, is out of
     * date in other forms once they are sent, and in its own once the server has consented.
     */
    settle: (name: string, sent?: readonly string[], isMade = true): void => {
      const saved = drafts.get(name);
      if (!saved) return;
      const fields = sent ?? Object.keys(saved.changes);
      for (const [other, draft] of drafts)
        if (draft.subject === saved.subject && (isMade || other !== name))
          put(other, {
            ...draft,
            changes: withoutKeys(draft.changes as TextMap<unknown>, fields) as Changes,
          });
    },
  };
};

export type Drafts<Changes extends object> = ReturnType<typeof createDrafts<Changes>>;

/** Those of forms that hold texts alone. */
export const texts = createDrafts<TextMap<string>>({});
