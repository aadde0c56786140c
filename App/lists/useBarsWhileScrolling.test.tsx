/*
 * Runs the scroll handler against a store with only the `misc` slice, the one part of the state
 * that the hook reads.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { reducer } from '../core/MiscSlice';
import { useBarsWhileScrolling } from './useBarsWhileScrolling';

// Fake timers must be in place before the handler starts its rest timer.
test('the bar at the foot comes back also where the list goes before it rests', () => {
  jest.useFakeTimers();
  const store = createStore(combineReducers({ misc: reducer }));
  const isThere = () => store.getState().misc.actionBarVisibility;
  const { result, unmount } = renderHook(() => useBarsWhileScrolling(0, () => true), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  // An offset of 100 lies below the top inset of 0, so the list doesn't count as at its top.
  const nativeEvent = { contentOffset: { x: 0, y: 100 } } as NativeScrollEvent;
  result.current({ nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>);
  expect(isThere()).toBe(false);
  // Unmounting must not clear the timer, or the bar would stay hidden.
  unmount();
  jest.runAllTimers();
  expect(isThere()).toBe(true);
});
