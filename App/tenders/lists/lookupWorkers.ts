/*
 * Fetches the counts and the form choices and puts the actions that store them. Counts, business
 * types and company types describe their request to handleRequest: how to ask, what to read, and
 * which action each outcome puts. Countries go through apiCall instead, since they are filtered by
 * the app's meta data and a failure puts nothing.
 */
import { put, select } from 'typed-redux-saga';
import { apiCall } from '../../core/api/apiCall';
import { handleRequest } from '../../core/api/handleRequest';
import type { AppState } from '../../core/store/AppState';
import type { Awaited } from '../../core/store/slices';
import { ownValue } from '../../core/textMap';
import type { ProfileEndpoints } from '../../profile/profileEndpoints';
import type { SearchEndpoints } from '../searchEndpoints';
import { tendersActions } from '../slice/tendersActions';

export function* getTenderCountList(
  api: SearchEndpoints,
  action: Awaited & ReturnType<typeof tendersActions.getTenderCountList>,
) {
  // Only these two fields are sent, as the action may also carry the callbacks of whoever waits
  // for it.
  const { tenderCountCriteria, tenderMode } = action;
  yield* handleRequest(action, {
    ask: () => api.getTenderCountList({ tenderCountCriteria, tenderMode }),
    read: (counts) => counts,
    // Both outcomes repeat the criteria and the mode, because the store files them by these and
    // several count lists may be on their way at once.
    succeeded: (counts) =>
      tendersActions.getTenderCountListSuccess(tenderCountCriteria, tenderMode, counts),
    failed: (message) =>
      tendersActions.getTenderCountListFailure(tenderCountCriteria, tenderMode, message),
    fallback: 'Some error in getTenderCountList',
  });
}

/**
 * Without an action nobody waits for the end, and the request runs all the same.
 */
export function* getBusinessTypes(api: ProfileEndpoints, action: Awaited = {}) {
  yield* handleRequest(action, {
    ask: api.getBusinessTypes,
    read: (types) => types,
    succeeded: tendersActions.setBusinessTypes,
    failed: tendersActions.getBusinessTypesFailure,
    fallback: 'Some error in getting Business Types',
    tellsFailure: true,
  });
}

export function* getCompanyTypes(api: ProfileEndpoints, action: Awaited) {
  yield* handleRequest(action, {
    ask: api.getCompanyTypes,
    read: (types) => types,
    succeeded: tendersActions.setCompanyTypes,
    failed: tendersActions.getCompanyTypesFailure,
    fallback: 'Some error in getting Company Types',
  });
}

const unsupportedCountries = ({ misc }: AppState) => misc.meta?.unsupportedCountries;
/**
 * True, 1 and '1' count as marks. False, 0, '0' and a missing entry don't.
 */
const isMarked = (mark: unknown): boolean => mark === true || String(mark) === '1';

/** A failure leaves the countries that the app knows by itself. */
export function* getAllCountries(api: ProfileEndpoints) {
  const { ok, data } = yield* apiCall(api.getAllCountries);
  if (!ok || !data?.data) return;
  const unsupported = yield* select(unsupportedCountries);
  const offered = data.data.filter(({ name = '' }) => !isMarked(ownValue(unsupported, name)));
  yield* put(tendersActions.setAllCountries(offered));
}
