import { inTurn, on, type Queue, turn, type Watcher } from '../core/store/watchers';
import type { PreferenceEndpoints } from '../preferences/preferenceEndpoints';
import { TendersTypes } from '../tenders/slice/tendersActions';
import { accountDeletionRequest, changeMobile, checkExistingUser } from './accountChangeWorkers';
import { fetchPrefs, getRoleDetail, sync } from './accountWorkers';
import { markTenderAsViewed, submitRatingResponse } from './feedbackWorkers';
import { LoginTypes } from './loginSlice';
import { loginFromWebView, loginRequest, loginUpgrade } from './loginWorkers';
import { OtpTypes } from './otpSlice';
import { accountDeletionOtpRequest, otpRequest } from './otpWorkers';
import { logout } from './session/logoutWorkers';
import { postLogin, type SetUpApi, saveKeywordsCapture } from './session/postLoginWorkers';
import { untilSignInLeft, untilSignOut } from './session/untilSignOut';
import { getFilterCaptureSuggestions, getSuggestions } from './suggestions/suggestionWorkers';

/** What signs in and out, and keeps the account up to date. */
export const accountWatchers = (
  api: SetUpApi & PreferenceEndpoints,
  preferenceChanges: Queue,
): readonly Watcher[] => [
  // It ends what else there is, and goes on.
  on(LoginTypes.LOGOUT, 'latest', (action) => logout(api, action)),
  untilSignOut([
    untilSignInLeft([
      on(LoginTypes.LOGIN_REQUEST, 'latest', (action) => loginRequest(api, action)),
    ]),
    on(OtpTypes.OTP_REQUEST, 'latest', (action) => otpRequest(api, action)),
    on(OtpTypes.ACCOUNT_DELETION_OTP_REQUEST, 'latest', (action) =>
      accountDeletionOtpRequest(api, action),
    ),
    on(LoginTypes.LOGIN_FROM_WEB_VIEW, 'latest', (action) => loginFromWebView(api, action)),
    on(LoginTypes.LOGIN_UPGRADE, 'latest', () => loginUpgrade(api)),
    on(LoginTypes.POST_LOGIN_HELPER, 'latest', () => postLogin(api)),
    on(LoginTypes.SAVE_KEYWORDS_CAPTURE, 'every', (action) =>
      saveKeywordsCapture(api, preferenceChanges, action),
    ),
    on(LoginTypes.GET_ROLE_DETAIL, 'latest', (action) => getRoleDetail(api, action)),
    on(TendersTypes.SET_USER_NOTE_FAILURE, 'latest', (action) => getRoleDetail(api, action)),
    on(LoginTypes.FETCH_PREFS, 'latest', (action) => fetchPrefs(api, action)),
    // What the server is told last has to be the newest, or no message reaches the phone.
    inTurn([
      turn(LoginTypes.SYNC_APP_INFO, (action) => sync(api, action)),
      turn(LoginTypes.SET_PUSH_TOKEN, () => sync(api, {})),
    ]),
    on(LoginTypes.ACCOUNT_DELETION_REQUEST, 'latest', (action) =>
      accountDeletionRequest(api, action),
    ),
    on(LoginTypes.CHANGE_MOBILE, 'latest', (action) => changeMobile(api, action)),
    on(LoginTypes.CHECK_EXISTING_USER, 'latest', (action) => checkExistingUser(api, action)),
    on(LoginTypes.GET_SUGGESTIONS, 'latest', (action) => getSuggestions(api, action)),
    on(LoginTypes.GET_FILTER_CAPTURE_SUGGESTIONS, 'latest', (action) =>
      getFilterCaptureSuggestions(api, action),
    ),
    on(LoginTypes.SUBMIT_RATING_RESPONSE, 'latest', (action) => submitRatingResponse(api, action)),
    on(LoginTypes.MARK_TENDER_AS_VIEWED, 'latest', (action) => markTenderAsViewed(api, action)),
  ]),
];
