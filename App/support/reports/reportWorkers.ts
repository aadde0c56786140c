/*
 * Turns the report and suggestion actions of ReportMissingActions into calls of SupportEndpoints.
 * Each generator takes the endpoints and an action, and hands handleRequest a description of the
 * request: ask makes the call, read turns the reply into a value, and the rest say what follows.
 * The reports pass their own action along, while the two searches pass an empty object and pair
 * the answer with its query.
 */
import { select } from 'typed-redux-saga';
import { SOME_ERROR } from '../../core/api/apiCall';
import { consent, handleRequest } from '../../core/api/handleRequest';
import type { AppState } from '../../core/store/AppState';
import SnackBarActions from '../../core/store/SnackBarSlice';
import type { SupportEndpoints } from '../supportEndpoints';
import ReportMissingActions from './reportMissingSlice';

/**
 * Derived from the creators, so a change to a payload in the slice shows up here as a type error.
 */
type ActionOf<Name extends keyof typeof ReportMissingActions> = ReturnType<
  (typeof ReportMissingActions)[Name]
>;

export function* reportMissingTenders(api: SupportEndpoints, action: ActionOf<'reportMissing'>) {
  const { payload } = action;
  yield* handleRequest(action, {
    // The presence of bidAwardId picks the endpoint: a report with 'A1' goes to the results, one
    // with undefined or an empty text to the tenders.
    ask: () =>
      payload.bidAwardId
        ? api.reportMissingTenderResult(payload)
        : api.reportMissingTender(payload),
    read: consent,
    succeeded: ReportMissingActions.reportSuccess,
    failed: ReportMissingActions.reportFailure,
    fallback: SOME_ERROR,
  });
}

export function* reportError(api: SupportEndpoints, action: ActionOf<'reportError'>) {
  yield* handleRequest(action, {
    ask: () => api.reportError(action.payload),
    read: consent,
    // One success leads to two actions, the message on screen and the one for the slice.
    succeeded: () => [
      SnackBarActions.show('Thanks for reporting error.'),
      ReportMissingActions.reportErrorSuccess(),
    ],
    failed: ReportMissingActions.reportErrorFailure,
    fallback: SOME_ERROR,
  });
}

export function* reportMissingDocument(
  api: SupportEndpoints,
  action: ActionOf<'reportMissingDocument'>,
) {
  yield* handleRequest(action, {
    ask: () => api.reportMissingDocument(action.payload),
    read: consent,
    fallback: SOME_ERROR,
  });
}

export function* fetchSuggestions(
  api: SupportEndpoints,
  { query }: ActionOf<'fetchAuthoritySuggestions'>,
) {
  // Only the query comes from the action; the mode is the one in the store when the worker runs.
  const tenderMode = yield* select(({ tenders }: AppState) => tenders.tenderMode);
  yield* handleRequest(
    {},
    {
      ask: () => api.fetchPurchasers({ query, tenderMode }),
      // A missing reply counts as no purchasers, so fetchSuccess gets a list in either case.
      read: (purchasers) => purchasers ?? [],
      succeeded: (purchasers) => ReportMissingActions.fetchSuccess(query, purchasers),
      failed: ReportMissingActions.fetchFailure,
      fallback: SOME_ERROR,
      tellsFailure: true,
    },
  );
}

export function* fetchCountrySuggestions(
  api: SupportEndpoints,
  { query }: ActionOf<'fetchCountrySuggestions'>,
) {
  yield* handleRequest(
    {},
    {
      ask: () => api.fetchCountrySuggestions({ query }),
      read: (names) => names ?? [],
      succeeded: (names) => ReportMissingActions.fetchCountrySuccess(query, names),
      failed: ReportMissingActions.fetchCountryFailure,
      fallback: SOME_ERROR,
      tellsFailure: true,
    },
  );
}
