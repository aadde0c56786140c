/** The names of all filters: in live maps, requests, links and saved filters alike. */
export const FILTER_KEYS = {
  sort: 'sort',
  KEYWORD: 'KEYWORD',
  BID_DEADLINE: 'BID_DEADLINE',
  CONTRACT_DATE: 'CONTRACT_DATE',
  END_DATE: 'END_DATE',
  START_DATE: 'START_DATE',
  VALUE: 'VALUE',
  CONTRACT_VALUE: 'CONTRACT_VALUE',
  EMD: 'EMD',
  PURCHASER_NAME: 'PURCHASER_NAME',
  CATEGORY: 'CATEGORY',
  LOCATION_STRING: 'LOCATION_STRING',
  DISTRICT_LOCATION: 'DISTRICT_LOCATION',
  DATE_CREATED: 'DATE_CREATED',
  DATE_PUBLISHED: 'DATE_PUBLISHED',
  MFA: 'MFA',
  COUNTRY: 'COUNTRY',
  GEO_REGION: 'GEO_REGION',
  COMPETITION_TYPE: 'COMPETITION_TYPE',
  POLITICAL_REGION: 'POLITICAL_REGION',
  CLASSIFICATION: 'CLASSIFICATION',
  WORKFLOW_STATUS: 'WORKFLOW_STATUS',
  RESULT_STAGE: 'RESULT_STAGE',
  ADVANCED_SEARCH: 'ADVANCED_SEARCH',
  POSTING_DATE: 'POSTING_DATE',
  PURCHASER_OWNERSHIP: 'PURCHASER_OWNERSHIP',
  PURCHASER_GROUP: 'PURCHASER_GROUP',
  PROCUREMENT_SOURCE: 'PROCUREMENT_SOURCE',
  TYPE_OF_CONTRACT: 'TYPE_OF_CONTRACT',
  DATE_CHANGED: 'DATE_CHANGED',
  DATE_PUBLISHED_INITIAL: 'DATE_PUBLISHED_INITIAL',
  MORE_FILTERS: 'MORE_FILTERS',
} as const;

export type FilterKey = keyof typeof FILTER_KEYS;

export const PLACE_KEYS: readonly FilterKey[] = ['DISTRICT_LOCATION', 'LOCATION_STRING'];

/** The filters that take a range of days. */
export const DATE_KEYS: readonly FilterKey[] = [
  'BID_DEADLINE',
  'CONTRACT_DATE',
  'END_DATE',
  'DATE_CREATED',
  'DATE_PUBLISHED',
  'DATE_CHANGED',
  'DATE_PUBLISHED_INITIAL',
  'POSTING_DATE',
  'START_DATE',
];

/** The filters that take a range of amounts. */
export const AMOUNT_KEYS: readonly FilterKey[] = ['VALUE', 'CONTRACT_VALUE', 'EMD'];

const OTHERS: readonly FilterKey[] = ['sort', 'MORE_FILTERS', ...DATE_KEYS, ...AMOUNT_KEYS];

/** All others: their values are chosen from a list or typed one by one. */
export const LIST_KEYS: readonly FilterKey[] = Object.values(FILTER_KEYS).filter(
  (key) => !OTHERS.includes(key),
);

/** The filters sheet: its title, and the sheet mode that lists the filters. */
export const MORE_FILTERS = {
  tenderFilterName: 'MORE_FILTERS',
  labelName: 'Filters & Sort',
} as const;

/** The name of the user's default saved filter. */
export const MY_PREFERNCE_FILTER = 'My Preference';
