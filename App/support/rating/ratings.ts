import { ratingValid } from '../../accounts/loginSlice';
import { appStore } from '../../core/store/processSlots';
import { requestReview } from '../../platform/device/inAppReview';
import { isConnected } from '../../platform/device/network';
import { reportError } from '../../platform/services/crashReporting';
import { goToAppStore } from '../storePage';
import { updateRateDialogShown } from './ratingRecord';
import RatingActions from './ratingSlice';

/** Not soon after the last rating, and never again after the prompt was closed without one. */
export const canShowRateDialog = async (now = Date.now()): Promise<boolean> => {
  const state = appStore().getState();
  return ratingValid(state, now) && !state.login.firstTimeRating;
};

/**
 * Shows the rating prompt if it may; `source` says what made the app ask. Who is offline sees little
 * of the service, and could not send an answer.
 */
export const showRateDialog = async (source: string, now = Date.now()): Promise<void> => {
  if ((await canShowRateDialog(now)) && (await isConnected())) {
    appStore().dispatch(RatingActions.setRatePopupVisibility(true, source));
  }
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
