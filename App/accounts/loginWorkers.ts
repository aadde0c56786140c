import { call, delay, fork, join, put, race, select } from 'typed-redux-saga';
import { EVENT_TYPES } from '../analytics/analyticsEvents';
import { recordEvent } from '../analytics/recordEvent';
import { apiCall } from '../core/api/apiCall';
import type { AppState } from '../core/store/AppState';
import type { Awaited } from '../core/store/slices';
import { rootNavigation } from '../navigation/rootNavigation';
import { reportError } from '../platform/services/crashReporting';
import TendersActions from '../tenders/slice/tendersSlice';
import type { OtpLoginFields } from './accountEndpoints';
import type { LoginInfo } from './accountTypes';
import LoginActions from './loginSlice';
import OtpActions, { isAccountExistsSelector } from './otpSlice';
import { postLogin, postLoginPopup, type SetUpApi } from './session/postLoginWorkers';
import { setToken } from './session/sessionToken';
import { signInSlots } from './signInSlots';

type LoginRequest = ReturnType<typeof LoginActions.loginRequest> & Awaited;

/** Finishes the sign-in of an account that existed before. */
function* setTokenAndRecordEvent(api: SetUpApi) {
  yield* call(setToken, api);
  if (!(yield* call(postLoginPopup, api))) yield* fork(postLogin, api);
  const source = yield* select((state: AppState) => state.misc.registrationCtValue);
  void recordEvent(EVENT_TYPES.REGISTRATION_COMPLETED, {
    'Flow action': 'Signed In',
    Source: String(source),
  });
}

/** How long the sign-in screen waits for what follows a sign-in. It goes on without the screen. */
const PATIENCE_MS = 4000;
/** What was pressed before the sign-in mustn't run over what the user is doing by then. */
const PATIENCE_FOR_ACTION_MS = 30_000;

/** The session is open already, so nothing that fails here may undo the sign-in. */
function* welcome(api: SetUpApi, accountExists: boolean) {
  try {
    // A new account's token is kept for the next start once its registration has been saved or left.
    yield* call(accountExists ? setTokenAndRecordEvent : postLoginPopup, api);
  } catch (error) {
    reportError(error);
  }
}

/** Goes back to the list on which something was asked for, as if the user had chosen its mode. */
function* stayInMode() {
  if (signInSlots.staysInMode)
    yield* put(TendersActions.setStateExplicitly({ openedMode: undefined }, true));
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
  if (info?.askToLogOutFromOtherDevice) {
    yield* put(LoginActions.showOtherDeviceLogoutPopup(true));
    reject?.();
    return;
  }
  if (!reply.ok || !info?.token) {
    const message = readableError(reply.data?.errorMessage);
    yield* put(OtpActions.stopLoading());
    yield* put(LoginActions.loginFailure(message));
    reject?.(message);
    return;
  }
  yield* call(stayInMode);
  // Before the store shows a session: a request that starts then must find its token.
  api.setToken(info.token);
  yield* put(LoginActions.loginSuccess(info));
  if (!accountExists) signInSlots.whatsAppAlertsIntentPending = fields.whatsAppAlerts;
  const welcomed = yield* fork(welcome, api, accountExists);
  const isActionKept = accountExists && signInSlots.loginCallBack;
  yield* race([join(welcomed), delay(isActionKept ? PATIENCE_FOR_ACTION_MS : PATIENCE_MS)]);
  // What the sign-in was opened from goes on.
  rootNavigation.close('LoginFlow');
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
  yield* call(postLogin, api);
}
