/*
 * Turns a table of property descriptors into one callable rule for each event type. Entries spread
 * shared groups beside their own properties, so moving a group can change a default or a set of
 * allowed values. The table is converted once, when the module loads; recordEvent then calls the
 * rule with the gathered properties, asks it for errors and, if there are none, sends its value.
 * The OTP counts are passed as functions, so the store is read when a rule needs the default and
 * not at load time, when the counts would still be those of the start.
 */
import { failedOtpCountSelector, resentOtpCountSelector } from '../accounts/loginSlice';
import { appStore } from '../core/store/processSlots';
import { mapOf } from '../core/textMap';
import type { EventType } from './analyticsEvents';
import {
  ANY_SCREEN,
  any,
  BID_AWARD,
  CAMPAIGN,
  COMMON,
  CONTACT_FORM,
  CONTRACT,
  CONTRACT_CREATION,
  count,
  countOr,
  date,
  each,
  MOBILE_SOURCE,
  neededCount,
  neededOneOf,
  neededText,
  oneOf,
  PROFILE,
  type Properties,
  REGISTRATION_SOURCE,
  SAVED_FILTER,
  SEARCH,
  TENDER,
  TENDER_SCREEN,
  text,
  textOr,
} from './eventProperties';
import validator, { type Descriptor, type ObjectRule } from './validator';

/** The step of the user's way that the event marks. */
const step = (descriptor: Descriptor): Properties => ({ 'Flow action': descriptor });
/**
 * Makes the flow action compulsory and limits it to the listed names, compared letter for letter.
 * With steps('Initiated', 'Cancelled', 'Deleted') the value 'Deleted' passes, while 'deleted' or a
 * missing value leaves errors and the event is dropped. By contrast, step(textOr('Viewed')) lets
 * an event without a flow action go out as 'Viewed'. A new step has to join its event's list
 * before callers use it, or their events are not sent. Two calls in one entry would not merge
 * their lists: both write the same key, and the later replaces the earlier.
 */
const steps = (...names: readonly string[]): Properties => step(neededOneOf(names));

/**
 * Shared by the install and upgrade events, where it is spread after COMMON and so has the last
 * word on both names. Unlike the account, country, platform and screen, neither property is filled
 * in by recordEvent, so whoever records these two events has to pass them. The version is
 * described as a text and the build number as a count, so the two are not interchangeable.
 */
const APP_VERSION: Properties = { 'App version': neededText, 'Build number': neededCount };

