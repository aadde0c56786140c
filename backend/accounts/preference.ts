import type { UserPreference } from '../../App/accounts/accountTypes';
import { isRecord, type TextMap, withoutKeys } from '../../App/core/textMap';
import type { SearchItem } from '../../App/tenders/lists/searchTypes';
import type { RequestFilter } from '../lists/filters';
import { refuse, textList } from '../replies';

interface Reminder {
  readonly reminderTime: number;
  /** The user has been told. */
  readonly isSent?: boolean;
}

export interface Preference extends UserPreference {
  /** The recent searches, the oldest first. */
  readonly searchWords: readonly SearchItem[];
  readonly tenderReminderDtoMap: TextMap<Reminder>;
}

const NO_RANGE = { first: 0, second: 0 };
const RECENT_SEARCHES = 10;

/** What the preference screens edit; their "clear all" brings these values back. */
const CLEARED = {
  locations: [],
  authorities: [],
  keywords: [],
  value: NO_RANGE,
  emd: NO_RANGE,
};

export const createPreference = (accountId: number): Preference => ({
  accountId,
  locations: [],
  authorities: [],
  keywords: [],
  searchWords: [],
  notificationChannels: ['EMAIL'],
  notificationFrequency: 'DAILY',
  otherEmailIds: [],
  whatsAppAlerts: false,
  offFeatures: [],
  tenderReminderDtoMap: {},
});

const readRange = (name: string, value: unknown) => {
  const { first, second } = isRecord(value) ? value : {};
  return typeof first === 'number' && typeof second === 'number' && first <= second
    ? { first, second }
    : refuse(400, `"${name}" must be a range of amounts.`);
};

/** The values that can be saved one by one, by the name under which they are sent. */
const KINDS = new Map([
  ['location', { field: 'locations', read: textList }],
  ['authority', { field: 'authorities', read: textList }],
  ['keyword', { field: 'keywords', read: textList }],
  ['value', { field: 'value', read: readRange }],
  ['emd', { field: 'emd', read: readRange }],
]);

export const withKind = (preference: Preference, kind: string, value: unknown): Preference => {
  const { field, read } = KINDS.get(kind) ?? refuse(404, `There is no preference "${kind}".`);
  return { ...preference, [field]: read(kind, value) };
};

/** Takes a whole edited record, or clears what the user can edit when there is none. */
export const withAll = (preference: Preference, edited: unknown): Preference => {
  if (edited === undefined) return { ...preference, ...CLEARED };
  if (!isRecord(edited)) return refuse(400, 'The preferences must be a JSON object.');
  // Recent searches and reminders change by themselves, so an edited copy may be out of date.
  return {
    ...preference,
    ...withoutKeys(edited, ['accountId', 'searchWords', 'tenderReminderDtoMap']),
  };
};

export const withChannels = (preference: Preference, settings: TextMap<unknown>): Preference => ({
  ...preference,
  notificationChannels: textList('notificationChannels', settings.notificationChannels ?? []),
  notificationFrequency: settings.notificationFrequency ?? preference.notificationFrequency,
  otherEmailIds: textList('otherEmailIds', settings.otherEmailIds ?? []),
  whatsAppAlerts: settings.whatsAppAlerts === true,
});

/** The filters that a search bar fills, each with the tag that brings its value back there. */
const SEARCHED = [
  ['KEYWORD', 'ALL'],
  ['PURCHASER_NAME', 'AUTHORITY'],
  ['CATEGORY', 'CATEGORY'],
  ['LOCATION_STRING', 'STATE'],
  ['DISTRICT_LOCATION', 'CITY'],
  ['COUNTRY', 'COUNTRY'],
  ['MFA', 'MFA'],
] as const;

/**
 * Remembers a search; one that was made before becomes the newest. The request holds the list's
 * other filters, too, whose values are in `filteredBy`.
 */
export const withSearch = (
  preference: Preference,
  filter: RequestFilter,
  filteredBy: ReadonlySet<string>,
): Preference => {
  const isSearched = (value: string) =>
    !filteredBy.has(value) ||
    preference.searchWords.some(({ searchString }) => searchString === value);
  const made = SEARCHED.flatMap(([name, searchTag]) =>
    (filter.get(name) ?? []).filter(isSearched).map((searchString) => ({
      searchString,
      searchTag,
      searchType: 'RECENT',
    })),
  );
  const older = preference.searchWords.filter(
    (old) => !made.some(({ searchString }) => searchString === old.searchString),
  );
  return { ...preference, searchWords: [...older, ...made].slice(-RECENT_SEARCHES) };
};
