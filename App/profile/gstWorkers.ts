import { call, delay, put, race, type SagaGenerator } from 'typed-redux-saga';
import { apiCall } from '../core/api/apiCall';
import { type GstBasic, LONGEST_LOOK_UP_MS, summaryOf } from '../core/gstTask';
import MiscActions from '../core/MiscSlice';
import type { ProfileEndpoints } from './profileEndpoints';

const MOST_POLLS = 11;
const SOME_ERROR = 'Some error occured';

/** Asks how far a look-up has come until it is done, without a pause: the server takes its time. */
function* verifyGSTPolling(api: ProfileEndpoints, requestId: string) {
  for (let poll = 0; poll < MOST_POLLS; poll += 1) {
    const { ok, data } = yield* apiCall(api.verifyGstDetail, requestId);
    const task = data?.data;
    if (!ok || !task) return { error: data?.errorMessage || SOME_ERROR };
    if (task.taskStatus === 'COMPLETED_FAILED') return { error: 'GST does not look valid' };
    if (task.taskStatus !== 'IN_PROGRESS')
      return { detail: { ...task, gstBasic: summaryOf(task) } };
  }
  return { error: 'Could not fetch gst details' };
}

function* lookUp(api: ProfileEndpoints, gst: string) {
  const { ok, data } = yield* apiCall(api.verifyGST, gst);
  const requestId = data?.data;
  if (!ok || !requestId) return { error: data?.errorMessage || SOME_ERROR };
  return yield* call(verifyGSTPolling, api, requestId);
}

/** What the registry knows of a number that is being saved. */
export function* findCompany(
  api: ProfileEndpoints,
  gst: string,
): SagaGenerator<GstBasic | undefined> {
  const { found } = yield* race({
    found: call(lookUp, api, gst),
    isLate: delay(LONGEST_LOOK_UP_MS),
  });
  return found?.detail?.gstBasic;
}

/**
 * Looks up the company that a GST number belongs to. Forms watch the outcome in the store, which
 * knows the number that it is about; a newer look-up ends this one.
 */
export function* verifyGst(
  api: ProfileEndpoints,
  { gst, resolve, reject }: ReturnType<typeof MiscActions.verifyGst>,
) {
  const { detail, error } = yield* call(lookUp, api, gst);
  if (detail) {
    yield* put(MiscActions.verifyGstSuccess(detail, true));
    resolve?.(detail);
  } else {
    yield* put(MiscActions.verifyGstFailure(error, false));
    reject?.(error);
  }
}
