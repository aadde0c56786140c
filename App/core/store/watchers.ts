import type { Effect } from 'redux-saga/effects';
import { call, cancelled, type SagaGenerator, takeEvery, takeLatest } from 'typed-redux-saga';
import { reportError } from '../../platform/services/crashReporting';
import type { AnswerTo, Awaited, TypeWith } from './slices';

/** What an awaited dispatch fails with when a newer action took its place. */
export const SUPERSEDED = 'superseded';

type Dispatched<A> = A & Awaited<AnswerTo<A>> & { readonly type: string };

type Worker<A> = (action: Dispatched<A>) => unknown;

/**
 * Runs a worker to its end, whatever that is: a failure that it let through stops neither the other
 * workers nor the watcher, and whoever awaits the action is answered.
 */
function* answer<A>(worker: Worker<A>, action: Dispatched<A>) {
  try {
    yield* call(worker, action);
  } catch (error) {
    reportError(error);
    action.reject?.(error);
  } finally {
    if (yield* cancelled()) action.reject?.(SUPERSEDED);
  }
}

/**
 * Binds a worker to an action type. With "latest", a new action ends the worker that still runs for
 * the one before it. Written as `(action) => worker(api, action)`, its module is first run by its
 * first action, so that the start doesn't wait for what nobody has asked for.
 */
export const on = <A>(type: TypeWith<A>, policy: 'latest' | 'every', worker: Worker<A>) =>
  function* watch() {
    const run = (action: Dispatched<A>) => answer(worker, action);
    yield* policy === 'latest'
      ? takeLatest<Dispatched<A>>(type, run)
      : takeEvery<Dispatched<A>>(type, run);
  };

/** Lets what it is given run one at a time, in the order of the calls. */
export const createQueue = () => {
  let last: Promise<void> | undefined;
  return function* <Value>(work: SagaGenerator<Value>): SagaGenerator<Value> {
    const before = last;
    let end = () => {};
    last = new Promise((resolve) => {
      end = resolve;
    });
    try {
      yield* call(() => before);
      return yield* work;
    } finally {
      end();
    }
  };
};
export type Queue = ReturnType<typeof createQueue>;

/** Binds a worker like `on`, for `inTurn`. */
export const turn =
  <A>(type: TypeWith<A>, worker: (action: Dispatched<A>) => SagaGenerator<unknown>) =>
  (queue: Queue): Watcher =>
    on<A>(type, 'every', (action) => queue(worker(action)));

/** For workers that take turns with those of other features, too. */
export const inTurnOf = (queue: Queue, turns: readonly ReturnType<typeof turn>[]): Watcher =>
  function* watch() {
    for (const follow of turns) yield* follow(queue)();
  };

/** One worker runs at a time; what is dispatched meanwhile follows in its order. */
export const inTurn = (turns: readonly ReturnType<typeof turn>[]): Watcher =>
  inTurnOf(createQueue(), turns);

/** Starts listening; it never ends. */
export type Watcher = () => Generator<Effect, void>;
