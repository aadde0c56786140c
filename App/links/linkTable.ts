/*
 * Turns the paths of the web front end into a table of patterns, each with a function that says
 * what a matching link opens. The rows are written as readable paths and compiled once, when the
 * module loads. A reader of the table matches a path against the patterns in order, then hands the
 * named groups and the query to the entry's function. That function gives a list, a route, or
 * nothing when a needed part is empty. The table only records that a sign-in is required; acting
 * on it is left to its reader.
 */
import { decodePart, type LinkQuery } from '../core/linkQuery';
import { kindWord } from '../core/listKinds';
import type { TextMap } from '../core/textMap';
import type { Route } from '../navigation/routes';
import { homeKinds } from '../tenders/lists/homeKinds';
import type { TenderMode } from '../tenders/tenderModes';
import { type ListLink, readList } from './listLink';
import { readRecord } from './recordLink';

/** What a link opens: a list of the home screen, or a screen above it. */
export type Destination = { readonly list: ListLink } | { readonly route: Route };

/** The parts of a path that its pattern names. One that the path leaves empty is missing. */
export type Segments = TextMap<string | undefined>;

/** Gives nothing for a link that lacks what its screen can't do without. */
type Opens = (segments: Segments, query: LinkQuery) => Destination | undefined;

/**
 * Gives a destination for whatever the path and query hold, as readList has an answer even for
 * empty parts. With isPreference set, a link without filters yields an empty set of them instead
 * of undefined, so it doesn't leave the user's own filters in place as a plain list link does.
 */
const opensList =
  (tenderMode: TenderMode, isPreference = false): Opens =>
  (segments, query) => ({ list: readList(tenderMode, isPreference, segments, query) });

/**
 * A pattern also fits when the id is empty, as in "tender/detail/", so the check has to be made
 * here. The id is handed on as the path writes it, without decoding.
 */
const opensRecord =
  (tenderMode: TenderMode): Opens =>
  ({ itemId }, query) =>
    itemId ? { route: readRecord(tenderMode, itemId, query) } : undefined;

/**
 * Ignores path and query. The route object is made once and given out for every such link, so
 * changing it would affect later links too.
 */
const to =
  (route: Route): Opens =>
  () => ({ route });

/**
 * Decoding comes before the change to capitals, so letters that decoding brings out are raised as
 * well: "ab12" opens the contract "AB12". An empty id opens nothing.
 */
const editContract: Opens = ({ contractIdNav }) =>
  contractIdNav
    ? {
        route: {
          name: 'SelectCategory',
          params: { contractIdNav: decodePart(contractIdNav).toUpperCase() },
        },
      }
    : undefined;

/**
 * Gives the bare true in the third column of a row a readable name. Rows that leave it out count
 * as false.
 */
const SIGNED_IN = true;

/**
 * These openers hold no state, so many rows can share one. The mode is fixed here and not read
 * from the path, so a row given the wrong opener would show the right address in the wrong mode.
 */
const tenders = opensList('ALL_TENDERS');
const tender = opensRecord('ALL_TENDERS');
const results = opensList('TENDERS_RESULTS');
const result = opensRecord('TENDERS_RESULTS');
const globalTenders = opensList('GLOBAL_TENDERS');
const globalTender = opensRecord('GLOBAL_TENDERS');
const globalResults = opensList('GLOBAL_TENDERS_RESULTS');
const globalResult = opensRecord('GLOBAL_TENDERS_RESULTS');
const contracts = opensList('CONTRACTS');
const contract = opensRecord('CONTRACTS');
/**
 * Unlike the other modes, this one reads a missing kind as "active", so "account/contracts" opens
 * the active contracts although its row has no tenderType part.
 */
const ownContracts = opensList('MANAGE_CONTRACTS');
const ownContract = opensRecord('MANAGE_CONTRACTS');

/**
 * A tuple keeps a row on one line; its labels are only for the reader, and position decides.
 */
type Row = readonly [path: string, opens: Opens, isSignInRequired?: boolean];

/**
 * Every path of the web front end that the app shows itself. "(:name)" is a part of the path and may
 * be empty. The first row that fits a path counts, so the order matters: "x-country" must be found
 * before the row that would take it for an authority.
 */
