/*
 * Holds the session, the account, the suggestions, the tender marks and the overlay settings, and
 * offers selectors to read them. Handlers return a new state and never change the old one; fields
 * that are stored as they come go through storeFields, and the rest is written out. A sign-out
 * goes through signedOut, which keeps a few fields. Whether a session is open isn't stored as a
 * flag but worked out from the token in info.
 */
import type { Country } from '../core/contact/country';
import { text } from '../core/shapes';
import type { AppState } from '../core/store/AppState';
import { createReducer, storeFields } from '../core/store/slices';
import { isEmptyRecord, mapOf, withValue } from '../core/textMap';
import type { RoleDetail, UserPreference } from './accountTypes';
import type { LoginAction } from './loginActions';
import { INITIAL_STATE, type LoginState, PARTIAL } from './loginState';
import { withFilterSuggestions, withSuggestions } from './suggestions/suggestionCache';

const INDIAN_CODE = '+91';
/**
 * Compares the dialling code alone. A country without one, such as the empty object used below,
 * counts as not Indian.
 */
const isIndia = (country: Country): boolean => country.countryCode === INDIAN_CODE;

/**
 * Stores an account with what follows from it. For an Indian one that is the GST flag, and
 * currentCountry stays as it was; for any other, currentCountry follows the account and the GST
 * flag stays. An account with the code +44 gives isIndianUser false and puts its country in both
 * country fields.
 */
const withAccount = (before: LoginState, account: RoleDetail): LoginState => {
  // The account brings a number of its own, so the one that waited for confirmation is dropped in
  // both branches.
  const state = { ...before, unconfirmedMobile: undefined };
  const country = account.appUserInfoDto?.country ?? {};
  return isIndia(country)
    ? {
        ...state,
        account,
        isIndianUser: true,
        intermediateSelectedCountry: country,
        gstNumberAvailable: Boolean(account.appUserInfoDto?.gstInfo?.gstNumber),
      }
    : {
        ...state,
        account,
        isIndianUser: false,
        currentCountry: country,
        intermediateSelectedCountry: country,
      };
};

/**
 * The order of the spreads matters: the initial values overwrite the state, and then four fields
 * are put back. DeleteAccount compares userCount with the count it saw earlier, so a count that
 * started again here could hide a change of user. The countries and isIndianUser outlast the
 * session as well.
 */
const signedOut = (state: LoginState): LoginState => ({
  ...state,
  ...INITIAL_STATE,
  userCount: state.userCount,
  isIndianUser: state.isIndianUser,
  currentCountry: state.currentCountry,
  intermediateSelectedCountry: state.intermediateSelectedCountry,
});

/** The overlay opens with the counter that earned it; a counter alone never closes it. */
const opening = (state: LoginState, gstOverlayOpen = false): boolean =>
  gstOverlayOpen || state.gstOverlayOpen;

