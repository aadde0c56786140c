/*
 * Runs watchers in a real store with the saga middleware and checks what the awaiting caller is
 * told. `start` builds the store and puts it into `processSlots`, where `asyncDispatch` finds it,
 * so it has to come before `ask`. The list it returns keeps filling as the workers dispatch.
 */
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { call, fork, put } from 'typed-redux-saga';
import { processSlots } from './processSlots';
import { asyncDispatch } from './StoreUtil';
import type { Awaited } from './slices';
import { on, SUPERSEDED, type Watcher } from './watchers';

interface Ask extends Awaited {
  readonly type: 'ASK';
  readonly answer: Promise<string>;
}

/** A running store; gives what the workers dispatched. */
const start = (...watchers: readonly Watcher[]): readonly string[] => {
  const dispatched: string[] = [];
  const workers = createSagaMiddleware();
  const { dispatch } = createStore((state = null, { type }) => {
    dispatched.push(type);
    return state;
  }, applyMiddleware(workers));
  // Drops the action that Redux itself dispatches while the store is created.
  dispatched.length = 0;
  for (const watch of watchers) workers.run(watch);
  const getState = () => {
    throw new Error('These workers read no state');
  };
  processSlots.store = { dispatch, getState };
  return dispatched;
};

const ask = (answer: Promise<string>) => {
  const action: Ask = { type: 'ASK', answer };
  return asyncDispatch(action);
};

const later = (text: string) =>
  new Promise<string>((resolve) => {
    setTimeout(resolve, 5, text);
  });

function* report(answer: Promise<string>) {
  // The answer's text becomes an action type, so the list shows whether this fork lived to its
  // end.
  yield* put({ type: yield* call(() => answer) });
}

function* worker(greeting: string, { answer, resolve }: Ask) {
  // The fork is attached: when the worker is cancelled, it goes too. It also waits for the answer
  // first, so its action is in the list before the caller is answered.
  yield* fork(report, answer);
  resolve?.(greeting + (yield* call(() => answer)));
}

// With "latest" the second ASK cancels the first worker and its fork, so 'one' is never dispatched
// and the caller gets SUPERSEDED. With "every" both finish.
test.each([
  { policy: 'latest', first: SUPERSEDED, dispatched: ['ASK', 'ASK', 'two'] },
  { policy: 'every', first: 'Hi one', dispatched: ['ASK', 'ASK', 'one', 'two'] },
] as const)(
  'with "$policy", of two actions in a row $first is told the first',
  async (expected) => {
    const dispatched = start(on('ASK', expected.policy, (action: Ask) => worker('Hi ', action)));
    // Turns the rejection into a value at once, so that both policies are compared in the same
    // way.
    const one = ask(later('one')).catch((reason: unknown) => reason);
    const two = ask(later('two'));
    expect([await one, await two]).toEqual([expected.first, 'Hi two']);
    expect(dispatched).toEqual(expected.dispatched);
  },
);

test('a worker that fails answers its caller and leaves the others running', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  start(on('ASK', 'every', (action: Ask) => worker('Hi ', action)));
  await expect(ask(Promise.reject('no network'))).rejects.toBe('no network');
  // The second ask goes to the same watcher, which must have outlived the failure.
  await expect(ask(later('again'))).resolves.toBe('Hi again');
});
