/*
 * Runs the hook against a launched app whose server reply changes midway, to show which records
 * keep a pending removal and which end it.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import LoginActions from '../../accounts/loginSlice';
import { processSlots } from '../../core/store/processSlots';
import { launch, success } from '../../root/launchForTest';
import PreferencesActions from '../preferencesSlice';
import { usePreferenceEdits } from './usePreferenceEdits';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const Root = ({ children }: PropsWithChildren) => (
  <Provider store={processSlots.store as Store}>{children}</Provider>
);

test('what is crossed out outlives what another phone has changed, until something is saved here', async () => {
  let keywords = ['road', 'dam'];
  // Reads the variable at each call, so assigning new keywords below plays a change made on
  // another phone.
  const answer = () => success({ keywords });
  const path = '/api/v1/user-preference';
  const phone = await launch({ [path]: answer, [`${path}/keyword`]: answer });
  phone.api.setToken('token');
  await phone.dispatch(LoginActions.loginSuccess({ token: 'token' }));
  await phone.dispatch(LoginActions.fetchPrefs());
  const { result } = renderHook(usePreferenceEdits, { wrapper: Root });
  act(() => result.current.remove('keywords', 'road'));
  keywords = ['road', 'canal'];
  // The fetched list is 'road' and 'canal'; the removal of 'road' still applies to it, which
  // leaves 'canal'.
  await act(() => phone.dispatch(LoginActions.fetchPrefs()));
  expect(result.current.edited.keywords).toEqual(['canal']);
  // The save ends the edit, so 'road' shows again although the removal was never applied.
  await act(() => phone.dispatch(PreferencesActions.saveKeywords({ add: ['road'], remove: [] })));
  expect(result.current.edited.keywords).toEqual(['road', 'canal']);
});
