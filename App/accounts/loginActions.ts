/*
 * Declares the actions of the login slice. Each function in the map turns its arguments into a
 * payload, and createActions makes the creators and the type constants from them. The functions
 * only pack values, so their field names are the contract with the reducer and the workers that
 * read them. The reducer knows the actions by upper-case names, such as SIGN_IN_LEFT for
 * signInLeft.
 */
import type { ChangeMobileStates } from '../core/Constants';
import type { Country } from '../core/contact/country';
import { type ActionsOf, type Awaited, createActions } from '../core/store/slices';
import type { Edit } from '../filters/saved/savedValues';
import type { SavedFilterPayload } from '../tenders/filters/savedFilter';
import type {
  DefaultFilter,
  IpLocation,
  LoginInfo,
  RatingAnswer,
  RoleDetail,
  Suggestions,
  UserPreference,
} from './accountTypes';

/**
 * Awaited adds the callbacks of a caller that waits, such as the reject that the rating worker
 * reads. A creator must name such a type as its return type, or its payload would be typed with
 * its own fields alone.
 */
interface RoleDetailRequest extends Awaited {
  readonly setupAnalyticsUser?: boolean;
}

/**
 * The boolean is what the waiting caller gets: useOwnerCheck takes it as the answer to whether the
 * number is taken.
 */
interface ExistingUserCheck extends Awaited<boolean> {
  readonly newMobile: string;
  readonly isReset?: boolean;
}

/** What an onboarding step makes of the standing filter, and what that held when the step opened. */
export interface Capture extends Edit<SavedFilterPayload['filter']> {
  readonly hasUserSetGeographies?: boolean;
}

/** The standing filter with what an onboarding step has added to it. */
export interface CapturePayload extends DefaultFilter {
  readonly filterName: string;
}

interface CaptureSave extends Awaited {
  readonly keywordList: Capture;
  /** What was added, such as "Keywords"; empty for several kinds at once. */
  readonly keywordType: string;
}

interface RatingRequest extends Awaited {
  readonly ratingObject: RatingAnswer;
}

/** One of the two steps that move an account to another number. */
export interface ChangeMobileData {
  readonly mobile: string;
  readonly otp: string;
  readonly whatsAppAlerts?: boolean;
  readonly forceLogoutOtherSessions?: boolean;
  readonly changeMobileState: keyof typeof ChangeMobileStates;
  /** The proof of the current number, for the second step. */
  readonly oldMobile?: string;
  /**
   * Belongs with oldMobile. The first step sends neither, since its own mobile and otp are the
   * current number and its password.
   */
  readonly oldOtp?: string;
}

/**
 * The last argument overrides the type made from a name. Without it, clearSuggestions would not
 * match the LOGIN_CLEAR_SUGGESTIONS entry of the reducer.
 */
