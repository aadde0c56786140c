/*
 * Runs the hook against the real reducers with fake timers, and spies on navigation to see when
 * the login screen is asked for. The steps build on each other, since the rest counted by the hook
 * carries over from one to the next.
 */
import { renderHook } from '@testing-library/react-native';
import { legacy_createStore as createStore } from 'redux';
import MiscActions from '../core/MiscSlice';
import { processSlots } from '../core/store/processSlots';
import * as keepFocus from '../platform/input/keepFocus';
import { rootReducer } from '../root/store';
import { rootNavigation } from './rootNavigation';
import { useSignInPrompt } from './useSignInPrompt';

jest.useFakeTimers();

test('the invitation to sign in waits until the home screen is left alone, and comes once', () => {
  const store = createStore(rootReducer);
  processSlots.store = store;
  const navigate = jest.spyOn(rootNavigation, 'navigate');
  const isOnTop = jest.spyOn(rootNavigation, 'isOnTop').mockReturnValue(false);
  const pass = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);
  renderHook(useSignInPrompt);

  // A record is being read, then a search is typed.
  pass(20);
  isOnTop.mockReturnValue(true);
  store.dispatch(MiscActions.setHeaderVisibility(false));
  pass(20);
  store.dispatch(MiscActions.setHeaderVisibility(true));
  // The first look notices the changed store and starts again at 0, so four more reach 4000 ms at
  // most, short of the 5000 needed.
  pass(5);
  // Keys lead from record to record.
  const restedFromKeys = jest.spyOn(keepFocus, 'restedFromKeysMs').mockReturnValue(900);
  // Twenty looks pass, but the rest is capped at the 900 ms since the last key.
  pass(20);
  expect(navigate).not.toHaveBeenCalled();
  restedFromKeys.mockRestore();
  pass(20);
  // Twenty seconds would be enough for several prompts, yet the first one sets a flag that stops
  // the timer.
  expect(navigate.mock.calls).toEqual([['LoginFlow']]);
});
