/*
 * Follows one company look-up from the typed number to its answer. Starting a look-up wipes the
 * earlier result, and success or failure then ends the wait. The answers do not name their number
 * and are stored as being about lookedUpGst, so an answer to an earlier look-up must not be
 * dispatched after a newer one has started.
 */
import type { GstDetail } from '../gstTask';
import { type ActionsOf, type Awaited, createActions, createReducer } from '../store/slices';

/** The look-up of a company by its GST number. Only the last one that was started counts. */
interface GstState {
  /** The number that the other fields are about, as it was typed. */
  readonly lookedUpGst?: string;
  readonly gstDetail: GstDetail;
  readonly isVerifyingGst: boolean;
  /**
   * False also before any answer, so read it together with isVerifyingGst; undefined after a
   * failure that gave no verdict.
   */
  readonly isGstValid?: boolean;
  readonly isVerifyingGstError?: string | null;
}

export const INITIAL_STATE: GstState = {
  lookedUpGst: undefined,
  gstDetail: {},
  isVerifyingGst: false,
  isGstValid: false,
  isVerifyingGstError: null,
};

interface VerifyGstFields extends Awaited {
  readonly gst: string;
}

export const { creators, types } = createActions('misc', {
  verifyGst: (gst: string): VerifyGstFields => ({ gst }),
  verifyGstSuccess: (gstDetail: GstDetail, isGstValid: boolean) => ({ gstDetail, isGstValid }),
  verifyGstFailure: (error: string, isGstValid?: boolean) => ({ error, isGstValid }),
});

export const reducer = createReducer<GstState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    // Built from INITIAL_STATE rather than the old state, so no detail of the previous number
    // shows beside the new one.
    VERIFY_GST: (_, { gst }) => ({ ...INITIAL_STATE, lookedUpGst: gst, isVerifyingGst: true }),
    VERIFY_GST_SUCCESS: (state, { gstDetail, isGstValid }) => ({
      ...state,
      gstDetail,
      isGstValid,
      isVerifyingGst: false,
      isVerifyingGstError: null,
    }),
    VERIFY_GST_FAILURE: (state, { error, isGstValid }) => ({
      ...state,
      gstDetail: {},
      isGstValid,
      isVerifyingGst: false,
      isVerifyingGstError: error,
    }),
  },
  { onSignOut: 'reset' },
);
