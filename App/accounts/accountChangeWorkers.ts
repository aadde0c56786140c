/*
 * Changes the mobile number of an account, or deletes the account. `changeMobile` runs once per
 * step: the first proves the old number and moves the store on to the new one, the second confirms
 * the new number and takes over the session that comes back. Requests go through `handleRequest`,
 * which is told how to ask, how to read the reply and which actions follow. Its result is used
 * here only where more than actions must follow, as after a confirmed change or a deletion.
 */
import { call, put, select } from 'typed-redux-saga';
import { EVENT_TYPES } from '../analytics/analyticsEvents';
import { recordEvent } from '../analytics/recordEvent';
import { SOME_ERROR } from '../core/api/apiCall';
import { consent, handleRequest } from '../core/api/handleRequest';
import { type ApiResponse, isRefusal } from '../core/api/reply';
import { ChangeMobileStates } from '../core/Constants';
import { USER_PROFILE_TYPE } from '../core/Enums';
import type { AppState } from '../core/store/AppState';
import SnackBarActions from '../core/store/SnackBarSlice';
import type { Awaited } from '../core/store/slices';
import { rootNavigation } from '../navigation/rootNavigation';
import { type AccountApi, storeAccount } from './accountWorkers';
import LoginActions, { type ChangeMobileData } from './loginSlice';
import OtpActions from './otpSlice';
import { setToken } from './session/sessionToken';
import { signInSlots } from './signInSlots';

const { BUYER } = USER_PROFILE_TYPE;
const REFUSED = 'some error in login';
const UNCONFIRMED =
  'No answer came. Your new number may be in force: if you are signed out, sign in with it.';

interface NumberChange extends Awaited {
  readonly data: ChangeMobileData;
}

/** Sends the one-time password of the current number, and then waits for the new one. */
function* proveOldNumber(api: AccountApi, request: NumberChange) {
  const { mobile, otp, whatsAppAlerts, forceLogoutOtherSessions } = request.data;
  const body = {
    mobile,
    otp,
    whatsAppAlerts,
    forceLogoutOtherSessions,
    userProfileType: BUYER,
  };
  yield* handleRequest(request, {
    ask: () => api.verifyOldMobileNum(body),
    read: consent,
    succeeded: () => [
      OtpActions.setMobileNumberChangeState(ChangeMobileStates.NEW_MOBILE_NUMBER),
      OtpActions.otpResetResponse(),
    ],
    fallback: REFUSED,
  });
}

/**
 * Tells a lost answer from a refusal. A success or a refusal passes unchanged; any other failure
 * gets the `UNCONFIRMED` message in a copy of the reply, since the server may have changed the
 * number before the connection failed.
 */
const unlessLost = <Payload>(reply: ApiResponse<Payload>): ApiResponse<Payload> =>
  reply.ok || isRefusal(reply)
    ? reply
    : { ...reply, data: { ...reply.data, errorMessage: UNCONFIRMED } };

/** Moves the account to the new number. The server opens a new session for it. */
function* confirmNewNumber(api: AccountApi, request: NumberChange) {
  // In this step `mobile` and `otp` belong to the new number, so they go out as `newMobile` and
  // `newOtp`.
  const { mobile, otp, oldMobile, oldOtp, whatsAppAlerts, forceLogoutOtherSessions } = request.data;
  const body = {
    newMobile: mobile,
    newOtp: otp,
    oldMobile,
    oldOtp,
    whatsAppAlerts,
    forceLogoutOtherSessions,
    userProfileType: BUYER,
  };
  const { value: opened } = yield* handleRequest(request, {
    ask: async () => unlessLost(await api.verifyNewMobileNum(body)),
    // A success without a body is read as `{}`, which is truthy, so the steps below still run,
    // only without a new token.
    read: (session) => session ?? {},
    // If the number has changed, this session is over.
    unanswered: [LoginActions.mobileUnconfirmed(mobile), LoginActions.getRoleDetail()],
    fallback: REFUSED,
  });
  if (!opened) return;
  // The new number came with an answer of its own.
  signInSlots.whatsAppAlertsIntentPending = undefined;
  const { token } = opened;
  // `setToken` is handed the API but no token, so the store must hold the new one before it runs.
  if (token) {
    // The other fields of the login info are kept, and only the token is replaced.
    const info = yield* select((state: AppState) => state.login.info);
    yield* put(LoginActions.loginSuccess({ ...info, token }));
    yield* call(setToken, api);
  }
  yield* put(OtpActions.setMobile(mobile));
  // Comes after the token has been set, so that it works under the new session.
  yield* call(storeAccount, api);
  // A user who has left the screen meanwhile stays where they are.
  if (rootNavigation.isOpen('ChangeMobileNumber')) rootNavigation.navigate('Account');
  yield* put(SnackBarActions.show('Mobile number changed, logged In by new mobile number'));
}

export function* changeMobile(api: AccountApi, request: NumberChange) {
  // Any state other than the old number's counts as the second step.
  const isFirstStep = request.data.changeMobileState === ChangeMobileStates.OLD_MOBILE_NUMBER;
  yield* put(OtpActions.startLoading());
  yield* call(isFirstStep ? proveOldNumber : confirmNewNumber, api, request);
  // Reached also when `confirmNewNumber` returns early, so a refused number does not leave the
  // loading state on.
  yield* put(OtpActions.stopLoading());
}

/** Finds out whether a new number belongs to another account, which the change would erase. */
export function* checkExistingUser(
  api: AccountApi,
  request: ReturnType<typeof LoginActions.checkExistingUser>,
) {
  // A reset asks the server nothing: it clears the flag and goes back to the first step.
  if (request.isReset) {
    yield* put(LoginActions.setIsExistingUserFlag(false));
    yield* put(OtpActions.setMobileNumberChangeState(ChangeMobileStates.OLD_MOBILE_NUMBER));
    return;
  }
  yield* handleRequest(request, {
    ask: () => api.checkExistingUser(request.newMobile),
    // Only a literal `true` counts as an existing user; null or an empty reply reads as false.
    read: (isExisting) => isExisting === true,
    succeeded: LoginActions.setIsExistingUserFlag,
    // Clears what an earlier number may have left, so its `true` does not stick to this one.
    failed: () => LoginActions.setIsExistingUserFlag(false),
    fallback: SOME_ERROR,
  });
}

/** Deletes the account, and ends its session: the user may have left the screen by then. */
export function* accountDeletionRequest(
  api: AccountApi,
  request: ReturnType<typeof LoginActions.accountDeletionRequest> & Awaited,
) {
  const { accountDeletionOtp: otp, countryCode, mobile } = request;
  const { value: isDeleted } = yield* handleRequest(request, {
    ask: () => api.deleteAccount({ otp, countryCode, mobile }),
    read: consent,
    succeeded: LoginActions.accountDeletionRequestSuccess,
    failed: LoginActions.accountDeletionRequestFailure,
    fallback: SOME_ERROR,
  });
  // A refused or failed deletion ends here, before the logout.
  if (!isDeleted) return;
  // Not awaited, so the logout does not wait for analytics.
  void recordEvent(EVENT_TYPES.DELETE_ACCOUNT, { 'Flow action': 'Deleted' });
  // Set before the logout is put, so whatever handles that action finds it already true.
  signInSlots.isUserLeaving = true;
  yield* put(LoginActions.logout(false));
}
