/*
 * Holds the side menu's content as plain data: the tender modes in the order of their cards, each
 * with its links in the order of their rows. SideMenu draws the entries, and openMenuLink reads a
 * link's opens to decide where a press leads. Links that several modes share are constants, so
 * their wording stays the same in each.
 */
import type { TenderMode, TenderSubMode } from '../../tenders/tenderModes';

/** What stands under a tender mode: its preferred list, its list of GEM tenders or an index. */
export interface MenuLink {
  /**
   * Also sent with the click event as the sub-menu item, so a new wording changes the analytics
   * too.
   */
  readonly title: string;
  readonly opens: 'preferences' | 'gem' | TenderSubMode;
}

export interface MenuEntry {
  /** Remote settings name the entry by it. */
  readonly title: string;
  /**
   * The React key of the entry's card, so a mode may have just one entry.
   */
  readonly mode: TenderMode;
  readonly links: readonly MenuLink[];
}

const PREFERENCES: MenuLink = { title: 'By Preferences', opens: 'preferences' };
const KEYWORDS: MenuLink = { title: 'By Keywords', opens: 'KEYWORDS' };
const AUTHORITIES: MenuLink = { title: 'By Authorities', opens: 'AUTHORITY' };
const CATEGORIES: MenuLink = { title: 'By Categories', opens: 'CATEGORY' };
const PROCUREMENT: MenuLink = { title: 'By Procurement', opens: 'PROCUREMENT' };
const PLACES_IN_INDIA: readonly MenuLink[] = [
  { title: 'By States', opens: 'STATE' },
  { title: 'By Cities', opens: 'CITY' },
];
/**
 * Spread into both global modes, where these four take the place of states and cities.
 */
const PLACES_ABROAD: readonly MenuLink[] = [
  { title: 'By Countries', opens: 'COUNTRY' },
  { title: 'By MFA', opens: 'MFA' },
  { title: 'By Geographical Regions', opens: 'GEO_REGION' },
  { title: 'By Political Regions', opens: 'POLITICAL_REGION' },
];

export const MENU_ENTRIES: readonly MenuEntry[] = [
  {
    title: 'Indian Tenders',
    mode: 'ALL_TENDERS',
    links: [
      PREFERENCES,
      KEYWORDS,
      AUTHORITIES,
      { title: 'GEM Tenders', opens: 'gem' },
      CATEGORIES,
      ...PLACES_IN_INDIA,
      PROCUREMENT,
    ],
  },
  {
    title: 'Global Tenders',
    mode: 'GLOBAL_TENDERS',
    links: [PREFERENCES, KEYWORDS, CATEGORIES, ...PLACES_ABROAD, AUTHORITIES, PROCUREMENT],
  },
  {
    title: 'Tender Results',
    mode: 'TENDERS_RESULTS',
    links: [
      PREFERENCES,
      KEYWORDS,
      AUTHORITIES,
      CATEGORIES,
      { title: 'GEM Tender Results', opens: 'gem' },
      ...PLACES_IN_INDIA,
      PROCUREMENT,
    ],
  },
  {
    title: 'Global Tender Results',
    mode: 'GLOBAL_TENDERS_RESULTS',
    links: [PREFERENCES, KEYWORDS, ...PLACES_ABROAD, AUTHORITIES],
  },
];
