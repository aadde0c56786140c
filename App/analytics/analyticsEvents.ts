/*
 * Holds the table of event names and derives the event types from its keys, so that the type, the
 * constants and the names can't drift apart. Callers pick a constant from EVENT_TYPES and have it
 * turned into a display name, which may differ while contracts are on screen.
 */
import { mapOf } from '../core/textMap';

/** Every event of the app, and the name under which the engagement service knows it. */
const NAMES = {
  APP_INSTALL: 'App install',
  APP_UPGRADE: 'App upgrade',
  CONTACTED: 'Contacted',
  REGISTRATION_POPUP: 'Registration popup',
  REGISTRATION_INITIATED: 'Registration initiated',
  REGISTRATION_OTP: 'Registration OTP',
  REGISTRATION_COMPLETED: 'Registration completed',
  PROFILE_UPDATE: 'Profile update',
  USER_PREFERENCE_SAVED: 'User Preference Saved',
  TENDER_SEARCHED: 'Tender searched',
  TENDER_FILTERED: 'Filter applied',
  TENDER_SORTED: 'Sort applied',
  TENDER_VIEWED: 'Tender viewed',
  TENDER_SAVED: 'Tender saved',
  TENDER_UNSAVED: 'Tender unsaved',
  TENDER_SHARED: 'Tender shared',
  CONTRACT_INTERESTED: 'Contract Interested',
  CONTRACT_CALLED: 'Contract Called',
  TENDER_REMINDER: 'Tender reminder added',
  TENDER_REPORTED: 'Tender reported',
  DOCUMENT_DOWNLOAD: 'Document downloaded',
  SET_PREFERENCES: 'Set preferences',
  EMAIL_TENDER_DETAIL: 'Email tender detail',
  EMAIL_TENDER_LIST: 'Email tender list',
  FILTER_SAVED: 'Filter Saved',
  CONTRACT_CREATED: 'Contract Created',
  HEADER_MENU_CLICKED: 'Header Menu Clicked',
  NOTIFICATION_ALERTS_CLICKED: 'Notification Alerts Clicked',
  CHAT_CLICKED: 'Chats Clicked',
  COMPANY_CONTACTS: 'Company Contacts',
  SAVE_NOTES: 'Save Notes',
  DELETE_ACCOUNT: 'Delete Account',
  SUBMIT_INTEREST: 'Submit Interest',
  NOTIFICATION_TENDER_LIST_DOWNLOAD: 'Notitication Tender List Download',
  EMAIL_LOGIN_CLICKED: 'Email login clicked',
  BANNER_CLICKED: 'Banner Click',
} as const;

/** The names of those events that concern a contract while contracts are on screen. */
const CONTRACT_NAMES: { readonly [Type in EventType]?: string } = {
  TENDER_SEARCHED: 'Contract Searched',
  TENDER_VIEWED: 'Contract viewed',
  TENDER_SAVED: 'Contract saved',
  TENDER_UNSAVED: 'Contract unsaved',
  TENDER_SHARED: 'Contract shared',
};

/**
 * A new key in NAMES extends this union, and EVENT_TYPES with it; a contract name is optional.
 */
export type EventType = keyof typeof NAMES;

/** Each key names itself. */
export const EVENT_TYPES = mapOf(Object.keys(NAMES).map((type) => [type, type])) as {
  /**
   * Object.keys yields plain strings, so the cast restores the exact keys. It holds because each
   * key is mapped to itself.
   */
  readonly [Type in EventType]: Type;
};

/**
 * In contract mode TENDER_SAVED gives 'Contract saved', while TENDER_SORTED has no contract name
 * and falls through to 'Sort applied'. Outside it the contract names are never consulted.
 */
export const EVENT_TYPES_NAME_FUNC = (eventType: EventType, isContractMode: boolean): string =>
  (isContractMode && CONTRACT_NAMES[eventType]) || NAMES[eventType];
