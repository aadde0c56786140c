/*
 * Holds the fixed names, labels and contact settings that other modules share, so that a text
 * compared in one place is the one written in another. Tables such as SCREEN_NAMES and
 * UPDATED_FIELDS_MAP have values that differ from their keys, so callers have to pass on the value
 * and not the key. In CONTRACTS_CLASSIFICATION, formLabels and formValues belong together by
 * position: "Quantity" is second in the one and `quantity` second in the other, so a column is
 * added to both at the same place. `as const` narrows the types only; at run time these are
 * ordinary objects that all importers share.
 */
import { buildSetting } from '../platform/device/buildSettings';
import { PAGING_SIZE_TENDERS } from './pagingSize';

export type { ListKind } from './listKinds';
/**
 * Passed on from pagingSize, so that it can be imported from here as well; both paths give the
 * same value. ListKind above is exported as a type and leaves nothing behind at run time.
 */
export { PAGING_SIZE_TENDERS };

/**
 * The contact settings are read once, when this module is first loaded, and importers get the
 * finished value. A setting that changed later would not show up here until the app starts again.
 */
export const CONTACT_US_EMAIL = buildSetting('CONTACT_US_EMAIL');
export const SUPPORT_EMAIL = buildSetting('SUPPORT_EMAIL');
/** Toll-free, digits only. */
export const CUSTOMER_CARE_NUMBER = buildSetting('CUSTOMER_CARE_NUMBER');
/** Written as "+91-9876543210". */
export const CUSTOMER_CARE_WHATSAPP = buildSetting('CUSTOMER_CARE_WHATSAPP');

/** The kinds of suggestion that the search bar offers, shown as "road in Category". */
export const SEARCH_TAG = {
  ALL: { name: 'ALL', displayName: 'All Tender Details' },
  ALL_AUTHORITIES: { name: 'ALL_AUTHORITIES', displayName: 'All Authority Names' },
  LOCATION: { name: 'LOCATION', displayName: 'Location' },
  AUTHORITY: { name: 'AUTHORITY', displayName: 'Authority' },
  STATE: { name: 'STATE', displayName: 'State' },
  CITY: { name: 'CITY', displayName: 'City' },
  COUNTRY: { name: 'COUNTRY', displayName: 'Country' },
  CATEGORY: { name: 'CATEGORY', displayName: 'Category' },
  SUB_CATEGORY: { name: 'SUB_CATEGORY', displayName: 'Sub Category' },
  USER_HISTORY: { name: 'USER_HISTORY', displayName: 'User History' },
  MFA: { name: 'MFA', displayName: 'Mfa' },
  PROCUREMENT_SOURCE: { name: 'PROCUREMENT_SOURCE', displayName: 'Procurement Source' },
  TYPE_OF_CONTRACT: { name: 'TYPE_OF_CONTRACT', displayName: 'Procurement Type' },
  PURCHASER_GROUP: { name: 'PURCHASER_GROUP', displayName: 'Domain Group' },
} as const;

/**
 * Key and value are the same text, and `as const` keeps each as a literal type, so a misspelt
 * value is caught by the type check.
 */
export const SEARCH_TYPE = { RECENT: 'RECENT', NEW: 'NEW' } as const;

/**
 * Screen names for analytics and the sign-in gate. Lists and details put the tender mode's screen
 * prefix in front.
 */
export const SCREEN_NAMES = {
  REGISTRATION: 'registration',
  OTP: 'otp',
  WEBVIEW: 'webview',
  TRUECALLER: 'truecaller',
  PROFILE: 'profile',
  PROFILE_INCOMPLETE: 'profile incomplete',
  HOME: 'home',
  TENDER_LIST: 'listing',
  TENDER_DETAIL: 'detail',
  TENDER_RESULT_DETAIL: 'result-detail',
  SEARCH: 'search',
  CONTACT_US: 'contact us',
  NOTIFICATION_SETTINGS: 'notification settings',
} as const;

/**
 * An entry written under one of these texts is found again only under the same text. Changing a
 * value would therefore part an installed app from what it stored before, while renaming just the
 * key would not.
 */
export const STORAGE_KEYS = {
  HAS_LAUNCHED: 'HAS_LAUNCHED',
  CURRENT_APP_VERSION: 'CURRENT_APP_VERSION',
  PREVIOUS_APP_VERSION: 'PREVIOUS_APP_VERSION',
} as const;