const ROWS: readonly Row[] = [
  ['global-tenders/(:mfa)/detail-(:itemId)', globalTender],
  ['global-tenders/all-tenders/(:procurementType)-procurement-type/(:tenderType)', globalTenders],
  [
    'global-tenders/all-tenders/(:procurementSource)-procurement-source/(:tenderType)',
    globalTenders,
  ],
  ['global-tenders/all-tenders/(:mfa)/detail-(:itemId)', globalTender],
  ['global-tenders/detail/(:itemId)', globalTender],
  ['preferences/global-tenders/(:tenderType)', opensList('GLOBAL_TENDERS', true)],
  ['preferences/global-tenders/all-tenders/(:tenderType)', opensList('GLOBAL_TENDERS', true)],
  ['global-tenders/(:keyword)-tender/(:tenderType)', globalTenders],
  ['global-tenders/(:country)-country/(:tenderType)', globalTenders],
  ['global-tenders/all-tenders/(:country)-country/(:tenderType)', globalTenders],
  ['global-tenders/(:geoRegion)-geo-region-tenders/(:tenderType)', globalTenders],
  ['global-tenders/(:politicalRegion)-political-region-tenders/(:tenderType)', globalTenders],
  ['global-tenders/(:tenderType)', globalTenders],
  ['global-tenders/all-tenders/(:tenderType)', globalTenders],
  ['global-tenders/(:tenderType)/tender-page-(:n)', globalTenders],
  ['global-tenders/all-tenders/(:tenderType)/tender-page-(:n)', globalTenders],
  ['global-tenders/(:mfa)-mfa/(:tenderType)', globalTenders],
  ['global-tenders/all-tenders/(:mfa)-mfa/(:tenderType)', globalTenders],
  ['global-tenders/all-tenders/(:category)-category/(:tenderType)', globalTenders],
  ['global-tenders/(:category)-category/(:tenderType)', globalTenders],
  ['global-tenders/all-tenders/(:authority)/(:tenderType)', globalTenders],
  ['global-tenders/(:authority)/(:tenderType)', globalTenders],

  ['tender/detail/(:itemId)', tender],
  ['(:state)-tenders/detail-(:itemId)', tender],
  ['all-tenders/(:procurementType)-procurement-type/(:tenderType)', tenders],
  ['all-tenders/(:procurementSource)-procurement-source/(:tenderType)', tenders],
  ['(:state)-tenders/(:authority)/detail-(:itemId)', tender],
  ['preferences/all-tenders/(:tenderType)', opensList('ALL_TENDERS', true)],
  ['(:keyword)-tender/(:tenderType)', tenders],
  ['(:state)-tenders/(:city)-city/(:tenderType)', tenders],
  ['all-tenders/(:tenderType)', tenders],
  ['all-tenders/(:tenderType)/tender-page-(:n)', tenders],
  ['all-tenders/(:category)-category/(:tenderType)', tenders],
  ['all-tenders/(:authority)/detail-(:itemId)', tender],
  ['all-tenders/(:authority)/(:tenderType)', tenders],
  ['tender/(:tenderType)', tenders],
  ['(:state)-tenders/(:tenderType)', tenders],
  ['(:state)-tenders/(:authority)/(:tenderType)', tenders],

  ['tender-results/(:state)-tenders/detail-(:itemId)', result],
  ['tender-results/all-tenders/(:procurementType)-procurement-type/(:tenderType)', results],
  ['tender-results/all-tenders/(:procurementSource)-procurement-source/(:tenderType)', results],
  ['tender-results/(:state)-tenders/(:authority)/detail-(:itemId)', result],
  ['tender-results/tender/detail/(:itemId)', result],
  ['tender-results/detail/(:itemId)', result],
  ['preferences/tender-results/(:tenderType)', opensList('TENDERS_RESULTS', true)],
  ['tender-results/(:keyword)-tender/(:tenderType)', results],
  ['tender-results/(:state)-tenders/(:city)-city/(:tenderType)', results],
  ['tender-results/all-tenders/(:tenderType)', results],
  ['tender-results/all-tenders/(:tenderType)/tender-page-(:n)', results],
  ['tender-results/all-tenders/(:category)-category/(:tenderType)', results],
  ['tender-results/all-tenders/(:authority)/(:tenderType)', results],
  ['tender-results/tender/(:tenderType)', results],
  ['tender-results/(:state)-tenders/(:tenderType)', results],
  ['tender-results/(:state)-tenders/(:authority)/(:tenderType)', results],

  ['global-tender-results/(:mfa)/detail-(:itemId)', globalResult],
  ['global-tender-results/all-tenders/(:mfa)/detail-(:itemId)', globalResult],
  ['global-tender-results/(:country)-country/detail-(:itemId)', globalResult],
  ['global-tender-results/(:country)-country/(:authority)/detail-(:itemId)', globalResult],
  ['global-tender-results/tender/detail/(:itemId)', globalResult],
  ['global-tender-results/detail/(:itemId)', globalResult],
  ['global-tender-results/all-tenders/(:country)-country/(:tenderType)', globalResults],
  ['preferences/global-tender-results/(:tenderType)', opensList('GLOBAL_TENDERS_RESULTS', true)],
  [
    'preferences/global-tender-results/all-tenders/(:tenderType)',
    opensList('GLOBAL_TENDERS_RESULTS', true),
  ],
  ['global-tender-results/(:tenderType)', globalResults],
  ['global-tender-results/(:keyword)-tender/(:tenderType)', globalResults],
  ['global-tender-results/(:country)-country/(:tenderType)', globalResults],
  ['global-tender-results/all-tenders/(:tenderType)', globalResults],
  ['global-tender-results/(:tenderType)/tender-page-(:n)', globalResults],
  ['global-tender-results/all-tenders/(:tenderType)/tender-page-(:n)', globalResults],
  ['global-tender-results/(:mfa)-mfa/(:tenderType)', globalResults],
  ['global-tender-results/all-tenders/(:mfa)-mfa/(:tenderType)', globalResults],
  ['global-tender-results/all-tenders/(:category)-category/(:tenderType)', globalResults],
  ['global-tender-results/all-tenders/(:authority)/(:tenderType)', globalResults],
  ['global-tender-results/tender/(:tenderType)', globalResults],
  ['global-tender-results/(:geoRegion)-geo-region-tenders/(:tenderType)', globalResults],
  [
    'global-tender-results/(:politicalRegion)-political-region-tenders/(:tenderType)',
    globalResults,
  ],

  ['all-contracts/(:authority)/detail-(:itemId)', contract],
  ['contracts/detail/(:itemId)', contract],
  ['all-contracts/(:tenderType)', contracts],
  ['all-contracts/(:tenderType)/tender-page-(:n)', contracts],

  ['account/add-contract', to({ name: 'WelcomeScreen', params: {} }), SIGNED_IN],
  ['account/contracts/(:contractIdNav)/edit', editContract, SIGNED_IN],
  ['account/contracts', ownContracts, SIGNED_IN],
  ['account/contracts/(:tenderType)', ownContracts, SIGNED_IN],
  ['account/contracts/detail/(:itemId)/called', ownContract, SIGNED_IN],

  ['myhome', to({ name: 'Account' })],
  ['setting', to({ name: 'Account' })],
  ['settings', to({ name: 'Account' })],
  ['profile', to({ name: 'Profile' }), SIGNED_IN],
  ['account/profile', to({ name: 'Profile' }), SIGNED_IN],
  ['#edit_profile', to({ name: 'Profile' }), SIGNED_IN],
  ['preferences', to({ name: 'Preferences' }), SIGNED_IN],
  ['account/notification-settings', to({ name: 'NotificationSettings' }), SIGNED_IN],
  ['account/change-mobile-number', to({ name: 'ChangeMobileNumber' }), SIGNED_IN],
  ['notification-settings', to({ name: 'NotificationSettings' }), SIGNED_IN],
  ['rate-us', to({ name: 'Account', params: { action: 'RATE_ON_PLAY_STORE' } })],
  ['share-us', to({ name: 'Account', params: { action: 'SHARE_US' } })],
];

