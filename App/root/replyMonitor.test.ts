import { processSlots } from '../core/store/processSlots';
import { monitorReply } from './replyMonitor';

const dispatched: string[] = [];

beforeEach(() => {
  dispatched.length = 0;
  jest.useFakeTimers();
  processSlots.store = {
    getState: () => {
      throw new Error('The monitor reads no state');
    },
    dispatch: ({ type, ...fields }) => dispatched.push(`${type} ${JSON.stringify(fields)}`),
  };
});

afterEach(() => {
  jest.useRealTimers();
  processSlots.store = undefined;
});

test('a refused token signs out on this phone only, once', () => {
  // The reply carries a reward as well, so the single entry expected below shows that a 401
  // returns before the reward is looked at.
  monitorReply({ ok: false, status: 401, data: { data: { popUpInfo: { points: 5 } } } });
  jest.runAllTimers();
  expect(dispatched).toEqual(['LOGOUT {"callBE":false,"showLoader":false}']);
});

test('a reward shows after the account was asked for again', () => {
  monitorReply({ ok: true, status: 200, data: { data: { popUpInfo: { points: 5 } } } });
  expect(dispatched).toEqual([]);
  // The reward waits 1000 ms after the first two actions, so 999 stops just short of it.
  jest.advanceTimersByTime(999);
  expect(dispatched).toEqual(['HIDE_LOYALTI_POPUP_INFO {}', 'GET_ROLE_DETAIL {}']);
  jest.advanceTimersByTime(1);
  expect(dispatched[2]).toBe('SHOW_LOYALTI_POPUP_INFO {"popUpInfo":{"points":5}}');
});

test.each([{}, { popUpInfo: {} }, { popUpInfo: null }, null, [1]])('%j rewards nothing', (data) => {
  monitorReply({ ok: true, status: 200, data: { data } });
  jest.runAllTimers();
  expect(dispatched).toEqual([]);
});
