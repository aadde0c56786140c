/*
 * Defines the payloads of the tenders actions and derives the creators, the type names and the
 * action type from them. A creator only turns positional arguments into named fields, though
 * fetchDetailSuccess and getTenderCountListSuccess also fill in defaults. Much of the server work
 * takes one path: a request action, then a success or failure that repeats enough of the request
 * to be matched with it. For lists, tendersAsked stands between the two, and the very same search
 * object has to run through from there to the answer.
 */
import type { ListKind } from '../../core/Constants';
import type { Country } from '../../core/contact/country';
import type { TenderCountSection } from '../../core/countEntry';
import { type ActionsOf, type Awaited, createActions } from '../../core/store/slices';
import type { TextMap } from '../../core/textMap';
import type { NamedChoice } from '../../profile/profileTypes';
import type {
  FilterDataType,
  FilterDescriptor,
  FilterInfo,
  FilterKey,
  FilterMap,
  FilterMisc,
  FilterValue,
  RangeErrors,
} from '../filters/filterTypes';
import type { SavedFilterId } from '../filters/savedFilter';
import type { CountPage } from '../lists/pageShapes';
import type { FilterEcho, SearchInfo, SearchItem, ServerPage } from '../lists/searchTypes';
import type { UserTendersRequest } from '../lists/userLists';
import type { DetailRecord, Surroundings } from '../records/detailRecords';
import type { ListRecord } from '../records/listRecords';
import { getEffectiveId } from '../records/recordHelpers';
import type { ContractResponder, TenderResultRecord } from '../records/recordParts';
import type { TenderMode } from '../tenderModes';
import type { ContractContact, ContractForm, ServerRecord, TendersState } from './tendersState';

/** What a filter editor asks suggestions for. */
export interface SuggestionQuery {
  readonly query?: string;
  readonly startsWith?: string;
  readonly pageNumber?: number;
  readonly isNextLoad?: boolean;
  /**
   * Lets an editor add parameters of its own. They read as unknown, so a handler has to check
   * their type before use.
   */
  readonly [parameter: string]: unknown;
}

/** Has something mailed to the user. It is answered only when it fails, with the reason. */
export interface MailRequest extends Awaited<string> {}

interface MailTender extends MailRequest {
  readonly tender: ListRecord;
  readonly tenderMode: TenderMode;
  readonly tenderIndex: number;
}

interface MailResult extends MailRequest {
  readonly bidAward: ListRecord;
  readonly tenderIndex: number;
}

/**
 * The field names returned here are what handlers destructure, so renaming one is a change on both
 * sides. Optional arguments that are left out still appear in the payload, as undefined.
 */
