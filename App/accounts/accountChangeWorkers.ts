import { call, put, select } from 'typed-redux-saga';
import type { AppState } from '../core/AppState';
import { apiCall, SOME_ERROR } from '../core/api/apiCall';
import { ChangeMobileStates } from '../core/Constants';
import { USER_PROFILE_TYPE } from '../core/Enums';
import SnackBarActions from '../core/SnackBarSlice';
import type { Awaited } from '../core/slices';
import { rootNavigation } from '../navigation/rootNavigation';
import { type AccountApi, storeAccount } from './accountWorkers';
import LoginActions, { type ChangeMobileData } from './loginSlice';
import OtpActions from './otpSlice';
import { setToken } from './sessionToken';
import { signInSlots } from './signInSlots';

const { BUYER } = USER_PROFILE_TYPE;

/** Sends the one-time password of the current number, and then waits for the new one. */
function* proveOldNumber(api: AccountApi, data: ChangeMobileData) {
  const { mobile, otp, whatsAppAlerts, forceLogoutOtherSessions } = data;
  const reply = yield* apiCall(api.verifyOldMobileNum, {
    mobile,
    otp,
    whatsAppAlerts,
    forceLogoutOtherSessions,
    userProfileType: BUYER,
  });
  if (reply.ok && reply.data?.success) {
    yield* put(OtpActions.setMobileNumberChangeState(ChangeMobileStates.NEW_MOBILE_NUMBER));
    yield* put(OtpActions.otpResetResponse());
  }
  return reply;
}

/** Moves the account to the new number. The server opens a new session for it. */
function* confirmNewNumber(api: AccountApi, data: ChangeMobileData) {
  const { mobile, otp, oldMobile, oldOtp, whatsAppAlerts, forceLogoutOtherSessions } = data;
  const reply = yield* apiCall(api.verifyNewMobileNum, {
    newMobile: mobile,
    newOtp: otp,
    oldMobile,
    oldOtp,
    whatsAppAlerts,
    forceLogoutOtherSessions,
    userProfileType: BUYER,
  });
  if (!reply.ok || !reply.data?.success) return reply;
  const token = reply.data.data?.token;
  if (token) {
    const info = yield* select((state: AppState) => state.login.info);
    yield* put(LoginActions.loginSuccess({ ...info, token }));
    yield* call(setToken, api);
  }
  yield* put(OtpActions.setMobile(mobile));
  yield* call(storeAccount, api);
  rootNavigation.navigate('Account');
  yield* put(SnackBarActions.show('Mobile number changed, logged In by new mobile number'));
  return reply;
}

export function* changeMobile(
  api: AccountApi,
  { data, resolve, reject }: Awaited & { readonly data: ChangeMobileData },
) {
  yield* put(OtpActions.startLoading());
  const isFirstStep = data.changeMobileState === ChangeMobileStates.OLD_MOBILE_NUMBER;
  const reply = yield* call(isFirstStep ? proveOldNumber : confirmNewNumber, api, data);
  if (reply.ok && reply.data?.success) resolve?.();
  else reject?.(reply.data?.errorMessage || 'some error in login');
  yield* put(OtpActions.stopLoading());
}

/** Finds out whether a new number belongs to another account, which the change would erase. */
export function* checkExistingUser(
  api: AccountApi,
  {
    newMobile,
    isReset,
    resolve,
    reject,
  }: Awaited & { readonly newMobile: string; readonly isReset?: boolean },
) {
  if (isReset) {
    yield* put(LoginActions.setIsExistingUserFlag(false));
    yield* put(OtpActions.setMobileNumberChangeState(ChangeMobileStates.OLD_MOBILE_NUMBER));
    return;
  }
  const reply = yield* apiCall(api.checkExistingUser, newMobile);
  const isExisting = reply.ok && reply.data?.data === true;
  yield* put(LoginActions.setIsExistingUserFlag(isExisting));
  if (reply.ok) resolve?.(isExisting);
  else reject?.(reply.data?.errorMessage);
}

/** Asks the server to delete the account. The screen signs out afterwards. */
export function* accountDeletionRequest(
  api: AccountApi,
  request: ReturnType<typeof LoginActions.accountDeletionRequest> & Awaited,
) {
  const { accountDeletionOtp: otp, countryCode, mobile } = request;
  const reply = yield* apiCall(api.deleteAccount, { otp, countryCode, mobile });
  if (reply.ok && reply.data?.success) {
    signInSlots.isUserLeaving = true;
    yield* put(LoginActions.accountDeletionRequestSuccess());
    request.resolve?.();
    return;
  }
  yield* put(LoginActions.accountDeletionRequestFailure());
  request.reject?.(reply.data?.errorMessage || SOME_ERROR);
}
