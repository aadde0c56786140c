/*
 * Tests the launch steps one by one against localStorage, then the whole start-up saga outside a
 * store. The saga's actions and the held link write into one list, which shows their order.
 */
import { runSaga } from 'redux-saga';
import * as events from '../analytics/recordEvent';
import { keyValueStorage } from './keyValueStorage';
import { processSlots } from './processSlots';
import { countSession, recordVersion, startup } from './startupWorkers';

// A launch mark left by an earlier test would turn an install into an upgrade.
beforeEach(() => localStorage.clear());

test('each launch knows which version ran before', async () => {
  const versions = async () => [
    await keyValueStorage.getValue('PREVIOUS_APP_VERSION'),
    await keyValueStorage.getValue('CURRENT_APP_VERSION'),
  ];
  const record = jest.spyOn(events, 'recordEvent').mockResolvedValue();
  await recordVersion('1.0.0');
  expect(await versions()).toEqual(['1.0.0', '1.0.0']);
  await recordVersion('1.1.0');
  // The same version again must change nothing; a second write would move 1.1.0 into the previous
  // version as well.
  await recordVersion('1.1.0');
  expect(await versions()).toEqual(['1.0.0', '1.1.0']);
  expect(record.mock.calls).toEqual([
    ['APP_INSTALL', { 'App version': '1.0.0', 'Build number': '1' }],
    ['APP_UPGRADE', { 'App version': '1.1.0', 'Build number': '1' }],
  ]);
});

test('counts sessions, from a broken count too', async () => {
  // Number('') is 0 and Number('many') is NaN; both count as no sessions so far, so the next count
  // is 1.
  for (const [stored, expected] of [
    ['', '1'],
    ['7', '8'],
    ['many', '1'],
  ] as const) {
    localStorage.setItem('sessionCounter', stored);
    await countSession();
    expect(localStorage.getItem('sessionCounter')).toBe(expected);
  }
});

test('the held link opens once the app follows links, and its failure stops nothing', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const dispatched: string[] = [];
  processSlots.isStartupFinished = false;
  processSlots.onStartupCallback = () => {
    dispatched.push(`link, ready: ${processSlots.isStartupFinished}`);
    throw new Error('A link to nowhere');
  };
  const dispatch = ({ type }: { type: string }) => dispatched.push(type);
  // The promise also waits for the forked storage steps, as they are attached to the saga.
  await runSaga({ dispatch }, startup).toPromise();
  expect(dispatched).toEqual([
    'SET_APP_LAUNCHED_TIME',
    'link, ready: true',
    'GET_ROLE_DETAIL',
    'STARTUP_SUCCESS',
  ]);
  // The slot is empty although the link threw, because it is cleared before the call.
  expect(processSlots.onStartupCallback).toBeUndefined();
});
