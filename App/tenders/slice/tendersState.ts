import type { ListKind } from '../../core/Constants';
import type { Country } from '../../core/contact/country';
import type { TenderCountSection } from '../../core/countEntry';
import { mapOf, type TextMap } from '../../core/textMap';
import { ALL_COUNTRIES } from '../../profile/countries';
import type { NamedChoice } from '../../profile/profileTypes';
import type { FilterInfo, FilterKey, FilterMap } from '../filters/filterTypes';
import type { SavedFilterId } from '../filters/savedFilter';
import { getDefaultSearchInfo } from '../lists/defaultSearch';
import type {
  AnsweredSearch,
  PageData,
  SearchInfo,
  SearchItem,
  ServerPage,
} from '../lists/searchTypes';
import type { FilterPages } from '../lists/suggestionPages';
import type { DetailRecord } from '../records/detailRecords';
import type { ListRecord } from '../records/listRecords';
import type { ContractResponder } from '../records/recordParts';
import type { TenderMode } from '../tenderModes';

declare module '../../core/store/AppState' {
  interface AppState {
    readonly tenders: TendersState;
  }
}

export type ByMode<T> = { readonly [Mode in TenderMode]?: T };

/** One value for each list. A list is named by its tender mode and its kind. */
export type ByList<T> = ByMode<{ readonly [Kind in ListKind]?: T }>;

/** A record that is kept as the server sent it; the screens that show it know its fields. */
export type ServerRecord = TextMap<unknown>;

/** What a user sends to the owner of a contract. */
export interface ContractContact extends ServerRecord {
  readonly contractId: string;
  readonly isInterest?: boolean;
}

/** A form that answers the contract of another business. */
export interface ContractForm {
  readonly item: ListRecord;
  /** The user wants the work; else they want to be called. */
  readonly isInterest: boolean;
}

export type FilterSuggestions = { readonly [K in FilterKey]?: FilterPages };

/**
 * The searches whose answers a list waits for. Asking for a first page makes every earlier
 * request outdated; an empty record makes all of them so.
 */
export interface AskedSearches {
  readonly first?: SearchInfo;
  readonly next?: SearchInfo;
}

interface ModeState {
  readonly tenderMode: TenderMode;
  /** The mode that the app opened by itself; none once the user has chosen one. */
  readonly openedMode?: TenderMode;
  /** The mode that was named with its list or filtered by hand. It stays wherever the user is. */
  readonly namedMode?: TenderMode;
  readonly selectedTenderType: ByMode<ListKind>;
  /** Flips when the app itself chooses a list. Nothing reads it yet. */
  readonly programmaticallyTenderTabChanged: boolean;
  /** The kind that the state starts with. Nothing reads it yet. */
  readonly currentTab: ListKind;
}

/** The list of a home screen that another one covers, with its rows if it had them. */
export interface CoveredList {
  /** The key of that home screen. */
  readonly home: string;
  readonly before: TendersState;
  /** The account's marks are missing on rows from before a sign-in. */
  readonly isSignedIn: boolean;
}

interface ListsState {
  /** The search that fetched the rows, or that the next fetch will send. */
  readonly search: ByList<SearchInfo>;
  readonly data: ByList<PageData>;
  readonly tenders: ByList<readonly ListRecord[]>;
  readonly error: ByList<string | null>;
  readonly fetching: ByList<boolean>;
  /** True once a first page has arrived. */
  readonly firstFetch: ByList<boolean>;
  readonly fetchingNext: ByList<boolean>;
  readonly asked: ByList<AskedSearches>;
  /** What the rows of each list were fetched with. */
  readonly shown: ByList<AnsweredSearch>;
  /** Those that "back" leads to, the next one at the end. The list on screen isn't among them. */
  readonly coveredLists: readonly CoveredList[];
  readonly archivedYear: number;
  /** The archive year of the rows on screen; the empty text until a list has arrived. Nothing reads it yet. */
  readonly visibleArchivedYear: number | '';
  readonly interestChanged: boolean;
  /** Whether clearing what the user follows in a mode deletes just that; nothing while that isn't known. */
  readonly isClearable: ByMode<boolean>;
}

/** What narrows a list. */
export interface FilterChoice {
  /**
   * The filters that the user has chosen, applied or not. The words of a search aren't among them:
   * `searchedFilters` lays those over the filters for the request, the chips and the filter screen.
   */
  readonly filters: FilterMap;
  readonly searchItem: SearchItem;
}

