/*
 * Describes each filter of the tender and contract lists: its key, labels, position, kind,
 * starting value and the modes that offer it. Most getters spread one of the shared bases LIST,
 * DATES or AMOUNTS first, so that their own fields win. Some take the mode, which changes their
 * choices or whether they show upfront, and some take the current time, from which they suggest a
 * date range. preFetchedFilters calls them all for any mode; mapFilters later keeps those whose
 * source names the mode and stores them by tenderFilterName, which must therefore be unique.
 */
import { DEFAULT_SORT } from '../lists/defaultSearch';
import {
  GLOBAL_MODES,
  INDIAN_MODES,
  RESULT_MODES,
  TENDER_MODES,
  type TenderMode,
} from '../tenderModes';
import { daysAround } from './amounts/rangePresets';
import type { FilterDescriptor } from './filterTypes';
import { NONE_CHOSEN, OPEN_RANGE } from './filterValues';

/**
 * The two contract lists share most filters, but CATEGORY is offered in CONTRACTS alone and
 * WORKFLOW_STATUS in MANAGE_CONTRACTS alone.
 */
const CONTRACTS: readonly TenderMode[] = ['CONTRACTS', 'MANAGE_CONTRACTS'];
/**
 * These groups are only used as source lists, so adding a mode to one offers it every filter that
 * names the group.
 */
const TENDERS_AND_RESULTS: readonly TenderMode[] = [...TENDER_MODES, ...RESULT_MODES];
const ALL_MODES: readonly TenderMode[] = [...TENDERS_AND_RESULTS, ...CONTRACTS];

/**
 * The two types join to the kind STRING_AUTOCOMPLETE, the one for which startingValue accepts an
 * earlier text. The const assertion keeps the literal types that FilterDescriptor needs after a
 * spread.
 */
const LIST = { filterDataType: 'STRING', filterInputType: 'AUTOCOMPLETE' } as const;
/**
 * The empty hint satisfies the descriptor type, so the date getters needn't set one.
 */
const DATES = { filterDataType: 'DATE', filterInputType: 'RANGE', hintText: '' } as const;
/**
 * Together the types make the kind DOUBLE_RANGE, whose ends are split into a number and a unit
 * when the live filter is built. Date ranges skip that step.
 */
const AMOUNTS = {
  filterDataType: 'DOUBLE',
  filterInputType: 'RANGE',
  hintText: 'in lac(s)',
  value: OPEN_RANGE,
  fullView: true,
} as const;

/**
 * Both ends count: from six days back up to today makes seven days.
 */
const lastSevenDays = (now: number) => daysAround(now, -6, 0);
/**
 * Today is day 0, so the offset 9 reaches the tenth day.
 */
const nextTenDays = (now: number) => daysAround(now, 0, 9);

/** Choices that are listed as they stand here, by their display names. */
const choices = (...fixedValue: readonly string[]) => ({ isFixedValue: true, fixedValue });

/** Every mode starts from the same sort. */
export const getSortAsFilter = (_mode?: TenderMode): FilterDescriptor => ({
  tenderFilterName: 'sort',
  labelName: 'Sort By',
  hintText: '',
  order: 7,
  filterDataType: 'STRING',
  filterInputType: 'SELECT',
  value: DEFAULT_SORT,
  changed: false,
  source: ALL_MODES,
  fullView: true,
});

/**
 * The key is KEYWORD but the apiKey is KEYWORDS, so the two can't stand in for each other. Only
 * CONTRACTS shows this filter upfront.
 */
export const getKeywordFilter = (mode?: TenderMode): FilterDescriptor => ({
  ...LIST,
  tenderFilterName: 'KEYWORD',
  labelName: 'Keyword',
  hintText: 'Search Keyword',
  plural: 'Keywords',
  order: 1,
  value: NONE_CHOSEN,
  defaultValue: NONE_CHOSEN,
  apiKey: 'KEYWORDS',
  source: ALL_MODES,
  fullView: true,
  displayUpfront: mode === 'CONTRACTS',
});

