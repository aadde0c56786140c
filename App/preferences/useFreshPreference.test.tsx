/*
 * Runs the hook against a real store with the root reducer, while the saga that takes up a fetch
 * never answers it. The test dispatches the outcomes itself, so a failure or a record can arrive
 * that isn't the answer to the hook's own request.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { take } from 'typed-redux-saga';
import LoginActions, { LoginTypes } from '../accounts/loginSlice';
import { processSlots } from '../core/store/processSlots';
import { on } from '../core/store/watchers';
import { rootReducer } from '../root/store';
import { useFreshPreference } from './useFreshPreference';

/**
 * Waits for an action that the test doesn't dispatch, which keeps a request open.
 */
function* neverAnswer() {
  yield* take('nothing');
}

test('a fetch that took the place of the own one decides whether the preferences have come', async () => {
  const workers = createSagaMiddleware();
  const store = createStore(rootReducer, applyMiddleware(workers));
  workers.run(on(LoginTypes.FETCH_PREFS, 'latest', neverAnswer));
  processSlots.store = store;
  const wrapper = ({ children }: { readonly children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(useFreshPreference, { wrapper });
  const after = async (action: { readonly type: string }) => {
    await act(async () => void store.dispatch(action));
    return result.current;
  };

  expect(await after(LoginActions.fetchPrefs())).toMatchObject({ hasFailed: false });
  expect(await after(LoginActions.fetchPrefsFailure('Down'))).toMatchObject({ hasFailed: true });
  // Nobody answers this request, so it has neither succeeded nor failed: the failure before it
  // must stop counting at once.
  act(() => void result.current.ask());
  expect(result.current).toMatchObject({ isFresh: false, hasFailed: false });
  const record = { keywords: [] };
  expect(await after(LoginActions.fetchPrefsSuccess(record))).toMatchObject({ isFresh: true });
  // An empty record is a new object too, yet it takes isFresh back from true to false.
  expect(await after(LoginActions.fetchPrefsSuccess({}))).toMatchObject({ isFresh: false });
});
