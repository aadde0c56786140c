import { ChangeMobileStates } from '../core/Constants';
import type { AppState } from '../core/store/AppState';
import { type ActionsOf, createActions, createReducer, storeFields } from '../core/store/slices';
import type { LoginInfo } from './accountTypes';

declare module '../core/store/AppState' {
  interface AppState {
    otp: OtpState;
  }
}

type MobileChangeStep = keyof typeof ChangeMobileStates;

interface OtpState {
  /** Whom the last password went to; absent while a request is under way. */
  readonly mobile?: string;
  readonly fetching: boolean;
  /**
   * The answer to the last password that was sent, null before. It may hold nothing, or else whether
   * the account exists.
   */
  readonly response: LoginInfo | null;
  readonly mobileNumberChangeState: MobileChangeStep;
  readonly isLoadingOtpDeletion: boolean;
  readonly accountDeletionOtpSent: boolean;
}

export const INITIAL_STATE: OtpState = {
  mobile: '',
  fetching: false,
  response: null,
  mobileNumberChangeState: ChangeMobileStates.OLD_MOBILE_NUMBER,
  isLoadingOtpDeletion: false,
  accountDeletionOtpSent: false,
};

const { creators, types } = createActions('otp', {
  otpRequest: (
    primaryId: string,
    countryCode: string | undefined,
    changeMobile?: MobileChangeStep,
    mobileChangePage?: boolean,
    newMobile?: string,
  ) => ({ primaryId, countryCode, changeMobile, mobileChangePage, newMobile }),
  otpSuccess: (mobile: string, response: LoginInfo = {}) => ({ mobile, response }),
  otpFailure: (mobile: string, error: string) => ({ mobile, error }),
  startLoading: () => ({}),
  stopLoading: () => ({}),
  setMobile: (mobile: string) => ({ mobile }),
  otpResetResponse: () => ({}),
  setMobileNumberChangeState: (mobileNumberChangeState: MobileChangeStep) => ({
    mobileNumberChangeState,
  }),
  reset: () => ({}),
  accountDeletionOtpRequest: (mobile: string, countryCode: string, isLoading?: boolean) => ({
    mobile,
    countryCode,
    isLoading,
  }),
  accountDeletionOtpSuccess: () => ({}),
  accountDeletionOtpFailure: () => ({}),
});

export const OtpTypes = types;
type OtpAction = ActionsOf<typeof creators>;
export default creators;

export const reducer = createReducer<OtpState, OtpAction>(
  INITIAL_STATE,
  {
    OTP_REQUEST: (state) => ({ ...state, fetching: true, mobile: undefined }),
    OTP_SUCCESS: (state, { mobile, response }) => ({ ...state, fetching: false, mobile, response }),
    OTP_FAILURE: (state, { mobile }) => ({ ...state, fetching: false, mobile }),
    START_LOADING: (state) => ({ ...state, fetching: true }),
    STOP_LOADING: (state) => ({ ...state, fetching: false }),
    SET_MOBILE: storeFields('mobile'),
    OTP_RESET_RESPONSE: (state) => ({ ...state, response: null }),
    SET_MOBILE_NUMBER_CHANGE_STATE: storeFields('mobileNumberChangeState'),
    RESET: () => INITIAL_STATE,
    ACCOUNT_DELETION_OTP_REQUEST: (state) => ({ ...state, isLoadingOtpDeletion: true }),
    ACCOUNT_DELETION_OTP_SUCCESS: (state) => ({
      ...state,
      isLoadingOtpDeletion: false,
      accountDeletionOtpSent: true,
    }),
    ACCOUNT_DELETION_OTP_FAILURE: (state) => ({
      ...state,
      isLoadingOtpDeletion: false,
      accountDeletionOtpSent: false,
    }),
  },
  { onSignOut: 'reset' },
);

export const isAccountExistsSelector = ({ otp }: AppState): boolean =>
  otp.response?.accountExists === true;
/** A password was sent. */
export const hasOTPData = ({ otp }: AppState): boolean => otp.response !== null;
export const getOTPMobile = (otp: OtpState): string | undefined => otp.mobile;
