import { buildSetting } from '../../platform/device/buildSettings';
import { UNSUPPORTED_OTP_COUNTRIES } from '../country';
import { type ActionsOf, createActions, createReducer, storeFields } from '../store/slices';
import type { TextMap } from '../textMap';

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

/** What the app's maker changes from afar, for every user alike. */
export interface RemoteRecordsState {
  readonly meta?: MetaRecord;
  readonly shareConfig?: ShareConfig;
  readonly festiveElementsData?: TextMap<unknown> | null;
  readonly iosFestivePromotionStatus: boolean;
}

export const INITIAL_STATE: RemoteRecordsState = {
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
  festiveElementsData: null,
  iosFestivePromotionStatus: false,
};

export const { creators, types } = createActions('misc', {
  setMeta: (meta?: MetaRecord) => ({ meta }),
  setShareConfig: (shareConfig?: ShareConfig) => ({ shareConfig }),
  setFestiveElements: (data: RemoteRecordsState['festiveElementsData']) => ({ data }),
  setIosFestivePromotionStatus: (iosFestivePromotionStatus = false) => ({
    iosFestivePromotionStatus,
  }),
});

export const reducer = createReducer<RemoteRecordsState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    SET_META: storeFields('meta'),
    SET_SHARE_CONFIG: storeFields('shareConfig'),
    SET_FESTIVE_ELEMENTS: (state, { data }) => ({ ...state, festiveElementsData: data }),
    SET_IOS_FESTIVE_PROMOTION_STATUS: storeFields('iosFestivePromotionStatus'),
  },
  { onSignOut: 'keep' },
);
