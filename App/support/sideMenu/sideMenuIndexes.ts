/*
 * Lists as plain data the indexes under each tender mode, pairing a title with the sub-mode it
 * stands for. The two Indian modes share one list as it is, while the global ones are put together
 * around ABROAD.
 */
import type { TenderMode, TenderSubMode } from '../search/tenderModes';

interface IndexEntry {
  readonly title: string;
  readonly subMode: TenderSubMode;
}

const KEYWORDS: IndexEntry = { title: 'By Keywords', subMode: 'KEYWORDS' };
const AUTHORITIES: IndexEntry = { title: 'By Authorities', subMode: 'AUTHORITY' };
const CATEGORIES: IndexEntry = { title: 'By Categories', subMode: 'CATEGORY' };
const PROCUREMENT: IndexEntry = { title: 'By Procurement', subMode: 'PROCUREMENT' };

const IN_INDIA: readonly IndexEntry[] = [
  KEYWORDS,
  AUTHORITIES,
  CATEGORIES,
  { title: 'By States', subMode: 'STATE' },
  { title: 'By Cities', subMode: 'CITY' },
  PROCUREMENT,
];

/**
 * Leaves out keywords, categories and procurement, which the modes add themselves: GLOBAL_TENDERS
 * puts two before these five and one after, eight in all.
 */
const ABROAD: readonly IndexEntry[] = [
  { title: 'By Countries', subMode: 'COUNTRY' },
  { title: 'By MFA', subMode: 'MFA' },
  { title: 'By Geographical Regions', subMode: 'GEO_REGION' },
  { title: 'By Political Regions', subMode: 'POLITICAL_REGION' },
  AUTHORITIES,
];

/** The indexes that the menu offers under each mode. */
export const sideMenuIndexes: { readonly [Mode in TenderMode]?: readonly IndexEntry[] } = {
  ALL_TENDERS: IN_INDIA,
  TENDERS_RESULTS: IN_INDIA,
  GLOBAL_TENDERS: [KEYWORDS, CATEGORIES, ...ABROAD, PROCUREMENT],
  GLOBAL_TENDERS_RESULTS: [KEYWORDS, ...ABROAD],
};
