import { delay, put, select } from 'typed-redux-saga';
import { apiCall } from '../../core/api/apiCall';
import type { AppState } from '../../core/store/AppState';
import type { SearchEndpoints } from '../searchEndpoints';
import { tendersActions } from '../slice/tendersActions';
import { chosenPlacesSelector, getFilters, tenderModeSelector } from '../slice/tendersSelectors';
import type { TenderMode } from '../tenderModes';
import type { FilterKey } from './filterTypes';

/** Asks only for the text at which somebody stops typing. */
const ASK_AFTER_MS = 100;

/** The user has gone on meanwhile, so the answer is no longer wanted; that is no error to show. */
const NOT_WANTED = '';

/** Fetches the filters that the server offers in a mode. What was chosen in those before it stays. */
export function* fetchFilters(
  api: SearchEndpoints,
  { tenderMode }: { readonly tenderMode?: TenderMode },
) {
  const mode = tenderMode ?? (yield* select(tenderModeSelector));
  const filters = yield* select(getFilters);
  const { ok, data } = yield* apiCall(api.getFilters, mode);
  if ((yield* select(tenderModeSelector)) !== mode || (yield* select(getFilters)) !== filters) {
    yield* put(tendersActions.fetchFiltersFailure(NOT_WANTED));
    return;
  }
  yield* put(
    ok && data?.data
      ? tendersActions.fetchFiltersSuccess(data.data)
      : tendersActions.fetchFiltersFailure(data?.errorMessage || 'Some error in fetching filters'),
  );
}

const criterionOf = ({ tenders }: AppState, filterName: FilterKey): string | undefined =>
  tenders.filters[filterName]?.apiKey;

/** Fetches what a filter can be set to. */
export function* fetchSuggestions(
  api: SearchEndpoints,
  { tenderFilterName, queryObj }: ReturnType<typeof tendersActions.fetchSuggestions>,
) {
  yield* delay(ASK_AFTER_MS);
  const mode = yield* select(tenderModeSelector);
  const { ok, data } = yield* apiCall(api.tenderListing, {
    ...queryObj,
    criterion: yield* select(criterionOf, tenderFilterName),
    places: yield* select(chosenPlacesSelector),
    tenderMode: mode,
  });
  if ((yield* select(tenderModeSelector)) !== mode) {
    yield* put(tendersActions.fetchSuggestionsError(tenderFilterName, NOT_WANTED));
    return;
  }
  const message = data?.errorMessage || 'Some error in getting suggestions';
  yield* put(
    ok && data?.data
      ? tendersActions.fetchSuggestionsSuccess(tenderFilterName, queryObj, data.data)
      : tendersActions.fetchSuggestionsError(tenderFilterName, message),
  );
}
