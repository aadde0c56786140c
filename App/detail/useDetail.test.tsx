/*
 * Follows one detail page through failure, leaving and returning, loss of its record, login and
 * logout, counting the requests that useDetail makes at each step. The real reducer runs behind a
 * spied dispatch, and the same story is told for a tender, a result and a contract. The steps
 * build on one another, and each look at the count resets it, so their order can't be changed.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import LoginActions from '../accounts/loginSlice';
import { processSlots } from '../core/store/processSlots';
import { rootReducer } from '../root/store';
import { askForRecord } from '../tenders/items/askForRecord';
import type { ListRecord } from '../tenders/records/listRecords';
import TendersActions, { TendersTypes } from '../tenders/slice/tendersSlice';
import { useDetail } from './useDetail';

/**
 * Jest lifts jest.mock above the other code and lets its factory use outside variables only if
 * their names begin with "mock". It is read at each render.
 */
let mockFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockFocused,
}));

/**
 * Enough other records to push the one under test out of the store.
 */
const MANY = Array.from({ length: 10 }, (_, place) => `other ${place}`);

test.each<[string, ListRecord]>([
  ['tender', { tenderId: 'a' }],
  ['result', { bidAwardId: 'a' }],
  ['contract', { contractId: 'a' }],
])('the page of a %s that is shown has its record, or asks for it', async (_, record) => {
  const store = createStore(rootReducer);
  // askForRecord is given no store, so the slot must point to the one that is spied on.
  processSlots.store = store;
  const dispatched = jest.spyOn(store, 'dispatch');
  /** How often it has asked since the last look. */
  const asked = () => {
    const { length } = dispatched.mock.calls.filter(
      ([{ type }]) => type === TendersTypes.FETCH_DETAIL,
    );
    dispatched.mockClear();
    return length;
  };
  mockFocused = true;
  // Plays the part of the row or link that opens the page, hence the first expected count of 1.
  askForRecord(record);
  const { result, rerender } = renderHook(() => useDetail(record), {
    wrapper: ({ children }: { readonly children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  const happens = (...actions: { readonly type: string }[]) =>
    act(async () => {
      for (const action of actions) store.dispatch(action);
    });
  const arrives = (isForAccount: boolean) =>
    happens(TendersActions.fetchDetailSuccess({ tenderId: 'a', isForAccount }, 'a'));
  // Changing the variable draws nothing by itself; the rerender makes the hook read it.
  const show = (isShown: boolean) => {
    mockFocused = isShown;
    rerender({});
  };
  // What opened the page has asked already.
  expect(asked()).toBe(1);

  // A failure is shown without a new request. Fetching by hand asks once, and after a second
  // failure coming back to the page asks once more.
  await happens(TendersActions.fetchDetailFailure(record, 'Busy'));
  expect([result.current.error, asked()]).toEqual(['Busy', 0]);
  act(() => result.current.fetch());
  expect([result.current.isFetching, asked()]).toEqual([true, 1]);
  await happens(TendersActions.fetchDetailFailure(record, 'Busy'));
  show(false);
  show(true);
  expect(asked()).toBe(1);
  await arrives(false);
  show(false);
  show(true);
  expect(asked()).toBe(0);

  // While the page is hidden, losing the record causes no request; showing it again does.
  show(false);
  await happens(...MANY.map((id) => TendersActions.fetchDetailSuccess({ tenderId: id })));
  expect([result.current.detail, asked()]).toEqual([undefined, 0]);
  show(true);
  expect(asked()).toBe(1);

  // What is on its way to the visitor isn't all that the account may read.
  await happens(LoginActions.loginSuccess({ token: 's1' }));
  expect(asked()).toBe(0);
  // The visitor's answer arrives after the login, so the record is still due and is asked for
  // again. Only the answer for the account settles it, until the logout makes it due once more.
  await arrives(false);
  expect(asked()).toBe(1);
  await arrives(true);
  expect(asked()).toBe(0);
  await happens(LoginActions.logoutSuccess());
  expect(asked()).toBe(1);
});
