/*
 * Runs the start-up saga, the version record and the session count against the real reducers and
 * local storage, with the link to the first list, the remote settings and the country endpoint
 * replaced. `start` runs the saga without a store: puts are only written down, and the saga wakes
 * when a test puts an action on the channel or lets real milliseconds pass. `processSlots` and
 * `localStorage` are shared by the whole process, so a test sets the slots it depends on by
 * itself.
 */
import { runSaga, stdChannel } from 'redux-saga';
import { reducer as login } from '../../accounts/loginSlice';
import { manageSession } from '../../accounts/session/manageSession';
import * as events from '../../analytics/recordEvent';
import { keyValueStorage } from '../../core/keyValueStorage';
import { processSlots } from '../../core/store/processSlots';
import { reducer as tenders } from '../../tenders/slice/tendersSlice';
import { create } from '../Api';
import * as remoteSettings from './remoteSettings';
import { STARTUP_COUNTS } from './startupCounts';
import { recordVersion, startup } from './startupWorkers';

// It needs the whole store.
jest.mock('../../lists/switchList', () => ({ openFirstList: () => {} }));

const listen = jest.spyOn(remoteSettings, 'listenFirebaseConfig').mockReturnValue();

beforeEach(() => {
  localStorage.clear();
  // Forgets the calls but keeps the stubbed return value, so the real listener stays out of the
  // later tests too.
  listen.mockClear();
});

test('each launch knows which version ran before', async () => {
  const versions = async () => [
    await keyValueStorage.getValue('PREVIOUS_APP_VERSION'),
    await keyValueStorage.getValue('CURRENT_APP_VERSION'),
  ];
  const record = jest.spyOn(events, 'recordEvent').mockResolvedValue();
  await recordVersion('1.0.0');
  expect(await versions()).toEqual(['1.0.0', '1.0.0']);
  await recordVersion('1.1.0');
  // The repeat finds the stored version equal to the running one and returns before it writes. The
  // previous version therefore stays 1.0.0, and three calls give two events.
  await recordVersion('1.1.0');
  expect(await versions()).toEqual(['1.0.0', '1.1.0']);
  expect(record.mock.calls).toEqual([
    ['APP_INSTALL', { 'App version': '1.0.0', 'Build number': '1' }],
    ['APP_UPGRADE', { 'App version': '1.1.0', 'Build number': '1' }],
  ]);
});

test('counts sessions, from a broken count too', async () => {
  for (const [stored, expected] of [
    ['', '1'],
    ['7', '8'],
    ['many', '1'],
  ] as const) {
    localStorage.setItem('sessionCounter', stored);
    await manageSession();
    expect(localStorage.getItem('sessionCounter')).toBe(expected);
  }
});

/** Runs the start-up over the first state of the store, and gives what it dispatched. */
const start = (countryReplies: readonly object[] = []) => {
  const dispatched: string[] = [];
  const channel = stdChannel();
  // Nothing reduces the dispatched actions, so the selectors see this first state for the whole
  // run: no list shown yet and no business or company types loaded.
  const state = {
    login: login(undefined, { type: '' }),
    tenders: tenders(undefined, { type: '' }),
  };
  // A count list is written down with its criterion, as "GET_TENDER_COUNT_LIST STATE"; `filter`
  // drops the missing criterion of other actions, which leaves the bare type.
  const dispatch = ({ type, ...fields }: { type: string; tenderCountCriteria?: string }) =>
    dispatched.push([type, fields.tenderCountCriteria].filter(Boolean).join(' '));
  const getCountry = jest.fn().mockResolvedValue({ ok: true });
  // Replies given here are used up in order before the default `ok: true` takes over, so `[{ ok:
  // false }]` fails the first question only.
  for (const reply of countryReplies) getCountry.mockResolvedValueOnce(reply);
  const api = { ...create(), getCountry };
  const run = runSaga({ dispatch, channel, getState: () => state }, startup, api);
  return { dispatched, channel, api, run };
};

test('the held link opens before anything slow, and its failure stops nothing', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  processSlots.isStartupFinished = false;
  const opened = jest.fn(() => {
    expect(processSlots.isStartupFinished).toBe(true);
    expect(listen).not.toHaveBeenCalled();
    throw new Error('A link to nowhere');
  });
  processSlots.onStartupCallback = opened;
  const { run } = start();
  // No wait is needed: the saga runs synchronously up to its `delay(0)`, which comes after the
  // link.
  expect(opened).toHaveBeenCalledTimes(1);
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(listen).toHaveBeenCalledTimes(1);
  expect(processSlots.onStartupCallback).toBeUndefined();
  // Otherwise the run would go on waiting for a first list, up to three seconds, into the next
  // tests.
  run.cancel();
});

test('all but the question for the country waits until the first list has come, and keeps its order', async () => {
  const { dispatched, channel, api, run } = start();
  // Far less than the three seconds after which the saga stops waiting for a list, so nothing but
  // the wait can hold the rest back.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(dispatched).toEqual(['SET_APP_LAUNCHED_TIME']);
  expect(api.getCountry).toHaveBeenCalledTimes(1);

  channel.put({ type: 'TENDERS_SUCCESS' });
  // Settles once the attached forks have ended as well, so the count lists are all in by then.
  await run.toPromise();
  expect(api.getCountry).toHaveBeenCalledTimes(1);
  expect(dispatched.slice(1)).toEqual([
    'GET_ROLE_DETAIL',
    'WARM_FILTERS',
    'STARTUP_SUCCESS',
    ...STARTUP_COUNTS.map(([criterion]) => `GET_TENDER_COUNT_LIST ${criterion}`),
    'GET_BUSINESS_TYPES',
    'GET_ALL_COUNTRIES',
    'GET_COMPANY_TYPES',
  ]);
});

test('a country that could not be asked for is asked for again with the next list', async () => {
  const { channel, api, run } = start([{ ok: false }]);
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(api.getCountry).toHaveBeenCalledTimes(1);
  // The first request wakes the loop, and its second question succeeds and ends it; the second
  // request then finds nobody listening, so the count stays at 2.
  for (const _ of ['asks again', 'has been told']) {
    channel.put({ type: 'TENDERS_REQUEST' });
    await new Promise((resolve) => setTimeout(resolve, 10));
    expect(api.getCountry).toHaveBeenCalledTimes(2);
  }
  run.cancel();
});
