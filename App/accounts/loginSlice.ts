import type { AppState } from '../core/processSlots';
import { isEmptyRecord, type TextMap, withValue } from '../core/records';
import { type ActionsOf, type Awaited, createActions, createReducer } from '../core/slices';
import {
  type Country,
  INDIA,
  type LoginInfo,
  type RoleDetail,
  type SuggestionCache,
  type UserPreference,
} from './accountTypes';

declare module '../core/processSlots' {
  interface AppState {
    login: LoginState;
  }
}

export interface LoginState {
  /** The token found on the phone after the stored state was thrown away; only the way back in. */
  readonly token: string;
  /** The current session, with its token. */
  readonly info: LoginInfo | null;
  readonly pushToken: string;
  readonly account: RoleDetail | null;
  readonly isIndianUser: boolean;
  readonly currentCountry: Country;
  /** The country chosen on the sign-in screen. */
  readonly intermediateSelectedCountry: Country;
  readonly fetching: boolean;
  /** The new number of a mobile change belongs to another account. */
  readonly existingUserFlag: boolean;
  readonly isGettingRoleDetail: boolean;
  readonly preference: UserPreference;
  /** What was followed or unfollowed in this run; it outweighs the record's own mark. */
  readonly savedTenders: TextMap<boolean>;
  readonly followedBidAwards: TextMap<boolean>;
  /** What was opened in this run, each id mapped to itself. */
  readonly viewedTenders: TextMap<string>;
  readonly viewedBidAwards: TextMap<string>;
  readonly suggestions: SuggestionCache;
  readonly filterCaptureSearchSuggestions: TextMap<SuggestionCache>;
  readonly isFetchingSuggestions: boolean;
  readonly currentSearchQuery: string;
  readonly currentFilterSearchQuery?: TextMap<string>;
  readonly failedOtpCount: number;
  readonly resentOtpCount: number;
  readonly pageViews: number;
  readonly sessionDownload?: number;
  readonly fetchingPrefs: boolean;
  readonly otpVerified: boolean;
  readonly forceLogoutPopupVisible: boolean;
  readonly isLogginOut: boolean;
  readonly defaultFilterData: TextMap<unknown>;
  readonly gstOverlayOpen: boolean;
  readonly gstShownFirstTime: boolean;
  readonly foreverHideGstOverlay: boolean;
  readonly accountDeletionIsLoading: boolean;
  readonly accountDeletedSuccessfully: boolean;
  readonly gstOverlayMode: string;
  readonly gstConfirmationModalOpen: boolean;
  readonly gstNumberAvailable: boolean;
  /** Where the server places the device by its network address. */
  readonly userIpLocation: { readonly countryInfo?: Country; readonly state?: string };
  readonly detailPageCountUnregistered: number;
  /** The account for which a tour was finished; the empty text for a signed-out user. */
  readonly tenderListCueViewer?: string;
  readonly moreFilterCueViewer?: string;
  readonly saveFilterCueViewer?: string;
  readonly firstTimeRating?: boolean;
}

/** What belongs to one run of the app: stored with these values, whatever the run made of them. */
export const RESETABLE_KEYS = {
  token: '',
  fetching: false,
  isGettingRoleDetail: false,
  savedTenders: {},
  followedBidAwards: {},
  viewedTenders: {},
  viewedBidAwards: {},
  suggestions: { '': [] },
  filterCaptureSearchSuggestions: { '': {} },
  isFetchingSuggestions: false,
  failedOtpCount: 0,
  resentOtpCount: 0,
  fetchingPrefs: false,
  otpVerified: false,
  forceLogoutPopupVisible: false,
  isLogginOut: false,
  existingUserFlag: false,
  defaultFilterData: {},
  gstOverlayOpen: false,
  pageViews: 0,
  accountDeletionIsLoading: false,
  gstOverlayMode: 'addGst',
  gstConfirmationModalOpen: false,
  gstNumberAvailable: false,
  userIpLocation: { countryInfo: INDIA },
} satisfies Partial<LoginState>;

