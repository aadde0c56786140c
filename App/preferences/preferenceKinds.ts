import type { UserPreference } from '../accounts/accountTypes';

/** What the editors of all kinds are about: the server answers each change with the whole record. */
export const PREFERENCES = 'preferences';

/** What people follow, in the order in which the screens show it. */
export const PREFERENCES_MAP = {
  LOCATION: {
    title: 'Location',
    /** The kind's name in the app. */
    key: 'location',
    /** Its name in requests. */
    apiKey: 'location',
    /** Its name in analytics events. */
    eventKey: 'location',
    /** Where the stored record holds it. */
    field: 'locations',
  },
  AUTHORITY: {
    title: 'Authority',
    key: 'authorities',
    apiKey: 'authority',
    eventKey: 'authority',
    field: 'authorities',
  },
  TENDER_AMOUNT: {
    title: 'Tender Amount',
    key: 'value',
    apiKey: 'value',
    eventKey: 'tender amount',
    field: 'value',
  },
  EMD: { title: 'EMD', key: 'emd', apiKey: 'emd', eventKey: 'emd', field: 'emd' },
  KEYWORD: {
    title: 'Keyword',
    key: 'keyword',
    apiKey: 'keyword',
    eventKey: 'keywords',
    field: 'keywords',
  },
} as const;

type PreferencesMap = typeof PREFERENCES_MAP;
export type PreferenceKind = PreferencesMap[keyof PreferencesMap];
export type PreferenceKey = PreferenceKind['key'];

export const PREFERENCE_KINDS: readonly PreferenceKind[] = Object.values(PREFERENCES_MAP);

/** Where the stored record holds lists of names; the other kinds are ranges. */
export const NAME_FIELDS = ['locations', 'authorities', 'keywords'] as const;

export const isRangeKey = (key: PreferenceKey): key is 'value' | 'emd' =>
  key === 'value' || key === 'emd';

/**
 * What lists are made of in a record, to compare it with that of another. The order of names and
 * their capitals are free, and an amount of 0 is none.
 */
export const listPart = ({ value, emd, ...preference }: UserPreference): string =>
  JSON.stringify([
    NAME_FIELDS.map((field) => preference[field]?.map((name) => name.toLowerCase()).sort() ?? []),
    [value, emd].map(({ first, second } = {}) => [first || 0, second || 0]),
  ]);