/**
 * It has no starting value of its own; startingValue falls back to NONE_CHOSEN.
 */
export const getPurchaserFilter = (): FilterDescriptor => ({
  ...LIST,
  tenderFilterName: 'PURCHASER_NAME',
  labelName: 'Authority',
  hintText: 'Search for Authorities',
  plural: 'Authorities',
  order: 2,
  apiKey: 'PURCHASER',
  source: TENDERS_AND_RESULTS,
  fullView: true,
  alphabets: true,
});

/**
 * Shares order 2 with PURCHASER_NAME. The sort is stable, so it comes second because
 * preFetchedFilters lists it later.
 */
export const getMfaFilter = (): FilterDescriptor => ({
  ...LIST,
  tenderFilterName: 'MFA',
  labelName: 'MFA',
  hintText: 'Search for MFA',
  plural: 'MFA',
  order: 2,
  apiKey: 'MFA',
  source: GLOBAL_MODES,
  fullView: true,
  isMoreFilter: true,
  alphabets: true,
});

/**
 * Order 3 is also that of CATEGORY, which preFetchedFilters lists further down and which therefore
 * follows this one.
 */
export const getGeoRegionFilter = (): FilterDescriptor => ({
  ...LIST,
  tenderFilterName: 'GEO_REGION',
  labelName: 'Geographical Region',
  hintText: 'Search for Geographical Region',
  plural: 'Geographical Regions',
  order: 3,
  value: NONE_CHOSEN,
  apiKey: 'GEO_REGION',
  source: GLOBAL_MODES,
  fullView: true,
  isMoreFilter: true,
});

/**
 * The choices are fixed here, and isSingleSelect marks that just one of them may be chosen. Like
 * all fixed choices, each needs an entry of the same display name in FIXED_VALUES_FILTERS.
 */
export const getCompetitionFilter = (): FilterDescriptor => ({
  ...LIST,
  ...choices('ICB', 'NCB'),
  tenderFilterName: 'COMPETITION_TYPE',
  labelName: 'Competition',
  hintText: '',
  order: 28,
  value: NONE_CHOSEN,
  apiKey: 'COMPETITION_TYPE',
  source: GLOBAL_MODES,
  isMoreFilter: true,
  isSingleSelect: true,
});

/**
 * Takes position 4 in the global modes, which LOCATION_STRING holds in the Indian and contract
 * modes.
 */
export const getPoliticalRegionFilter = (): FilterDescriptor => ({
  ...LIST,
  tenderFilterName: 'POLITICAL_REGION',
  labelName: 'Political Region',
  hintText: 'Search for Political Region',
  plural: 'Political Regions',
  order: 4,
  value: NONE_CHOSEN,
  apiKey: 'POLITICAL_REGION',
  source: GLOBAL_MODES,
  fullView: true,
  isMoreFilter: true,
});

/**
 * Has the same order as DISTRICT_LOCATION, but no mode offers both.
 */
export const getCountryFilter = (): FilterDescriptor => ({
  ...LIST,
  tenderFilterName: 'COUNTRY',
  labelName: 'Country',
  hintText: 'Search for Countries',
  plural: 'Countries',
  order: 5,
  value: NONE_CHOSEN,
  apiKey: 'COUNTRY',
  source: GLOBAL_MODES,
  fullView: true,
});

/**
 * END_DATE carries the same label for contracts. Labels can repeat across modes, so look filters
 * up by key.
 */
export const getBidDeadlineFIlter = (): FilterDescriptor => ({
  ...DATES,
  tenderFilterName: 'BID_DEADLINE',
  labelName: 'Closing Date',
  order: 8,
  value: OPEN_RANGE,
  source: TENDER_MODES,
  isMoreFilter: true,
});

/**
 * Starts with a suggested week. That alone doesn't count as a change, since isFilterChanged also
 * wants a selected mode in misc.
 */
export const getContractDateFilter = (now = Date.now()): FilterDescriptor => ({
  ...DATES,
  tenderFilterName: 'CONTRACT_DATE',
  labelName: 'Contract Date',
  order: 7,
  value: lastSevenDays(now),
  source: RESULT_MODES,
  isMoreFilter: true,
});

