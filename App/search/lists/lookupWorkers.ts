/*
 * Fetches lookup data and puts it into the store, with one request per saga. They differ in how a
 * failure is told: the counts record it, business types also show it in a snack bar, company types
 * also reject the caller's promise, and countries pass over it silently.
 */
import { put, select } from 'typed-redux-saga';
import type { AppState } from '../../core/AppState';
import { apiCall } from '../../core/api/apiCall';
import SnackBarActions from '../../core/SnackBarSlice';
import type { Awaited } from '../../core/slices';
import { ownValue } from '../../core/textMap';
import type { ProfileEndpoints } from '../../profile/profileEndpoints';
import type { SearchEndpoints } from '../searchEndpoints';
import { tendersActions } from '../slice/tendersActions';

export function* getTenderCountList(
  api: SearchEndpoints,
  { tenderCountCriteria, tenderMode }: ReturnType<typeof tendersActions.getTenderCountList>,
) {
  // Criteria and mode are repeated in the success and failure actions, so the outcome can be
  // matched to its request when several run at once.
  const { ok, data } = yield* apiCall(api.getTenderCountList, { tenderCountCriteria, tenderMode });
  const message = data?.errorMessage || 'Some error in getTenderCountList';
  // Success takes a good response, the success flag and data. An empty array still counts as data.
  yield* put(
    ok && data?.success && data.data
      ? tendersActions.getTenderCountListSuccess(tenderCountCriteria, tenderMode, data.data)
      : tendersActions.getTenderCountListFailure(tenderCountCriteria, tenderMode, message),
  );
}

export function* getBusinessTypes(api: ProfileEndpoints) {
  const { ok, data } = yield* apiCall(api.getBusinessTypes);
  if (ok && data?.data) {
    yield* put(tendersActions.setBusinessTypes(data.data));
    return;
  }
  const message = data?.errorMessage || 'Some error in getting Business Types';
  yield* put(SnackBarActions.showErrorShort(message));
  yield* put(tendersActions.getBusinessTypesFailure(message));
}

export function* getCompanyTypes(api: ProfileEndpoints, { resolve, reject }: Awaited) {
  const { ok, data } = yield* apiCall(api.getCompanyTypes);
  if (ok && data?.data) {
    // The types are stored before the caller's promise resolves, so they are there when it goes
    // on.
    yield* put(tendersActions.setCompanyTypes(data.data));
    resolve?.();
    return;
  }
  const message = data?.errorMessage || 'Some error in getting Company Types';
  yield* put(tendersActions.getCompanyTypesFailure(message));
  reject?.(message);
}

const unsupportedCountries = ({ misc }: AppState) => misc.meta?.unsupportedCountries;

/** A failure leaves the countries that the app knows by itself. */
export function* getAllCountries(api: ProfileEndpoints) {
  const { ok, data } = yield* apiCall(api.getAllCountries);
  if (!ok || !data?.data) return;
  // Selected after the request has finished, so the newest marks apply.
  const unsupported = yield* select(unsupportedCountries);
  // Only the mark '1' removes a country: with { A: '1', B: '0' }, A is dropped while B and
  // unmarked countries stay.
  const offered = data.data.filter(({ name = '' }) => ownValue(unsupported, name) !== '1');
  yield* put(tendersActions.setAllCountries(offered));
}
