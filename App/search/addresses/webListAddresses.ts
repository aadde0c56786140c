/*
 * Builds the web addresses of tender lists in three ways: from the named parts of a list, from the
 * mode alone for the preferences, and from the filters in the store. Named parts become path
 * segments, each a slug with a suffix that tells its kind, in an order that depends on whether the
 * mode is global. Filters from the store go into the query instead. The first and the last way
 * share `listPrefix` for the start of the path.
 */
import type { AppState } from '../../core/AppState';
import { getFeUrl } from '../../core/getFeUrl';
import { kindWord, LIST_KINDS } from '../../core/listKinds';
import { appStore } from '../../core/processSlots';
import { joinValues } from '../../core/valueList';
import { tenderSearchRequest } from '../lists/tenderSearchRequest';
import { currentSelectedTenderTypeSelector, getSafeSeacrh } from '../slice/tendersSelectors';
import {
  isAnyContractMode,
  isGlobalMode,
  isIndianTendersMode,
  TENDER_ENTITY,
  type TenderMode,
} from '../tenderModes';
import { textToSlug, textToStateSlug } from './webSlugs';

/** Contracts have lists of their own on the web, which take their filters in the query only. */
const contractLists = (mode: TenderMode): string =>
  mode === 'CONTRACTS' ? '/all-contracts' : '/account/contracts';

/**
 * Contract modes are sorted out before the entity table is read. A mode without a prefix gives an
 * empty text, and the path then starts with the slash that the callers add.
 */
const listPrefix = (mode: TenderMode): string =>
  isAnyContractMode(mode) ? contractLists(mode) : (TENDER_ENTITY()[mode].listPageUrlPrefix ?? '');

/**
 * Only the mode is required. A missing part leaves no segment behind, a missing tab counts as
 * "active", and pages count as 0 when left out.
 */
interface ListParts {
  readonly tenderMode: TenderMode;
  readonly state?: string;
  readonly city?: string;
  readonly authority?: string;
  readonly category?: string;
  readonly keyword?: string;
  readonly country?: string;
  readonly geoRegion?: string;
  readonly politicalRegion?: string;
  readonly mfa?: string;
  readonly procurementSource?: string;
  readonly procurementType?: string;
  readonly tab?: string;
  readonly page?: number;
}

type Slug = typeof textToSlug;

/** The segment of a named part; none for a part that is missing or says nothing. */
const segment = (toSlug: Slug, text: string | undefined, suffix = ''): readonly string[] => {
  // A lone dash means no value. Without a slug the result is an empty array, so spreading it adds
  // nothing; a city of "-" doesn't leave a stray "-city" in the path.
  const slug = text === '-' ? null : toSlug(text);
  return slug ? [slug + suffix] : [];
};

/**
 * Some names come with underscores between their words: "a_b" becomes "a b" before it is turned
 * into a slug.
 */
const withBlanks = (text?: string): string | undefined => text?.replaceAll('_', ' ');

/**
 * The keyword and the two regions are the topic, and "all-tenders" stands in when none of them is
 * there. The other parts don't count as a topic, so a country alone gives "all-tenders" and then
 * the segment ending in "-country". State and city are not used here.
 */
const globalSegments = (parts: ListParts, keyword: readonly string[]): readonly string[] => {
  const topic = [
    ...keyword,
    ...segment(textToStateSlug, parts.geoRegion, '-geo-region-tenders'),
    ...segment(textToStateSlug, parts.politicalRegion, '-political-region-tenders'),
  ];
  return [
    ...(topic.length ? topic : ['all-tenders']),
    ...segment(textToStateSlug, parts.country, '-country'),
    ...segment(textToSlug, withBlanks(parts.authority)),
    ...segment(textToStateSlug, withBlanks(parts.mfa), '-mfa'),
  ];
};

/**
 * The state belongs to the topic here, but the city does not: a city alone gives "all-tenders" and
 * then the segment ending in "-city". Country, regions and `mfa` are ignored.
 */
