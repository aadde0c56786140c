import { buildSetting } from '../../platform/device/buildSettings';
import { UNSUPPORTED_OTP_COUNTRIES } from '../contact/country';
import { anything, mapTo, number, recordOf, type Shaped, text } from '../shapes';
import { type ActionsOf, createActions, createReducer, storeFields } from '../store/slices';
import type { TextMap } from '../textMap';

const badgeTable = mapTo(recordOf({ prominentTitle: text }));

/** The remote record that steers small parts of screens; it arrives whole or not at all. */
export const metaRecord = recordOf({
  /** Countries that no picker offers, by name; "1", 1 or true marks one. */
  unsupportedCountries: mapTo(anything),
  /** Badges by the tab's label in lower case. */
  detailTabsConfig: badgeTable,
  /** Badges by the side-menu entry's title. */
  sideMenuConfig: badgeTable,
});
type MetaRecord = Shaped<typeof metaRecord>;

/** The figures and links of the share texts. */
export const shareConfig = recordOf({
  /** The record counts only while this is the number 0. */
  disabled: anything,
  numberOfAuthorities: number,
  numberOfAuthoritiesSuffix: text,
  numberOftenderPerDay: number,
  numberOftenderPerDaySuffix: text,
  shareAppLinkAndroid: text,
  shareAppLinkIos: text,
  shareTenderAppLinkAndroid: text,
  shareTenderAppLinkIos: text,
});
export type ShareConfig = Shaped<typeof shareConfig>;

/** What the app's maker changes from afar, for every user alike. */
interface RemoteRecordsState {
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