/**
 * Tender modes get this amount, while results and contracts get CONTRACT_VALUE at the same
 * position 6.
 */
export const getValueFilter = (): FilterDescriptor => ({
  ...AMOUNTS,
  tenderFilterName: 'VALUE',
  labelName: 'Tender Amount',
  order: 6,
  source: TENDER_MODES,
});

/**
 * Order 7 is shared with the sort, which stays ahead because preFetchedFilters lists it first.
 */
export const getEmdFilter = (): FilterDescriptor => ({
  ...AMOUNTS,
  tenderFilterName: 'EMD',
  labelName: 'EMD',
  order: 7,
  source: TENDER_MODES,
  isMoreFilter: true,
});

/**
 * The only amount that contract modes offer; VALUE and EMD are limited to tender modes.
 */
export const getContractValueFilter = (): FilterDescriptor => ({
  ...AMOUNTS,
  tenderFilterName: 'CONTRACT_VALUE',
  labelName: 'Contract Value',
  order: 6,
  source: [...RESULT_MODES, ...CONTRACTS],
  isMoreFilter: true,
});

/**
 * Stored as LOCATION_STRING, but its apiKey is STATE.
 */
export const getStateFilter = (): FilterDescriptor => ({
  ...LIST,
  tenderFilterName: 'LOCATION_STRING',
  labelName: 'State',
  hintText: 'Search for State',
  plural: 'States',
  order: 4,
  value: NONE_CHOSEN,
  apiKey: 'STATE',
  source: [...INDIAN_MODES, ...CONTRACTS],
  fullView: true,
});

/**
 * Results only. Tender modes show the same label on DATE_PUBLISHED, which starts open instead of
 * with a week.
 */
export const getCreatedDateFilter = (now = Date.now()): FilterDescriptor => ({
  ...DATES,
  tenderFilterName: 'DATE_CREATED',
  labelName: 'Created Date',
  order: 14,
  value: lastSevenDays(now),
  source: RESULT_MODES,
  isMoreFilter: true,
});

/**
 * Ties with BID_DEADLINE and MORE_FILTERS at order 8 and lands between them, following the
 * sequence in preFetchedFilters.
 */
export const getOpeningDateFilter = (): FilterDescriptor => ({
  ...DATES,
  tenderFilterName: 'POSTING_DATE',
  labelName: 'Opening Date',
  order: 8,
  value: OPEN_RANGE,
  source: TENDER_MODES,
  isMoreFilter: true,
});

/**
 * Tender modes offer this beside DATE_PUBLISHED_INITIAL. Both have order 9, and this one comes
 * first.
 */
export const getDatePublishedLatestFilter = (): FilterDescriptor => ({
  ...DATES,
  tenderFilterName: 'DATE_PUBLISHED',
  labelName: 'Created Date',
  order: 9,
  value: OPEN_RANGE,
  source: TENDER_MODES,
  isMoreFilter: true,
});

/**
 * Offered in tender and result modes alike, so unlike DATE_PUBLISHED it also reaches results, and
 * it starts with the last seven days.
 */
export const getDatePublishedInitialFilter = (now = Date.now()): FilterDescriptor => ({
  ...DATES,
  tenderFilterName: 'DATE_PUBLISHED_INITIAL',
  labelName: 'Date Published',
  order: 9,
  value: lastSevenDays(now),
  source: TENDERS_AND_RESULTS,
  displayUpfront: true,
  isMoreFilter: true,
});

/** Results abroad are found by a category that is searched for or that a link names; none is listed. */
export const getCategoryFilter = (mode?: TenderMode): FilterDescriptor => ({
  ...LIST,
  tenderFilterName: 'CATEGORY',
  labelName: 'Category',
  hintText: 'Search for Category',
  plural: 'Categories',
  order: 3,
  value: NONE_CHOSEN,
  apiKey: 'CATEGORIES',
  source: [...TENDERS_AND_RESULTS, 'CONTRACTS'],
  fullView: true,
  displayUpfront: mode === 'GLOBAL_TENDERS_RESULTS',
});

