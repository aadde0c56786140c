/*
 * Sagas that list, search, add and delete a company's offerings. Each leaves the course of the
 * request to `handleRequest` and only states what to ask, how to read the answer and which actions
 * report success or failure. Reading and changing differ in two points: a change reads its answer
 * through `consent`, and it names a fetch of the list for when no answer comes.
 */
import { SOME_ERROR } from '../core/api/apiCall';
import { consent, handleRequest } from '../core/api/handleRequest';
import type { Awaited } from '../core/store/slices';
import type { ProfileEndpoints } from './profileEndpoints';
import ProfileActions from './profileSlice';

/** What goes wrong is said by the screen that asked. */
const fallback = SOME_ERROR;

export function* getUserOfferings(api: ProfileEndpoints, action: Awaited) {
  yield* handleRequest(action, {
    ask: api.getUserOfferings,
    // An answer without data counts as no offerings, so the reducer gets a list either way.
    read: (offerings) => offerings ?? [],
    succeeded: ProfileActions.getUserOfferingsSuccess,
    failed: ProfileActions.getUserOfferingsFailure,
    fallback,
  });
}

export function* getSearchOfferings(
  api: ProfileEndpoints,
  action: ReturnType<typeof ProfileActions.getSearchOfferings>,
) {
  yield* handleRequest(action, {
    // Wrapped in a function because the endpoint needs the payload of this action.
    ask: () => api.getSearchOfferings(action.payload),
    read: (offerings) => offerings ?? [],
    succeeded: ProfileActions.getSearchOfferingsSuccess,
    failed: ProfileActions.getSearchOfferingsFailure,
    fallback,
  });
}

/** Whoever shows the company's offerings fetches them anew after an answer. */
export function* addUserOfferings(
  api: ProfileEndpoints,
  action: ReturnType<typeof ProfileActions.addUserOfferings>,
) {
  yield* handleRequest(action, {
    ask: () => api.addUserOfferings(action.payload),
    read: consent,
    succeeded: ProfileActions.addUserOfferingsSuccess,
    failed: ProfileActions.addUserOfferingsFailure,
    unanswered: [ProfileActions.getUserOfferings()],
    fallback,
  });
}

export function* deleteUserOffering(
  api: ProfileEndpoints,
  action: ReturnType<typeof ProfileActions.deleteUserOffering>,
) {
  // Without an answer it is unknown whether the offering is gone, hence the fetch of the list
  // under `unanswered`.
  yield* handleRequest(action, {
    ask: () => api.deleteUserOffering(action.payload),
    read: consent,
    succeeded: ProfileActions.deleteUserOfferingSuccess,
    failed: ProfileActions.deleteUserOfferingFailure,
    unanswered: [ProfileActions.getUserOfferings()],
    fallback,
  });
}