const { creators, types } = createActions(
  'login',
  {
    // Session and sign-in
    loginRequest: (
      primaryId: string,
      isEmail: boolean,
      countryCode: string | undefined,
      otp: string,
      whatsAppAlerts?: boolean,
      forceLogoutOtherSessions = false,
      newsletterAlerts?: boolean,
    ) => ({
      primaryId,
      isEmail,
      countryCode,
      otp,
      whatsAppAlerts,
      forceLogoutOtherSessions,
      newsletterAlerts,
    }),
    // The session opens with this: isLoggedIn looks for the token inside info.
    loginSuccess: (info: LoginInfo) => ({ info }),
    // The reducer doesn't store the error. It ends the loading and counts one more failed
    // password.
    loginFailure: (error: unknown) => ({ error }),
    /** Without a session: who signs in has no screen to leave. */
    signInLeft: () => ({}),
    // Sets the same flag that loginRequest raises and that loginSuccess and loginFailure lower.
    setIsSubmitting: (fetching: boolean) => ({ fetching }),
    showOtherDeviceLogoutPopup: (forceLogoutPopupVisible: boolean) => ({
      forceLogoutPopupVisible,
    }),
    loginFromWebView: (accountData: LoginInfo) => ({ accountData }),
    loginUpgrade: () => ({}),
    // Fills the slice's own token field, not the one inside info, so by itself it doesn't make
    // isLoggedIn true.
    setToken: (token?: string) => ({ token }),
    resetOtpCounts: () => ({}),
    increaseOtpResentCount: () => ({}),
    resetPartial: () => ({}),
    // Changes this one country alone. setCurrentCountry changes it too, together with
    // currentCountry and isIndianUser.
    setIntermediateSelectedCountry: (intermediateSelectedCountry: Country) => ({
      intermediateSelectedCountry,
    }),
    setPushToken: (pushToken: string) => ({ pushToken }),
    syncAppInfo: (additionalProps?: object) => ({ additionalProps }),
    postLoginHelper: () => ({}),
    // With showLoader false, the store doesn't mark the sign-out as being under way.
    logout: (callBE = true, showLoader = true) => ({ callBE, showLoader }),
    logoutSuccess: () => ({}),
    logoutFailure: () => ({}),
    /** The phone is another person's from now on. */
    nextPerson: () => ({}),

    // Account
    getRoleDetail: (setupAnalyticsUser?: boolean): RoleDetailRequest => ({ setupAnalyticsUser }),
    // A null error means success, and the reducer then drops the unconfirmed number. With a string
    // that number is kept.
    getRoleDetailCompleted: (account: RoleDetail | null, roleDetailError: string | null) => ({
      account,
      roleDetailError,
    }),
    // Unlike getRoleDetailCompleted, which stores the account as it is, this also sets the country
    // fields that follow from it.
    setAccount: (account: RoleDetail) => ({ account }),
    setCurrentCountry: (currentCountry: Country) => ({ currentCountry }),
    setUserIpLocation: (userIpLocation: IpLocation) => ({ userIpLocation }),
    setIsExistingUserFlag: (existingUserFlag: boolean) => ({ existingUserFlag }),
    checkExistingUser: (newMobile: string, isReset?: boolean): ExistingUserCheck => ({
      newMobile,
      isReset,
    }),
    changeMobile: (data: ChangeMobileData) => ({ data }),
    // The number stays until setAccount, nextPerson or a getRoleDetailCompleted without an error
    // clears it.
    mobileUnconfirmed: (unconfirmedMobile: string) => ({ unconfirmedMobile }),
    // All three are strings, so the compiler won't notice a swap: the password comes first and the
    // number last.
    accountDeletionRequest: (accountDeletionOtp: string, countryCode: string, mobile: string) => ({
      accountDeletionOtp,
      countryCode,
      mobile,
    }),
    accountDeletionRequestSuccess: () => ({}),
    accountDeletionRequestFailure: () => ({}),

    // Preferences, suggestions and onboarding
    fetchPrefs: () => ({}),
    fetchPrefsSuccess: (preference: UserPreference) => ({ preference }),
    fetchPrefsFailure: (fetchPrefsFailureError: unknown) => ({ fetchPrefsFailureError }),
    getSuggestions: (searchQuery: string) => ({ searchQuery }),
    // The query comes back with its result because the suggestions are filed under it.
    getSuggestionsSuccess: (searchQuery: string, suggestions: Suggestions) => ({
      searchQuery,
      suggestions,
    }),
    getSuggestionsFailure: (searchQuery: string, error: string) => ({ searchQuery, error }),
    clearSuggestions: () => ({}),
    // Puts the starting suggestions back, whereas clearSuggestions leaves none at all.
    resetSuggestions: () => ({}),
    // The type and the query come back with the answer to tell where the list belongs. The apiKey
    // serves the request alone.
    getFilterCaptureSuggestions: (searchQuery: string, filterType: string, apiKey: string) => ({
      searchQuery,
      filterType,
      apiKey,
    }),
    getFilterCaptureSuggestionsSuccess: (
      searchQuery: string,
      filterType: string,
      suggestionList: Suggestions,
    ) => ({ searchQuery, filterType, suggestionList }),
    getFilterCaptureSuggestionsFailure: (
      searchQuery: string,
      filterType: string,
      error: string,
    ) => ({ searchQuery, filterType, error }),
    saveKeywordsCapture: (keywordList: Capture, keywordType: string): CaptureSave => ({
      keywordList,
      keywordType,
    }),
    setDefaultFilterData: (defaultFilterData: DefaultFilter) => ({ defaultFilterData }),

    // Items, counters, overlays and what this phone has been shown
    markTenderAsViewed: (tenderId: string, isBidAward: boolean) => ({ tenderId, isBidAward }),
    // isAdd becomes the stored mark itself, so false unfollows the tender.
    markTenderAsFollowed: (tenderId: string, isBidAward: boolean, isAdd: boolean) => ({
      tenderId,
      isBidAward,
      isAdd,
    }),
    markAllAsUnfollowed: (ids: readonly string[], isBidAward: boolean) => ({ ids, isBidAward }),
    incrementDetailPageCountUnregistered: () => ({}),
    // True opens the overlay along with the new count. False or nothing leaves the overlay as it
    // is.
    setSessionPageViews: (pageViews: number, gstOverlayOpen?: boolean) => ({
      pageViews,
      gstOverlayOpen,
    }),
    setSessionDownload: (sessionDownload: number, gstOverlayOpen?: boolean) => ({
      sessionDownload,
      gstOverlayOpen,
    }),
    // Stores all three values as given, so unlike the two counters above it can also close the
    // overlay.
    setGstOverlayOpen: (
      gstOverlayOpen: boolean,
      gstShownFirstTime: boolean,
      foreverHideGstOverlay: boolean,
    ) => ({ gstOverlayOpen, gstShownFirstTime, foreverHideGstOverlay }),
    setGstOverlayMode: (gstOverlayMode: string) => ({ gstOverlayMode }),
    setGstConfirmationModalOpen: (gstConfirmationModalOpen: boolean) => ({
      gstConfirmationModalOpen,
    }),
    setGstNumberAvailable: (gstNumberAvailable: boolean) => ({ gstNumberAvailable }),
    setCopilotStatusTenderList: (tenderListCueViewer: string) => ({ tenderListCueViewer }),
    setCopilotStatusFilter: (moreFilterCueViewer: string) => ({ moreFilterCueViewer }),
    setCopilotSaveFilter: (saveFilterCueViewer: string) => ({ saveFilterCueViewer }),
    setIsFirstTimeRatingShown: (firstTimeRating: boolean) => ({ firstTimeRating }),
    submitRatingResponse: (ratingObject: RatingAnswer = {}): RatingRequest => ({ ratingObject }),
  },
  // The form that reports missing tenders clears suggestions of its own.
  { clearSuggestions: 'LOGIN_CLEAR_SUGGESTIONS' },
);

export const loginActions = creators;
export const LoginTypes = types;
/**
 * The union of all these actions, which types the reducer's handlers. A payload field renamed
 * above then fails to compile where a handler still reads the old name.
 */
export type LoginAction = ActionsOf<typeof creators>;
