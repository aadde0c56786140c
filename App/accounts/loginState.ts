import { type Country, INDIA } from '../core/contact/country';
import type { TextMap } from '../core/textMap';
import type {
  DefaultFilter,
  IpLocation,
  LoginInfo,
  RoleDetail,
  SuggestionCache,
  UserPreference,
} from './accountTypes';

declare module '../core/store/AppState' {
  interface AppState {
    login: LoginState;
  }
}

/**
 * What outlives a session: the tours and prompts that this phone has seen, and a number that may be
 * needed to sign in again.
 */
interface OutlivingState {
  /** The answer to a change to this number was lost: either number may be the account's. */
  readonly unconfirmedMobile?: string;
  readonly sessionDownload?: number;
  /** The account for which a tour was finished; the empty text for a signed-out user. */
  readonly tenderListCueViewer?: string;
  readonly moreFilterCueViewer?: string;
  readonly saveFilterCueViewer?: string;
  readonly firstTimeRating?: boolean;
}

/** All of it is stored and outlives the app, except `RESETABLE_KEYS`. */
export interface LoginState extends OutlivingState {
  /** The token found on the phone after the stored state was thrown away; only the way back in. */
  readonly token: string;
  /** The current session, with its token. */
  readonly info: LoginInfo | null;
  /** Counts those who have used the phone one after the other in this run. */
  readonly userCount: number;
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
  /** What was followed or unfollowed in this run, as later replies correct it. */
  readonly savedTenders: TextMap<boolean>;
  readonly followedBidAwards: TextMap<boolean>;
  /** What was opened in this run, each id mapped to itself. */
  readonly viewedTenders: TextMap<string>;
  readonly viewedBidAwards: TextMap<string>;
  readonly suggestions: SuggestionCache;
  readonly filterCaptureSearchSuggestions: TextMap<SuggestionCache>;
  readonly isFetchingSuggestions: boolean;
  readonly currentSearchQuery: string;
  readonly failedOtpCount: number;
  readonly resentOtpCount: number;
  readonly pageViews: number;
  readonly fetchingPrefs: boolean;
  readonly otpVerified: boolean;
  readonly forceLogoutPopupVisible: boolean;
  readonly isLogginOut: boolean;
  /** The standing filter that the onboarding steps fill. */
  readonly defaultFilterData: DefaultFilter;
  readonly gstOverlayOpen: boolean;
  readonly gstShownFirstTime: boolean;
  readonly foreverHideGstOverlay: boolean;
  readonly accountDeletionIsLoading: boolean;
  readonly accountDeletedSuccessfully: boolean;
  readonly gstOverlayMode: string;
  readonly gstConfirmationModalOpen: boolean;
  readonly gstNumberAvailable: boolean;
  /** Where the server places the device by its network address. */
  readonly userIpLocation: IpLocation;
  readonly detailPageCountUnregistered: number;
}

/** What a new sign-in starts without; the rest of the session and the settings stay. */
export const PARTIAL = {
  token: '',
  fetching: false,
  isGettingRoleDetail: false,
  savedTenders: {},
  followedBidAwards: {},
  viewedTenders: {},
  viewedBidAwards: {},
  suggestions: { '': [] },
  isFetchingSuggestions: false,
  failedOtpCount: 0,
  resentOtpCount: 0,
  fetchingPrefs: false,
  otpVerified: false,
} satisfies Partial<LoginState>;

/** What belongs to one run of the app: stored with these values, whatever the run made of them. */
export const RESETABLE_KEYS = {
  ...PARTIAL,
  userCount: 0,
  filterCaptureSearchSuggestions: { '': {} },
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

/** What signing out goes back to. */
export const INITIAL_STATE: Required<Omit<LoginState, keyof OutlivingState>> = {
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