export const reducer = createReducer<LoginState, LoginAction>(
  INITIAL_STATE,
  {
    // Dropping info also ends any earlier session, since the token is read from there. Nobody
    // counts as signed in until the answer comes.
    LOGIN_REQUEST: (state) => ({ ...state, fetching: true, info: null }),
    LOGIN_SUCCESS: (state, { info }) => ({ ...state, fetching: false, info, otpVerified: true }),
    // A later success leaves this count alone; RESET_OTP_COUNTS sets it back to 0.
    LOGIN_FAILURE: (state) => ({
      ...state,
      fetching: false,
      failedOtpCount: state.failedOtpCount + 1,
    }),
    // Lowers what a sign-in broken off halfway can leave raised: the loading flag and the popup
    // about other devices.
    SIGN_IN_LEFT: (state) => ({ ...state, fetching: false, forceLogoutPopupVisible: false }),
    SET_IS_SUBMITTING: storeFields('fetching'),
    SHOW_OTHER_DEVICE_LOGOUT_POPUP: storeFields('forceLogoutPopupVisible'),
    // A missing token is stored as an empty string, so that the field stays a string.
    SET_TOKEN: (state, { token = '' }) => ({ ...state, token }),
    RESET_OTP_COUNTS: (state) => ({ ...state, failedOtpCount: 0, resentOtpCount: 0 }),
    INCREASE_OTP_RESENT_COUNT: (state) => ({ ...state, resentOtpCount: state.resentOtpCount + 1 }),
    // PARTIAL is spread last so that its values win. Fields that it doesn't name are kept.
    RESET_PARTIAL: (state) => ({ ...state, ...PARTIAL }),
    SET_INTERMEDIATE_SELECTED_COUNTRY: storeFields('intermediateSelectedCountry'),
    SET_PUSH_TOKEN: storeFields('pushToken'),
    LOGOUT: (state, { showLoader }) => ({ ...state, isLogginOut: showLoader }),
    LOGOUT_FAILURE: (state) => ({ ...state, isLogginOut: false }),
    // The higher count is how other code notices the change of person. The unconfirmed number
    // belonged to the one before and goes.
    NEXT_PERSON: (state) => ({
      ...state,
      userCount: state.userCount + 1,
      unconfirmedMobile: undefined,
    }),

    GET_ROLE_DETAIL: (state) => ({ ...state, isGettingRoleDetail: true }),
    // The account is replaced even when null arrives, so a failed load that passes null leaves
    // none in the store.
    GET_ROLE_DETAIL_COMPLETED: (state, { account, roleDetailError }) => ({
      ...state,
      isGettingRoleDetail: false,
      account,
      unconfirmedMobile: roleDetailError === null ? undefined : state.unconfirmedMobile,
    }),
    SET_ACCOUNT: (state, { account }) => withAccount(state, account),
    // Moves three fields in one step, so that the flag and the country of the forms agree with the
    // current country.
    SET_CURRENT_COUNTRY: (state, { currentCountry }) => ({
      ...state,
      currentCountry,
      intermediateSelectedCountry: currentCountry,
      isIndianUser: isIndia(currentCountry),
    }),
    SET_USER_IP_LOCATION: storeFields('userIpLocation'),
    SET_IS_EXISTING_USER_FLAG: storeFields('existingUserFlag'),
    MOBILE_UNCONFIRMED: storeFields('unconfirmedMobile'),
    // accountDeletedSuccessfully keeps its earlier value while the request runs; the success or
    // the failure sets it.
    ACCOUNT_DELETION_REQUEST: (state) => ({ ...state, accountDeletionIsLoading: true }),
    ACCOUNT_DELETION_REQUEST_SUCCESS: (state) => ({
      ...state,
      accountDeletionIsLoading: false,
      accountDeletedSuccessfully: true,
    }),
    ACCOUNT_DELETION_REQUEST_FAILURE: (state) => ({
      ...state,
      accountDeletionIsLoading: false,
      accountDeletedSuccessfully: false,
    }),

    FETCH_PREFS: (state) => ({ ...state, fetchingPrefs: true }),
    FETCH_PREFS_SUCCESS: (state, { preference }) => ({
      ...state,
      preference,
      fetchingPrefs: false,
    }),
    // The preference from an earlier fetch stays in place.
    FETCH_PREFS_FAILURE: (state) => ({ ...state, fetchingPrefs: false }),
    GET_SUGGESTIONS: (state) => ({ ...state, isFetchingSuggestions: true }),
    // currentSearchQuery is set by the answer and not by the request, so it names the query whose
    // suggestions came in last.
    GET_SUGGESTIONS_SUCCESS: (state, { searchQuery, suggestions: found }) => ({
      ...state,
      isFetchingSuggestions: false,
      currentSearchQuery: searchQuery,
      suggestions: withSuggestions(state.suggestions, searchQuery, found),
    }),
    // An empty list would pass for the server's answer, so nothing is kept under the failed query.
    GET_SUGGESTIONS_FAILURE: (state) => ({ ...state, isFetchingSuggestions: false }),
    LOGIN_CLEAR_SUGGESTIONS: (state) => ({
      ...state,
      isFetchingSuggestions: false,
      suggestions: {},
    }),
    RESET_SUGGESTIONS: (state) => ({
      ...state,
      isFetchingSuggestions: false,
      suggestions: PARTIAL.suggestions,
    }),
    // Shares its loading flag with GET_SUGGESTIONS, so an answer of either kind lowers it for
    // both.
    GET_FILTER_CAPTURE_SUGGESTIONS: (state) => ({ ...state, isFetchingSuggestions: true }),
    // Filed by filter type as well as by query, so the same text typed for two filters doesn't mix
    // their lists.
    GET_FILTER_CAPTURE_SUGGESTIONS_SUCCESS: (
      state,
      { searchQuery, filterType, suggestionList },
    ) => ({
      ...state,
      isFetchingSuggestions: false,
      filterCaptureSearchSuggestions: withFilterSuggestions(
        state.filterCaptureSearchSuggestions,
        filterType,
        searchQuery,
        suggestionList,
      ),
    }),
    GET_FILTER_CAPTURE_SUGGESTIONS_FAILURE: (state) => ({ ...state, isFetchingSuggestions: false }),
    SET_DEFAULT_FILTER_DATA: storeFields('defaultFilterData'),

    // The id is both key and value, so viewing tender "42" twice still leaves one entry, "42"
    // under "42".
    MARK_TENDER_AS_VIEWED: (state, { tenderId, isBidAward }) => {
      const key = isBidAward ? 'viewedBidAwards' : 'viewedTenders';
      return { ...state, [key]: withValue(state[key], tenderId, tenderId) };
    },
    MARK_TENDER_AS_FOLLOWED: (state, { tenderId, isBidAward, isAdd }) => {
      const key = isBidAward ? 'followedBidAwards' : 'savedTenders';
      return { ...state, [key]: withValue(state[key], tenderId, isAdd) };
    },
    // Marks each id as false instead of removing it, so readers must test the value and not
    // whether the id is there. For the ids "7" and "9", cleared holds two false entries; other
    // marks stay, and an empty list changes none.
    MARK_ALL_AS_UNFOLLOWED: (state, { ids, isBidAward }) => {
      const marks = isBidAward ? 'followedBidAwards' : 'savedTenders';
      const cleared = mapOf(ids.map((id) => [id, false] as const));
      return { ...state, [marks]: { ...state[marks], ...cleared } };
    },
    INCREMENT_DETAIL_PAGE_COUNT_UNREGISTERED: (state) => ({
      ...state,
      detailPageCountUnregistered: state.detailPageCountUnregistered + 1,
    }),
    // With the overlay open and no flag given, the default false meets true in opening, and the
    // overlay stays open.
    SET_SESSION_PAGE_VIEWS: (state, { pageViews, gstOverlayOpen }) => ({
      ...state,
      pageViews,
      gstOverlayOpen: opening(state, gstOverlayOpen),
    }),
    SET_SESSION_DOWNLOAD: (state, { sessionDownload, gstOverlayOpen }) => ({
      ...state,
      sessionDownload,
      gstOverlayOpen: opening(state, gstOverlayOpen),
    }),
    SET_GST_OVERLAY_OPEN: storeFields(
      'gstOverlayOpen',
      'gstShownFirstTime',
      'foreverHideGstOverlay',
    ),
    SET_GST_OVERLAY_MODE: storeFields('gstOverlayMode'),
    SET_GST_CONFIRMATION_MODAL_OPEN: storeFields('gstConfirmationModalOpen'),
    SET_GST_NUMBER_AVAILABLE: storeFields('gstNumberAvailable'),
    SET_COPILOT_STATUS_TENDER_LIST: storeFields('tenderListCueViewer'),
    SET_COPILOT_STATUS_FILTER: storeFields('moreFilterCueViewer'),
    SET_COPILOT_SAVE_FILTER: storeFields('saveFilterCueViewer'),
    SET_IS_FIRST_TIME_RATING_SHOWN: storeFields('firstTimeRating'),
  },
  { onSignOut: signedOut },
);

