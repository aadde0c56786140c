import { call } from 'typed-redux-saga';
import type { ApiResponse } from './reply';

/** Shown when nothing better is known. */
export const SOME_ERROR = 'Some error occured, please try after some time';

const FAILED_CALL = {
  ok: false,
  error: 'timeout',
  data: { errorMessage: SOME_ERROR },
} as const;

/** Calls an endpoint from a worker. Whatever the call throws becomes a failed reply. */
export function* apiCall<Args extends unknown[], Payload>(
  endpoint: (...args: Args) => Promise<ApiResponse<Payload>>,
  ...args: Args
) {
  try {
    return yield* call(endpoint, ...args);
  } catch {
    const failure: ApiResponse<Payload> = FAILED_CALL;
    return failure;
  }
}
