/*
 * Runs the inbox hook on the store of a launched app and checks which returns to the screen fetch
 * again. Focus is a mocked value, and the reply reads `content` at the time of the request, so the
 * number of items shows whether a request went out.
 */
import { useIsFocused } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { processSlots } from '../../core/store/processSlots';
import { launch, success } from '../../root/launchForTest';
import NotificationsActions from '../notificationsSlice';
import { useInbox } from './useInbox';

jest.useFakeTimers();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: jest.fn(() => true),
}));

const WithStore = ({ children }: PropsWithChildren) => (
  <Provider store={processSlots.store as Store}>{children}</Provider>
);

test('an inbox that is come back to has the messages that the bell counted meanwhile', async () => {
  let content = [{ dateCreated: 1 }];
  const phone = await launch({ '/api/v1/notification': () => success({ content }) });
  const inbox = renderHook(useInbox, { wrapper: WithStore });
  // The mock can't announce a change of focus, hence the rerender. The 1000 ms outlast the 500 ms
  // that a page request waits first.
  const go = async (isThere: boolean) => {
    jest.mocked(useIsFocused).mockReturnValue(isThere);
    inbox.rerender({});
    await act(() => phone.pass(1000));
  };
  await go(true);
  // The server has two messages now, but the count hasn't risen, so this return fetches nothing
  // and one item stays.
  content = [{ dateCreated: 2 }, ...content];
  await go(false);
  await go(true);
  expect(inbox.result.current.items).toHaveLength(1);
  await go(false);
  await act(() => phone.dispatch(NotificationsActions.setNotificationsUnseenCount(1)));
  await go(true);
  expect(inbox.result.current.items).toHaveLength(2);
});