/**
 * The kinds of this one mode serve the patterns of all modes. A kind that the link's own mode
 * lacks still matches, and readKind then turns it into "active".
 */
const KINDS = homeKinds('ALL_TENDERS');

/** Any other word in its place makes a page that only the web has. */
const KIND_WORDS = [...KINDS, ...KINDS.map(kindWord), ''].join('|');

/**
 * Called by replace for each "(:name)", with the whole match first and the name second. A
 * tenderType must be one of the known words or empty, which is what lets
 * "all-tenders/(:tenderType)" pass over a path that ends in another word. Other parts take any
 * text up to the next slash, hyphens included: in "global-tenders/south-africa-country/active" the
 * country is "south-africa". The name becomes a group name, so it may occur only once in a path.
 */
const group = (_: string, name: string): string =>
  `(?<${name}>${name === 'tenderType' ? KIND_WORDS : '[^/]*'})`;

/**
 * Both ends are anchored, so a path must fit as a whole, apart from one optional slash at the end.
 * Capitals don't matter for the match, but the groups keep them, and whoever reads a part has to
 * settle its case. Text outside the "(:name)" parts goes into the expression unescaped, so a dot
 * or a plus sign in a row would act as a pattern. There is no global flag, so a pattern remembers
 * no position between tests.
 */
const compile = (path: string): RegExp =>
  new RegExp(`^${path.replace(/\(:(\w+)\)/g, group)}/?$`, 'i');

interface LinkEntry {
  readonly pattern: RegExp;
  /**
   * May give undefined although the pattern matched, so a match alone doesn't mean there is
   * something to open.
   */
  readonly opens: Opens;
  readonly isSignInRequired: boolean;
}

/**
 * The order of the rows is kept, and overlapping patterns depend on it. "global-tenders/active"
 * would also fit "(:state)-tenders/(:tenderType)" with "global" as the state, and
 * "all-tenders/active" would fit it with "all"; both are caught by rows that stand earlier.
 */
export const DEEPLINK_TABLE: readonly LinkEntry[] = ROWS.map(
  ([path, opens, isSignInRequired = false]) => ({
    pattern: compile(path),
    opens,
    isSignInRequired,
  }),
);
