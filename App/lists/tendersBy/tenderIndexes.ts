import { nounFor, toUpperCaseFirstChar } from '../../core/CommonUtils';
import type { TenderCountEntry } from '../../core/countEntry';
import { joinValues } from '../../core/valueList';
import type { FilterInfo, FilterKey } from '../../tenders/filters/filterTypes';
import { stateName } from '../../tenders/filters/filterValues';
import { TENDER_ENTITY, type TenderMode } from '../../tenders/tenderModes';

/** What tenders can be browsed by, with the server's name for it. */
export const TENDER_CRITERIA_AND_SUB_MODE_MAP = {
  CITY: 'DISTRICT',
  STATE: 'STATE',
  KEYWORDS: 'KEYWORDS',
  CATEGORY: 'CATEGORIES',
  COUNTRY: 'COUNTRY',
  MFA: 'MFA',
  GEO_REGION: 'GEO_REGION',
  POLITICAL_REGION: 'POLITICAL_REGION',
  AUTHORITY: 'PURCHASER',
} as const;

export type IndexName = keyof typeof TENDER_CRITERIA_AND_SUB_MODE_MAP;

const only = (key: FilterKey, value = ''): FilterInfo => ({ [key]: joinValues([value]) });

/** Some names come with "_" in place of their blanks. */
const withBlanks = (name?: string): string | undefined => name?.replaceAll('_', ' ');

/** A state may be named by its code, such as GOA. Where its text says the same, that is how it is written. */
const stateOf = ({ name, meta }: TenderCountEntry): string | undefined => {
  const words = withBlanks(name);
  return meta?.toLowerCase() === words?.toLowerCase() ? meta : words && stateName(words);
};

/** The filters of the list that an entry stands for. */
const FILTERS: { readonly [Name in IndexName]: (entry: TenderCountEntry) => FilterInfo } = {
  // Towns of two states may share a name.
  CITY: ({ name, meta }) => ({
    ...only('DISTRICT_LOCATION', name),
    ...(meta ? only('LOCATION_STRING', stateOf({ name: meta })) : {}),
  }),
  STATE: (entry) => only('LOCATION_STRING', stateOf(entry)),
  KEYWORDS: ({ name }) => only('KEYWORD', name),
  CATEGORY: ({ name }) => only('CATEGORY', name),
  COUNTRY: ({ name }) => only('COUNTRY', name),
  MFA: ({ name }) => only('MFA', withBlanks(name)),
  GEO_REGION: ({ name }) => only('GEO_REGION', name),
  POLITICAL_REGION: ({ name }) => only('POLITICAL_REGION', name),
  AUTHORITY: ({ name }) => only('PURCHASER_NAME', withBlanks(name)),
};

export const filtersOfEntry = (index: IndexName, entry: TenderCountEntry): FilterInfo =>
  FILTERS[index](entry);

/** What the entry is called on screen. */
export const entryText = (index: IndexName, { name = '', meta }: TenderCountEntry): string =>
  index === 'STATE' && meta ? meta : name;

/** "Geo Region" for GEO_REGION. */
export const indexTitle = (name: string): string =>
  name.toLowerCase().split('_').map(toUpperCaseFirstChar).join(' ');

export const screenTitle = (mode: TenderMode, isIndianUser: boolean, by: string): string =>
  `All ${TENDER_ENTITY(isIndianUser)[mode].displayName} by ${by}`;

/** Stays in one piece where the line is too short for it. */
export const countText = (count: number, mode: TenderMode): string => {
  const noun = mode === 'TENDERS_RESULTS' ? 'Tender\u00a0Result' : 'Tender';
  return ` (${count}\u00a0${nounFor(count, noun)})`;
};