const { creators, types } = createActions('tenders', {
  // Tender mode, tabs and explicit state
  setTenderMode: (
    tenderMode: TenderMode,
    isPreference?: boolean,
    filterId?: SavedFilterId | null,
  ) => ({
    tenderMode,
    isPreference,
    filterId,
  }),
  // The setCurrentTenderType transformer files the tab under the mode that is current at that
  // moment, so to set a tab of another mode, switch the mode first. A true second argument flips
  // the flag in the state; false or nothing leaves it as it is.
  setCurrentTenderType: (
    visibleTenderType: ListKind,
    programmaticallyTenderTabChanged?: boolean,
  ) => ({ visibleTenderType, programmaticallyTenderTabChanged }),
  // A caller names just the fields to be replaced. The type checks each field by itself, not
  // whether they fit together, such as filters with appliedFilters.
  setStateExplicitly: (newState: Partial<TendersState>, doNotReload?: boolean) => ({
    newState,
    doNotReload,
  }),
  // The same payload as setStateExplicitly, under a type of its own, so that a listener can tell
  // the two apart.
  setStateExplicitlyWithAllTendersCall: (
    newState: Partial<TendersState>,
    doNotReload?: boolean,
  ) => ({ newState, doNotReload }),
  resetAll: () => ({}),
  resetPartial: () => ({}),

  // Search and list paging
  setSearchItem: (searchItem?: SearchItem, apply?: boolean, searchBar?: boolean) => ({
    searchItem,
    apply,
    searchBar,
  }),
  // Mind the order: searchBar comes before apply here, but after it in setSearchItem. Both are
  // booleans, so swapped arguments still compile. No isPreference is passed on, and the
  // transformer of this name then takes it as false.
  setTenderModeAndSearchItem: (
    tenderMode: TenderMode,
    searchItem?: SearchItem,
    searchBar?: boolean,
    apply?: boolean,
  ) => ({ tenderMode, searchItem, searchBar, apply }),
  tendersRequest: (
    tenderType: ListKind,
    search: SearchInfo,
    interestChanged?: boolean,
    tenderMode?: TenderMode,
  ) => ({ tenderType, search, interestChanged, tenderMode }),
  // Here search may be left out, though tendersRequest demands it, so a handler has to cope
  // without one.
  tendersRequestNext: (tenderType: ListKind, search?: SearchInfo) => ({ tenderType, search }),
  userTendersRequest: (requestData: UserTendersRequest) => ({ requestData }),
  // The intersection makes the mode compulsory for a further page, whatever UserTendersRequest
  // itself says of it.
  userTendersRequestNext: (
    requestData: UserTendersRequest & { readonly tenderMode: TenderMode },
  ) => ({
    requestData,
  }),
  setFetching: (tenderType: ListKind, isFetching: boolean, tenderMode?: TenderMode) => ({
    tenderType,
    isFetching,
    tenderMode,
  }),
  /**
   * Tells that this very search object now goes to the server. Later answers name the same
   * object, which shows whether they still answer the list's last question.
   */
  tendersAsked: (tenderType: ListKind, search: SearchInfo) => ({ tenderType, search }),
  /** Nobody waits for the answer any more, since something newer took the place of its request. */
  tendersAbandoned: (tenderType: ListKind, search: SearchInfo) => ({ tenderType, search }),
  // Pass on the object that went into tendersAsked, not a copy: an equal copy is another object
  // and wouldn't match the list's last question.
  tendersSuccess: (
    tenderType: ListKind,
    search: SearchInfo,
    data: ServerPage,
    filterInfo?: FilterEcho,
    userTenderMode?: TenderMode,
  ) => ({ tenderType, search, data, filterInfo, userTenderMode }),
  tendersSuccessNext: (
    tenderType: ListKind,
    search: SearchInfo,
    data: ServerPage,
    filterInfo?: FilterEcho,
    userTenderMode?: TenderMode,
  ) => ({ tenderType, search, data, filterInfo, userTenderMode }),
  // Unlike in the success actions, search may be undefined, so there may be no object to match
  // with the last question. The error is unknown rather than text, and has to be narrowed before
  // it is shown.
  tendersFailure: (tenderType: ListKind, search: SearchInfo | undefined, error: unknown) => ({
    tenderType,
    search,
    error,
  }),
  reFetchAllTendersTypes: () => ({}),
  /** Rows that a list holds already, as the server now tells them. */
  refreshRows: (tenderType: ListKind, tenderMode: TenderMode, rows: readonly ListRecord[]) => ({
    tenderType,
    tenderMode,
    rows,
  }),
  clearAllTenders: (tenderType: ListKind) => ({ tenderType }),
  // The kind of list is called bidAwardType in this payload, not tenderType, so a handler shared
  // with clearAllTenders would have to read both names.
  clearAllBidAwards: (bidAwardType: ListKind) => ({ bidAwardType }),
  setIsClearable: (tenderMode: TenderMode, isClearable: boolean) => ({ tenderMode, isClearable }),
  setArchivedYear: (archivedYear: number, doNotReload?: boolean) => ({ archivedYear, doNotReload }),
  setInterestChanged: (interestChanged: boolean) => ({ interestChanged }),
  /** These two also where nobody knows whether the server has made the change. */
  preferenceChanged: () => ({}),
  savedFilterChanged: (filterId: SavedFilterId) => ({ filterId }),
  // A sort is written as field and direction, such as 'VALUE:ASC'. The setTenderMode transformer
  // puts the default sort back, so a sort meant for a new mode has to be set after the switch.
  setSort: (sort: string) => ({ sort }),
  setSearchAndSortFromFilters: (filters: FilterMap) => ({ filters }),

  // Filters
  warmFilters: () => ({}),
  fetchFilters: (tenderMode: TenderMode) => ({ tenderMode }),
  fetchFiltersSuccess: (filters: readonly FilterDescriptor[]) => ({ filters }),
  fetchFiltersFailure: (fetchFiltersFailureError: string) => ({ fetchFiltersFailureError }),
  // A real switch of the mode selects 'sort' again, so an editor chosen before the switch has to
  // be selected anew.
  setSelectedTenderFilterName: (selectedTenderFilterName: FilterKey) => ({
    selectedTenderFilterName,
  }),
  // For an amount, value holds the numbers as they were typed and misc their units, so the two
  // belong in one action: first '5' and second '9', both in Thousand, are sent as "5000|9000".
  updateFilterValueAndErrors: (
    tenderFilterName: FilterKey,
    value: FilterValue,
    errors: RangeErrors,
    misc?: FilterMisc | null,
  ) => ({ tenderFilterName, value, errors, misc }),
  // Value and misc are nested in amountFilterVal here and may each be missing, while
  // updateFilterValueAndErrors has them side by side.
  updateAmountFilter: (
    tenderFilterName: FilterKey,
    amountFilterVal?: { readonly value?: FilterValue; readonly misc?: FilterMisc },
    errors?: RangeErrors,
  ) => ({ tenderFilterName, amountFilterVal, errors }),
  updateFiltersFromDeepLink: (filterInfo?: FilterInfo) => ({ filterInfo }),
  // Takes the whole value in the form that the filter uses: a string such as 'VALUE:ASC' for sort,
  // a list of names, or first and second for an amount. The add and remove actions below take
  // plain strings.
  setFilterValue: (tenderFilterName: FilterKey, value: FilterValue) => ({
    tenderFilterName,
    value,
  }),
  addFilterValue: (tenderFilterName: FilterKey, value: string) => ({ tenderFilterName, value }),
  addFilterValues: (tenderFilterName: FilterKey, values?: readonly string[]) => ({
    tenderFilterName,
    values,
  }),
  removeFilterValue: (tenderFilterName: FilterKey, value: string) => ({ tenderFilterName, value }),
  removeFilterValues: (tenderFilterName: FilterKey, values?: readonly string[]) => ({
    tenderFilterName,
    values,
  }),
  // The values to remove come first. Both lists have the same type, so swapped arguments still
  // compile; to add only, pass undefined as the second argument.
  updateFilterValues: (
    tenderFilterName: FilterKey,
    removeValues?: readonly string[],
    addValues?: readonly string[],
  ) => ({ tenderFilterName, removeValues, addValues }),
  clearFilterValues: (tenderFilterName: FilterKey) => ({ tenderFilterName }),
  setFilterMisc: (tenderFilterName: FilterKey, misc: FilterMisc, errors?: RangeErrors) => ({
    tenderFilterName,
    misc,
    errors,
  }),
  setIsFilterChanged: (isAnyFilterChanged: boolean) => ({ isAnyFilterChanged }),
  removeFilterId: (filterId: SavedFilterId) => ({ filterId }),
  clearFilters: () => ({}),
  // A filterId of null says that there is no saved filter, while one left out arrives as
  // undefined. The difference counts wherever a handler uses a destructuring default, as that
  // replaces undefined but not null.
  clearFiltersAndApply: (
    isPreference?: boolean,
    filterId?: SavedFilterId | null,
    sort?: string,
    /** What the saved filter is known to hold, until the server has told what it comes to. */
    filterInfo?: FilterInfo,
  ) => ({
    isPreference,
    filterId,
    sort,
    filterInfo,
  }),
  // Neither snapshot action carries any filters, so the copy has to live in the state, and one
  // must be taken before it can be applied.
  takeFilterSnapshot: () => ({}),
  applyFilterSnapshot: () => ({}),
  applyFilters: (isPreference?: boolean, filterId?: SavedFilterId | null) => ({
    isPreference,
    filterId,
  }),
  applyFiltersWithoutFormation: () => ({}),
  replaceFilters: (filters: FilterMap) => ({ filters }),
  removeFilter: (filterDataType: FilterDataType, tenderFilterName: FilterKey, value?: string) => ({
    filterDataType,
    tenderFilterName,
    value,
  }),
  setDefaultChips: (defaultChips: readonly ServerRecord[]) => ({ defaultChips }),
  setTenderDetailDataForFilterChips: (tenderDetailDataForFilterChips: ServerRecord) => ({
    tenderDetailDataForFilterChips,
  }),
  setUserClickedToSavePreference: (userClickedToSavePreference: boolean) => ({
    userClickedToSavePreference,
  }),

  // Suggestions
  fetchSuggestions: (tenderFilterName: FilterKey, queryObj: SuggestionQuery) => ({
    tenderFilterName,
    queryObj,
  }),
  toggleSuggestionExpand: (tenderFilterName: FilterKey, index: number, query: string) => ({
    tenderFilterName,
    index,
    query,
  }),
  // Hands the query back with the page, so that a handler can see which text and page number it
  // answers, and whether isNextLoad was set.
  fetchSuggestionsSuccess: (
    tenderFilterName: FilterKey,
    queryObj: SuggestionQuery,
    suggestions: CountPage,
  ) => ({ tenderFilterName, queryObj, suggestions }),
  fetchSuggestionsError: (tenderFilterName: FilterKey, error: string) => ({
    tenderFilterName,
    error,
  }),

  // Following an item
  tendersToggleSaved: (
    tender: ListRecord,
    add: boolean,
    screenName: string,
    index: number,
    tenderMode: TenderMode,
  ) => ({ tender, add, screenName, index, tenderMode }),

  // Detail
  fetchDetail: (tender: ListRecord) => ({ tender }),
  /**
   * A detail is kept under the id by which it was asked for, and those in whose pages the user is
   * stay, the topmost longest.
   */
  fetchDetailSuccess: (
    tender: DetailRecord,
    id: string | undefined = getEffectiveId(tender),
    open: readonly string[] = [],
  ) => ({ tender, id, open }),
  // Carries the record that was asked for, not an id as the success does; whoever needs the id has
  // to work it out from the record.
  fetchDetailFailure: (tender: ListRecord, error: string) => ({ tender, error }),
  /** Follows the record itself, on whose page this stands. */
  fetchSurroundingsSuccess: (id: string, surroundings: Surroundings) => ({ id, surroundings }),
  // Null means that no item is current. A real switch of the mode sets null as well, so an item
  // has to be set after the switch.
  setCurrentDetailedItem: (currentDetailedItem: ListRecord | null) => ({ currentDetailedItem }),
  getResultDetails: (tenderId: string, awardId?: string) => ({ tenderId, awardId }),
  // The same pair of ids goes through the request and both answers. A required parameter follows
  // awardId here, so it can't be optional: a caller without an award passes undefined.
  getResultDetailsSuccess: (
    tenderId: string,
    awardId: string | undefined,
    result: TenderResultRecord,
  ) => ({ tenderId, awardId, result }),
  getResultDetailsFailure: (tenderId: string, awardId: string | undefined, error: string) => ({
    tenderId,
    awardId,
    error,
  }),
  setUserNote: (userNote: TextMap<string>) => ({ userNote }),
  setUserNoteSuccess: (userNote: TextMap<string>) => ({ userNote }),
  setUserNoteFailure: (userNoteError: string) => ({ userNoteError }),
  markAsNoted: (tenderId: string, isNoted: boolean) => ({ tenderId, isNoted }),

  // E-mail
  emailTender: (tender: ListRecord, tenderMode: TenderMode, tenderIndex: number): MailTender => ({
    tender,
    tenderMode,
    tenderIndex,
  }),
  // The request holds the whole record, but both answers name it by id alone, which is enough to
  // tell apart several mails under way.
  emailTenderSuccess: (tenderId: string) => ({ tenderId }),
  emailTenderFailure: (tenderId: string, error: string) => ({ tenderId, error }),
  // The declared return type matters: without it the action would be typed as a bare empty object
  // and lose what MailRequest takes from Awaited.
  emailTenders: (): MailRequest => ({}),
  emailTendersSuccess: () => ({}),
  emailTendersFailure: (error: string) => ({ error }),
  emailBidAward: (bidAward: ListRecord, tenderIndex: number): MailResult => ({
    bidAward,
    tenderIndex,
  }),
  emailBidAwardSuccess: (bidAwardId: string) => ({ bidAwardId }),
  emailBidAwardFailure: (bidAwardId: string, error: string) => ({ bidAwardId, error }),
  emailBidAwards: (): MailRequest => ({}),
  emailBidAwardsSuccess: () => ({}),
  emailBidAwardsFailure: (error: string) => ({ error }),

  // Tender counts
  getTenderCountList: (tenderCountCriteria: string, tenderMode: TenderMode) => ({
    tenderCountCriteria,
    tenderMode,
  }),
  // Criteria and mode come back with the counts, so that they can be filed under the question they
  // answer. The time is read when the action is made, which spares the reducer the clock; a caller
  // may pass a fixed time instead.
  getTenderCountListSuccess: (
    tenderCountCriteria: string,
    tenderMode: TenderMode,
    tenderCountList: readonly TenderCountSection[],
    fetchTime: number = Date.now(),
  ) => ({ tenderCountCriteria, tenderMode, tenderCountList, fetchTime }),
  getTenderCountListFailure: (
    tenderCountCriteria: string,
    tenderMode: TenderMode,
    tenderCountListError: string,
  ) => ({ tenderCountCriteria, tenderMode, tenderCountListError }),

  // Lookups
  getBusinessTypes: () => ({}),
  // Stands in the place of a success action for getBusinessTypes; setCompanyTypes does the same
  // for its lookup, but with plain strings instead of named choices.
  setBusinessTypes: (allBusinessTypes: readonly NamedChoice[]) => ({ allBusinessTypes }),
  getBusinessTypesFailure: (error: string) => ({ error }),
  getCompanyTypes: () => ({}),
  setCompanyTypes: (allCompanyTypes: readonly string[]) => ({ allCompanyTypes }),
  getCompanyTypesFailure: (error: string) => ({ error }),
  getAllCountries: () => ({}),
  setAllCountries: (allCountries: readonly Country[]) => ({ allCountries }),

  // Contracts
  submitContact: (contact: ContractContact) => ({ contact }),
  // Returns the contact itself and no reason, so a handler can tell which attempt failed but has
  // no message to show from it.
  submitContactFailure: (contact: ContractContact) => ({ contact }),
  openContractForm: (contractForm: ContractForm) => ({ contractForm }),
  closeContractForm: () => ({}),
  fetchCalledUsers: (contractId: string) => ({ contractId }),
  fetchCalledUsersSuccess: (calledUsers: readonly ContractResponder[]) => ({ calledUsers }),
  fetchCalledUsersFailure: (error: string) => ({ error }),
  // The same three steps and the same kind of person as for the called users, but kept apart: each
  // list has its own rows, error and fetching flag in the state, so one can load or fail without
  // touching the other.
  fetchInterestedUsers: (contractId: string) => ({ contractId }),
  fetchInterestedUsersSuccess: (interestedUsers: readonly ContractResponder[]) => ({
    interestedUsers,
  }),
  fetchInterestedUsersFailure: (error: string) => ({ error }),
});

export const tendersActions = creators;
export const TendersTypes = types;
/**
 * Derived from the creators, so a field added to a payload above reaches the type without a second
 * declaration.
 */
export type TendersAction = ActionsOf<typeof creators>;
