import { useEffectEvent, useId, useLayoutEffect, useRef } from 'react';
import { useIsScreenInView } from '../platform/layers/modalLayer';

/** Who showed each subject last, as long as that is open. */
const shownBy = new Map<string, string>();

/**
 * For what is kept once, in the store, though two open screens may show it. Renews the
 * one that the user comes back to, if another has shown the same subject above it meanwhile.
 */
export const useAfterTwin = (subject: string | undefined, onReturn: () => void): void => {
  const id = useId();
  const isInView = useIsScreenInView();
  const shown = useRef<string>(undefined);
  const renew = useEffectEvent(onReturn);
  useLayoutEffect(() => {
    if (!isInView || subject === undefined) return;
    const isTaken = shown.current === subject && shownBy.get(subject) !== id;
    shown.current = subject;
    shownBy.set(subject, id);
    if (isTaken) renew();
  }, [id, isInView, subject]);
  useLayoutEffect(
    () => () => {
      if (subject !== undefined && shownBy.get(subject) === id) shownBy.delete(subject);
    },
    [id, subject],
  );
};
