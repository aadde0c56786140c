/*
 * Tests when the rating prompt may open, against the real root reducer, and how the stored record
 * of earlier prompts is updated.
 */
import { legacy_createStore as createStore } from 'redux';
import LoginActions from '../../accounts/loginSlice';
import { keyValueStorage } from '../../core/keyValueStorage';
import { processSlots } from '../../core/store/processSlots';
import * as network from '../../platform/device/network';
import { rootReducer } from '../../root/store';
import { getRateDialogRecord, setRateDialogRecord, updateRateDialogShown } from './ratingRecord';
import { showRateDialog } from './ratings';

const RATED = 1_767_205_800_000;

// Each row changes what it names and leaves the rest at values that let the prompt open. The first
// two rows lie one millisecond apart: the pause has to be over, not just reached.
test.each([
  ['just outside the pause', true, {}],
  ['at the end of the pause', false, { since: 7_614_000 }],
  ['for somebody who has never rated', true, { rated: undefined, since: 0 }],
  ['after the prompt was closed', false, { wasClosed: true }],
  ['without a connection', false, { isOnline: false }],
  ['over another screen', false, { isOnScreen: false }],
  ['where it is switched off', false, { offFeatures: ['RATE_US_FEATURE'] }],
])('the rating prompt %s', async (_when, isShown, conditions) => {
  // The spread comes last, so even an explicit `rated: undefined` wins over the default.
  const { rated, since, wasClosed, isOnline, isOnScreen, offFeatures } = {
    rated: RATED,
    since: 7_614_001,
    wasClosed: false,
    isOnline: true,
    isOnScreen: true,
    offFeatures: [],
    ...conditions,
  };
  jest.spyOn(network, 'isConnected').mockResolvedValue(isOnline);
  const store = createStore(rootReducer);
  // `showRateDialog` takes no store but finds it in this slot, so each case puts in a fresh one.
  processSlots.store = store;
  store.dispatch(LoginActions.setAccount({ appUserInfoDto: { lastRatingDate: rated } }));
  store.dispatch(LoginActions.setIsFirstTimeRatingShown(wasClosed));
  // The prompt is also held back while preferences are being fetched, so each case delivers them.
  store.dispatch(LoginActions.fetchPrefsSuccess({ offFeatures }));
  await showRateDialog('TENDER_VIEWED', () => isOnScreen, RATED + since);
  expect(store.getState().rating.ratePopupVisible).toBe(isShown);
});

test('the record that an earlier version left is kept up, but none is made', async () => {
  await keyValueStorage.setValue('sessionCounter', '12');
  // With no record stored, the update returns before writing.
  await updateRateDialogShown(true);
  expect(await getRateDialogRecord()).toBeNull();

  await keyValueStorage.setValue('rateDialogRecord', '{"show":true,"appVersion":"5.1.0"}');
  await updateRateDialogShown(true);
  // Null means no change, so `show` stays true. The counter below is 12 sessions plus a pause of
  // 5, which makes 17.
  await setRateDialogRecord({ show: null });
  expect(await getRateDialogRecord()).toEqual({
    show: true,
    appVersion: '5.1.0',
    firstTime: false,
    remindLater: false,
    sessionCounter: 17,
  });
});
