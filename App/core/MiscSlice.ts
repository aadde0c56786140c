import { buildSetting } from '../platform/buildSettings';
import type { AppState } from './AppState';
import { SCREEN_NAMES } from './Constants';
import type { TenderCountEntry } from './countEntry';
import { UNSUPPORTED_OTP_COUNTRIES } from './country';
import { type ActionsOf, type Awaited, createActions, createReducer, storeFields } from './slices';
import { type TextMap, withValue } from './textMap';

declare module './AppState' {
  interface AppState {
    misc: MiscState;
  }
}

type BadgeTable = TextMap<{ readonly prominentTitle?: string }>;

/** The remote record that steers small parts of screens; it arrives whole or not at all. */
export interface MetaRecord {
  /** Countries that no picker offers, by name; "1" marks one. */
  readonly unsupportedCountries?: TextMap<string>;
  /** Badges by the tab's label in lower case. */
  readonly detailTabsConfig?: BadgeTable;
  /** Badges by the side-menu entry's title. */
  readonly sideMenuConfig?: BadgeTable;
}

/** The figures and links of the share texts. */
export interface ShareConfig {
  readonly numberOfAuthorities?: number;
  readonly numberOfAuthoritiesSuffix?: string;
  readonly numberOftenderPerDay?: number;
  readonly numberOftenderPerDaySuffix?: string;
  readonly shareAppLinkAndroid?: string;
  readonly shareAppLinkIos?: string;
  readonly shareTenderAppLinkAndroid?: string;
  readonly shareTenderAppLinkIos?: string;
}

export interface StatusObject {
  readonly title?: string;
  readonly iconName?: string;
  readonly notes?: string;
  readonly note?: string;
  readonly actionButtonText?: string;
}

export interface GstDetail {
  readonly gstBasic?: {
    readonly address?: string;
    readonly city?: string;
    readonly companyName?: string;
    readonly companyType?: string;
    readonly pincode?: string;
    readonly state?: string;
    readonly gstNumber?: string;
  };
}

/** What a capture step asks for: keywords, places, authorities. */
export interface CaptureKind {
  readonly name: string;
  readonly plural?: string;
  readonly apiKey?: string;
}

export type EditProfileMode = 'registration' | 'profileIncomplete' | 'add_new';
export type BannerType = 'FINANCE' | 'MATERIAL' | 'JV_PARTNER';

export interface MiscState {
  readonly meta?: MetaRecord;
  readonly shareConfig?: ShareConfig;
  readonly popUpInfo?: TextMap<unknown> | null;
  readonly popularEntries?: readonly TenderCountEntry[] | null;
  readonly popularFilterEntries: TextMap<readonly TenderCountEntry[] | undefined>;
  readonly isFetchingPopularEntries: boolean;
  readonly showLoyaltiPopup: boolean;
  readonly submittingKeyword: boolean;
  readonly submittingFilters: boolean;
  /** Analytics name of the visible list or detail screen. */
  readonly currentScreen: string;
  /** Short addresses by long address; the empty text after a failure. */
  readonly shortUrls: TextMap<string>;
  readonly shortUrlError: TextMap<string>;
  readonly isShortningUrl: TextMap<boolean>;
  /** While it is not empty, the screen is covered and shows this text. */
  readonly globalOverLayLoading: string;
  readonly festiveElementsData?: TextMap<unknown> | null;
  readonly iosFestivePromotionStatus: boolean;
  readonly isTransitionFromAccount: boolean;
  readonly gstDetail: GstDetail;
  readonly isVerifyingGst: boolean;
  readonly isGstValid?: boolean;
  readonly isVerifyingGstError?: string | null;
  readonly statusObject: StatusObject;
  readonly statusModalOpen: boolean;
  readonly headerVisibility: boolean;
  readonly actionBarVisibility: boolean;
  readonly detailActionBarVisibility: boolean;
  readonly keywordCaptureModalOpen: boolean;
  readonly filtersCaptureModalOpen: boolean;
  readonly filtersToShowList?: readonly CaptureKind[];
  readonly editProfileModalOpen: boolean;
  readonly filtersModalOpen: boolean;
  readonly filtersModalMode?: string;
  readonly keyContactsModalOpen: boolean;
  readonly keywordCaptureMode?: CaptureKind | 'KEYWORDS' | null;
  /** Where the current sign-in was started. */
  readonly registrationCtValue?: string;
  readonly editProfileMode?: EditProfileMode;
  readonly keyContactMetaData?: { readonly isSecondary?: boolean; readonly companyLeadId?: string };
  readonly lastLoginPopupTime: number;
  /** Whole seconds between the last two sign-in prompts. */
  readonly loginPopupOccurenceTime: number | '';
  readonly filtersCapturedData: TextMap<readonly TenderCountEntry[]>;
  readonly appliedFiltersCount: number;
  readonly appliedFiltersTypeCount: number;
  readonly acquisitionJourneyInfoModalOpen: boolean;
  readonly appLaunchedTime: number | '';
  readonly showWhatsappAnimation: boolean;
  readonly isBannerTypeClicked: { readonly [Type in BannerType]: boolean };
  readonly companyProfileModalOpen: boolean;
  readonly showFilePreviewOverlay: boolean;
  readonly filePreviewUrl?: string;
  readonly closedLogin?: boolean;
  readonly suggestionView?: boolean;
}

