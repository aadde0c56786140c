import type { Effect } from 'redux-saga/effects';
import {
  actionChannel,
  call,
  cancelled,
  flush,
  take,
  takeEvery,
  takeLatest,
} from 'typed-redux-saga';
import { reportError } from '../../platform/services/crashReporting';
import type { Awaited, TypeWith } from './slices';

/** What an awaited dispatch fails with when a newer action took its place. */
export const SUPERSEDED = 'superseded';

type Dispatched<A> = A & Awaited & { readonly type: string };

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

interface Turn {
  readonly type: string;
  /** Is only ever given the actions of its own type. */
  run(action: Dispatched<unknown>): Generator<Effect, void>;
}

/** Binds a worker like `on`, for `inTurn`. */
export const turn = <A>(type: TypeWith<A>, worker: Worker<A>): Turn => ({
  type,
  run: (action: Dispatched<A>) => answer(worker, action),
});

/** One worker runs at a time; what is dispatched meanwhile follows in its order. */
export const inTurn = (turns: readonly Turn[]) =>
  function* watch() {
    const waiting = yield* actionChannel<Dispatched<unknown>>(turns.map(({ type }) => type));
    try {
      while (true) {
        const action = yield* take(waiting);
        const next = turns.find(({ type }) => type === action.type);
        if (next) yield* call([next, next.run], action);
      }
    } finally {
      for (const { reject } of yield* flush(waiting)) reject?.(SUPERSEDED);
    }
  };

/** Starts listening; it never ends. */
export type Watcher = () => Generator<Effect, void>;
