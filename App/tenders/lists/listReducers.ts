import type LoginActions from '../../accounts/loginSlice';
import type { ListKind } from '../../core/Constants';
import type { Handlers } from '../../core/store/slices';
import { isEmptyRecord, mergeDeep, ownValue, withValue } from '../../core/textMap';
import type SaveFilterActions from '../../filters/saved/saveFilterSlice';
import { listPart } from '../../preferences/preferenceKinds';
import { convertFilterObject, filterLists, withPresets } from '../filters/chips/filterText';
import { updateFiltersFromDeepLink, warmFilters } from '../filters/filterTransformers';
import type { FilterInfo } from '../filters/filterTypes';
import type { ListRecord } from '../records/listRecords';
import { getEffectiveId } from '../records/recordHelpers';
import type { FieldOf } from '../slice/fieldOwners';
import type { TendersAction } from '../slice/tendersActions';
import {
  currentList,
  getSafeData,
  getSafeSeacrh,
  getSafeTenders,
  isListOnScreen,
  nextPageNumber,
} from '../slice/tendersSelectors';
import {
  type AskedSearches,
  type ByList,
  EMPTY_SEARCH_ITEM,
  getPageData,
  type TendersState,
} from '../slice/tendersState';
import type { TenderMode } from '../tenderModes';
import { withSavedSorts, withSourceSort } from './listSource';
import {
  filtersUnderSearch,
  markChanged,
  setSearchAndSortFromFilters,
  withFilters,
} from './searchTransformers';
import type { FilterEcho, PageData, SearchInfo, ServerPage } from './searchTypes';
import { searchedFilters, searchWords } from './searchWords';
import { userListModes } from './userLists';

interface List {
  readonly tenderMode: TenderMode;
  readonly tenderType: ListKind;
}

/** Writes one list's place in a map of lists. What it costs doesn't grow with the rows. */
const inList = <T>(lists: ByList<T>, { tenderMode, tenderType }: List, value: T): ByList<T> =>
  lists[tenderMode]?.[tenderType] === value
    ? lists
    : { ...lists, [tenderMode]: { ...lists[tenderMode], [tenderType]: value } };

const listOf = (
  state: TendersState,
  tenderType: ListKind,
  tenderMode?: TenderMode | null,
): List => ({ tenderType, tenderMode: tenderMode || state.tenderMode });

const markFetching = (state: TendersState, list: List, isFetching: boolean): TendersState => ({
  ...state,
  fetching: inList(state.fetching, list, isFetching),
});

const markFetchingNext = (state: TendersState, list: List, isFetching: boolean): TendersState => ({
  ...state,
  fetchingNext: inList(state.fetchingNext, list, isFetching),
});

const withoutFlags = (state: TendersState, list: List): TendersState =>
  markFetchingNext(markFetching(state, list, false), list, false);

/** A list without rows shows that it is loading; one with rows shows it below them. */
const requestNext = (
  state: TendersState,
  { tenderType }: { readonly tenderType: ListKind },
): TendersState => {
  const list = listOf(state, tenderType);
  return getSafeTenders(state, list).length
    ? markFetchingNext(state, list, true)
    : markFetching(state, list, true);
};

const isFurtherPage = ({ number = 0 }: SearchInfo): boolean => number > 0;

const askedOf = (state: TendersState, { tenderMode, tenderType }: List): AskedSearches =>
  state.asked[tenderMode]?.[tenderType] ?? {};

/** A list that is about to ask anew takes no earlier answer, which would undo what it asks for now. */
const expectNew = (state: TendersState, list: List): TendersState => {
  const { first, next } = askedOf(state, list);
  const asked = { first: first && { ...first }, next: next && { ...next } };
  return { ...markFetching(state, list, true), asked: inList(state.asked, list, asked) };
};

/** A list that asks for its first page no longer waits for a further one. */
const recordAsked = (state: TendersState, list: List, search: SearchInfo): TendersState => {
  const isFurther = isFurtherPage(search);
  const asked = isFurther ? { ...askedOf(state, list), next: search } : { first: search };
  return {
    ...markFetchingNext(isFurther ? state : markFetching(state, list, true), list, isFurther),
    asked: inList(state.asked, list, asked),
  };
};

/** Whether the list has asked something else since it asked this. */
export const isSuperseded = (state: TendersState, list: List, search: SearchInfo): boolean => {
  const asked = state.asked[list.tenderMode]?.[list.tenderType];
  return asked !== undefined && (isFurtherPage(search) ? asked.next : asked.first) !== search;
};

/** The list can be asked again when it next comes on the screen. */
const abandon = (state: TendersState, list: List, search: SearchInfo): TendersState => {
  if (isSuperseded(state, list, search)) return state;
  const { first } = askedOf(state, list);
  return isFurtherPage(search)
    ? { ...markFetchingNext(state, list, false), asked: inList(state.asked, list, { first }) }
    : { ...markFetching(state, list, false), asked: inList(state.asked, list, {}) };
};

