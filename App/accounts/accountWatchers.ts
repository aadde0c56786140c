import { on, type Watcher } from '../core/store/watchers';
import type { PreferenceEndpoints } from '../preferences/preferenceEndpoints';
import { TendersTypes } from '../search/slice/tendersActions';
import { accountDeletionRequest, changeMobile, checkExistingUser } from './accountChangeWorkers';
import { fetchPrefs, getRoleDetail, sync } from './accountWorkers';
import { markTenderAsViewed, submitRatingResponse } from './feedbackWorkers';
import { LoginTypes } from './loginSlice';
import { loginFromWebView, loginRequest, loginUpgrade } from './loginWorkers';
import { logout } from './logoutWorkers';
import { OtpTypes } from './otpSlice';
import { accountDeletionOtpRequest, otpRequest } from './otpWorkers';
import { postLogin, type SetUpApi, saveKeywordsCapture } from './postLoginWorkers';
import { getFilterCaptureSuggestions, getSuggestions } from './suggestionWorkers';

/** What signs in and out, and keeps the account up to date. */
export const accountWatchers = (api: SetUpApi & PreferenceEndpoints): readonly Watcher[] => [
  on(OtpTypes.OTP_REQUEST, 'latest', otpRequest, api),
  on(OtpTypes.ACCOUNT_DELETION_OTP_REQUEST, 'latest', accountDeletionOtpRequest, api),
  on(LoginTypes.LOGIN_REQUEST, 'latest', loginRequest, api),
  on(LoginTypes.LOGIN_FROM_WEB_VIEW, 'latest', loginFromWebView, api),
  on(LoginTypes.LOGIN_UPGRADE, 'latest', () => loginUpgrade(api)),
  on(LoginTypes.POST_LOGIN_HELPER, 'latest', () => postLogin(api)),
  on(LoginTypes.SAVE_KEYWORDS_CAPTURE, 'every', saveKeywordsCapture, api),
  on(LoginTypes.GET_ROLE_DETAIL, 'latest', getRoleDetail, api),
  on(TendersTypes.SET_USER_NOTE_FAILURE, 'latest', getRoleDetail, api),
  on(LoginTypes.FETCH_PREFS, 'latest', fetchPrefs, api),
  on(LoginTypes.SYNC_APP_INFO, 'every', sync, api),
  on(LoginTypes.SET_PUSH_TOKEN, 'every', () => sync(api, {})),
  on(LoginTypes.LOGOUT, 'latest', logout, api),
  on(LoginTypes.ACCOUNT_DELETION_REQUEST, 'latest', accountDeletionRequest, api),
  on(LoginTypes.CHANGE_MOBILE, 'latest', changeMobile, api),
  on(LoginTypes.CHECK_EXISTING_USER, 'latest', checkExistingUser, api),
  on(LoginTypes.GET_SUGGESTIONS, 'latest', getSuggestions, api),
  on(LoginTypes.GET_FILTER_CAPTURE_SUGGESTIONS, 'latest', getFilterCaptureSuggestions, api),
  on(LoginTypes.SUBMIT_RATING_RESPONSE, 'latest', submitRatingResponse, api),
  on(LoginTypes.MARK_TENDER_AS_VIEWED, 'latest', markTenderAsViewed, api),
];
