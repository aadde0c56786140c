import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { rootReducer } from '../root/store';
import type { TenderMode } from '../tenders/tenderModes';
import { detailScreen, useVisit } from './useVisit';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
}));
jest.useFakeTimers();

test('a page that turns out to be of another kind than its row leaves the screen before it named', () => {
  const store = createStore(rootReducer);
  const nameOfScreen = () => store.getState().misc.currentScreen;
  const before = nameOfScreen();
  const { rerender, unmount } = renderHook(
    ({ tenderMode, isWaiting }: { tenderMode: TenderMode; isWaiting: boolean }) =>
      useVisit({ tender: {}, tenderMode, index: 0 }, isWaiting),
    {
      initialProps: { tenderMode: 'ALL_TENDERS', isWaiting: true },
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    },
  );
  rerender({ tenderMode: 'GLOBAL_TENDERS', isWaiting: false });
  act(() => jest.runAllTimers());
  expect(nameOfScreen()).toBe(detailScreen('GLOBAL_TENDERS'));
  unmount();
  expect(nameOfScreen()).toBe(before);
});
