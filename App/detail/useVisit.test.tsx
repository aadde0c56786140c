import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { getScreenName } from '../analytics/screenNames';
import { processSlots } from '../core/store/processSlots';
import { rootReducer } from '../root/store';
import TendersActions from '../tenders/slice/tendersSlice';
import type { TenderMode } from '../tenders/tenderModes';
import { useVisit } from './useVisit';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
}));
jest.useFakeTimers();

test('the record is named by what it turns out to be, and then the list that has come below it', () => {
  const store = createStore(rootReducer);
  processSlots.store = store;
  const nameOfScreen = () => getScreenName(undefined, store.getState());
  expect(nameOfScreen()).toBe('listing');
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
  store.dispatch(TendersActions.setTenderMode('TENDERS_RESULTS'));
  expect(nameOfScreen()).toBe('global-tender-detail');
  unmount();
  expect(nameOfScreen()).toBe('result-listing');
});