const withPassthrough = (
  passthroughFilters: FilterInfo = {},
): Pick<TendersState, 'passthroughFilters' | 'passthroughPreApplied'> => ({
  passthroughFilters,
  passthroughPreApplied: !isEmptyRecord(passthroughFilters),
});

/**
 * Makes the filters show what the server really applied. Filters that it doesn't name return to
 * their defaults. An answer that names none at all confirms what was asked.
 */
const readEcho = (
  state: TendersState,
  search: SearchInfo,
  {
    filter = convertFilterObject(filterLists(search.filter, search.askedAt)),
    sort = search.sort,
  }: FilterEcho,
): TendersState => {
  const warm = warmFilters(state);
  const { passthroughFilters = {} } = search;
  const bare = { ...warm, filters: warm.defaultFilters, passthroughFilters };
  const read = updateFiltersFromDeepLink(bare, { filterInfo: filter });
  // A server may spell a word otherwise; the search knows it as it was typed.
  const { searchItem = EMPTY_SEARCH_ITEM } = search;
  const named = searchedFilters({ filters: withPresets(read.filters, search), searchItem });
  const appliedFilters = markChanged(
    sort ? { ...named, sort: { ...named.sort, value: sort } } : named,
  );
  const isSearched = searchWords(searchItem).length > 0;
  const chosen = isSearched ? filtersUnderSearch(warm, appliedFilters.sort) : appliedFilters;
  const next: TendersState = {
    ...withFilters(warm, chosen),
    appliedFilters,
    // Nobody has changed the filters: those of a link stay in force.
    ...withPassthrough(read.passthroughFilters),
  };
  return setSearchAndSortFromFilters(next, { filters: appliedFilters });
};

/**
 * Makes the filters, the chips and the search of the list on screen those of its rows. Called when
 * the rows arrive, and when a list comes on the screen whose rows are still the answer to it.
 */
export const readAnswer = (state: TendersState): TendersState => {
  const list = currentList(state);
  const answered = state.shown[list.tenderMode]?.[list.tenderType];
  if (!answered?.echo) return state;
  const next = readEcho(state, answered, answered.echo);
  const { filter, sort } = getSafeSeacrh(next, list);
  const { passthroughFilters } = next;
  // The preferences and a saved filter were asked for as such; further pages name what they came to.
  const shown = { ...answered, filter, sort, passthroughFilters };
  return { ...next, shown: inList(next.shown, list, shown) };
};

interface Reply {
  readonly tenderType: ListKind;
  readonly search: SearchInfo;
  readonly data: ServerPage;
  readonly filterInfo?: FilterEcho;
  readonly userTenderMode?: TenderMode;
}

const storeRows = (
  state: TendersState,
  list: List,
  data: PageData,
  rows: readonly ListRecord[],
): TendersState => ({
  ...withoutFlags(state, list),
  error: inList(state.error, list, null),
  data: inList(state.data, list, data),
  tenders: inList(state.tenders, list, rows),
  visibleArchivedYear: state.archivedYear,
});

const storeFirstPage = (state: TendersState, reply: Reply): TendersState => {
  const { tenderType, search, data, filterInfo, userTenderMode } = reply;
  const list = listOf(state, tenderType, userTenderMode ?? search.tenderMode);
  if (isSuperseded(state, list, search)) return state;
  // Some servers count their pages from 1, so the number that was asked for counts.
  const page = { ...getPageData(data), number: search.number ?? 0 };
  const echo = isEmptyRecord(filterInfo) ? undefined : filterInfo;
  const next: TendersState = {
    ...storeRows(state, list, page, data.content ?? []),
    shown: inList(state.shown, list, { ...withSourceSort(search, echo), echo }),
    firstFetch: inList(state.firstFetch, list, true),
  };
  // The filters on screen are those of the list there; an account list has none of its own.
  return !userTenderMode && isListOnScreen({ tenders: state }, list) ? readAnswer(next) : next;
};

/** The list stays made of what it was, also where somebody has signed in since its first page. */
const storeFurtherPage = (state: TendersState, reply: Reply): TendersState => {
  const { tenderType, search, data, userTenderMode } = reply;
  const list = listOf(state, tenderType, userTenderMode ?? search.tenderMode);
  if (isSuperseded(state, list, search)) return state;
  const expected = nextPageNumber(state, list);
  const { number = expected } = search;
  if (number !== expected) return markFetchingNext(state, list, false);
  const rows = [...getSafeTenders(state, list), ...(data.content ?? [])];
  return storeRows(state, list, { ...getPageData(data), number }, rows);
};

/** The rows keep their places, whatever the server's order has become. */
const refreshRows = (
  state: TendersState,
  { rows, ...list }: List & { readonly rows: readonly ListRecord[] },
): TendersState => {
  const fresh = new Map(rows.map((row) => [getEffectiveId(row), row]));
  const shown = getSafeTenders(state, list);
  return {
    ...state,
    tenders: inList(
      state.tenders,
      list,
      shown.map((row) => fresh.get(getEffectiveId(row)) ?? row),
    ),
  };
};

/**
 * The list on screen with the rows that it had in an earlier state. Whatever it has asked for since
 * is no longer awaited. Rows that are no answer stay until the list has been asked anew.
 */
