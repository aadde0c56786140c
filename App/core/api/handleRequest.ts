import type { Action } from 'redux';
import { put } from 'typed-redux-saga';
import SnackBarActions from '../store/SnackBarSlice';
import type { Awaited } from '../store/slices';
import { apiCall } from './apiCall';
import {
  type ApiResponse,
  CHANGED_ELSEWHERE,
  isCompanyMissing,
  isFilled,
  isRefusal,
  lacks,
  withPayload,
} from './reply';

/** For `read`: the server's consent is all that is wanted. */
export const consent = (): true => true;

interface Request<Payload, Value, Held extends object> {
  /**
   * Asks for what `ask` changes, where the server takes a whole list or record: another phone may have
   * changed the rest of it since it was loaded. If it can't be fetched, nothing is sent. Endpoints for
   * this ask past every cache (`fresh`).
   */
  readonly fetch?: () => Promise<ApiResponse<Held>>;
  /**
   * What the phone holds of that. Where it comes without, nothing is sent, since the save would delete
   * it, and `unanswered` looks whether others have.
   */
  readonly known?: Partial<Held>;
  /** Gets what was fetched; a new account may have nothing yet. */
  readonly ask: (held?: Held) => Promise<ApiResponse<Payload>>;
  /** For a save: fetches what its answer lacks. One that is answered by `success` alone is made. */
  readonly refetch?: () => Promise<ApiResponse<Payload>>;
  /** What is wanted of the answer. An answer that lacks it has failed. */
  readonly read: (payload: Payload | undefined) => Value | null | undefined;
  /** What to dispatch with it. */
  readonly succeeded?: (value: Value) => Action | readonly Action[];
  readonly failed?: (message: string) => Action;
  /** What to dispatch besides, if the server may have done it all the same, or its record can't be had. */
  readonly unanswered?: readonly Action[];
  /** The message where the server gives no reason. */
  readonly fallback: string;
  /** Says a failure over the screen's title, for those that show nowhere else. */
  readonly tellsFailure?: boolean;
}

export type Outcome<Value> =
  | { readonly value: Value; readonly error?: undefined; readonly isRefused?: undefined }
  | { readonly value?: undefined; readonly error: string; readonly isRefused: boolean };

const readReply = <Payload, Value>(
  reply: ApiResponse<Payload>,
  { read, fallback }: Pick<Request<Payload, Value, never>, 'read' | 'fallback'>,
): Outcome<Value> => {
  const { ok, data } = reply;
  const value = ok && data?.success !== false ? read(data?.data) : undefined;
  return value === undefined || value === null
    ? { error: data?.errorMessage || fallback, isRefused: isRefusal(reply) }
    : { value };
};

/** Steps of the worker, so that nothing is sent any more once that has ended. */
function* send<Payload, Value, Held extends object>(request: Request<Payload, Value, Held>) {
  const { fetch, known, ask, refetch } = request;
  const held = fetch && (yield* apiCall(fetch));
  if (held && !held.ok) {
    const refused = withPayload<Payload>(held);
    return { ...refused, data: { ...refused.data, success: false } };
  }
  if (held && lacks(held.data?.data, known))
    return { ok: false, data: { errorMessage: CHANGED_ELSEWHERE } };
  const reply = yield* apiCall(ask, held?.data?.data);
  if (!refetch || !reply.ok || isFilled(reply.data?.data)) return reply;
  const lacking = yield* apiCall(refetch);
  return lacking.ok ? lacking : { ...reply, lacksRecord: true };
}

/**
 * A worker's whole dealing with a request: asks, stores the answer or the reason of the failure,
 * tells the user, and settles whoever awaits the action. A worker that has more to do goes on with
 * the outcome, and one that settles otherwise passes no action.
 */
export function* handleRequest<Payload, Value, Held extends object>(
  { resolve, reject }: Awaited<Value>,
  request: Request<Payload, Value, Held>,
) {
  const { unanswered = [] } = request;
  const reply = yield* send(request);
  const outcome = readReply(reply, request);
  if (outcome.error === undefined) {
    const actions = [request.succeeded?.(outcome.value) ?? []].flat();
    // A list that is said to have changed twice is asked for twice.
    const isNew = ({ type }: Action) => !actions.some((told) => told.type === type);
    const others = reply.lacksRecord ? unanswered.filter(isNew) : [];
    for (const action of [...actions, ...others]) yield* put(action);
    resolve?.(outcome.value);
    return outcome;
  }
  if (request.failed) yield* put(request.failed(outcome.error));
  if (!outcome.isRefused) for (const action of unanswered) yield* put(action);
  if (reply.endsSession || isCompanyMissing(reply)) {
    // The app tells the user by itself, and may ask for what is missing.
    reject?.();
    return outcome;
  }
  if (request.tellsFailure) yield* put(SnackBarActions.showErrorShort(outcome.error));
  reject?.(outcome.error);
  return outcome;
}