export const INITIAL_STATE: LoginState = {
  ...RESETABLE_KEYS,
  info: null,
  pushToken: '',
  account: null,
  isIndianUser: true,
  currentCountry: INDIA,
  intermediateSelectedCountry: INDIA,
  preference: {},
  currentSearchQuery: '',
  gstShownFirstTime: true,
  foreverHideGstOverlay: false,
  accountDeletedSuccessfully: false,
  detailPageCountUnregistered: 0,
};

interface RoleDetailRequest extends Awaited {
  readonly setupAnalyticsUser?: boolean;
}

const { creators, types } = createActions({
  loginSuccess: (info: LoginInfo) => ({ info }),
  loginUpgrade: () => ({}),
  setToken: (token?: string) => ({ token }),
  getRoleDetail: (setupAnalyticsUser?: boolean): RoleDetailRequest => ({ setupAnalyticsUser }),
  getRoleDetailCompleted: (account: RoleDetail | null, roleDetailError: string | null) => ({
    account,
    roleDetailError,
  }),
  setAccount: (account: RoleDetail) => ({ account }),
  setCurrentCountry: (currentCountry: Country) => ({ currentCountry }),
  logout: (callBE = true, showLoader = true) => ({ callBE, showLoader }),
  logoutSuccess: () => ({}),
  markTenderAsFollowed: (tenderId: string, isBidAward: boolean, isAdd: boolean) => ({
    tenderId,
    isBidAward,
    isAdd,
  }),
});

export const LoginTypes = types;
export type LoginAction = ActionsOf<typeof creators>;
export default creators;

const INDIAN_CODE = '+91';
const isIndia = (country: Country): boolean => country.countryCode === INDIAN_CODE;

const withAccount = (state: LoginState, account: RoleDetail): LoginState => {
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

export const reducer = createReducer<LoginState, LoginAction>(INITIAL_STATE, {
  LOGIN_SUCCESS: (state, { info }) => ({ ...state, fetching: false, info, otpVerified: true }),
  SET_TOKEN: (state, { token = '' }) => ({ ...state, token }),
  GET_ROLE_DETAIL: (state) => ({ ...state, isGettingRoleDetail: true }),
  GET_ROLE_DETAIL_COMPLETED: (state, { account }) => ({
    ...state,
    isGettingRoleDetail: false,
    account,
  }),
  SET_ACCOUNT: (state, { account }) => withAccount(state, account),
  SET_CURRENT_COUNTRY: (state, { currentCountry }) => ({
    ...state,
    currentCountry,
    intermediateSelectedCountry: currentCountry,
    isIndianUser: isIndia(currentCountry),
  }),
  LOGOUT: (state, { showLoader }) => ({ ...state, isLogginOut: showLoader }),
  // The tours and prompts that this phone has seen outlive the session: INITIAL_STATE lacks them.
  LOGOUT_SUCCESS: (state) => ({
    ...state,
    ...INITIAL_STATE,
    isIndianUser: state.isIndianUser,
    currentCountry: state.currentCountry,
    intermediateSelectedCountry: state.intermediateSelectedCountry,
  }),
  MARK_TENDER_AS_FOLLOWED: (state, { tenderId, isBidAward, isAdd }) => {
    const key = isBidAward ? 'followedBidAwards' : 'savedTenders';
    return { ...state, [key]: withValue(state[key], tenderId, isAdd) };
  },
});

/** Selectors over the slice. */
export const token = (login: LoginState): string => login.info?.token ?? '';
export const isLoggedIn = (login: LoginState): boolean =>
  token(login) !== '' && !isEmptyRecord(login.account);
export const accountId = (login: LoginState): string | undefined => login.account?.accountId;

/** Selectors over the whole state. */
export const pushToken = (state: AppState): string => state.login.pushToken;
export const preference = (state: AppState): UserPreference => state.login.preference;

const RATED_LATELY_MS = 7_614_000;

export const ratingValid = (state: AppState, now = Date.now()): boolean => {
  const rated = state.login.account?.appUserInfoDto?.lastRatingDate;
  return rated !== undefined && now - rated > RATED_LATELY_MS;
};