/** Selectors over the slice. */
export const token = (login: LoginState): string => login.info?.token ?? '';
/** A session is open. Its account may still be on its way. */
export const isLoggedIn = (login: LoginState): boolean => token(login) !== '';
/** To compare and to keep things by. What is sent takes the id as the account has it. */
export const accountId = (login: LoginState): string | undefined => text(login.account?.accountId);
/**
 * An account without any fields gives null too, so callers need only one test for having none.
 */
export const account = (login: LoginState): RoleDetail | null =>
  isEmptyRecord(login.account) ? null : login.account;
/**
 * Empty when the account or its number is missing. VerificationPage relies on that to turn to the
 * email.
 */
export const accountMobile = (login: LoginState): string => login.account?.mobile ?? '';
export const canUserSetPreferenceSelector = (login: LoginState): boolean | undefined =>
  login.account?.appUserInfoDto?.canUserSetPreference;

/** Selectors over the whole state. */
export const pushToken = (state: AppState): string => state.login.pushToken;
export const preference = (state: AppState): UserPreference => state.login.preference;
export const failedOtpCountSelector = (state: AppState): number => state.login.failedOtpCount;
export const resentOtpCountSelector = (state: AppState): number => state.login.resentOtpCount;
export const isFetchingPrefsSelector = (state: AppState): boolean => state.login.fetchingPrefs;

/**
 * In other units, 2 hours, 6 minutes and 54 seconds.
 */
const RATED_LATELY_MS = 7_614_000;

/**
 * False until the account's user info is there. A missing rating date counts as 0, which is far in
 * the past, so a user who has never rated passes. The comparison is strict: a rating exactly
 * 7,614,000 ms old still gives false, and one millisecond later the result is true.
 */
export const ratingValid = (state: AppState, now = Date.now()): boolean => {
  const info = state.login.account?.appUserInfoDto;
  return info !== undefined && now - (info.lastRatingDate ?? 0) > RATED_LATELY_MS;
};

export { type ChangeMobileData, LoginTypes, loginActions as default } from './loginActions';
export { INITIAL_STATE, type LoginState, RESETABLE_KEYS } from './loginState';
