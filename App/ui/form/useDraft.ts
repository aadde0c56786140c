import {
  useCallback,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useRef,
  useSyncExternalStore,
} from 'react';
import { isEmptyRecord, type TextMap } from '../../core/textMap';
import { useIsLeaving } from '../../platform/layers/modalLayer';
import { type Drafts, subjectOf, texts } from './drafts';

export interface DraftRules {
  /** It tells the server of something new: opened again while that is on its way, it starts anew. */
  readonly isNew?: boolean;
  /** What it saves, if other forms save that too, under the same names. */
  readonly about?: string;
  /** Those of them that it has; else all. */
  readonly fields?: readonly string[];
}

const openForms = new Set<{ readonly name: string }>();

const refusedBy = (form: string): string => `refused by ${form}`;

/**
 * The draft of a form. Right after a sign-in it has no name yet: that comes with the account, and what
 * was typed meanwhile joins what was kept.
 */
export const useDraftIn = <Changes extends object>(
  drafts: Drafts<Changes>,
  name?: string,
  { isNew = false, about, fields }: DraftRules = {},
) => {
  const id = useId();
  // The account may be gone by the time that its form leaves the screen.
  const form = useRef({ name: name ?? id }).current;
  const isLeaving = useIsLeaving();
  const typed = useSyncExternalStore(drafts.subscribe, () => drafts.draftOf(form.name));
  useSyncExternalStore(drafts.subscribe, drafts.saves);
  const subject = subjectOf(about ?? form.name);
  const readSent = () => (isNew ? drafts.none : drafts.sentAbout(subject, fields));
  const sent = readSent();

  const put = useCallback(
    (step: (before: Changes) => Changes): void =>
      drafts.put({ form: form.name, subject, changes: step(drafts.draftOf(form.name)) }),
    [drafts, form, subject],
  );
  const recover = (refused: Changes, changedSince: readonly string[]): void => {
    const isOpen = openForms.has(form);
    if (isNew && form.name !== id && (!isOpen || isLeaving())) {
      // It waits for an empty form.
      const waiting = refusedBy(form.name);
      drafts.add({ form: waiting, subject: waiting, changes: refused });
    } else if (isOpen || form.name !== id) {
      // What was typed or saved since comes first.
      put((since) => ({ ...drafts.without(refused, changedSince), ...since }));
    }
  };

  const begin = useEffectEvent((own: string) => {
    if (form.name === id) {
      const early = drafts.take(id);
      form.name = own;
      put((kept) => ({ ...kept, ...early }));
    }
    const waiting = isEmptyRecord(drafts.draftOf(own)) && drafts.take(refusedBy(own));
    if (waiting) put(() => waiting);
  });
  useLayoutEffect(() => {
    if (name !== undefined) begin(name);
  }, [name]);
  useEffect(() => {
    openForms.add(form);
    return () => {
      openForms.delete(form);
      if (form.name === id) drafts.take(id);
    };
  }, [drafts, form, id]);

  return {
    /** The user's own changes. */
    typed,
    /** What is on its way, from this form or another. */
    sent,
    /** Both together: what stands in the form in place of what is stored. */
    changes: isEmptyRecord(sent) ? typed : { ...sent, ...typed },
    /** The same, also in the very event that changed it. */
    read: (): Changes => ({ ...readSent(), ...drafts.draftOf(form.name) }),
    /** What comes for a form that has closed is too late. */
    type: useCallback(
      (step: (before: Changes) => Changes): void => {
        if (openForms.has(form)) put(step);
      },
      [form, put],
    ),
    forget: (): void => void drafts.take(form.name),
    /** For a form that is given up by leaving it, unless another screen still shows the same. */
    leave: (): void => {
      const isShown = [...openForms].some((open) => open !== form && open.name === form.name);
      if (!isShown) drafts.take(form.name);
    },
    /** Runs the request that saves what stands in the form. */
    send: (request: () => Promise<unknown>): Promise<unknown> => {
      const before = readSent();
      const own = drafts.take(form.name) ?? drafts.none;
      const save = { form: form.name, subject, changes: { ...before, ...own } };
      return drafts.whileSent(save, request, (changedSince) => recover(own, changedSince));
    },
  };
};

export const useDraft = (name?: string, rules?: DraftRules) =>
  useDraftIn<TextMap<string>>(texts, name, rules);