/**
 * Tells the old number from the new one while a mobile number is being changed.
 */
export const ChangeMobileStates = {
  OLD_MOBILE_NUMBER: 'OLD_MOBILE_NUMBER',
  NEW_MOBILE_NUMBER: 'NEW_MOBILE_NUMBER',
} as const;

/**
 * Builds one turnover band. The type parameter keeps `name` a literal type such as 'UPTO_50_LACS',
 * while the label becomes a plain string. Nothing ties `name` to the key that the band stands
 * under, so a new band has to spell it the same way twice. `indianUser` splits the table in two:
 * the bands in lacs and crores carry true, those in millions and billions false. JavaScript keeps
 * text keys in the order they were written, so moving an entry moves it in any list made from the
 * table.
 */
const turnover = <Name extends string>(name: Name, displayName: string, indianUser: boolean) => ({
  name,
  displayName,
  indianUser,
});

/** Company turnover bands, in the order in which they are offered. */
export const TURNOVER_VALUES = {
  UPTO_50_LACS: turnover('UPTO_50_LACS', 'Below 50 Lacs', true),
  LACS_50_TO_1_CR: turnover('LACS_50_TO_1_CR', '50 Lacs to 1 Cr', true),
  CR_1_TO_5_CR: turnover('CR_1_TO_5_CR', '1 Cr to 5 Cr', true),
  CR_5_TO_10_CR: turnover('CR_5_TO_10_CR', '5 Cr to 10 Cr', true),
  CR_10_TO_25_CR: turnover('CR_10_TO_25_CR', '10 Cr to 25 Cr', true),
  CR_25_TO_50_CR: turnover('CR_25_TO_50_CR', '25 Cr to 50 Cr', true),
  CR_50_TO_100_CR: turnover('CR_50_TO_100_CR', '50 Cr to 100 Cr', true),
  CR_100_TO_500_CR: turnover('CR_100_TO_500_CR', '100 Cr to 500 Cr', true),
  CR_500_TO_1000_CR: turnover('CR_500_TO_1000_CR', '500 Cr to 1000 Cr', true),
  GREATER_THAN_1000_CR: turnover('GREATER_THAN_1000_CR', 'Greater than 1000 Cr', true),
  UPTO_50_MILLION: turnover('UPTO_50_MILLION', 'Below 50 Million', false),
  MILLION_50_TO_100_MILLION: turnover(
    'MILLION_50_TO_100_MILLION',
    '50 Million to 100 Million',
    false,
  ),
  MILLION_100_TO_500_MILLION: turnover(
    'MILLION_100_TO_500_MILLION',
    '100 Million to 500 Million',
    false,
  ),
  MILLION_500_TO_1_BILLION: turnover('MILLION_500_TO_1_BILLION', '500 Million to 1 Billion', false),
  BILLION_1_TO_50_BILLION: turnover('BILLION_1_TO_50_BILLION', '1 Billion to 50 Billion', false),
  BILLION_50_TO_100_BILLION: turnover(
    'BILLION_50_TO_100_BILLION',
    '50 Billion to 100 Billion',
    false,
  ),
  GREATER_THAN_100_BILLION: turnover('GREATER_THAN_100_BILLION', 'Greater than 100 Billion', false),
} as const;

/** The three kinds of contract, by the record's `contractClassification`. */
export const CONTRACTS_CLASSIFICATION = {
  MATERIAL: {
    name: 'MATERIAL',
    displayName: 'Material',
    cardName: 'Material name',
    cardValue: 'name',
    /** The columns of the requirements table, and the field that each shows. */
    formLabels: ['Material (Brand)', 'Quantity', 'Rate'],
    formValues: ['brand', 'quantity', 'rate'],
    cleverTapLabel: 'material needed',
  },
  SERVICES: {
    name: 'SERVICES',
    displayName: 'Services',
    cardName: 'Service Category',
    cardValue: 'serviceCategory',
    formLabels: ['Service Category', 'Work Requirement'],
    formValues: ['serviceCategory', 'serviceNeeded'],
    cleverTapLabel: 'service needed',
  },
  LABOUR: {
    name: 'LABOUR',
    displayName: 'Labour',
    cardName: 'Labour Skill',
    cardValue: 'labourSkill',
    formLabels: ['Labour Skill', 'No of labourers'],
    formValues: ['labourSkill', 'expectedLabour'],
    cleverTapLabel: 'labour skill',
  },
} as const;

