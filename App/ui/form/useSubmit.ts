import { useCallback, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { SOME_ERROR } from '../../core/api/apiCall';
import { appStore } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { SUPERSEDED } from '../../core/store/watchers';
import { useStanding } from '../../platform/layers/modalLayer';
import { useRefusals } from './scroll/wrongFields';

/** Some refusals, such as "EMAIL_ID_NOT_VERIFIED", tell the app what to do, not people. */
const CODE = /^[A-Z]+(_[A-Z]+)+$/;

const readable = (reason: unknown): string | undefined => {
  if (reason === undefined || reason === SUPERSEDED) return undefined;
  return typeof reason === 'string' && reason && !CODE.test(reason) ? reason : SOME_ERROR;
};

/** A user who leaves a form sooner than that hasn't read why it was refused. */
const READ_AFTER_MS = 1000;

export interface SubmitOptions {
  readonly stays?: boolean;
  readonly thanks?: string;
  /** Runs with a refusal that can't be read in the form; some reasons aren't for people. */
  readonly onUnread?: (refusal?: string) => void;
}

/**
 * Sends a form that closes once that succeeded. From the first press until the form is gone its
 * button is busy and further presses do nothing; only a failure gives the button back.
 *
 *     const { isBusy, error, submit } = useSubmit();
 *     const save = () => submit(() => asyncDispatch(ProfileActions.save(values)), onClose);
 *     <Button isBusy={isBusy} onPress={save} text="Save" />
 *
 * The last step is for all that follows on the screen: it closes the form, opens the next one, or
 * starts what the form was for. It is left out when the user has closed the form already: what is
 * open by then is something else. The `thanks` that the last step would have shown are then said at
 * the foot of the screen, and so is a failure wherever the form isn't before its user.
 *
 * The form shows `error`, so the worker rejects with the reason and shows no message of its own; one
 * that rejects without a reason has told the user in another way. Call this in a component that
 * leaves the screen with the form, such as the content of a `Modal`: in one that stays, the button
 * would be busy when the form opens again. Only a form that is still there after its success, to be
 * sent again, `stays`.
 */
export const useSubmit = ({ stays = false, thanks, onUnread }: SubmitOptions = {}) => {
  const [isBusy, setIsBusy] = useState(false);
  const [error, setMessage] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  const { refusals, refuse } = useRefusals();
  // The next press may come before the busy button is drawn.
  const isSent = useRef(false);
  const refused = useRef<{ readonly message?: string; readonly at: number }>(undefined);
  const standing = useStanding();
  const sayElsewhere = useEffectEvent((message?: string) => {
    onUnread?.(message);
    if (message) appStore().dispatch(SnackBarActions.showErrorShort(message));
  });
  useLayoutEffect(
    () => () => {
      const { message, at = 0 } = refused.current ?? {};
      if (Date.now() - at < READ_AFTER_MS) sayElsewhere(message);
    },
    [],
  );
  const setError = useCallback(
    (message?: string) => {
      setMessage(message);
      if (message) refuse();
    },
    [refuse],
  );
  const giveBack = () => {
    isSent.current = false;
    setIsBusy(false);
  };
  return {
    isBusy,
    error,
    /** Something was sent in vain, so that it may be so again. */
    hasFailed,
    /** For what the form finds wrong itself, and to clear the message when something is typed. */
    setError,
    /** For a form whose fields say themselves what is wrong: leads to the first of them. */
    refuse,
    /** How often it was refused. */
    refusals,
    submit: async (send: () => Promise<unknown>, onSent?: () => void): Promise<void> => {
      if (isSent.current) return;
      isSent.current = true;
      refused.current = undefined;
      setIsBusy(true);
      setError(undefined);
      try {
        await send();
        if (standing() !== 'left') onSent?.();
        else if (thanks) appStore().dispatch(SnackBarActions.show(thanks));
        if (stays) giveBack();
      } catch (reason) {
        giveBack();
        setHasFailed(true);
        const message = readable(reason);
        setMessage(message);
        if (standing() === 'open') {
          refuse();
          refused.current = { message, at: Date.now() };
        } else sayElsewhere(message);
      }
    },
  };
};