export const INITIAL_STATE: MiscState = {
  meta: { unsupportedCountries: UNSUPPORTED_OTP_COUNTRIES },
  shareConfig: {
    numberOfAuthorities: 7000,
    numberOfAuthoritiesSuffix: '+',
    numberOftenderPerDay: 10000,
    numberOftenderPerDaySuffix: '+',
    shareAppLinkAndroid: buildSetting('SHARE_APP_LINK_ANDROID'),
    shareAppLinkIos: buildSetting('SHARE_APP_LINK_IOS'),
    shareTenderAppLinkAndroid: buildSetting('SHARE_TENDER_APP_LINK_ANDROID'),
    shareTenderAppLinkIos: buildSetting('SHARE_TENDER_APP_LINK_IOS'),
  },
  popUpInfo: null,
  popularEntries: null,
  popularFilterEntries: {},
  isFetchingPopularEntries: false,
  showLoyaltiPopup: false,
  submittingKeyword: false,
  submittingFilters: false,
  currentScreen: SCREEN_NAMES.TENDER_LIST,
  shortUrls: {},
  shortUrlError: {},
  isShortningUrl: {},
  globalOverLayLoading: '',
  festiveElementsData: null,
  iosFestivePromotionStatus: false,
  isTransitionFromAccount: false,
  gstDetail: {},
  isVerifyingGst: false,
  isGstValid: false,
  isVerifyingGstError: null,
  statusObject: {},
  statusModalOpen: false,
  headerVisibility: true,
  actionBarVisibility: true,
  detailActionBarVisibility: true,
  keywordCaptureModalOpen: false,
  filtersCaptureModalOpen: false,
  filtersToShowList: [],
  editProfileModalOpen: false,
  filtersModalOpen: false,
  filtersModalMode: 'Filters & Sort',
  keyContactsModalOpen: false,
  keywordCaptureMode: 'KEYWORDS',
  registrationCtValue: 'Automatic',
  editProfileMode: 'profileIncomplete',
  keyContactMetaData: {},
  // The first sign-in prompt reports the time since the app started.
  lastLoginPopupTime: Date.now(),
  loginPopupOccurenceTime: '',
  filtersCapturedData: {},
  appliedFiltersCount: 0,
  appliedFiltersTypeCount: 0,
  acquisitionJourneyInfoModalOpen: false,
  appLaunchedTime: '',
  showWhatsappAnimation: false,
  isBannerTypeClicked: { FINANCE: false, MATERIAL: false, JV_PARTNER: false },
  companyProfileModalOpen: false,
  showFilePreviewOverlay: false,
  filePreviewUrl: '',
};

const pick = <K extends keyof MiscState>(from: Pick<MiscState, K>, keys: readonly K[]) =>
  Object.fromEntries(keys.map((key) => [key, from[key]])) as Pick<MiscState, K>;

/** What belongs to one run of the app and would start afresh if the slice were stored. */
export const RESETABLE_KEYS = pick(INITIAL_STATE, [
  'currentScreen',
  'shortUrls',
  'shortUrlError',
  'isShortningUrl',
  'popUpInfo',
  'showLoyaltiPopup',
  'globalOverLayLoading',
  'isVerifyingGst',
  'gstDetail',
  'statusObject',
  'statusModalOpen',
  'headerVisibility',
  'actionBarVisibility',
  'detailActionBarVisibility',
  'keywordCaptureModalOpen',
  'filtersToShowList',
  'filtersCaptureModalOpen',
  'editProfileModalOpen',
  'filtersModalOpen',
  'filtersModalMode',
  'keyContactsModalOpen',
  'keywordCaptureMode',
  'registrationCtValue',
  'editProfileMode',
  'keyContactMetaData',
  'filtersCapturedData',
  'acquisitionJourneyInfoModalOpen',
  'appLaunchedTime',
  'showWhatsappAnimation',
  'isBannerTypeClicked',
  'appliedFiltersTypeCount',
  'appliedFiltersCount',
  'companyProfileModalOpen',
  'filePreviewUrl',
  'showFilePreviewOverlay',
]);

