/*
 * Finds the result of an archived tender in two stages: it registers the lookup with the server,
 * then polls with the request id it got back. Both stages end in an Outcome, which
 * getResultDetails turns into exactly one success or failure action. The tender and award ids go
 * out with that action, so the store can tell which lookup has ended.
 */
import { call, delay, put } from 'typed-redux-saga';
import { apiCall, apiCallAgain } from '../../core/api/apiCall';
import type { ApiResponse } from '../../core/api/reply';
import { isEmptyRecord } from '../../core/textMap';
import type { TenderResultRecord } from '../records/recordParts';
import type { SearchEndpoints } from '../searchEndpoints';
import { tendersActions } from '../slice/tendersActions';

/**
 * With the pause after each pending reply, a lookup that never ends takes 11 requests and 11
 * seconds of pauses, besides the time of the requests.
 */
const MOST_POLLS = 11;
const POLL_AGAIN_AFTER_MS = 1000;
const PENDING: readonly (string | undefined)[] = ['PENDING', 'UPDATEPENDING'];

/**
 * Exactly one of the two keys is present, and getResultDetails tells the cases apart by looking
 * for 'result'.
 */
type Outcome = { readonly result: TenderResultRecord } | { readonly error: string };

const failure = ({ data }: ApiResponse): Outcome => ({
  error: data?.errorMessage || 'Some error in getting tender result details',
});

/** Asks about a lookup until the server has ended it, or for long enough. */
export function* getActualResult(api: SearchEndpoints, requestId: string) {
  let found: TenderResultRecord = {};
  for (let poll = 0; poll < MOST_POLLS; poll += 1) {
    const reply = yield* apiCallAgain(api.getResultDetails, requestId);
    const status = reply.data?.meta?.requestStatus;
    // Overwritten on each poll, so what is left after the loop comes from the last reply alone.
    found = reply.data?.data ?? {};
    if (reply.ok && status === 'COMPLETED') return { result: found };
    // Only a pending status goes on polling. A missing or unknown status ends the lookup at once,
    // and so does 'COMPLETED' on a reply that isn't ok.
    if (!PENDING.includes(status)) return failure(reply);
    yield* delay(POLL_AGAIN_AFTER_MS);
  }
  // When the polls run out, data that came with the last pending reply still counts as a result;
  // only an empty record becomes the timeout error.
  return isEmptyRecord(found)
    ? { error: 'Tender result status is pending for too long' }
    : { result: found };
}

function* lookUp(api: SearchEndpoints, tenderId: string, awardId: string) {
  const reply = yield* apiCall(api.registerTenderResult, { tenderId, awardId });
  // False or undefined when registering failed or gave no id; either way no poll is sent and the
  // error is taken from this reply.
  const requestId = reply.ok && reply.data?.data?.second;
  return requestId ? yield* call(getActualResult, api, requestId) : failure(reply);
}

/** Has the server look for the result of an archived tender. */
export function* getResultDetails(
  api: SearchEndpoints,
  { tenderId, awardId = '' }: { readonly tenderId: string; readonly awardId?: string },
) {
  const outcome: Outcome = yield* call(lookUp, api, tenderId, awardId);
  yield* put(
    'result' in outcome
      ? tendersActions.getResultDetailsSuccess(tenderId, awardId, outcome.result)
      : tendersActions.getResultDetailsFailure(tenderId, awardId, outcome.error),
  );
}