/** Where two groups name the same property, the later one describes it. */
const PROPERTIES: { readonly [Type in EventType]: Properties } = {
  APP_INSTALL: { ...COMMON, ...APP_VERSION },
  APP_UPGRADE: { ...COMMON, ...APP_VERSION },
  CONTACTED: {
    ...each(text, 'Name', 'Company', 'Query'),
    'Contact Phone': count,
    ...step(textOr('Contacted Us')),
    ...COMMON,
  },
  REGISTRATION_POPUP: {
    'Flow action': validator.String({
      options: { enums: ['Initiated', 'Cancelled'], default: 'Initiated' },
    }),
    ...COMMON,
    ...REGISTRATION_SOURCE,
  },
  REGISTRATION_INITIATED: {
    ...MOBILE_SOURCE,
    ...step(textOr('Initiated')),
    ...COMMON,
    'Occurence time': count,
    ...REGISTRATION_SOURCE,
  },
  REGISTRATION_OTP: {
    ...steps('Sent', 'Resent'),
    ...REGISTRATION_SOURCE,
    ...COMMON,
    'Occurence time': count,
  },
  REGISTRATION_COMPLETED: {
    'OTP resent count': countOr(() => resentOtpCountSelector(appStore().getState())),
    'OTP fail count': countOr(() => failedOtpCountSelector(appStore().getState())),
    'OTP source': neededOneOf(['Manual', 'Auto'], 'Manual'),
    ...steps('Cancelled', 'Registered', 'Signed In'),
    ...REGISTRATION_SOURCE,
    'Occurence time': count,
    ...COMMON,
  },
  PROFILE_UPDATE: {
    ...PROFILE,
    ...steps(
      'Skipped',
      'Updated',
      'Initiated',
      'Back',
      'Submit',
      'Do not have gst',
      'Cancelled',
      'No thanks',
      'Not now',
      'Next',
    ),
    ...COMMON,
    ...ANY_SCREEN,
  },
  USER_PREFERENCE_SAVED: {
    ...PROFILE,
    ...steps('Skipped', 'Updated', 'Initiated', 'Submitted'),
    ...COMMON,
    ...each(text, 'geographies', 'authority', 'politicalRegion', 'location', 'country', 'keywords'),
    ...ANY_SCREEN,
  },
  TENDER_SEARCHED: { ...step(textOr('Searched')), ...SEARCH, ...CONTRACT, ...COMMON },
  TENDER_FILTERED: { ...step(textOr('Filtered')), ...SEARCH, ...COMMON },
  TENDER_SORTED: { ...step(textOr('Sorted')), ...SEARCH, ...COMMON },
  TENDER_VIEWED: { ...step(textOr('Viewed')), ...TENDER, ...CONTRACT, ...COMMON },
  TENDER_SAVED: { ...step(textOr('Saved')), ...TENDER, ...CONTRACT, ...COMMON },
  TENDER_UNSAVED: { ...step(textOr('Unsaved')), ...TENDER, ...CONTRACT, ...COMMON },
  TENDER_SHARED: {
    ...step(oneOf('Shared', 'Initiated')),
    ...TENDER,
    ...BID_AWARD,
    ...CONTRACT,
    ...COMMON,
  },
  CONTRACT_CALLED: {
    ...step(text),
    ...TENDER,
    ...BID_AWARD,
    ...CONTRACT,
    ...COMMON,
    ...CONTACT_FORM,
  },
  CONTRACT_INTERESTED: {
    ...TENDER,
    ...BID_AWARD,
    ...CONTRACT,
    ...COMMON,
    ...CONTACT_FORM,
    ...step(text),
  },
  TENDER_REMINDER: {
    'Reminder time': date,
    ...steps('Initiated', 'Saved', 'Turned off'),
    ...TENDER,
    ...COMMON,
    ...TENDER_SCREEN,
  },
  TENDER_REPORTED: {
    ...steps('Initiated', 'Reported'),
    Position: neededCount,
    ...COMMON,
    'Sub screen': text,
  },
  DOCUMENT_DOWNLOAD: {
    ...steps('Initiated', 'Initiated All', 'Notified', 'Previewed', 'Downloaded', 'Downloaded All'),
    ...each(neededText, 'Document id', 'Document name'),
    ...TENDER,
    ...CONTRACT,
    ...COMMON,
  },
  SET_PREFERENCES: {
    ...steps('Initiated', 'Saved', 'Cancelled', 'Reset', 'Reset All', 'Apply All'),
    Preference: neededOneOf(['all', 'location', 'authority', 'tender amount', 'emd', 'keywords']),
    ...each(any, 'Location', 'Authority', 'Tender amount', 'Tender emd', 'Keywords'),
    ...COMMON,
  },
  EMAIL_TENDER_DETAIL: {
    ...COMMON,
    ...TENDER,
    ...BID_AWARD,
    ...steps('Initiated', 'Success', 'Cancelled', 'Failed'),
  },
  EMAIL_TENDER_LIST: {
    ...COMMON,
    ...SEARCH,
    ...steps('Initiated', 'Success', 'Cancelled', 'Failed'),
  },
  FILTER_SAVED: {
    ...steps('Edit', 'Delete', 'Reset', 'Initiated', 'Saved-Auto'),
    ...SAVED_FILTER,
    ...COMMON,
    ...each(text, 'Filter name', 'Default filter'),
    'Total saved filter count': count,
  },
  CONTRACT_CREATED: { ...COMMON, ...CONTRACT_CREATION, ...steps('Initiated') },
  HEADER_MENU_CLICKED: {
    ...step(neededText),
    ...COMMON,
    ...each(neededText, 'Sub screen', 'Menu Item', 'Sub-menu Item'),
  },
  NOTIFICATION_ALERTS_CLICKED: { ...step(text), ...COMMON, ...CAMPAIGN },
  CHAT_CLICKED: { ...step(text), ...COMMON, ...CAMPAIGN, Mode: oneOf('Animated', 'Normal') },
  COMPANY_CONTACTS: {
    ...step(text),
    ...each(text, 'Business entity', 'Existing lead', 'Name', 'Platform', 'Screen'),
    ...each(text, 'Designation', 'Email'),
    ...each(any, 'Account id', 'Phone'),
  },
  SAVE_NOTES: { ...COMMON, ...TENDER, ...steps('Saved', 'Initiated') },
  DELETE_ACCOUNT: { ...COMMON, ...steps('Initiated', 'Cancelled', 'Deleted') },
  // This event alone writes "Action" with a capital letter.
  SUBMIT_INTEREST: { ...COMMON, ...each(text, 'Event label', 'Flow Action') },
  NOTIFICATION_TENDER_LIST_DOWNLOAD: {
    ...COMMON,
    ...each(date, 'Tender list download date', 'Tender list notification date'),
    'Tender list notification card position': count,
    ...steps('Initiated', 'Downloaded'),
    SubScreen: text,
  },
  EMAIL_LOGIN_CLICKED: { Mode: text },
  BANNER_CLICKED: { ...COMMON, ...steps('Clicked'), ...each(text, 'Slot name', 'File name') },
};

/** Says of each event which properties are sent, and whether they may be. */
export const EVENTS_TYPES_DATA_SCHEMA = mapOf(
  Object.entries(PROPERTIES).map(([type, properties]) => [type, validator.Schema(properties)]),
) as { readonly [Type in EventType]: ObjectRule };