type Field<K extends keyof MiscState> = MiscState[K];

const { creators, types } = createActions('misc', {
  setMeta: (meta?: MetaRecord) => ({ meta }),
  showLoyaltiPopupInfo: (popUpInfo: Field<'popUpInfo'>) => ({ popUpInfo }),
  hideLoyaltiPopupInfo: () => ({}),
  setCurrentScreen: (currentScreen: string) => ({ currentScreen }),
  setShareConfig: (shareConfig?: ShareConfig) => ({ shareConfig }),
  getShortUrl: (longUrl: string) => ({ longUrl }),
  setPopular: (popularEntries: Field<'popularEntries'>, isFetchingPopularEntries: boolean) => ({
    popularEntries,
    isFetchingPopularEntries,
  }),
  setPopularFilterEntries: (
    filterEntries: readonly TenderCountEntry[] | undefined,
    filterType: string | undefined,
    isFetchingPopularEntries: boolean,
  ) => ({ filterEntries, filterType, isFetchingPopularEntries }),
  setFiltersCapturedData: (filterType: string, filtersCaptured: readonly TenderCountEntry[]) => ({
    filterType,
    filtersCaptured,
  }),
  setIsFetchingPopularEntries: (isFetchingPopularEntries: boolean) => ({
    isFetchingPopularEntries,
  }),
  resetPopularEntries: () => ({}),
  fetchPopular: (apiKey: string, filterType?: string) => ({ apiKey, filterType }),
  getShortUrlSuccess: (longUrl: string, shortUrl: string) => ({ longUrl, shortUrl }),
  getShortUrlFailure: (longUrl: string, shortUrlError: string) => ({ longUrl, shortUrlError }),
  setGlobalOverLayLoading: (globalOverLayLoading: string) => ({ globalOverLayLoading }),
  setClosedLogin: (closedLogin: boolean) => ({ closedLogin }),
  setSuggestionView: (suggestionView: boolean) => ({ suggestionView }),
  setFestiveElements: (data: Field<'festiveElementsData'>) => ({ data }),
  setIosFestivePromotionStatus: (iosFestivePromotionStatus?: boolean) => ({
    iosFestivePromotionStatus,
  }),
  setSubmittedKeywords: (submittingKeyword: boolean) => ({ submittingKeyword }),
  setSubmittedFilters: (submittingFilters: boolean) => ({ submittingFilters }),
  setAccountTransition: (isTransitionFromAccount: boolean) => ({ isTransitionFromAccount }),
  verifyGst: (gst: string) => ({ gst }),
  verifyGstSuccess: (gstDetail: GstDetail, isGstValid: boolean) => ({ gstDetail, isGstValid }),
  verifyGstFailure: (error: string, isGstValid?: boolean) => ({ error, isGstValid }),
  openStatusModal: (statusObject: StatusObject) => ({ statusObject }),
  closeStatusModal: () => ({}),
  setHeaderVisibility: (headerVisibility: boolean) => ({ headerVisibility }),
  setActionBarVisibility: (actionBarVisibility: boolean) => ({ actionBarVisibility }),
  setDetailActionBarVisibility: (detailActionBarVisibility: boolean) => ({
    detailActionBarVisibility,
  }),
  setKeywordCaptureModalOpen: (
    keywordCaptureModalOpen: boolean,
    keywordCaptureMode?: Field<'keywordCaptureMode'>,
  ) => ({ keywordCaptureModalOpen, keywordCaptureMode }),
  setFiltersCaptureModalOpen: (
    filtersCaptureModalOpen: boolean,
    filtersToShowList?: readonly CaptureKind[],
  ) => ({ filtersCaptureModalOpen, filtersToShowList }),
  setRegistrationCtValue: (registrationCtValue?: string) => ({ registrationCtValue }),
  setEditProfileModalOpen: (editProfileModalOpen: boolean, editProfileMode?: EditProfileMode) => ({
    editProfileModalOpen,
    editProfileMode,
  }),
  setFiltersModalOpen: (filtersModalOpen: boolean, filtersModalMode?: string) => ({
    filtersModalOpen,
    filtersModalMode,
  }),
  setKeyContactsModalOpen: (
    keyContactsModalOpen: boolean,
    keyContactMetaData?: Field<'keyContactMetaData'>,
  ) => ({ keyContactsModalOpen, keyContactMetaData }),
  setLoginPopupOccurenceTime: (loginPopupOccurenceTime: number) => ({ loginPopupOccurenceTime }),
  setLastLoginPopupTime: (lastLoginPopupTime: number) => ({ lastLoginPopupTime }),
  verifyEmail: (email: string, redirectUrl?: string): VerifyEmailFields => ({ email, redirectUrl }),
  setAcquisitionJourneyInfoModalOpen: (acquisitionJourneyInfoModalOpen: boolean) => ({
    acquisitionJourneyInfoModalOpen,
  }),
  setAppLaunchedTime: (appLaunchedTime: number) => ({ appLaunchedTime }),
  setShowWhatsappAnimation: (showWhatsappAnimation: boolean) => ({ showWhatsappAnimation }),
  setIsBannerTypeClicked: (bannerType: BannerType, value: boolean) => ({ bannerType, value }),
  setFiltersCount: (appliedFiltersCount: number, appliedFiltersTypeCount: number) => ({
    appliedFiltersCount,
    appliedFiltersTypeCount,
  }),
  setCompanyProfileModalOpen: (companyProfileModalOpen: boolean) => ({ companyProfileModalOpen }),
  setShowFilePreviewOverlay: (showFilePreviewOverlay: boolean, filePreviewUrl?: string) => ({
    showFilePreviewOverlay,
    filePreviewUrl,
  }),
});