/** The filters of the current tender mode. */
interface FiltersState extends FilterChoice {
  readonly defaultFilters: FilterMap;
  readonly appliedFilters: FilterMap;
  /** Filters of a link or of the server that this app has no editor for. */
  readonly passthroughFilters: FilterInfo;
  readonly passthroughPreApplied: boolean;
  readonly isAnyFilterChanged: boolean;
  /**
   * What the list is made of: the account's preferences, a saved filter, or else the user's own choice.
   * Only the last names its filters; of the others `filters` shows what they come to.
   */
  readonly isPreference: boolean;
  readonly filterId: SavedFilterId | null;
  /** Grows with each change of the user's preferences that the phone learns of. */
  readonly preferenceVersion: number;
  /** The same for each saved filter that was changed, by its id. */
  readonly savedFilterVersions: TextMap<number>;
  /** What lists of the preferences are made of, to find changes by; none until a record of that has come. */
  readonly knownPreference?: string;
  /** The orders that saved filters bring, by their ids, and the preferences, by the mode. */
  readonly savedSorts: TextMap<string>;
  readonly selectedTenderFilterName: FilterKey;
  readonly fetchFilters?: boolean;
  readonly fetchingFilters: boolean;
  readonly fetchFiltersFailureError: string | null;
  /** What was chosen and searched for when the filter screen opened; none once that has been left. */
  readonly filterSnapshot: Partial<FilterChoice>;
  readonly defaultChips?: readonly ServerRecord[];
  /** Whether the chips above were given. Nothing reads it yet. */
  readonly isDefaultChipsSet: boolean;
  readonly tenderDetailDataForFilterChips: ServerRecord;
  readonly userClickedToSavePreference: boolean;
  readonly suggestions: FilterSuggestions;
  readonly fetchingSuggestions: { readonly [K in FilterKey]?: boolean };
  readonly errorSuggestions: { readonly [K in FilterKey]?: string };
}

/** Maps of this group are keyed by the record's effective id, unless their names say otherwise. */
interface ItemsState {
  readonly detail: TextMap<DetailRecord>;
  readonly fetchingDetail: TextMap<boolean>;
  readonly fetchingDetailError: TextMap<string>;
  readonly currentDetailedItem: ListRecord | null;
  readonly gettingResultDetails: TextMap<boolean>;
  readonly gettingResultDetailsError: TextMap<string>;
  readonly isSettingUserNote: boolean;
  readonly userNoteError: string | null;
  /** Whether the user has notes on a tender, by its id, as far as this run has shown. */
  readonly notedTenders: TextMap<boolean>;
  readonly isEmailingTender: TextMap<boolean>;
  readonly emailTenderError: string;
  readonly isEmailingTenders: boolean;
  readonly emailTendersError: string;
}

interface LookupsState {
  readonly isFetchingTenderCountList: ByMode<TextMap<boolean>>;
  readonly tenderCountList: ByMode<TextMap<readonly TenderCountSection[]>>;
  readonly tenderCountListError: ByMode<TextMap<string>>;
  /** Epoch milliseconds of the last success. */
  readonly tenderCountListLastFetchTime: ByMode<TextMap<number>>;
  readonly allBusinessTypes: readonly NamedChoice[];
  readonly fetchingBusinessTypes: boolean;
  readonly businessTypesError: string | null;
  readonly allCompanyTypes: readonly string[];
  readonly fetchingCompanyTypes: boolean;
  readonly companyTypesError: string | null;
  readonly allCountries: readonly Country[];
}

interface ContractsState {
  /** The contracts to which the account has sent the one or the other form since the app started. */
  readonly contactedContract: TextMap<true>;
  readonly interestedContract: TextMap<true>;
  /** The form that is open. */
  readonly contractForm?: ContractForm;
  /** The contract that the users have called about. */
  readonly calledUsersOf: string | null;
  readonly calledUsers: readonly ContractResponder[];
  readonly isFetchingCalledUsers: boolean;
  readonly calledUsersError: string | null;
  readonly interestedUsersOf: string | null;
  readonly interestedUsers: readonly ContractResponder[];
  readonly isFetchingInterestedUsers: boolean;
  readonly interestedUsersError: string | null;
}

/** Its fields are settled: those that nothing reads yet are kept right all the same. */
export interface TendersState
  extends ModeState,
    ListsState,
    FiltersState,
    ItemsState,
    LookupsState,
    ContractsState {}

export const EMPTY_SEARCH_ITEM: SearchItem = { searchString: '' };

const LISTING_KINDS = ['active', 'viewed', 'saved', 'archived'] as const;

/** The lists that exist from the start; the others appear when they are first written. */
const LISTS: { readonly [Mode in TenderMode]: readonly ListKind[] } = {
  ALL_TENDERS: LISTING_KINDS,
  TENDERS_RESULTS: LISTING_KINDS,
  GLOBAL_TENDERS: LISTING_KINDS,
  GLOBAL_TENDERS_RESULTS: LISTING_KINDS,
  CONTRACTS: ['active', 'archived', 'saved', 'interested'],
  MANAGE_CONTRACTS: ['active'],
};
const MODES = Object.keys(LISTS) as TenderMode[];

