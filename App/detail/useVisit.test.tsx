/*
 * Renders the hook against a store built from the root reducer and checks what it leaves there:
 * which ids count as viewed, and which name the screen goes by. Each test puts its store into
 * processSlots and gives the same one to the Provider, so code that reads either finds the same
 * state. Timers are faked, so the waits of the hook pass only when a test moves them on.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import LoginActions from '../accounts/loginSlice';
import { getScreenName } from '../analytics/screenNames';
import { processSlots } from '../core/store/processSlots';
import { rootReducer } from '../root/store';
import type { ListRecord } from '../tenders/records/listRecords';
import TendersActions from '../tenders/slice/tendersSlice';
import type { TenderMode } from '../tenders/tenderModes';
import { useVisit } from './useVisit';

// The hook needs the navigation only to ask whether the page is focused. No navigator surrounds it
// here, so that answer is fixed while the rest of the module stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
}));
jest.useFakeTimers();

const visit = (tender: ListRecord, tenderMode: TenderMode) => {
  const store = createStore(rootReducer);
  processSlots.store = store;
  // The hook marks a record as viewed only for a signed-in user; without this step there would be
  // no id to compare.
  store.dispatch(LoginActions.loginSuccess({ token: 'demo' }));
  store.dispatch(LoginActions.setAccount({ accountId: 'a1' }));
  renderHook(() => useVisit({ tender, tenderMode, index: 0 }, { isThere: true }), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  act(() => jest.runAllTimers());
  const { viewedTenders, viewedBidAwards } = store.getState().login;
  return { tenders: Object.keys(viewedTenders), results: Object.keys(viewedBidAwards) };
};

test.each<[TenderMode, { tenders: string[]; results: string[] }]>([
  ['ALL_TENDERS', { tenders: ['t1'], results: [] }],
  ['TENDERS_RESULTS', { tenders: [], results: ['b1'] }],
])('in %s a record that is both a tender and a result is viewed as one of them', (mode, viewed) => {
  expect(visit({ tenderId: 't1', bidAwardId: 'b1' }, mode)).toEqual(viewed);
});

test('a record that a link opened is viewed under its own id, however late that comes', () => {
  const store = createStore(rootReducer);
  processSlots.store = store;
  store.dispatch(LoginActions.loginSuccess({ token: 'demo' }));
  const viewed = () => Object.keys(store.getState().login.viewedTenders);
  const { rerender } = renderHook(
    ({ tenderId, ...arrival }: { tenderId: string; isThere: boolean; hasFailed?: boolean }) =>
      useVisit(
        { tender: { tenderId }, tenderMode: 'ALL_TENDERS', index: 0 },
        { ...arrival, isLink: true },
      ),
    {
      initialProps: { tenderId: 'on the web', isThere: false },
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    },
  );
  // Well past the second after which a known row is recorded; for a link the hook sets no such
  // timer.
  act(() => jest.advanceTimersByTime(5000));
  // A failure ends the wait for a known row, but a link goes on waiting, so there is still nothing
  // to record.
  rerender({ tenderId: 'on the web', isThere: false, hasFailed: true });
  act(() => jest.runAllTimers());
  expect(viewed()).toEqual([]);
  // Now the wait ends and the effect runs again with the visit of this render, hence with "t1" and
  // not the id from the link.
  rerender({ tenderId: 't1', isThere: true });
  act(() => jest.runAllTimers());
  expect(viewed()).toEqual(['t1']);
});

test('the record is named by what it turns out to be, and then the list that has come below it', () => {
  const store = createStore(rootReducer);
  processSlots.store = store;
  const nameOfScreen = () => getScreenName(undefined, store.getState());
  expect(nameOfScreen()).toBe('listing');
  const { rerender, unmount } = renderHook(
    ({ tenderMode, isThere }: { tenderMode: TenderMode; isThere: boolean }) =>
      useVisit({ tender: {}, tenderMode, index: 0 }, { isThere }),
    {
      initialProps: { tenderMode: 'ALL_TENDERS', isThere: false },
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    },
  );
  // The new mode comes before the first timer has run, so that timer is cleared and the page is
  // entered under the global name alone.
  rerender({ tenderMode: 'GLOBAL_TENDERS', isThere: true });
  act(() => jest.runAllTimers());
  // Changes the mode of the list beneath the open page, which must not rename the page.
  store.dispatch(TendersActions.setTenderMode('TENDERS_RESULTS'));
  expect(nameOfScreen()).toBe('global-tender-detail');
  unmount();
  expect(nameOfScreen()).toBe('result-listing');
});
