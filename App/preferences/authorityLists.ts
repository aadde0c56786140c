/*
 * Keeps the lists of authorities by tender mode, with the actions and the reducer that change
 * them. A request marks its mode as loading, and a success or failure ends that; each step goes
 * through `settled`, which first clears both flags and both errors of the mode. A first page
 * replaces the rows, while a further one is joined to them without repeats. The stored search is
 * what the next page is counted from.
 */
import type { TenderCountEntry } from '../core/countEntry';
import { withoutRepeats } from '../core/shapes';
import { type ActionsOf, createActions, createReducer } from '../core/store/slices';
import { withValue } from '../core/textMap';
import type { CountQuery } from '../tenders/lists/listEndpoints';
import type { CountPage } from '../tenders/lists/pageShapes';
import type { ByMode } from '../tenders/slice/tendersState';
import type { TenderMode } from '../tenders/tenderModes';

export type AuthoritySearch = Partial<CountQuery>;

/** Authorities or funding agencies with their numbers of records, a list for each mode. */
interface AuthorityListsState {
  readonly authorities: ByMode<readonly TenderCountEntry[]>;
  /** Whether the rows are authorities or agencies; the server's name for it. */
  readonly authoritiesCriteria: ByMode<string>;
  readonly authoritiesData: ByMode<CountPage>;
  /**
   * The newest first page asked for, or the last further page that arrived. A further page is not
   * recorded while it is under way.
   */
  readonly authoritiesSearch: ByMode<AuthoritySearch>;
  readonly authoritiesError: ByMode<string>;
  /**
   * Apart from the first page's error, as the rows loaded so far stay when only a further page
   * fails.
   */
  readonly authoritiesNextError: ByMode<string>;
  readonly isFetchingAuthorities: ByMode<boolean>;
  readonly isFetchingAuthoritiesNext: ByMode<boolean>;
}

export const DEFAULT_SEARCH = { query: '', pageNumber: 0, pageSize: 50 };

/**
 * Stands in until the first answer, and for an answer without a page. It has no `content`, so the
 * rows become an empty list, and `last` is true despite the other numbers.
 */
export const DEFAULT_PAGE_DATA: CountPage = {
  first: true,
  last: true,
  number: 0,
  numberOfElements: 100,
  size: 50,
  totalElements: 100,
  totalPages: 1,
};

/**
 * The modes share one and the same value, so it must not be changed in place.
 */
const forEachMode = <T>(value: T): ByMode<T> => ({
  ALL_TENDERS: value,
  TENDERS_RESULTS: value,
  GLOBAL_TENDERS: value,
  GLOBAL_TENDERS_RESULTS: value,
});

export const INITIAL_STATE: AuthorityListsState = {
  authorities: forEachMode([]),
  authoritiesCriteria: {},
  authoritiesData: forEachMode(DEFAULT_PAGE_DATA),
  authoritiesSearch: forEachMode(DEFAULT_SEARCH),
  authoritiesError: {},
  authoritiesNextError: {},
  // A list counts as on its way until its first answer.
  isFetchingAuthorities: forEachMode(true),
  isFetchingAuthoritiesNext: forEachMode(false),
};

export const { creators, types } = createActions('preferences', {
  fetchAuthorities: (
    tenderMode: TenderMode,
    search: AuthoritySearch,
    tenderCountCriteria?: string,
  ) => ({ tenderMode, search, tenderCountCriteria }),
  fetchAuthoritiesNext: (tenderMode: TenderMode, tenderCountCriteria?: string) => ({
    tenderMode,
    tenderCountCriteria,
  }),
  fetchAuthoritiesSuccess: (
    tenderMode: TenderMode,
    search: AuthoritySearch,
    data: CountPage,
    tenderCountCriteria: string,
  ) => ({ tenderMode, search, data, tenderCountCriteria }),
  // The page number in `search` is already the raised one, which makes it the base for the page
  // after.
  fetchAuthoritiesNextSuccess: (
    tenderMode: TenderMode,
    search: AuthoritySearch,
    data: CountPage,
  ) => ({ tenderMode, search, data }),
  fetchAuthoritiesFailure: (tenderMode: TenderMode, error: string) => ({ tenderMode, error }),
  fetchAuthoritiesNextFailure: (tenderMode: TenderMode, error: string) => ({ tenderMode, error }),
});