const forEachMode = <T>(make: (mode: TenderMode) => T): ByMode<T> =>
  mapOf(MODES.map((mode) => [mode, make(mode)] as const));

const forEachList = <T>(make: (mode: TenderMode, kind: ListKind) => T): ByList<T> =>
  forEachMode((mode) => mapOf(LISTS[mode].map((kind) => [kind, make(mode, kind)] as const)));

const defaultSearches = (mode: TenderMode): { readonly [Kind in ListKind]?: SearchInfo } => {
  const kinds: readonly ListKind[] =
    LISTS[mode] === LISTING_KINDS ? [...LISTING_KINDS, 'downloaded'] : LISTS[mode];
  return mapOf(
    kinds.map((type) => [type, { ...getDefaultSearchInfo(mode), type, tenderMode: mode }] as const),
  );
};

const MODE_STATE: ModeState = {
  tenderMode: 'ALL_TENDERS',
  openedMode: 'ALL_TENDERS',
  selectedTenderType: {
    ALL_TENDERS: 'active',
    TENDERS_RESULTS: 'active',
    GLOBAL_TENDERS: 'active',
    GLOBAL_TENDERS_RESULTS: 'active',
  },
  programmaticallyTenderTabChanged: false,
  currentTab: 'active',
};

const LISTS_STATE: ListsState = {
  search: forEachMode(defaultSearches),
  data: forEachList(() => ({})),
  tenders: forEachList(() => []),
  error: forEachList(() => null),
  fetching: forEachList((mode) => mode === 'ALL_TENDERS'),
  firstFetch: forEachList(() => false),
  fetchingNext: forEachList(() => false),
  asked: {},
  shown: {},
  coveredLists: [],
  archivedYear: new Date().getFullYear(),
  visibleArchivedYear: '',
  interestChanged: false,
  isClearable: {},
};

const FILTERS_STATE: FiltersState = {
  filters: {},
  searchItem: EMPTY_SEARCH_ITEM,
  defaultFilters: {},
  appliedFilters: {},
  passthroughFilters: {},
  passthroughPreApplied: false,
  isAnyFilterChanged: false,
  isPreference: true,
  filterId: null,
  preferenceVersion: 0,
  savedFilterVersions: {},
  savedSorts: {},
  selectedTenderFilterName: 'sort',
  fetchingFilters: false,
  fetchFiltersFailureError: null,
  filterSnapshot: {},
  isDefaultChipsSet: false,
  tenderDetailDataForFilterChips: {},
  userClickedToSavePreference: false,
  suggestions: {},
  fetchingSuggestions: {},
  errorSuggestions: {},
};

const ITEMS_STATE: ItemsState = {
  detail: {},
  fetchingDetail: {},
  fetchingDetailError: {},
  currentDetailedItem: null,
  gettingResultDetails: {},
  gettingResultDetailsError: {},
  isSettingUserNote: false,
  userNoteError: null,
  notedTenders: {},
  isEmailingTender: {},
  emailTenderError: '',
  isEmailingTenders: false,
  emailTendersError: '',
};

const LOOKUPS_STATE: LookupsState = {
  isFetchingTenderCountList: forEachMode(() => ({})),
  tenderCountList: forEachMode(() => ({})),
  tenderCountListError: forEachMode(() => ({})),
  tenderCountListLastFetchTime: forEachMode(() => ({})),
  allBusinessTypes: [],
  fetchingBusinessTypes: false,
  businessTypesError: null,
  allCompanyTypes: [],
  fetchingCompanyTypes: false,
  companyTypesError: null,
  allCountries: ALL_COUNTRIES,
};

const CONTRACTS_STATE: ContractsState = {
  contactedContract: {},
  interestedContract: {},
  calledUsersOf: null,
  calledUsers: [],
  isFetchingCalledUsers: false,
  calledUsersError: null,
  interestedUsersOf: null,
  interestedUsers: [],
  isFetchingInterestedUsers: false,
  interestedUsersError: null,
};

export const INITIAL_STATE: TendersState = {
  ...MODE_STATE,
  ...LISTS_STATE,
  ...FILTERS_STATE,
  ...ITEMS_STATE,
  ...LOOKUPS_STATE,
  ...CONTRACTS_STATE,
};

export const getPageData = (page: ServerPage): PageData => ({
  last: page.last,
  totalPages: page.totalPages,
  totalElements: page.totalElements,
  numberOfElements: page.numberOfElements,
  first: page.first,
  sort: page.sort,
  size: page.size,
  number: page.number,
});
