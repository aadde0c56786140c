/*
 * Fetches pages of authorities for one tender mode and hands them to the preferences reducer. Each
 * worker reads the search from the store, asks the endpoint that suits the mode, and races the
 * request against a later action that makes its answer stale. The loser of a race is cancelled, so
 * an outdated answer does not reach the list.
 */
import type { Action } from 'redux';
import { race, select, take } from 'typed-redux-saga';
import { handleRequest } from '../core/api/handleRequest';
import type { AppState } from '../core/store/AppState';
import type { Awaited } from '../core/store/slices';
import { isEmptyRecord } from '../core/textMap';
import type { CountPage } from '../tenders/lists/pageShapes';
import type { SearchEndpoints } from '../tenders/searchEndpoints';
import { isResultsMode, type TenderMode } from '../tenders/tenderModes';
import { type AuthoritySearch, DEFAULT_PAGE_DATA, DEFAULT_SEARCH } from './authorityLists';
import PreferencesActions, { PreferencesTypes } from './preferencesSlice';

const storedSearch = ({ preferences }: AppState, tenderMode: TenderMode): AuthoritySearch =>
  preferences.authoritiesSearch[tenderMode] ?? DEFAULT_SEARCH;

/**
 * Results modes count bid awards, the others tenders. `search` is spread last, so a `tenderMode`
 * inside it wins over the argument.
 */
const ask = (
  api: SearchEndpoints,
  tenderMode: TenderMode,
  search: AuthoritySearch,
  criteria: string,
) =>
  isResultsMode(tenderMode)
    ? api.bidAwardCountByPurchaser({ tenderMode, ...search }, criteria)
    : api.tenderCountByPurchaser({ tenderMode, ...search }, criteria);

/** An answer without a page is an empty list. */
const readPage = (page?: CountPage): CountPage =>
  page && !isEmptyRecord(page) ? page : DEFAULT_PAGE_DATA;

const fallback = 'Some error in fetching authorities tenders';

/** Each mode has a list of its own, and may have a screen of its own for it. */
const asksFor =
  (tenderMode: TenderMode, ...types: readonly string[]) =>
  (action: Action): boolean =>
    types.includes(action.type) && 'tenderMode' in action && action.tenderMode === tenderMode;

/** Fetches the first page of a mode's authorities, or of its funding agencies. */
export function* fetchAuthorities(
  api: SearchEndpoints,
  action: Awaited & ReturnType<typeof PreferencesActions.fetchAuthorities>,
) {
  const { tenderMode, tenderCountCriteria: criteria = 'PURCHASER' } = action;
  // The reducer has already laid the action's search over the stored one, so this is the merged
  // search, not just what the action carries.
  const search = yield* select(storedSearch, tenderMode);
  // A newer first page for the same mode ends this one; requests of other modes run on.
  yield* race({
    answered: handleRequest(action, {
      ask: () => ask(api, tenderMode, search, criteria),
      read: readPage,
      succeeded: (page) =>
        PreferencesActions.fetchAuthoritiesSuccess(tenderMode, search, page, criteria),
      failed: (message) => PreferencesActions.fetchAuthoritiesFailure(tenderMode, message),
      fallback,
    }),
    replaced: take(asksFor(tenderMode, action.type)),
  });
}

/** Fetches the page that follows. It is no longer wanted once a first page is asked for anew. */
export function* fetchAuthoritiesNext(
  api: SearchEndpoints,
  action: Awaited & ReturnType<typeof PreferencesActions.fetchAuthoritiesNext>,
) {
  // A caller whose rows have other criteria must pass them here again, as they are not read from
  // the state.
  const { tenderMode, tenderCountCriteria: criteria = 'PURCHASER' } = action;
  const stored = yield* select(storedSearch, tenderMode);
  // A stored page 0 gives 1 here. The store takes the new number only on success, so a repeat
  // after a failure asks for page 1 again.
  const search = { ...stored, pageNumber: (stored.pageNumber ?? 0) + 1 };
  // A repeated request ends this one as well: both would ask for the same page, since the stored
  // number has not moved yet.
  yield* race({
    answered: handleRequest(action, {
      ask: () => ask(api, tenderMode, search, criteria),
      read: readPage,
      succeeded: (page) => PreferencesActions.fetchAuthoritiesNextSuccess(tenderMode, search, page),
      failed: (message) => PreferencesActions.fetchAuthoritiesNextFailure(tenderMode, message),
      fallback,
    }),
    replaced: take(asksFor(tenderMode, action.type, PreferencesTypes.FETCH_AUTHORITIES)),
  });
}
