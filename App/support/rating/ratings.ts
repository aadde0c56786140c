import { isFetchingPrefsSelector, preference, ratingValid } from '../../accounts/loginSlice';
import type { AppState } from '../../core/store/AppState';
import { appStore } from '../../core/store/processSlots';
import { navigationContainer } from '../../navigation/rootNavigation';
import { requestReview } from '../../platform/device/inAppReview';
import { isConnected } from '../../platform/device/network';
import { isCovered } from '../../platform/layers/layers';
import { reportError } from '../../platform/services/crashReporting';
import { goToAppStore } from '../storePage';
import { updateRateDialogShown } from './ratingRecord';
import RatingActions from './ratingSlice';

/** The server can spare a user the question; while it hasn't said so yet, nobody is asked. */
const isSwitchedOff = (state: AppState): boolean =>
  isFetchingPrefsSelector(state) ||
  preference(state).offFeatures?.includes('RATE_US_FEATURE') === true;

/** Not soon after the last rating, and never again after the prompt was closed without one. */
export const canShowRateDialog = async (now = Date.now()): Promise<boolean> => {
  const state = appStore().getState();
  return ratingValid(state, now) && !state.login.firstTimeRating && !isSwitchedOff(state);
};

/**
 * Shows the rating prompt if it may; `source` says what made the app ask. A user who is offline sees
 * little of the service, and could not send an answer. One who has gone on from the screen that asks,
 * or opened something over it, is left alone.
 */
export const showRateDialog = async (
  source: string,
  isOnScreen: () => boolean,
  now = Date.now(),
): Promise<void> => {
  if (!(await canShowRateDialog(now)) || !(await isConnected())) return;
  if (!isOnScreen() || isCovered()) return;
  const { dispatch } = appStore();
  dispatch(RatingActions.setRatePopupVisibility(true, source));
  // Its code may take a while to load; whatever is open by then is not to be covered.
  const stop = navigationContainer.addListener('state', () => {
    stop();
    dispatch(RatingActions.setRatePopupVisibility(false));
  });
};

const askInApp = async (): Promise<boolean> => {
  try {
    return await requestReview();
  } catch (error) {
    reportError(error);
    return false;
  }
};

/** Lets the user rate in the store's own sheet, else on the app's store page. */
export const rateNowAction = async (): Promise<void> => {
  const success = (await askInApp()) || (await goToAppStore());
  await updateRateDialogShown(success);
};
