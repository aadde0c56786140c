/*
 * Feeds values from a mocked database subscription to the two listeners, and checks what they
 * dispatch and what the small slice makes of it. `hear` does the common work: it delivers one
 * value, lets all delays pass and replays the recorded actions through the real reducer.
 */
import { reducer as misc } from '../../core/MiscSlice';
import { processSlots } from '../../core/store/processSlots';
import * as database from '../../platform/services/live/realtimeDatabase';
import { listenFestivePromotionStatus, listenFirebaseConfig } from './remoteSettings';

// Every setting answers with its own name, so the database address isn't empty and `follow` goes
// on to subscribe.
jest.mock('../../platform/device/buildSettings', () => ({ buildSetting: (name: string) => name }));

const dispatched: { readonly type: string }[] = [];

beforeEach(() => {
  dispatched.length = 0;
  processSlots.store = {
    getState: () => {
      throw new Error('Nothing here reads the store');
    },
    dispatch: (action) => dispatched.push(action),
  };
});
afterEach(() => {
  processSlots.store = undefined;
});

/** Lets a listener hear one value, and gives the small slice after all that follows. */
const hear = async (listen: () => void, value: unknown) => {
  // Must come before `listen`, or its delays would be set on the real clock. Microtasks stay real
  // and run without a timer being advanced.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  jest.spyOn(database, 'subscribe').mockImplementation((_, onValue) => {
    onValue(value);
    return () => {};
  });
  listen();
  // The async form lets promises settle between timers. The update needs that, as its 3000 ms
  // timer is set only after an `await`.
  await jest.runAllTimersAsync();
  jest.useRealTimers();
  // `dispatched` is emptied before each test and not here, so a second call in one test replays
  // the actions of the first as well.
  return dispatched.reduce(misc, misc(undefined, { type: '' }));
};

const FIGURES = { numberOfAuthorities: 8000, numberOfAuthoritiesSuffix: '!' };
const DEFAULTS = misc(undefined, { type: '' });

// Only a `disabled` that is exactly 0 lets the figures through, and it is taken off them first.
// Where it is missing, it counts as switched off.
test.each([
  ['switched on', { disabled: 0, ...FIGURES }, FIGURES],
  ['switched off', { disabled: 1, ...FIGURES }, DEFAULTS.shareConfig],
  ['not said to be on', FIGURES, DEFAULTS.shareConfig],
  ['missing', undefined, DEFAULTS.shareConfig],
])('share figures that are %s', async (_, shareConfig, expected) => {
  const { shareConfig: kept, meta } = await hear(listenFirebaseConfig, { shareConfig, other: 1 });
  expect(kept).toEqual(expected);
  expect(meta).toBeUndefined();
});

test('a version too old for the server is announced after the other settings', async () => {
  const hardMessage = { title: 'Update' };
  const versionInfoRnAndroid = { disabled: 0, minVersion: '9', latestVersion: '9', hardMessage };
  await hear(listenFirebaseConfig, {
    versionInfoRnAndroid,
    meta: {},
    shareConfig: { disabled: 0 },
  });
  // The order follows from the delays: the meta data goes out after two short deferrals, the share
  // figures after 300 ms and the update after 3000 ms.
  expect(dispatched.map(({ type }) => type)).toEqual([
    'SET_META',
    'SET_SHARE_CONFIG',
    'SET_PENDING_UPDATE',
  ]);
  expect(dispatched[2]).toMatchObject({
    pendingUpdate: { type: 'HARD', messageInfo: hardMessage },
  });
});

test('a badge or a message that is no text is left out, since no screen could draw it', async () => {
  const wrong = { text: 'New' };
  const { meta } = await hear(listenFirebaseConfig, {
    meta: {
      sideMenuConfig: { Profile: { prominentTitle: wrong }, Home: { prominentTitle: 'New' } },
    },
    versionInfoRnAndroid: {
      disabled: 0,
      minVersion: '9',
      latestVersion: '9',
      hardMessage: { title: wrong, message: 'Please update' },
    },
  });
  // Only the wrong field goes: `Profile` keeps its entry, now empty, and its neighbour is
  // untouched.
  expect(meta).toEqual({ sideMenuConfig: { Profile: {}, Home: { prominentTitle: 'New' } } });
  expect(dispatched.at(-1)).toEqual({
    type: 'SET_PENDING_UPDATE',
    pendingUpdate: { type: 'HARD', messageInfo: { message: 'Please update' } },
  });
});

test('no settings change nothing', async () => {
  // Each of these meets the early return in `onSettings`, before a timer is set.
  for (const value of [null, {}, 'off']) await hear(listenFirebaseConfig, value);
  expect(dispatched).toEqual([]);
});

const BANNERS = { PROMOTION_LONG_IMAGES: {} };

// The text 'false' is truthy, so `promotionOf` has to compare it by itself. Empty banners count as
// off too, and store '0'.
test.each([
  ['on', { status: true, data: BANNERS }, '1', BANNERS],
  ['on, as a text', { status: 'true', data: BANNERS }, '1', BANNERS],
  ['off, as a text', { status: 'false', data: BANNERS }, '0', null],
  ['off', { status: false, data: BANNERS }, '0', null],
  ['on without banners', { status: true, data: {} }, '0', null],
])('seasonal banners that are %s', async (_, value, flag, expected) => {
  expect((await hear(listenFestivePromotionStatus, value)).festiveElementsData).toEqual(expected);
  expect(localStorage.getItem('hasFirebaseElementsData')).toBe(flag);
});