export const withRowsOf = (
  state: TendersState,
  before: TendersState,
  isAnswer: boolean,
): TendersState => {
  const list = currentList(state);
  const ofList = <T>(lists: ByList<T>): T | undefined => lists[list.tenderMode]?.[list.tenderType];
  const { first, next } = ofList(before.asked) ?? {};
  const rows: Pick<TendersState, FieldOf<'rows'>> = {
    fetching: inList(state.fetching, list, false),
    fetchingNext: inList(state.fetchingNext, list, false),
    asked: inList(state.asked, list, ofList(before.fetchingNext) ? { first } : { first, next }),
    shown: inList(state.shown, list, (isAnswer && ofList(before.shown)) || {}),
    firstFetch: inList(state.firstFetch, list, ofList(before.firstFetch) ?? false),
    error: inList(state.error, list, ofList(before.error) ?? null),
    data: inList(state.data, list, getSafeData(before, list)),
    tenders: inList(state.tenders, list, getSafeTenders(before, list)),
  };
  return { ...state, ...rows };
};

const errorText = (error: unknown): string =>
  error instanceof Error ? error.message : String(error ?? '');

/**
 * The rows stay beside the error, and so does the question: it can be asked again. A request that
 * was refused before it was sent has no number.
 */
const fail = (
  state: TendersState,
  {
    tenderType,
    search = {},
    error,
  }: { readonly tenderType: ListKind; readonly search?: SearchInfo; readonly error: unknown },
): TendersState => {
  const list = listOf(state, tenderType, search.tenderMode);
  if (search.number !== undefined && isSuperseded(state, list, search)) return state;
  return { ...withoutFlags(state, list), error: inList(state.error, list, errorText(error)) };
};

type SourceAction = ReturnType<
  | (typeof SaveFilterActions)['fetchSavedFiltersSuccess' | 'saveFilterSuccess']
  | (typeof LoginActions)['fetchPrefsSuccess']
>;

export const listReducers: Handlers<TendersState, TendersAction | SourceAction> = {
  TENDERS_REQUEST: (state, { tenderType, search, tenderMode }) => {
    const own = listOf(state, tenderType);
    return {
      ...expectNew(state, listOf(state, tenderType, tenderMode)),
      search: inList(state.search, own, mergeDeep<SearchInfo>(getSafeSeacrh(state, own), search)),
    };
  },
  TENDERS_REQUEST_NEXT: requestNext,
  USER_TENDERS_REQUEST: (state, { requestData }) =>
    userListModes(requestData).reduce(
      (next, tenderMode) =>
        markFetching(next, { tenderMode, tenderType: requestData.tenderType }, true),
      state,
    ),
  USER_TENDERS_REQUEST_NEXT: (state, { requestData }) => markFetchingNext(state, requestData, true),
  TENDERS_ASKED: (state, { tenderType, search }) =>
    recordAsked(state, listOf(state, tenderType, search.tenderMode), search),
  TENDERS_ABANDONED: (state, { tenderType, search }) =>
    abandon(state, listOf(state, tenderType, search.tenderMode), search),
  TENDERS_SUCCESS: storeFirstPage,
  TENDERS_SUCCESS_NEXT: storeFurtherPage,
  TENDERS_FAILURE: fail,
  PREFERENCE_CHANGED: (state) => ({
    ...state,
    preferenceVersion: state.preferenceVersion + 1,
    knownPreference: undefined,
  }),
  FETCH_PREFS_SUCCESS: (state, { preference }) => ({
    ...state,
    knownPreference: listPart(preference),
  }),
  SAVED_FILTER_CHANGED: (state, { filterId }) => {
    const { savedFilterVersions: versions } = state;
    const version = ownValue(versions, String(filterId)) ?? 0;
    return { ...state, savedFilterVersions: withValue(versions, String(filterId), version + 1) };
  },
  FETCH_SAVED_FILTERS_SUCCESS: (state, { savedFiltersObj, tenderMode }) =>
    withSavedSorts(state, savedFiltersObj, tenderMode),
  SAVE_FILTER_SUCCESS: (state, { filters }) =>
    filters
      ? withSavedSorts(state, filters.savedFiltersObj, filters.tenderMode ?? undefined)
      : state,
  REFRESH_ROWS: refreshRows,
  SET_FETCHING: (state, { tenderType, isFetching, tenderMode }) => {
    const list = listOf(state, tenderType, tenderMode);
    return isFetching ? expectNew(state, list) : markFetching(state, list, false);
  },
  SET_IS_CLEARABLE: (state, { tenderMode, isClearable }) => ({
    ...state,
    isClearable: { ...state.isClearable, [tenderMode]: isClearable },
  }),
  CLEAR_ALL_TENDERS: (state, { tenderType }) =>
    markFetching(state, listOf(state, tenderType), true),
  // The list that is fetched again afterwards is the current mode's.
  CLEAR_ALL_BID_AWARDS: (state, { bidAwardType }) =>
    markFetching(state, listOf(state, bidAwardType), true),
};