/**
 * Key and apiKey differ here too: DISTRICT_LOCATION against DISTRICT.
 */
export const getCityFilter = (): FilterDescriptor => ({
  ...LIST,
  tenderFilterName: 'DISTRICT_LOCATION',
  labelName: 'City',
  hintText: 'Search for Cities',
  plural: 'Cities',
  order: 5,
  value: NONE_CHOSEN,
  apiKey: 'DISTRICT',
  source: [...INDIAN_MODES, ...CONTRACTS],
  fullView: true,
  alphabets: true,
});

/** No mode offers it; links may still carry it. */
export const getStartDateFilter = (now = Date.now()): FilterDescriptor => ({
  ...DATES,
  tenderFilterName: 'START_DATE',
  labelName: 'Start Date',
  order: 17,
  value: nextTenDays(now),
  source: [],
  isMoreFilter: true,
});

/**
 * Looks ahead where most suggested ranges look back: today and the nine days after it.
 */
export const getEndDateFilter = (now = Date.now()): FilterDescriptor => ({
  ...DATES,
  tenderFilterName: 'END_DATE',
  labelName: 'Closing Date',
  order: 18,
  value: nextTenDays(now),
  source: CONTRACTS,
  isMoreFilter: true,
});

/**
 * Shares order 7 with the sort and WORKFLOW_STATUS; the three appear as sort, this one, then the
 * status.
 */
export const getClassificationFilter = (): FilterDescriptor => ({
  ...LIST,
  ...choices('Labour', 'Services', 'Material'),
  tenderFilterName: 'CLASSIFICATION',
  labelName: 'Requirement Type',
  hintText: 'Search for Requirement Type',
  plural: 'Requirement Types',
  order: 7,
  value: NONE_CHOSEN,
  apiKey: 'CLASSIFICATION',
  source: CONTRACTS,
  isMoreFilter: true,
});

/**
 * Being limited to MANAGE_CONTRACTS, it is absent from the otherwise similar CONTRACTS list.
 */
export const getWorkFlowStatusFilter = (): FilterDescriptor => ({
  ...LIST,
  ...choices('Live', 'Draft', 'Unpublished', 'Review', 'Archived', 'Rejected'),
  tenderFilterName: 'WORKFLOW_STATUS',
  labelName: 'Status',
  hintText: 'Search for Contract Status',
  plural: 'Statuses',
  order: 7,
  value: NONE_CHOSEN,
  apiKey: 'WORKFLOW_STATUS',
  source: ['MANAGE_CONTRACTS'],
  displayUpfront: true,
  isMoreFilter: true,
});

/**
 * Narrower than RESULT_MODES: global results don't offer it.
 */
export const getResultStagesFilter = (): FilterDescriptor => ({
  ...LIST,
  ...choices('AOC Released', 'Under Evaluation'),
  tenderFilterName: 'RESULT_STAGE',
  labelName: 'Result Stages',
  hintText: 'Search for Result Stages',
  plural: 'Result Stages',
  order: 7,
  value: NONE_CHOSEN,
  apiKey: 'RESULT_STAGE',
  source: ['TENDERS_RESULTS'],
  isMoreFilter: true,
});

/**
 * No choices are fixed and no value is set, so the live filter starts from NONE_CHOSEN.
 */
export const getAuthorityGroupFilter = (): FilterDescriptor => ({
  ...LIST,
  tenderFilterName: 'PURCHASER_GROUP',
  labelName: 'Authority Group',
  hintText: 'Search for Requirement Type',
  plural: 'Authority Group',
  order: 34,
  apiKey: 'PURCHASER_GROUP',
  source: INDIAN_MODES,
  isMoreFilter: true,
});

/**
 * Results leave out MSTC and Nprocure. Every other mode gets all five choices, though only the
 * Indian modes go on to offer the filter.
 */
