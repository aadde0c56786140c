import { type ActionsOf, createActions, createReducer } from '../slices';

export interface GstDetail {
  readonly gstBasic?: {
    readonly address?: string;
    readonly city?: string;
    readonly companyName?: string;
    readonly companyType?: string;
    readonly pincode?: string;
    readonly state?: string;
    readonly gstNumber?: string;
  };
}

/** The check of a company's GST number. */
export interface GstState {
  readonly gstDetail: GstDetail;
  readonly isVerifyingGst: boolean;
  readonly isGstValid?: boolean;
  readonly isVerifyingGstError?: string | null;
}

export const INITIAL_STATE: GstState = {
  gstDetail: {},
  isVerifyingGst: false,
  isGstValid: false,
  isVerifyingGstError: null,
};

export const { creators, types } = createActions('misc', {
  verifyGst: (gst: string) => ({ gst }),
  verifyGstSuccess: (gstDetail: GstDetail, isGstValid: boolean) => ({ gstDetail, isGstValid }),
  verifyGstFailure: (error: string, isGstValid?: boolean) => ({ error, isGstValid }),
});

export const reducer = createReducer<GstState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    VERIFY_GST: (state) => ({ ...state, gstDetail: {}, isVerifyingGst: true, isGstValid: false }),
    VERIFY_GST_SUCCESS: (_, { gstDetail, isGstValid }) => ({
      gstDetail,
      isGstValid,
      isVerifyingGst: false,
      isVerifyingGstError: null,
    }),
    VERIFY_GST_FAILURE: (_, { error, isGstValid }) => ({
      gstDetail: {},
      isGstValid,
      isVerifyingGst: false,
      isVerifyingGstError: error,
    }),
  },
  { onSignOut: 'reset' },
);
