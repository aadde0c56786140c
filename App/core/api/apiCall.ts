import { call, delay } from 'typed-redux-saga';
import { type ApiResponse, isRefusal } from './reply';

/** Shown when nothing better is known. */
export const SOME_ERROR = 'Some error occured, please try after some time';

const FAILED_CALL = {
  ok: false,
  error: 'timeout',
  data: { errorMessage: SOME_ERROR },
} as const;

const AGAIN_AFTER_MS = 2000;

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

/**
 * Asks once more after any failure but a refusal. For questions that the app asks by itself, as nobody
 * else could ask them again. A save may have arrived, so it never takes this way.
 */
export function* apiCallAgain<Args extends unknown[], Payload>(
  endpoint: (...args: Args) => Promise<ApiResponse<Payload>>,
  ...args: Args
) {
  const reply = yield* apiCall(endpoint, ...args);
  if (reply.ok || isRefusal(reply)) return reply;
  yield* delay(AGAIN_AFTER_MS);
  return yield* apiCall(endpoint, ...args);
}
