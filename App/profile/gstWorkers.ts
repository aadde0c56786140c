import { call, put, select } from 'typed-redux-saga';
import { apiCallAgain } from '../core/api/apiCall';
import { summaryOf } from '../core/gstTask';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import type { ProfileEndpoints } from './profileEndpoints';

const MOST_POLLS = 11;
const SOME_ERROR = 'Some error occured';

/** Asks how far a look-up has come until it is done, without a pause: the server takes its time. */
function* verifyGSTPolling(api: ProfileEndpoints, requestId: string) {
  for (let poll = 0; poll < MOST_POLLS; poll += 1) {
    const { ok, data } = yield* apiCallAgain(api.verifyGstDetail, requestId);
    const task = data?.data;
    if (!ok || !task) return { error: data?.errorMessage || SOME_ERROR };
    if (task.taskStatus === 'COMPLETED_FAILED') return { error: 'GST does not look valid' };
    if (task.taskStatus === 'COMPLETED_SUCCESS')
      return { detail: { ...task, gstBasic: summaryOf(task) } };
  }
  return { error: 'Could not fetch gst details' };
}

function* lookUp(api: ProfileEndpoints, gst: string) {
  const { ok, data } = yield* apiCallAgain(api.verifyGST, gst);
  const requestId = data?.data;
  if (!ok || !requestId) return { error: data?.errorMessage || SOME_ERROR };
  return yield* call(verifyGSTPolling, api, requestId);
}

/**
 * Looks up the company that a GST number belongs to, for whoever awaits it. The store keeps the outcome
 * for the number that was asked for last.
 */
export function* verifyGst(
  api: ProfileEndpoints,
  { gst, resolve, reject }: ReturnType<typeof MiscActions.verifyGst>,
) {
  const { detail, error } = yield* call(lookUp, api, gst);
  const isLatest = yield* select(({ misc }: AppState) => misc.lookedUpGst === gst);
  if (detail) {
    if (isLatest) yield* put(MiscActions.verifyGstSuccess(detail, true));
    resolve?.(detail.gstBasic);
  } else {
    if (isLatest) yield* put(MiscActions.verifyGstFailure(error, false));
    reject?.(error);
  }
}
