import { call, fork, put, select } from 'typed-redux-saga';
import { EVENT_TYPES } from '../analytics/analyticsEvents';
import { recordEvent } from '../analytics/recordEvent';
import type { AppState } from '../core/AppState';
import { apiCall } from '../core/api/apiCall';
import type { Awaited } from '../core/slices';
import { reportError } from '../platform/crashReporting';
import type { OtpLoginFields } from './accountEndpoints';
import type { LoginInfo } from './accountTypes';
import { storeAccount } from './accountWorkers';
import LoginActions from './loginSlice';
import OtpActions, { isAccountExistsSelector } from './otpSlice';
import { postLogin, postLoginPopup, type SetUpApi } from './postLoginWorkers';
import { setToken } from './sessionToken';
import { signInSlots } from './signInSlots';

type LoginRequest = ReturnType<typeof LoginActions.loginRequest> & Awaited;

/** Finishes the sign-in of an account that existed before. */
function* setTokenAndRecordEvent(api: SetUpApi) {
  yield* call(setToken, api);
  yield* call(storeAccount, api);
  if (!(yield* call(postLoginPopup, api))) yield* fork(postLogin, api);
  const source = yield* select((state: AppState) => state.misc.registrationCtValue);
  void recordEvent(EVENT_TYPES.REGISTRATION_COMPLETED, {
    'Flow action': 'Signed In',
    Source: String(source),
  });
}

/** A new account's token is kept for the next start only once its profile has been saved. */
function* welcomeNewAccount(api: SetUpApi, whatsAppAlerts?: boolean) {
  signInSlots.whatsAppAlertsIntentPending = whatsAppAlerts;
  yield* call(storeAccount, api);
  yield* call(postLoginPopup, api);
}

const readableError = (message?: string): string => {
  if (!message) return 'some error in login';
  const isWrongOtp =
    message === 'Unauthorized. Invalid credentials' || message.startsWith('Otp does not match');
  return isWrongOtp ? 'Invalid OTP' : message;
};

function* loginCommon(api: SetUpApi, fields: OtpLoginFields, { resolve, reject }: Awaited) {
  const accountExists = yield* select(isAccountExistsSelector);
  const reply = yield* apiCall(accountExists ? api.login : api.loginCreate, fields);
  const info = reply.data?.data;
  if (reply.ok && info?.askToLogOutFromOtherDevice) {
    yield* put(LoginActions.showOtherDeviceLogoutPopup(true));
    reject?.();
    return;
  }
  if (!reply.ok || !reply.data?.success || !info?.token) {
    const message = readableError(reply.data?.errorMessage);
    yield* put(OtpActions.stopLoading());
    yield* put(LoginActions.loginFailure(message));
    reject?.(message);
    return;
  }
  // Before the store shows a session: a request that starts then must find its token.
  api.setToken(info.token);
  yield* put(LoginActions.loginSuccess(info));
  try {
    if (accountExists) yield* call(setTokenAndRecordEvent, api);
    else yield* call(welcomeNewAccount, api, fields.whatsAppAlerts);
  } catch (error) {
    reportError(error);
    yield* put(OtpActions.stopLoading());
  }
  resolve?.();
}

export function* loginRequest(api: SetUpApi, request: LoginRequest) {
  const { primaryId, isEmail, countryCode, otp, whatsAppAlerts } = request;
  if (!primaryId || !otp) {
    const message = primaryId ? 'otp required' : 'mobile required';
    yield* put(LoginActions.loginFailure(message));
    request.reject?.(message);
    return;
  }
  const fields = {
    countryCode,
    otp,
    forceLogoutOtherSessions: request.forceLogoutOtherSessions,
    newsletterAlerts: request.newsletterAlerts,
    ...(isEmail ? { email: primaryId } : { mobile: primaryId, whatsAppAlerts }),
  };
  yield* call(loginCommon, api, fields, request);
}

/** Takes over a session that the web front end opened inside the app. */
export function* loginFromWebView(
  api: SetUpApi,
  { accountData }: { readonly accountData: LoginInfo },
) {
  if (!accountData.token) return;
  api.setToken(accountData.token);
  yield* put(LoginActions.loginSuccess(accountData));
  yield* call(setTokenAndRecordEvent, api);
}

/** Opens the session again after the stored state was thrown away, from the token kept beside it. */
export function* loginUpgrade(api: SetUpApi) {
  const token = yield* select((state: AppState) => state.login.token);
  if (!token) return;
  api.setToken(token);
  yield* put(LoginActions.loginSuccess({ token }));
  yield* call(storeAccount, api);
  yield* call(postLogin, api);
}
