import type { Effect } from 'redux-saga/effects';
import { call, cancelled, takeEvery, takeLatest } from 'typed-redux-saga';
import { reportError } from '../platform/crashReporting';
import type { Awaited, TypeWith } from './slices';

/** What an awaited dispatch fails with when a newer action took its place. */
export const SUPERSEDED = 'superseded';

type Dispatched<A> = A & Awaited & { readonly type: string };

type Worker<Args extends unknown[], A> = (...args: [...Args, Dispatched<A>]) => unknown;

/**
 * Runs a worker to its end, whatever that is: a failure that it let through stops neither the other
 * workers nor the watcher, and whoever awaits the action is answered.
 */
function* answer<Args extends unknown[], A>(
  worker: Worker<Args, A>,
  args: Args,
  action: Dispatched<A>,
) {
  try {
    yield* call(worker, ...args, action);
  } catch (error) {
    reportError(error);
    action.reject?.(error);
  } finally {
    if (yield* cancelled()) action.reject?.(SUPERSEDED);
  }
}

/**
 * Binds a worker to an action type; it is called with the arguments given here, then the action.
 * With "latest", a new action ends the worker that still runs for the one before it.
 */
export const on = <Args extends unknown[], A>(
  type: TypeWith<A>,
  policy: 'latest' | 'every',
  worker: Worker<Args, A>,
  ...args: Args
) =>
  function* watch() {
    const run = (action: Dispatched<A>) => answer(worker, args, action);
    yield* policy === 'latest'
      ? takeLatest<Dispatched<A>>(type, run)
      : takeEvery<Dispatched<A>>(type, run);
  };

/** Starts listening; it never ends. */
export type Watcher = () => Generator<Effect, void>;
