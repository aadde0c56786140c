import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { GstState } from '../../core/Enums';
import type { GstBasic } from '../../core/gstTask';
import MiscActions from '../../core/MiscSlice';
import { GST_REGEX } from '../../core/regexPatterns';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { SUPERSEDED } from '../../core/store/watchers';
import { INVALID_GST } from './companyFields';

interface Lookup {
  readonly gst: string;
  readonly state: GstState;
  readonly found?: GstBasic;
  readonly error?: string;
}

type Outcome = Promise<GstBasic | undefined>;

/** Why a look-up fails whose number nobody has; any other reason says nothing about the number. */
export const NO_SUCH_COMPANY = 'GST does not look valid';

/** Looks a GST number up as soon as it is complete. An outcome belongs to the number alone. */
export const useGstLookup = (known?: GstBasic) => {
  const { getState } = useStore<AppState>();
  const [lookup, setLookup] = useState<Lookup>(() =>
    known?.gstNumber
      ? { gst: known.gstNumber, state: 'VERIFIED', found: known }
      : { gst: '', state: 'IDLE' },
  );
  const running = useRef<{ readonly gst: string; readonly outcome: Outcome }>(undefined);

  const ask = async (gst: string): Outcome => {
    setLookup({ gst, state: 'VERIFYING' });
    try {
      await asyncDispatch(MiscActions.verifyGst(gst));
      const found = getState().misc.gstDetail.gstBasic ?? {};
      setLookup({ gst, state: 'VERIFIED', found });
      return found;
    } catch (reason) {
      // The number typed last has a look-up of its own.
      if (reason === SUPERSEDED) return undefined;
      const error = typeof reason === 'string' && reason !== NO_SUCH_COMPANY ? reason : INVALID_GST;
      setLookup({ gst, state: 'UNVERIFIED', error });
      return undefined;
    }
  };

  return {
    stateOf: (gst: string): GstState => (gst && lookup.gst === gst ? lookup.state : 'IDLE'),
    errorOf: (gst: string): string | undefined => (lookup.gst === gst ? lookup.error : undefined),
    found: lookup.found,
    /** Answers what the registry knows; nothing while the number isn't complete, or is wrong. */
    lookUp: async (gst: string): Outcome => {
      if (!GST_REGEX.test(gst)) return undefined;
      // Who asks again meanwhile waits for the same answer.
      if (running.current?.gst === gst) return running.current.outcome;
      const started = { gst, outcome: ask(gst) };
      running.current = started;
      const found = await started.outcome;
      if (running.current === started) running.current = undefined;
      return found;
    },
  };
};