/** The tender fields whose change a corrigendum can report. */
export const UPDATED_FIELDS_MAP = {
  BID_DEADLINE: 'bidDeadline',
  VALUE: 'value',
  EMD: 'emd',
  DOCUMENTS: 'documents',
  CORRIGENDUMS: 'corrigendums',
  AUCTION_START_DATE: 'auctionStartDate',
  AUCTION_END_DATE: 'auctionEndDate',
  TENDER_FEE: 'tenderFee',
  DOCUMENT_COST: 'documentCost',
} as const;

/** The tabs of an own contract: who showed interest, and who called. */
export const MANAGE_CONTRACTS_DETAIL_TABS = {
  INTERESTED: 'INTERESTED',
  CALLED: 'CALLED',
} as const;

/** The server's names of notification events, its spelling mistakes included. */
export const NOTIFICATION_EVENT = {
  NEW_TENDER_NOTIFICATION: 'NEW_TENDER_NOTIFICATION',
  ABOUT_TO_EXPIRE_NOTIFICATION: 'ABOUT_TO_EXPIRE_NOTIFICATION',
  CORVANITE_APP_DOWNLOAD_LINK: 'CORVANITE_APP_DOWNLOAD_LINK',
  TOP_VALUED_TENDER_SEND: 'TOP_VALUED_TENDER_SEND',
  TENDER_REMINDER_NOTIFICATION: 'TENDER_REMINDER_NOTIFICATION',
  DROPPED_OFF_USER_NOTIFICATION: 'DROPPED_OFF_USER_NOTIFICATION',
  SIGN_UP_USER_NOTIFICATION: 'SIGN_UP_USER_NOTIFICATION',
  DEMO_REQUEST_NOTIFICATION: 'DEMO_REQUEST_NOTIFICATION',
  CONTACT_US_NOTIFICATION_DTO: 'CONTACT_US_NOTIFICATION_DTO',
  ENGAGE_NEW_USER_NOTIFICATION_APP: 'ENGAGE_NEW_USER_NOTIFICATION_APP',
  ENGAGE_NEW_USER_NOTIFICATION_NO_APP: 'ENGAGE_NEW_USER_NOTIFICATION_NO_APP',
  ADDED_AND_CLOSED_NOTIFICATION_EVENT: 'ADDED_AND_CLOSED_NOTIFICATION_EVENT',
  ADDED_AND_RESULT_NOTIFICATION_EVENT: 'ADDED_AND_RESULT_NOTIFICATION_EVENT',
  TENDER_CHANGE_NOTIFICATION_EVENT: 'TENDER_CHANGE_NOTIFICATION_EVENT',
  TENDER_CHANGE_NOTIFICATION_EVENT_EMAIL: 'TENDER_CHANGE_NOTIFICATION_EVENT_EMAIL',
  DOWNLOAD_READY_NOTIIFCATION: 'DOWNLOAD_READY_NOTIIFCATION',
  BIDAWARD_NOTIFICATION: 'BIDAWARD_NOTIFICATION',
  BIDAWARD_NOTIFICATION_SMS: 'BIDAWARD_NOTIFICATION_SMS',
  MATCH_MAKING: 'MATCH_MAKING',
  GLOBAL_TENDERS_INBOX_IOS_ANDROID: 'GLOBAL_TENDERS_INBOX_IOS_ANDROID',
  GLOBAL_BIDAWARD_INBOX_IOS_ANDROID: 'GLOBAL_BIDAWARD_INBOX_IOS_ANDROID',
  BIDAWARD_CHANGE_NOTIFICATION_EVENT: 'BIDAWARD_CHANGE_NOTIFICATION_EVENT',
} as const;

/** Shown in place of what a signed-out user may not read; a tap starts sign-in. */
export const LOGIN_MESSAGE = 'Subscribe now for FREE and See details';
/**
 * Speaks of plans, where the other two messages promise the details for free, so they can't stand
 * in for one another.
 */
export const LOGIN_MESSAGE_CONTRACT = 'Subscribe to our plans to view contact details';
export const LOGIN_MESSAGE_BOQ = 'View all details for FREE, Sign In Now';

/**
 * Repeats two of the named exports for importers that take the default object. Both ways lead to
 * the same values, and a rename has to be made in both.
 */
export default { CUSTOMER_CARE_NUMBER, PAGING_SIZE_TENDERS };
