import { useState } from 'react';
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

const NO_SUCH_COMPANY = 'GST does not look valid';

/** Looks a GST number up as soon as it is complete. An outcome belongs to the number alone. */
export const useGstLookup = (known?: GstBasic) => {
  const { getState } = useStore<AppState>();
  const [lookup, setLookup] = useState<Lookup>(() =>
    known?.gstNumber
      ? { gst: known.gstNumber, state: 'VERIFIED', found: known }
      : { gst: '', state: 'IDLE' },
  );
  return {
    stateOf: (gst: string): GstState => (gst && lookup.gst === gst ? lookup.state : 'IDLE'),
    errorOf: (gst: string): string | undefined => (lookup.gst === gst ? lookup.error : undefined),
    found: lookup.found,
    /** Answers what the registry knows; nothing while the number isn't complete, or is wrong. */
    lookUp: async (gst: string): Promise<GstBasic | undefined> => {
      if (!GST_REGEX.test(gst)) return undefined;
      setLookup({ gst, state: 'VERIFYING' });
      try {
        await asyncDispatch(MiscActions.verifyGst(gst));
        const found = getState().misc.gstDetail.gstBasic ?? {};
        setLookup({ gst, state: 'VERIFIED', found });
        return found;
      } catch (reason) {
        // The number typed last has a look-up of its own.
        if (reason === SUPERSEDED) return undefined;
        const error =
          typeof reason === 'string' && reason !== NO_SUCH_COMPANY ? reason : INVALID_GST;
        setLookup({ gst, state: 'UNVERIFIED', error });
        return undefined;
      }
    },
  };
};