export const getProcurementSourceFilter = (mode?: TenderMode): FilterDescriptor => ({
  ...LIST,
  ...(mode === 'TENDERS_RESULTS'
    ? choices('GEM', 'Eprocure', 'IREPS')
    : choices('GEM', 'MSTC', 'Nprocure', 'Eprocure', 'IREPS')),
  tenderFilterName: 'PROCUREMENT_SOURCE',
  labelName: 'Procurement Source',
  hintText: 'Search for Procurement Source',
  plural: 'Procurement Source',
  order: 33,
  value: NONE_CHOSEN,
  apiKey: 'PROCUREMENT_SOURCE',
  source: INDIAN_MODES,
  isMoreFilter: true,
});

/**
 * The two BOQ choices exist for ALL_TENDERS alone; the other modes that offer the filter have just
 * the exact search.
 */
export const getAdvancedSearchFilter = (mode?: TenderMode): FilterDescriptor => ({
  ...LIST,
  ...(mode === 'ALL_TENDERS'
    ? choices('Enable Exact Search', 'Enable in BOQ', 'Search Only in BOQ')
    : choices('Enable Exact Search')),
  tenderFilterName: 'ADVANCED_SEARCH',
  labelName: 'Advanced Search',
  hintText: 'Search for Requirement Type',
  plural: 'Advanced Search',
  order: 19,
  value: NONE_CHOSEN,
  apiKey: 'ADVANCED_SEARCH',
  source: TENDERS_AND_RESULTS,
  displayUpfront: true,
  isMoreFilter: true,
});

/**
 * The names are matched as whole text with the fixed values, so a changed spelling here needs the
 * same change there.
 */
export const getAuthorityOwnershipFilter = (): FilterDescriptor => ({
  ...LIST,
  ...choices(
    'State Government',
    'Central Government',
    'Private Sector',
    'Public Sector Undertakings',
  ),
  tenderFilterName: 'PURCHASER_OWNERSHIP',
  labelName: 'Authority Ownership',
  hintText: 'Search for Requirement Type',
  plural: 'Authority Ownership',
  order: 32,
  value: NONE_CHOSEN,
  apiKey: 'PURCHASER_OWNERSHIP',
  source: INDIAN_MODES,
  isMoreFilter: true,
});

/**
 * Auction is missing for GLOBAL_TENDERS. Global results don't offer the filter at all, since
 * source adds only TENDERS_RESULTS to the tender modes.
 */
export const getTypeOfContractFilter = (mode?: TenderMode): FilterDescriptor => ({
  ...LIST,
  ...(mode === 'GLOBAL_TENDERS'
    ? choices('Goods', 'Works', 'Services')
    : choices('Auction', 'Goods', 'Works', 'Services')),
  tenderFilterName: 'TYPE_OF_CONTRACT',
  labelName: 'Procurement Type',
  hintText: 'Search for Procurement Type',
  plural: 'Procurement Type',
  order: 30,
  value: NONE_CHOSEN,
  apiKey: 'TYPE_OF_CONTRACT',
  source: [...TENDER_MODES, 'TENDERS_RESULTS'],
  isMoreFilter: true,
});

/**
 * The one date filter limited to tender modes that starts with a suggested week; the others there
 * start open.
 */
export const getDateChangedFilter = (now = Date.now()): FilterDescriptor => ({
  ...DATES,
  tenderFilterName: 'DATE_CHANGED',
  labelName: 'Updated On',
  order: 31,
  value: lastSevenDays(now),
  source: TENDER_MODES,
  displayUpfront: true,
  isMoreFilter: true,
});

/** The row that opens the nested list of further filters; it filters nothing itself. */
export const getMoreFilter = (): FilterDescriptor => ({
  tenderFilterName: 'MORE_FILTERS',
  labelName: 'More Filters',
  hintText: '',
  plural: 'More Filters',
  order: 8,
  filterDataType: '',
  filterInputType: '',
  value: NONE_CHOSEN,
  source: TENDERS_AND_RESULTS,
  fullView: true,
  alphabets: true,
});
