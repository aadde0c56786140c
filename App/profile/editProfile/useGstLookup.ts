import { useRef, useState } from 'react';
import type { GstState } from '../../core/Enums';
import { type GstBasic, gstBasic, LONGEST_LOOK_UP_MS } from '../../core/gstTask';
import MiscActions from '../../core/MiscSlice';
import { GST_REGEX } from '../../core/regexPatterns';
import { memoryOwner } from '../../core/store/processSlots';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { SUPERSEDED } from '../../core/store/watchers';
import { INVALID_GST } from './companyFields';

interface Lookup {
  readonly gst: string;
  readonly state: GstState;
  readonly found?: GstBasic;
  readonly error?: string;
}

const pause = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));

/** Why a look-up fails whose number nobody has; any other reason says nothing about the number. */
const NO_SUCH_COMPANY = 'GST does not look valid';

const ask = (gst: string): Promise<Lookup> =>
  asyncDispatch(MiscActions.verifyGst(gst)).then(
    (found) => ({ gst, state: 'VERIFIED', found: gstBasic(found) ?? {} }),
    (reason) =>
      // The session has ended meanwhile, which says nothing about the number.
      reason === SUPERSEDED
        ? { gst, state: 'IDLE' }
        : {
            gst,
            state: 'UNVERIFIED',
            error: typeof reason === 'string' && reason !== NO_SUCH_COMPANY ? reason : INVALID_GST,
          },
  );

/** Looks a GST number up as soon as it is complete. An outcome belongs to the number alone. */
export const useGstLookup = (known?: GstBasic) => {
  const [latest, setLatest] = useState<Lookup>();
  const running = useRef<{ readonly gst: string; readonly outcome: Promise<Lookup> }>(undefined);

  const outcomeOf = (gst: string): Lookup => {
    if (gst && latest?.gst === gst) return latest;
    return gst && known?.gstNumber === gst
      ? { gst, state: 'VERIFIED', found: known }
      : { gst, state: 'IDLE' };
  };
  /** Answers what the registry found, or why it didn't; neither while the number isn't complete. */
  const lookUp = async (gst: string): Promise<Lookup> => {
    if (!GST_REGEX.test(gst)) return { gst, state: 'IDLE' };
    // A user who asks again meanwhile waits for the same answer.
    if (running.current?.gst === gst) return running.current.outcome;
    const started = { gst, outcome: ask(gst) };
    running.current = started;
    setLatest({ gst, state: 'VERIFYING' });
    const outcome = await started.outcome;
    if (running.current === started) {
      running.current = undefined;
      setLatest(outcome);
    }
    return outcome;
  };

  /** Whether the registry has yet to say something of a number that isn't stored. */
  const isOpen = (gst: string, stored = ''): boolean => {
    const { state } = outcomeOf(gst);
    return gst !== '' && (state === 'VERIFYING' || (state === 'IDLE' && gst !== stored));
  };

  return {
    outcomeOf,
    isOpen,
    lookUp,
    /**
     * For a form that is sent: waits a while for what the registry knows of its number. Whatever comes
     * of it, the form can go; without an answer the number stays unverified.
     */
    confirm: async (gst: string, stored?: string): Promise<GstBasic | undefined> => {
      if (!isOpen(gst, stored)) return outcomeOf(gst).found;
      const sender = memoryOwner();
      const outcome = await Promise.race([lookUp(gst), pause(LONGEST_LOOK_UP_MS)]);
      // The form was for an account that is no longer signed in.
      return memoryOwner() === sender ? outcome?.found : Promise.reject();
    },
  };
};