const indianSegments = (parts: ListParts, keyword: readonly string[]): readonly string[] => {
  const topic = [...keyword, ...segment(textToStateSlug, withBlanks(parts.state), '-tenders')];
  return [
    ...(topic.length ? topic : ['all-tenders']),
    ...segment(textToSlug, withBlanks(parts.authority)),
    ...segment(textToSlug, parts.city, '-city'),
  ];
};

/**
 * The source, the type and the category close the path in both kinds of modes, after everything
 * that differs between them.
 */
const filterSegments = (parts: ListParts): readonly string[] => {
  const keyword = segment(textToStateSlug, parts.keyword, '-tender');
  return [
    ...(isGlobalMode(parts.tenderMode)
      ? globalSegments(parts, keyword)
      : indianSegments(parts, keyword)),
    ...segment(textToSlug, parts.procurementSource, '-procurement-source'),
    ...segment(textToSlug, parts.procurementType, '-procurement-type'),
    ...segment(textToSlug, parts.category, '-category'),
  ];
};

/** The web address of a list by the parts of its name. */
export const getTenderListUrl = (parts: ListParts): string => {
  const { tenderMode, tab = 'active', page = 0 } = parts;
  // Contract modes drop the named filters altogether, so page 2 of CONTRACTS ends in
  // "/all-contracts/active/tender-page-2". Page 0 gets no segment, while page 1 does.
  const segments = [
    ...(isAnyContractMode(tenderMode) ? [] : filterSegments(parts)),
    tab.toLowerCase(),
    ...(page >= 1 ? [`tender-page-${page}`] : []),
  ];
  return `${getFeUrl()}${listPrefix(tenderMode)}/${segments.join('/')}`;
};

/**
 * Modes that the table lacks fall back to "all-tenders"; GLOBAL_TENDERS gives
 * "/preferences/global-tenders/all-tenders/active" after the host.
 */
export const getPreferredTendersUrl = ({ tenderMode }: Pick<ListParts, 'tenderMode'>): string => {
  const lists: { readonly [Mode in TenderMode]?: string } = {
    TENDERS_RESULTS: 'tender-results',
    GLOBAL_TENDERS: 'global-tenders/all-tenders',
    GLOBAL_TENDERS_RESULTS: 'global-tender-results',
  };
  return `${getFeUrl()}/preferences/${lists[tenderMode] ?? 'all-tenders'}/active`;
};

/** Only the "|" between two values stays as it is. */
const writeValues = (values: readonly string[]): string =>
  encodeURIComponent(joinValues(values)).replaceAll('%7C', '|');

/**
 * The address of the list on screen with its filters, as `makeQueryFilter` reads them. With `isApi`
 * it names the request for the page instead, without the host.
 */
export const makeCompleteFilterUrl = (
  isApi = false,
  { tenders }: Pick<AppState, 'tenders'> = appStore().getState(),
): string => {
  const { tenderMode, passthroughFilters, archivedYear } = tenders;
  const type = currentSelectedTenderTypeSelector(tenders);
  const search = getSafeSeacrh(tenders, { tenderType: type });
  // The order matters: a year in the search replaces the archived year, while the passthrough
  // filters, the mode and the type replace what the search says of them.
  const request = tenderSearchRequest({
    year: archivedYear,
    ...search,
    passthroughFilters,
    tenderMode,
    type,
  });
  // Each filter brings its own closing "&", so the fields of a request can be appended without a
  // separator. Without filters the path ends in "?", which serves them as well.
  const filters = Object.entries(request.filter ?? {})
    .map(([key, values]) => `filter=${encodeURIComponent(key)}:${writeValues(values)}&`)
    .join('');
  // Contracts have no "/all-tenders" segment in either form; requests have it only in the Indian
  // tender modes, page addresses in all modes but those of contracts.
  const isPlain = isAnyContractMode(tenderMode) || (isApi && !isIndianTendersMode(tenderMode));
  const path = `${listPrefix(tenderMode)}${isPlain ? '' : '/all-tenders'}/${kindWord(type)}?${filters}`;
  if (!isApi) return getFeUrl() + path;
  const { year, pageNumber, pageSize, tenderEntity } = request;
  return `${path}year=${year}&pageNumber=${pageNumber}&pageSize=${pageSize}&tenderEntity=${tenderEntity}&tenderType=${LIST_KINDS[type].serverName}`;
};
