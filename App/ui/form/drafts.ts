import { memoryOwner } from '../../core/store/processSlots';
import { isEmptyRecord, type TextMap, withoutKeys } from '../../core/textMap';

/** What changes one thing: a draft until it is sent, and then a save until it is answered. */
export interface Edit<Changes> {
  /** The form and its account. */
  readonly form: string;
  readonly subject: string;
  readonly changes: Changes;
}

/** Nothing is kept for an account that isn't known yet: it may be anybody's. */
export const draftName = (form: string, accountId?: number | string): string | undefined =>
  accountId ? `${form} of ${accountId}` : undefined;

export const subjectOf = (about: string): string => `${about} of ${memoryOwner()}`;

/**
 * A form shows what is stored, over that what is on its way, and over both what its user has typed.
 * The last is its draft, and lasts until the server has consented, the user gives it up, or another
 * form saves the same fields. Drafts live as long as the process.
 */
export const createDrafts = <Changes extends object>(none: Changes) => {
  let drafts: readonly Edit<Changes>[] = [];
  /** In the order in which they were sent. */
  let saves: readonly Edit<Changes>[] = [];
  const listeners = new Set<() => void>();
  const keep = (kept: typeof drafts): void => {
    drafts = kept.filter(({ changes }) => !isEmptyRecord(changes));
    for (const listener of listeners) listener();
  };

  const without = (changes: Changes, fields: readonly string[]): Changes =>
    withoutKeys(changes as TextMap<unknown>, fields) as Changes;
  const draftOf = (form: string): Changes =>
    drafts.find((draft) => draft.form === form)?.changes ?? none;
  const put = (edit: Edit<Changes>): void =>
    keep([...drafts.filter(({ form }) => form !== edit.form), edit]);
  const sentAbout = (subject: string, fields?: readonly string[]): Changes => {
    let sent = none;
    for (const save of saves) if (save.subject === subject) sent = { ...sent, ...save.changes };
    return fields
      ? without(
          sent,
          Object.keys(sent).filter((field) => !fields.includes(field)),
        )
      : sent;
  };

  return {
    none,
    draftOf,
    put,
    /** Several may wait under one name. */
    add: (edit: Edit<Changes>): void => keep([...drafts, edit]),
    /** Takes out what waits under a name, if anything. */
    take: (form: string): Changes | undefined => {
      const taken = drafts.find((draft) => draft.form === form);
      if (taken) keep(drafts.filter((draft) => draft !== taken));
      return taken?.changes;
    },
    sentAbout,
    /** Runs the request that saves something. */
    whileSent: async <Answer>(
      save: Edit<Changes>,
      request: () => Promise<Answer>,
      onRefused?: (changedSince: readonly string[]) => void,
    ): Promise<Answer> => {
      saves = [...saves, save];
      // Whatever was typed about the same before is out of date.
      const fields = Object.keys(save.changes);
      keep(
        drafts.map((draft) =>
          draft.subject === save.subject
            ? { ...draft, changes: without(draft.changes, fields) }
            : draft,
        ),
      );
      try {
        return await request();
      } catch (reason) {
        const later = saves.slice(saves.indexOf(save) + 1);
        onRefused?.(
          later.flatMap(({ subject, changes }) =>
            subject === save.subject ? Object.keys(changes) : [],
          ),
        );
        throw reason;
      } finally {
        saves = saves.filter((other) => other !== save);
        keep(drafts);
      }
    },
    without,
    saves: () => saves,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

export type Drafts<Changes extends object> = ReturnType<typeof createDrafts<Changes>>;

/** Those of forms that hold texts alone. */
export const texts = createDrafts<TextMap<string>>({});

/** What is on its way, from whichever form. */
export const sentAbout = (about: string): TextMap<string> => texts.sentAbout(subjectOf(about));

/** For what saves something without a form that has a draft. */
export const whileSent = <Answer>(
  about: string,
  changes: TextMap<string>,
  request: () => Promise<Answer>,
): Promise<Answer> => texts.whileSent({ form: '', subject: subjectOf(about), changes }, request);
