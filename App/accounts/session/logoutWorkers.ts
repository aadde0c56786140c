import { call, fork, put, select } from 'typed-redux-saga';
import { apiCall } from '../../core/api/apiCall';
import { UNAUTHORISED } from '../../core/api/reply';
import { keyValueStorage } from '../../core/keyValueStorage';
import type { AppState } from '../../core/store/AppState';
import { processSlots } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';
import { isListStanding } from '../../lists/resumeList';
import { reportError } from '../../platform/services/crashReporting';
import { dismissNotifications, setIconBadge } from '../../platform/services/push';
import { DOWNLOADED_FILES } from '../../platform/storage/downloadJob';
import { removeAllTenders } from '../../tenders/items/searchIndex';
import TendersActions from '../../tenders/slice/tendersSlice';
import { type AccountApi, getCountry } from '../accountWorkers';
import LoginActions from '../loginSlice';
import type { LoginState } from '../loginState';
import OtpActions from '../otpSlice';
import { emptySessionSlots, signInSlots } from '../signInSlots';
import { nextPerson } from './nextPerson';
import { getAccountId, getIsLoggedIn } from './sessionSelectors';
import { setTokenIfNeeded } from './sessionToken';

const SESSION_ENDED = 'Your session has ended. Please sign in again.';
const NUMBER_CHANGED =
  'Your session has ended. Your new number may be in force: please sign in with it.';

/**
 * Leaves the last account's name alone on the phone, for the events of a signed-out user. In a
 * browser somebody may have signed in since in another tab, whose session stays.
 */
const forgetOnPhone = async ({ account, info }: LoginState): Promise<void> => {
  try {
    const stored = await keyValueStorage.getValue('token');
    if (!stored || stored === info?.token) {
      await Promise.all([
        keyValueStorage.removeValue('token'),
        keyValueStorage.removeValue('persist:primary'),
        keyValueStorage.removeValue(DOWNLOADED_FILES),
      ]);
    }
    if (!account?.accountId || !account.mobile) return;
    await keyValueStorage.setValue('loggedOutAccountId', String(account.accountId));
    await keyValueStorage.setValue('loggedOutMobile', account.mobile);
  } catch (error) {
    reportError(error);
  }
};

/**
 * Ends the session on this phone, without a wait in which a late answer could still write to it or a
 * new request find its token. Every slice that holds something of the account forgets it with
 * LOGOUT_SUCCESS, which also ends all work for it.
 */
function* logoutCommon(api: AccountApi) {
  const login = yield* select((state: AppState) => state.login);
  const accountId = yield* select(getAccountId);
  const isSessionOpen = yield* select(getIsLoggedIn);
  const isListKept = yield* select(isListStanding);
  const { isUserLeaving } = signInSlots;
  signInSlots.isUserLeaving = false;
  if (isUserLeaving) signInSlots.endedAccountId = undefined;
  else if (accountId) signInSlots.endedAccountId = accountId;
  processSlots.token = undefined;
  api.removeToken();
  emptySessionSlots();
  yield* fork(forgetOnPhone, login);
  yield* put(OtpActions.reset());
  yield* put(LoginActions.logoutSuccess());
  removeAllTenders();
  dismissNotifications();
  setIconBadge(0);
  if (isUserLeaving) yield* call(nextPerson);
  // What the list on screen had asked for was dropped with the session.
  if (isUserLeaving || !isListKept) yield* put(TendersActions.reFetchAllTendersTypes());
  if (isSessionOpen && !isUserLeaving) {
    const message = login.unconfirmedMobile ? NUMBER_CHANGED : SESSION_ENDED;
    yield* put(SnackBarActions.showErrorLong(message));
  }
  yield* fork(getCountry, api);
}

/**
 * Signs out. When the user asked for it, the server is told first and the filters go too; without
 * an answer the user stays signed in.
 */
export function* logout(api: AccountApi, { callBE = true }: { readonly callBE?: boolean }) {
  if (callBE) {
    // The server refuses other requests from now on. The sign-out that such a refusal starts takes
    // the place of this one, and has to do all that the user asked for.
    signInSlots.isUserLeaving = true;
    yield* call(setTokenIfNeeded, api);
    const reply = yield* apiCall(api.logout);
    if (!reply.ok && reply.status !== UNAUTHORISED) {
      signInSlots.isUserLeaving = false;
      yield* put(LoginActions.logoutFailure());
      yield* put(
        SnackBarActions.showErrorShort(
          reply.data?.errorMessage || 'Unable to logout, please try after some time.',
        ),
      );
      return;
    }
  }
  yield* call(logoutCommon, api);
}
