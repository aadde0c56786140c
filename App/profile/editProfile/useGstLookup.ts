import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { GstState } from '../../core/Enums';
import { type GstBasic, LONGEST_LOOK_UP_MS } from '../../core/gstTask';
import MiscActions from '../../core/MiscSlice';
import { GST_REGEX } from '../../core/regexPatterns';
import type { AppState } from '../../core/store/AppState';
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

/** Looks a GST number up as soon as it is complete. An outcome belongs to the number alone. */
export const useGstLookup = (known?: GstBasic) => {
  const { getState } = useStore<AppState>();
  const [lookup, setLookup] = useState<Lookup>(() =>
    known?.gstNumber
      ? { gst: known.gstNumber, state: 'VERIFIED', found: known }
      : { gst: '', state: 'IDLE' },
  );
  const running = useRef<{ readonly gst: string; readonly outcome: Promise<Lookup> }>(undefined);

  const ask = async (gst: string): Promise<Lookup> => {
    const end = (outcome: Lookup): Lookup => {
      setLookup(outcome);
      return outcome;
    };
    setLookup({ gst, state: 'VERIFYING' });
    try {
      await asyncDispatch(MiscActions.verifyGst(gst));
      return end({ gst, state: 'VERIFIED', found: getState().misc.gstDetail.gstBasic ?? {} });
    } catch (reason) {
      // The number typed last has a look-up of its own.
      if (reason === SUPERSEDED) return { gst, state: 'IDLE' };
      const error = typeof reason === 'string' && reason !== NO_SUCH_COMPANY ? reason : INVALID_GST;
      return end({ gst, state: 'UNVERIFIED', error });
    }
  };

  const stateOf = (gst: string): GstState => (gst && lookup.gst === gst ? lookup.state : 'IDLE');
  /** Answers what the registry found, or why it didn't; neither while the number isn't complete. */
  const lookUp = async (gst: string): Promise<Lookup> => {
    if (!GST_REGEX.test(gst)) return { gst, state: 'IDLE' };
    // Who asks again meanwhile waits for the same answer.
    if (running.current?.gst === gst) return running.current.outcome;
    const started = { gst, outcome: ask(gst) };
    running.current = started;
    const outcome = await started.outcome;
    if (running.current === started) running.current = undefined;
    return outcome;
  };

  /** Whether the registry has yet to say something of a number that isn't stored. */
  const isOpen = (gst: string, stored = ''): boolean => {
    const state = stateOf(gst);
    return gst !== '' && (state === 'VERIFYING' || (state === 'IDLE' && gst !== stored));
  };

  return {
    stateOf,
    isOpen,
    errorOf: (gst: string): string | undefined => (lookup.gst === gst ? lookup.error : undefined),
    found: lookup.found,
    lookUp,
    /**
     * For a form that is sent: waits a while for what the registry knows of its number. Whatever comes
     * of it, the form can go; without an answer the number stays unverified.
     */
    confirm: async (gst: string, stored?: string): Promise<GstBasic | undefined> => {
      if (stateOf(gst) === 'VERIFIED') return lookup.found;
      if (!isOpen(gst, stored)) return undefined;
      const sender = memoryOwner();
      const outcome = await Promise.race([lookUp(gst), pause(LONGEST_LOOK_UP_MS)]);
      // The form was for an account that is no longer signed in.
      return memoryOwner() === sender ? outcome?.found : Promise.reject();
    },
  };
};