interface VerifyEmailFields extends Awaited {
  readonly email: string;
  readonly redirectUrl?: string;
}

export const MiscTypes = types;
export type MiscAction = ActionsOf<typeof creators>;
export default creators;

const merge = (state: MiscState, patch: Partial<MiscState>): MiscState =>
  // Scrolling repeats the same visibility many times; the same state redraws nothing.
  (Object.keys(patch) as (keyof MiscState)[]).every((key) => state[key] === patch[key])
    ? state
    : { ...state, ...patch };

const setShortUrl = (
  state: MiscState,
  longUrl: string,
  asking: boolean,
  error: string,
  shortUrl?: string,
): MiscState =>
  merge(state, {
    isShortningUrl: withValue(state.isShortningUrl, longUrl, asking),
    shortUrlError: withValue(state.shortUrlError, longUrl, error),
    shortUrls:
      shortUrl === undefined ? state.shortUrls : withValue(state.shortUrls, longUrl, shortUrl),
  });

/** What was found, typed or opened for the account; the next user of the phone sees none of it. */
const WITHOUT_ACCOUNT = pick(INITIAL_STATE, [
  'popUpInfo',
  'showLoyaltiPopup',
  'gstDetail',
  'isVerifyingGst',
  'isGstValid',
  'filtersCapturedData',
  'keyContactMetaData',
  'isBannerTypeClicked',
  'submittingKeyword',
  'submittingFilters',
  'filePreviewUrl',
  'showFilePreviewOverlay',
  'keywordCaptureModalOpen',
  'filtersCaptureModalOpen',
  'editProfileModalOpen',
  'keyContactsModalOpen',
  'companyProfileModalOpen',
]);

