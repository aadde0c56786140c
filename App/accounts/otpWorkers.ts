import { put, select } from 'typed-redux-saga';
import { EVENT_TYPES } from '../analytics/analyticsEvents';
import { recordEvent } from '../analytics/recordEvent';
import { apiCall, SOME_ERROR } from '../core/api/apiCall';
import { ChangeMobileStates } from '../core/Constants';
import { BUSINESS_ENTITY, USER_PROFILE_TYPE } from '../core/Enums';
import { EMAIL_REGEX } from '../core/regexPatterns';
import type { AppState } from '../core/store/AppState';
import SnackBarActions from '../core/store/SnackBarSlice';
import type { AccountEndpoints } from './accountEndpoints';
import OtpActions from './otpSlice';

type OtpRequest = ReturnType<typeof OtpActions.otpRequest>;

const sentTo = (target: string): string => `OTP sent to your ${target}, Please enter OTP here.`;

const changeNumberBody = (mobile: string, otpPurpose: string) => ({
  mobile,
  userProfileType: USER_PROFILE_TYPE.OMBRELUSER,
  businessEntity: BUSINESS_ENTITY,
  otpPurpose,
});

function* askForOtp(api: AccountEndpoints, request: OtpRequest, isEmail: boolean) {
  const { primaryId, countryCode, changeMobile, mobileChangePage, newMobile = '' } = request;
  if (!mobileChangePage) return yield* apiCall(api.fetchOtp, primaryId, countryCode, isEmail);
  const body =
    changeMobile === ChangeMobileStates.NEW_MOBILE_NUMBER
      ? changeNumberBody(newMobile, 'CHANGE_NUMBER_NEW_NUMBER')
      : changeNumberBody(primaryId, 'CHANGE_NUMBER_OLD_NUMBER');
  return yield* apiCall(api.sendChangeMobileOtp, body);
}

const eventOf = ({ login, misc }: AppState) => ({
  'Flow action': login.resentOtpCount > 0 ? 'Resent' : 'Sent',
  Source: String(misc.registrationCtValue),
  'Occurence time': misc.loginPopupOccurenceTime,
});

/** Has a one-time password sent, for a sign-in or for a step of a change of number. */
export function* otpRequest(api: AccountEndpoints, request: OtpRequest) {
  const { primaryId, mobileChangePage } = request;
  if (!primaryId) {
    yield* put(OtpActions.otpFailure(primaryId, 'Mobile number required for otp'));
    return;
  }
  const isEmail = EMAIL_REGEX.test(primaryId);
  const reply = yield* askForOtp(api, request, isEmail);
  // A user who has gone back to the number meanwhile isn't asked for a password.
  if (!(yield* select(({ otp }: AppState) => otp.fetching))) return;
  if (!reply.ok) {
    const message = reply.data?.errorMessage || SOME_ERROR;
    yield* put(
      mobileChangePage ? OtpActions.stopLoading() : OtpActions.otpFailure(primaryId, message),
    );
    yield* put(SnackBarActions.showErrorShort(message));
    return;
  }
  void recordEvent(EVENT_TYPES.REGISTRATION_OTP, yield* select(eventOf));
  yield* put(OtpActions.otpSuccess(primaryId, reply.data?.data));
  yield* put(SnackBarActions.show(sentTo(isEmail ? 'email' : 'mobile number')));
}

export function* accountDeletionOtpRequest(
  api: AccountEndpoints,
  { mobile, countryCode }: { readonly mobile: string; readonly countryCode: string },
) {
  const reply = yield* apiCall(api.deleteAccountGetOtp, mobile, countryCode);
  if (!(yield* select(({ otp }: AppState) => otp.isLoadingOtpDeletion))) return;
  if (reply.ok) {
    yield* put(OtpActions.accountDeletionOtpSuccess());
    yield* put(SnackBarActions.show(sentTo(mobile ? 'mobile number' : 'email')));
    return;
  }
  yield* put(SnackBarActions.showErrorShort(reply.data?.errorMessage || SOME_ERROR));
  yield* put(OtpActions.accountDeletionOtpFailure());
}
