import type { FilterKey } from '../../App/tenders/filters/filterTypes';
import type { Entry, Facets, Measures } from '../data/entries';
import { refuse } from '../replies';
import { knownName, normalName } from './names';

/** Filter key to the texts that were sent for it. */
export type RequestFilter = ReadonlyMap<string, readonly string[]>;

/** Countries and regions are chosen side by side: a record lies in one of them. */
export const GEOGRAPHIES = ['COUNTRY', 'GEO_REGION', 'POLITICAL_REGION'] as const;

const LISTS = [
  'CATEGORY',
  'CLASSIFICATION',
  'COMPETITION_TYPE',
  'DISTRICT_LOCATION',
  'LOCATION_STRING',
  'MFA',
  'PROCUREMENT_SOURCE',
  'PURCHASER_GROUP',
  'PURCHASER_NAME',
  'PURCHASER_OWNERSHIP',
  'RESULT_STAGE',
  'TYPE_OF_CONTRACT',
  'WORKFLOW_STATUS',
] as const satisfies readonly (FilterKey & keyof Facets)[];

const RANGES = [
  'BID_DEADLINE',
  'CONTRACT_DATE',
  'CONTRACT_VALUE',
  'DATE_CHANGED',
  'DATE_CREATED',
  'DATE_PUBLISHED',
  'DATE_PUBLISHED_INITIAL',
  'EMD',
  'END_DATE',
  'POSTING_DATE',
  'START_DATE',
  'VALUE',
] as const satisfies readonly (FilterKey & keyof Measures)[];

type Test = (entry: Entry) => boolean;

const boundOf = (key: string, text: string | undefined, open: number): number => {
  if (text === undefined || text === '') return open;
  const bound = Number(text);
  return Number.isNaN(bound) ? refuse(400, `The filter "${key}" takes numbers only.`) : bound;
};

/** Whether a value lies between two bounds, both included; an empty bound is open. */
export const rangeTest = (
  key: string,
  [from, to]: readonly string[],
): ((value: number | undefined) => boolean) => {
  const low = boundOf(key, from, Number.NEGATIVE_INFINITY);
  const high = boundOf(key, to, Number.POSITIVE_INFINITY);
  const everything = low === Number.NEGATIVE_INFINITY && high === Number.POSITIVE_INFINITY;
  return (value) => everything || (value !== undefined && value >= low && value <= high);
};

/** A filter says nothing without values. */
const listTest = (key: keyof Facets, filter: RequestFilter): Test | undefined => {
  const wanted = new Set(filter.get(key)?.map(normalName).filter(Boolean));
  // The address of a town whose state isn't known names "all" in its place.
  if (key === 'LOCATION_STRING') wanted.delete('all');
  return wanted.size > 0
    ? ({ facets }) => facets[key]?.some((name) => wanted.has(knownName(name))) ?? false
    : undefined;
};

/** One test for each filter that says something; keys that no record knows say nothing. */
export const createTests = (filter: RequestFilter): readonly Test[] => {
  const tests = LISTS.flatMap((key) => listTest(key, filter) ?? []);
  const geographies = GEOGRAPHIES.flatMap((key) => listTest(key, filter) ?? []);
  if (geographies.length > 0) tests.push((entry) => geographies.some((test) => test(entry)));
  for (const key of RANGES) {
    const bounds = filter.get(key);
    if (!bounds) continue;
    const inRange = rangeTest(key, bounds);
    tests.push(({ measures }) => inRange(measures[key]));
  }
  return tests;
};
