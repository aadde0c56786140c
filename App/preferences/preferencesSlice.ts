import type { TenderCountEntry } from '../core/countEntry';
import { type ActionsOf, createActions, createReducer } from '../core/slices';
import type { NamedChoice } from '../profile/profileTypes';
import type { CountQuery } from '../search/lists/listEndpoints';
import type { CountPage } from '../search/lists/pageShapes';
import type { ByMode } from '../search/slice/tendersState';
import type { TenderMode } from '../search/tenderModes';

declare module '../core/AppState' {
  interface AppState {
    readonly preferences: PreferencesState;
  }
}

export type AuthoritySearch = Partial<CountQuery>;

export interface PreferencesState {
  /** The Indian states, for the lists of forms. */
  readonly statesList: readonly NamedChoice[];
  readonly fetchingStateList: boolean;
  /** Authorities or funding agencies with their numbers of records, a list for each mode. */
  readonly authorities: ByMode<readonly TenderCountEntry[]>;
  /** Whether the rows are authorities or agencies; the server's name for it. */
  readonly authoritiesCriteria: ByMode<string>;
  readonly authoritiesData: ByMode<CountPage>;
  readonly authoritiesSearch: ByMode<AuthoritySearch>;
  readonly authoritiesError: ByMode<string>;
  readonly authoritiesNextError: ByMode<string>;
  readonly isFetchingAuthorities: ByMode<boolean>;
  readonly isFetchingAuthoritiesNext: ByMode<boolean>;
}

export const DEFAULT_SEARCH = { query: '', pageNumber: 0, pageSize: 50 };

export const DEFAULT_PAGE_DATA: CountPage = {
  first: true,
  last: true,
  number: 0,
  numberOfElements: 100,
  size: 50,
  totalElements: 100,
  totalPages: 1,
};

const forEachMode = <T>(value: T): ByMode<T> => ({
  ALL_TENDERS: value,
  TENDERS_RESULTS: value,
  GLOBAL_TENDERS: value,
  GLOBAL_TENDERS_RESULTS: value,
});

export const INITIAL_STATE: PreferencesState = {
  statesList: [],
  fetchingStateList: false,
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

/** How the backend tells of new tenders. */
export interface NotificationChannelPayload {
  readonly notificationChannels: readonly string[];
  readonly notificationFrequency: string;
  readonly otherEmailIds: readonly string[];
  readonly whatsAppAlerts: boolean;
}

const { creators, types } = createActions('preferences', {
  saveNotificationChannel: (payload: NotificationChannelPayload) => ({ payload }),
  getStatesList: () => ({}),
  getStatesListSuccess: (statesList: readonly NamedChoice[]) => ({ statesList }),
  getStatesListFailed: (statesListError: string) => ({ statesListError }),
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
  fetchAuthoritiesNextSuccess: (
    tenderMode: TenderMode,
    search: AuthoritySearch,
    data: CountPage,
  ) => ({ tenderMode, search, data }),
  fetchAuthoritiesFailure: (tenderMode: TenderMode, error: string) => ({ tenderMode, error }),
  fetchAuthoritiesNextFailure: (tenderMode: TenderMode, error: string) => ({ tenderMode, error }),
});

export const PreferencesTypes = types;
export type PreferencesAction = ActionsOf<typeof creators>;
export default creators;

const put = <T>(lists: ByMode<T>, mode: TenderMode, value: T): ByMode<T> => ({
  ...lists,
  [mode]: value,
});

/** Neither does anything come for the mode's list, nor has anything failed. */
const settled = (state: PreferencesState, mode: TenderMode): PreferencesState => ({
  ...state,
  isFetchingAuthorities: put(state.isFetchingAuthorities, mode, false),
  isFetchingAuthoritiesNext: put(state.isFetchingAuthoritiesNext, mode, false),
  authoritiesError: put(state.authoritiesError, mode, ''),
  authoritiesNextError: put(state.authoritiesNextError, mode, ''),
});

export const reducer = createReducer<PreferencesState, PreferencesAction>(
  INITIAL_STATE,
  {
    GET_STATES_LIST: (state) => ({ ...state, fetchingStateList: true }),
    GET_STATES_LIST_SUCCESS: (state, { statesList }) => ({
      ...state,
      statesList,
      fetchingStateList: false,
    }),
    GET_STATES_LIST_FAILED: (state) => ({ ...state, fetchingStateList: false }),
    FETCH_AUTHORITIES: (state, { tenderMode, search }) => ({
      ...settled(state, tenderMode),
      isFetchingAuthorities: put(state.isFetchingAuthorities, tenderMode, true),
      authoritiesSearch: put(state.authoritiesSearch, tenderMode, {
        ...state.authoritiesSearch[tenderMode],
        ...search,
      }),
    }),
    FETCH_AUTHORITIES_NEXT: (state, { tenderMode }) => ({
      ...settled(state, tenderMode),
      isFetchingAuthoritiesNext: put(state.isFetchingAuthoritiesNext, tenderMode, true),
    }),
    FETCH_AUTHORITIES_SUCCESS: (state, { tenderMode, search, data, tenderCountCriteria }) => ({
      ...settled(state, tenderMode),
      authorities: put(state.authorities, tenderMode, data.content ?? []),
      authoritiesCriteria: put(state.authoritiesCriteria, tenderMode, tenderCountCriteria),
      authoritiesData: put(state.authoritiesData, tenderMode, data),
      authoritiesSearch: put(state.authoritiesSearch, tenderMode, search),
    }),
    FETCH_AUTHORITIES_NEXT_SUCCESS: (state, { tenderMode, search, data }) => ({
      ...settled(state, tenderMode),
      authorities: put(state.authorities, tenderMode, [
        ...(state.authorities[tenderMode] ?? []),
        ...(data.content ?? []),
      ]),
      authoritiesData: put(state.authoritiesData, tenderMode, data),
      authoritiesSearch: put(state.authoritiesSearch, tenderMode, search),
    }),
    FETCH_AUTHORITIES_FAILURE: (state, { tenderMode, error }) => ({
      ...settled(state, tenderMode),
      authoritiesError: put(state.authoritiesError, tenderMode, error),
    }),
    FETCH_AUTHORITIES_NEXT_FAILURE: (state, { tenderMode, error }) => ({
      ...settled(state, tenderMode),
      authoritiesNextError: put(state.authoritiesNextError, tenderMode, error),
    }),
  },
  // Who publishes how much is the same for everybody.
  { onSignOut: 'keep' },
);