export const reducer = createReducer<MiscState, MiscAction>(
  INITIAL_STATE,
  {
    SET_META: storeFields('meta'),
    SHOW_LOYALTI_POPUP_INFO: (state, { popUpInfo }) =>
      merge(state, { showLoyaltiPopup: true, popUpInfo }),
    HIDE_LOYALTI_POPUP_INFO: (state) => merge(state, { showLoyaltiPopup: false }),
    SET_CURRENT_SCREEN: storeFields('currentScreen'),
    SET_SHARE_CONFIG: storeFields('shareConfig'),
    SET_POPULAR: storeFields('popularEntries', 'isFetchingPopularEntries'),
    SET_POPULAR_FILTER_ENTRIES: (state, { filterEntries, filterType, isFetchingPopularEntries }) =>
      merge(state, {
        isFetchingPopularEntries,
        popularFilterEntries: withValue(
          state.popularFilterEntries,
          String(filterType),
          filterEntries,
        ),
      }),
    SET_FILTERS_CAPTURED_DATA: (state, { filterType, filtersCaptured }) =>
      merge(state, {
        filtersCapturedData: withValue(state.filtersCapturedData, filterType, filtersCaptured),
      }),
    SET_IS_FETCHING_POPULAR_ENTRIES: storeFields('isFetchingPopularEntries'),
    RESET_POPULAR_ENTRIES: (state) => merge(state, { popularEntries: null }),
    GET_SHORT_URL: (state, { longUrl }) => setShortUrl(state, longUrl, true, ''),
    GET_SHORT_URL_SUCCESS: (state, { longUrl, shortUrl }) =>
      setShortUrl(state, longUrl, false, '', shortUrl),
    GET_SHORT_URL_FAILURE: (state, { longUrl, shortUrlError }) =>
      setShortUrl(state, longUrl, false, shortUrlError, ''),
    SET_GLOBAL_OVER_LAY_LOADING: storeFields('globalOverLayLoading'),
    SET_CLOSED_LOGIN: storeFields('closedLogin'),
    SET_SUGGESTION_VIEW: storeFields('suggestionView'),
    SET_FESTIVE_ELEMENTS: (state, { data }) => merge(state, { festiveElementsData: data }),
    SET_IOS_FESTIVE_PROMOTION_STATUS: (state, { iosFestivePromotionStatus = false }) =>
      merge(state, { iosFestivePromotionStatus }),
    SET_SUBMITTED_KEYWORDS: storeFields('submittingKeyword'),
    SET_SUBMITTED_FILTERS: storeFields('submittingFilters'),
    SET_ACCOUNT_TRANSITION: storeFields('isTransitionFromAccount'),
    VERIFY_GST: (state) => merge(state, { gstDetail: {}, isVerifyingGst: true, isGstValid: false }),
    VERIFY_GST_SUCCESS: (state, { gstDetail, isGstValid }) =>
      merge(state, { gstDetail, isGstValid, isVerifyingGst: false, isVerifyingGstError: null }),
    VERIFY_GST_FAILURE: (state, { error, isGstValid }) =>
      merge(state, {
        gstDetail: {},
        isGstValid,
        isVerifyingGst: false,
        isVerifyingGstError: error,
      }),
    OPEN_STATUS_MODAL: (state, { statusObject }) =>
      merge(state, { statusObject, statusModalOpen: true }),
    CLOSE_STATUS_MODAL: (state) => merge(state, { statusObject: {}, statusModalOpen: false }),
    SET_HEADER_VISIBILITY: storeFields('headerVisibility'),
    SET_ACTION_BAR_VISIBILITY: storeFields('actionBarVisibility'),
    SET_DETAIL_ACTION_BAR_VISIBILITY: storeFields('detailActionBarVisibility'),
    SET_KEYWORD_CAPTURE_MODAL_OPEN: storeFields('keywordCaptureModalOpen', 'keywordCaptureMode'),
    SET_FILTERS_CAPTURE_MODAL_OPEN: storeFields('filtersCaptureModalOpen', 'filtersToShowList'),
    SET_REGISTRATION_CT_VALUE: storeFields('registrationCtValue'),
    SET_EDIT_PROFILE_MODAL_OPEN: storeFields('editProfileModalOpen', 'editProfileMode'),
    SET_FILTERS_MODAL_OPEN: storeFields('filtersModalOpen', 'filtersModalMode'),
    SET_KEY_CONTACTS_MODAL_OPEN: storeFields('keyContactsModalOpen', 'keyContactMetaData'),
    SET_LOGIN_POPUP_OCCURENCE_TIME: storeFields('loginPopupOccurenceTime'),
    SET_LAST_LOGIN_POPUP_TIME: storeFields('lastLoginPopupTime'),
    SET_ACQUISITION_JOURNEY_INFO_MODAL_OPEN: storeFields('acquisitionJourneyInfoModalOpen'),
    SET_APP_LAUNCHED_TIME: storeFields('appLaunchedTime'),
    SET_SHOW_WHATSAPP_ANIMATION: storeFields('showWhatsappAnimation'),
    SET_IS_BANNER_TYPE_CLICKED: (state, { bannerType, value }) =>
      merge(state, { isBannerTypeClicked: { ...state.isBannerTypeClicked, [bannerType]: value } }),
    SET_FILTERS_COUNT: storeFields('appliedFiltersCount', 'appliedFiltersTypeCount'),
    SET_COMPANY_PROFILE_MODAL_OPEN: storeFields('companyProfileModalOpen'),
    SET_SHOW_FILE_PREVIEW_OVERLAY: storeFields('showFilePreviewOverlay', 'filePreviewUrl'),
  },
  { onSignOut: (state) => merge(state, WITHOUT_ACCOUNT) },
);

export const currentVisibleScreenSelector = (state: AppState): string => state.misc.currentScreen;