/** New records change the order between two pages, so that a name may come again. */
const eachOnce = (entries: readonly TenderCountEntry[] = []): readonly TenderCountEntry[] =>
  withoutRepeats(entries, ({ name = '' }) => name.toLowerCase());

/** Neither does anything come for the mode's list, nor has anything failed. */
const settled = (state: AuthorityListsState, mode: TenderMode): AuthorityListsState => ({
  ...state,
  isFetchingAuthorities: withValue(state.isFetchingAuthorities, mode, false),
  isFetchingAuthoritiesNext: withValue(state.isFetchingAuthoritiesNext, mode, false),
  authoritiesError: withValue(state.authoritiesError, mode, ''),
  authoritiesNextError: withValue(state.authoritiesNextError, mode, ''),
});

export const reducer = createReducer<AuthorityListsState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    // Runs before the worker, which then reads the merged search from the state: a query alone,
    // laid over the default, gives page 0 with 50 rows. Fields left out keep their stored values,
    // the page number among them, so a caller who wants the first page after further ones has to
    // pass `pageNumber: 0`.
    FETCH_AUTHORITIES: (state, { tenderMode, search }) => ({
      ...settled(state, tenderMode),
      isFetchingAuthorities: withValue(state.isFetchingAuthorities, tenderMode, true),
      authoritiesSearch: withValue(state.authoritiesSearch, tenderMode, {
        ...state.authoritiesSearch[tenderMode],
        ...search,
      }),
    }),
    FETCH_AUTHORITIES_NEXT: (state, { tenderMode }) => ({
      ...settled(state, tenderMode),
      isFetchingAuthoritiesNext: withValue(state.isFetchingAuthoritiesNext, tenderMode, true),
    }),
    // The criteria are stored together with the rows they describe, so a request under way does
    // not relabel the old ones.
    FETCH_AUTHORITIES_SUCCESS: (state, { tenderMode, search, data, tenderCountCriteria }) => ({
      ...settled(state, tenderMode),
      authorities: withValue(state.authorities, tenderMode, eachOnce(data.content)),
      authoritiesCriteria: withValue(state.authoritiesCriteria, tenderMode, tenderCountCriteria),
      authoritiesData: withValue(state.authoritiesData, tenderMode, data),
      authoritiesSearch: withValue(state.authoritiesSearch, tenderMode, search),
    }),
    // Rows A and B joined by a page with b and C give three rows, as names are compared in lower
    // case.
    FETCH_AUTHORITIES_NEXT_SUCCESS: (state, { tenderMode, search, data }) => ({
      ...settled(state, tenderMode),
      authorities: withValue(
        state.authorities,
        tenderMode,
        eachOnce([...(state.authorities[tenderMode] ?? []), ...(data.content ?? [])]),
      ),
      authoritiesData: withValue(state.authoritiesData, tenderMode, data),
      authoritiesSearch: withValue(state.authoritiesSearch, tenderMode, search),
    }),
    FETCH_AUTHORITIES_FAILURE: (state, { tenderMode, error }) => ({
      ...settled(state, tenderMode),
      authoritiesError: withValue(state.authoritiesError, tenderMode, error),
    }),
    // The stored search still names the last page that arrived, so asking again gets the one that
    // failed.
    FETCH_AUTHORITIES_NEXT_FAILURE: (state, { tenderMode, error }) => ({
      ...settled(state, tenderMode),
      authoritiesNextError: withValue(state.authoritiesNextError, tenderMode, error),
    }),
  },
  // Who publishes how much is the same for everybody.
  { onSignOut: 'keep' },
);
