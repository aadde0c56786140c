import MiscActions from '../core/MiscSlice';
import { appStore } from '../core/store/processSlots';

/** A user who has had the app open for this long may want help. */
const HELP_AFTER_MS = 120_000;

/** Draws attention to the chat button. */
export const offerHelp = (now = Date.now()): void => {
  const { getState, dispatch } = appStore();
  const { appLaunchedTime } = getState().misc;
  if (appLaunchedTime !== '' && now - appLaunchedTime > HELP_AFTER_MS) {
    dispatch(MiscActions.setShowWhatsappAnimation(true));
  }
};
