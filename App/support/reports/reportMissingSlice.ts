import {
  type ActionsOf,
  type Awaited,
  createActions,
  createReducer,
} from '../../core/store/slices';
import { type TextMap, withValue } from '../../core/textMap';
import type { ListRecord } from '../../tenders/records/listRecords';
import type { TenderMode } from '../../tenders/tenderModes';
import type {
  MissingDocumentReport,
  MissingTenderReport,
  Purchasers,
  TenderErrorReport,
} from '../supportEndpoints';

declare module '../../core/store/AppState' {
  interface AppState {
    reportMissing: ReportMissingState;
  }
}

/** A record that lacks a document. */
export interface IncompleteRecord {
  readonly record: ListRecord;
  readonly tenderMode: TenderMode;
}

/** What users tell of missing and wrong records, and the names that the forms for it offer. */
export interface ReportMissingState {
  /** Why a search for names, or the report of a missing tender, failed last. */
  readonly error: string | null;
  readonly errorInReportError: string | null;
  readonly isSubmitting: boolean;
  readonly isFetching: boolean;
  readonly isCountryFetching: boolean;
  readonly isErrorSubmitting: boolean;
  /** The authorities found, by the text that was searched, in lower case. */
  readonly suggestions: TextMap<Purchasers>;
  /** The same for countries and regions. */
  readonly countrySuggestions: TextMap<readonly string[]>;
  /** The user is writing about this one. */
  readonly incomplete?: IncompleteRecord;
}

export const INITIAL_STATE: ReportMissingState = {
  error: null,
  errorInReportError: null,
  isSubmitting: false,
  isFetching: false,
  isCountryFetching: false,
  isErrorSubmitting: false,
  suggestions: {},
  countrySuggestions: {},
};

interface Report<Body> extends Awaited {
  readonly payload: Body;
}

const { creators, types } = createActions(
  'reportMissing',
  {
    reportMissing: (payload: MissingTenderReport): Report<MissingTenderReport> => ({ payload }),
    reportSuccess: () => ({}),
    reportFailure: (error: string) => ({ error }),
    fetchAuthoritySuggestions: (query: string) => ({ query }),
    fetchSuccess: (query: string, result: Purchasers) => ({ query, result }),
    fetchFailure: (error: string) => ({ error }),
    clearSuggestions: () => ({}),
    fetchCountrySuggestions: (query: string) => ({ query }),
    fetchCountrySuccess: (query: string, result: readonly string[]) => ({ query, result }),
    fetchCountryFailure: (error: string) => ({ error }),
    clearCountrySuggestions: () => ({}),
    reportError: (payload: TenderErrorReport): Report<TenderErrorReport> => ({ payload }),
    reportErrorSuccess: () => ({}),
    reportErrorFailure: (error: string) => ({ error }),
    /** Asks what is missing over whatever screen is open; without a record, no longer. */
    describeMissingDocument: (incomplete?: IncompleteRecord) => ({ incomplete }),
    reportMissingDocument: (payload: MissingDocumentReport): Report<MissingDocumentReport> => ({
      payload,
    }),
    restore: () => ({}),
  },
  // Other slices fetch, suggest and start anew, too.
  {
    fetchSuccess: 'REPORT_FETCH_SUCCESS',
    fetchFailure: 'REPORT_FETCH_FAILURE',
    clearSuggestions: 'REPORT_CLEAR_SUGGESTIONS',
    restore: 'REPORT_RESTORE',
  },
);

export const ReportMissingTypes = types;
type ReportMissingAction = ActionsOf<typeof creators>;
export default creators;

export const reducer = createReducer<ReportMissingState, ReportMissingAction>(
  INITIAL_STATE,
  {
    REPORT_MISSING: (state) => ({ ...state, isSubmitting: true }),
    REPORT_SUCCESS: (state) => ({ ...state, isSubmitting: false }),
    REPORT_FAILURE: (state, { error }) => ({ ...state, isSubmitting: false, error }),
    FETCH_AUTHORITY_SUGGESTIONS: (state) => ({ ...state, isFetching: true }),
    REPORT_FETCH_SUCCESS: (state, { query, result }) => ({
      ...state,
      isFetching: false,
      suggestions: withValue(state.suggestions, query.toLowerCase(), result),
    }),
    REPORT_FETCH_FAILURE: (state, { error }) => ({ ...state, isFetching: false, error }),
    REPORT_CLEAR_SUGGESTIONS: (state) => ({ ...state, suggestions: {} }),
    FETCH_COUNTRY_SUGGESTIONS: (state) => ({ ...state, isCountryFetching: true }),
    FETCH_COUNTRY_SUCCESS: (state, { query, result }) => ({
      ...state,
      isCountryFetching: false,
      countrySuggestions: withValue(state.countrySuggestions, query.toLowerCase(), result),
    }),
    FETCH_COUNTRY_FAILURE: (state, { error }) => ({ ...state, isCountryFetching: false, error }),
    CLEAR_COUNTRY_SUGGESTIONS: (state) => ({ ...state, countrySuggestions: {} }),
    REPORT_ERROR: (state) => ({ ...state, isErrorSubmitting: true }),
    REPORT_ERROR_SUCCESS: (state) => ({ ...state, isErrorSubmitting: false }),
    REPORT_ERROR_FAILURE: (state, { error }) => ({
      ...state,
      isErrorSubmitting: false,
      errorInReportError: error,
    }),
    DESCRIBE_MISSING_DOCUMENT: (state, { incomplete }) => ({ ...state, incomplete }),
    REPORT_RESTORE: () => INITIAL_STATE,
  },
  { onSignOut: 'reset' },
);
