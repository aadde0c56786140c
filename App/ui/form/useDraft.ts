import {
  useCallback,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { onCloseOverlays } from '../../platform/layers/layers';
import { useIsScreenInView, useStanding } from '../../platform/layers/modalLayer';
import {
  type Drafts,
  type Form,
  hasToWait,
  isSent,
  ofPerson,
  subscribeToForms,
  texts,
  whileSaved,
} from './drafts';
import { type SubmitOptions, useSubmit } from './useSubmit';

export interface DraftRules extends Omit<SubmitOptions, 'onUnread'> {
  /** Under it the same person finds again what was typed and isn't saved. */
  readonly name?: string;
  /** What the form changes, if others change that too, under the same names. */
  readonly about?: string;
  /** What else is saved in turn with it: the form waits for that, too. */
  readonly turn?: string;
  /** Leaving the form gives up what was typed. A user who is called away from it finds it again. */
  readonly endsWithForm?: boolean;
  /** Runs when its user leaves such a form, for what else is given up with it. */
  readonly onLeft?: () => void;
}

const openForms = new Set<Form>();

/**
 * A form with a draft. It waits while others save something about the same, so that no save meets
 * another. What its user types lasts until the server has consented or the user gives it up.
 */
export const useDraftIn = <Changes extends object>(
  drafts: Drafts<Changes>,
  { name, about, turn, endsWithForm = false, onLeft, ...options }: DraftRules = {},
) => {
  const id = useId();
  // It comes with the account: what was typed before that joins what was kept.
  const ownName = useSelector(({ login }: AppState) =>
    name && login.account?.accountId ? `${name} of ${login.account.accountId}` : undefined,
  );
  // The account may be gone by the time that its form leaves the screen.
  const form = useRef({ name: ownName ?? id }).current;
  const subject = ofPerson(about ?? name ?? id);
  const awaited = turn === undefined ? subject : ofPerson(turn);
  const draft = useSyncExternalStore(subscribeToForms, () => drafts.read(form.name));

  const read = useCallback(
    (): Changes => drafts.read(form.name)?.changes ?? drafts.none,
    [drafts, form],
  );
  const fill = useCallback(
    (step: (before: Changes) => Changes): void => {
      // What is looked up for a form that is done with comes too late.
      if (openForms.has(form))
        drafts.put(form.name, { ...drafts.read(form.name), subject, changes: step(read()) });
    },
    [drafts, form, read, subject],
  );
  const [sent, setSent] = useState<Changes>();
  const { submit, ...sending } = useSubmit({
    ...options,
    onUnread: (refusal = '') => drafts.put(form.name, { subject, changes: read(), refusal }),
  });
  const { isBusy } = sending;

  const begin = useEffectEvent((own: string) => {
    if (form.name !== id) return;
    const early = drafts.drop(id);
    form.name = own;
    if (early) fill((kept) => ({ ...kept, ...early.changes }));
  });
  const standing = useStanding();
  const isInView = useIsScreenInView();
  const isCalledAway = useRef(false);
  const end = useEffectEvent(() => {
    openForms.delete(form);
    // Another person may have signed in.
    const isLeft = endsWithForm && !isCalledAway.current && form.name === ofPerson(name ?? '');
    const isGivenUp =
      isLeft &&
      !isSent(form) &&
      drafts.read(form.name)?.refusal === undefined &&
      // Another screen may show the same.
      ![...openForms].some((open) => open.name === form.name);
    if (isGivenUp || form.name === id) drafts.drop(form.name);
    if (isLeft) onLeft?.();
  });
  useLayoutEffect(() => {
    openForms.add(form);
    const stop = onCloseOverlays(() => {
      isCalledAway.current = true;
    });
    return () => {
      stop();
      end();
    };
  }, [form]);
  useLayoutEffect(() => {
    isCalledAway.current = !isInView;
  }, [isInView]);
  useLayoutEffect(() => {
    if (ownName !== undefined) begin(ownName);
  }, [ownName]);

  const refusal = draft?.refusal;
  const showRefusal = useEffectEvent((unseen: string) => {
    if (standing() !== 'open') return;
    sending.setError(unseen || undefined);
    drafts.put(form.name, { subject, changes: read() });
  });
  useEffect(() => {
    if (isInView && refusal !== undefined) showRefusal(refusal);
  }, [isInView, refusal]);
  const isWaiting = useSyncExternalStore(subscribeToForms, () => hasToWait(form, awaited));

  return {
    ...sending,
    /** What was typed and isn't saved. From the press until it has closed, a form stays as it was sent. */
    changes: (isBusy && sent) || (draft?.changes ?? drafts.none),
    /** The same, also in the very event that changed it. */
    read,
    /** Nothing is typed into a form that is being sent: the save wouldn't take it along. */
    type: useCallback<typeof fill>((step) => (isBusy ? undefined : fill(step)), [fill, isBusy]),
    /** For what is looked up meanwhile, and stands there if the save is refused. */
    fill,
    /** Others are saving something about the same. What lies under another screen stays as it is. */
    isWaiting: isWaiting && isInView,
    /** Gives up what was typed, unless it is being sent. */
    forget: (): void => drafts.forget(form.name),
    /** Sends what stands in the form, or only the fields that are named. */
    submit: (
      send: () => Promise<unknown>,
      onSent?: () => void,
      fields?: readonly string[],
    ): Promise<void> =>
      submit(() => {
        setSent(read());
        // Without an answer it may have been made all the same.
        drafts.settle(form.name, fields, false);
        const save = async () => {
          await send();
          drafts.settle(form.name, fields);
          if (!options.stays) openForms.delete(form);
        };
        return whileSaved(awaited, save, form);
      }, onSent),
  };
};

export const useDraft = (rules?: DraftRules) => useDraftIn(texts, rules);
