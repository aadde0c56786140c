import { delay, put } from 'typed-redux-saga';
import { SOME_ERROR } from '../../core/api/apiCall';
import { handleRequest } from '../../core/api/handleRequest';
import SnackBarActions from '../../core/store/SnackBarSlice';
import type { Awaited } from '../../core/store/slices';
import type { ProfileEndpoints } from '../profileEndpoints';
import LocationActions from './locationSlice';

const SEARCH_AFTER_MS = 500;

/** Has the server say in which city the phone is. */
export function* fetchCurrentCity(api: ProfileEndpoints, action: Awaited<string>) {
  yield* put(SnackBarActions.show('Detecting current city...'));
  yield* handleRequest(action, {
    ask: api.fetchCurrentCity,
    read: (city) => city || undefined,
    succeeded: (city) => [
      LocationActions.fetchSuccess(),
      LocationActions.setCurrentCity(city),
      SnackBarActions.show('Current city updated successfully'),
    ],
    failed: LocationActions.fetchFailure,
    fallback: 'Some error in fetching current city.',
    tellsFailure: true,
  });
}

/** Each text is searched for and its answer kept, so going back to one shows it at once. */
export function* fetchLocations(
  api: ProfileEndpoints,
  action: ReturnType<typeof LocationActions.fetchLocations>,
) {
  yield* delay(SEARCH_AFTER_MS);
  yield* handleRequest(action, {
    ask: () => api.fetchLocations(action.text),
    read: (names) => names ?? [],
    succeeded: (names) => LocationActions.locationSuccess(action.text, names),
    failed: LocationActions.locationFailure,
    fallback: SOME_ERROR,
    // A user who waits says it where the names would stand.
    tellsFailure: !action.reject,
  });
}
