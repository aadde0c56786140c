/*
 * Runs the call helpers as real sagas outside any store and checks what they return: replies
 * unchanged, thrown errors as a failed reply, and a second attempt only for some failures.
 */
import { runSaga } from 'redux-saga';
import { apiCall, apiCallAgain } from './apiCall';
import type { ApiResponse } from './reply';

const run = (endpoint: (id: string) => Promise<ApiResponse>) =>
  runSaga({}, function* () {
    return yield* apiCall(endpoint, 'T1');
  }).toPromise();

const FAILED = {
  ok: false,
  error: 'timeout',
  data: { errorMessage: 'Some error occured, please try after some time' },
};

test('a reply comes back as it is, and whatever is thrown becomes a failed one', async () => {
  const refused = { ok: false, status: 500, data: { errorMessage: 'No' } };
  expect(await run(async (id) => ({ ...refused, problem: id }))).toEqual({
    ...refused,
    problem: 'T1',
  });
  expect(
    await run(() => {
      // Thrown before there is a promise, unlike the rejection below; both must end the same way.
      throw new Error('Unsupported Tender Mode - X');
    }),
  ).toEqual(FAILED);
  expect(await run(() => Promise.reject(new Error('lost')))).toEqual(FAILED);
});

test.each([
  ['a connection that broke', { ok: false }, 2],
  ['the page of a gateway', { ok: false, status: 502 }, 2],
  ['a refusal', { ok: false, status: 400, data: { errorMessage: 'No' } }, 1],
  ['an answer', { ok: true, status: 200 }, 1],
])('after %s the app asks by itself once more, or not', async (_, reply, times) => {
  // Lets a wait between two attempts pass at once.
  jest.useFakeTimers();
  const ask = jest.fn(async () => reply);
  const done = runSaga({}, () => apiCallAgain(ask)).toPromise();
  await jest.runAllTimersAsync();
  // The reply object itself comes back, whether it took one attempt or two.
  expect(await done).toBe(reply);
  expect(ask).toHaveBeenCalledTimes(times);
});
