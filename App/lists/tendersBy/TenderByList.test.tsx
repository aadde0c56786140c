/*
 * Checks how an index of states deals with counts from an earlier day. The app is launched against
 * a stubbed server, and the screen is opened twice with the same store: on the same day it asks
 * for nothing, a day later it asks anew.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import type { ApiResponse } from '../../core/api/reply';
import { processSlots } from '../../core/store/processSlots';
import { launch, refusal, success } from '../../root/launchForTest';
import { addDays } from '../../tenders/filters/dayTimes';
import { TenderByList } from './TenderByList';

jest.mock('../../platform/device/network', () => ({ watchConnection: () => () => {} }));
// A fixed noon, so that neither the waits nor the added day depend on the real clock.
jest.useFakeTimers({ now: new Date(2024, 4, 8, 12) });

const counted = (count: number): ApiResponse =>
  success([{ title: 'G', data: [{ name: 'Goa', meta: 'Goa', count }] }]);

test('an index opened on another day counts anew, and shows the earlier counts until it has', async () => {
  // The stub reads this variable at each request, so a new value changes the next reply.
  let answer = counted(7);
  const phone = await launch({ '/api/v1/aggregations/letterWiseData': () => answer });
  const open = async () => {
    render(
      <Provider store={processSlots.store as Store}>
        <TenderByList mode="ALL_TENDERS" subMode="STATE" />
      </Provider>,
    );
    await act(() => phone.pass(1000));
  };
  const before = phone.asked.length;
  await open();
  expect(phone.asked).toHaveLength(before);
  screen.unmount();

  jest.setSystemTime(addDays(Date.now(), 1));
  answer = refusal(503, 'Busy');
  await open();
  // The refused request leaves the 7 in place. The dot stands for whichever character parts number
  // and word.
  screen.getByText(/7.Tenders/);
  answer = counted(8);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await act(() => phone.pass(1000));
  screen.getByText(/8.Tenders/);
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});
