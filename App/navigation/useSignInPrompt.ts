import { useEffect } from 'react';
import { checkAndInitiateLogin } from '../accounts/loginGate';
import { getToken } from '../accounts/sessionSelectors';
import MiscActions from '../core/MiscSlice';
import { appStore, processSlots } from '../core/processSlots';

const PROMPT_AFTER_MS = 5000;

const isNewVersion = (): boolean => processSlots.localVersion !== processSlots.reducerVersion;

/** Asks a signed-out user once in a launch to sign in, but not at the first one. */
export const useSignInPrompt = (): void => {
  useEffect(() => {
    const { getState, dispatch } = appStore();
    if (getToken(getState()) || getState().misc.closedLogin) return;
    setTimeout(() => {
      // Nothing may cover the demand for a version that the server still serves.
      if (isNewVersion() || getState().appUpdate.pendingUpdate.type === 'HARD') return;
      dispatch(MiscActions.setClosedLogin(true));
      checkAndInitiateLogin();
    }, PROMPT_AFTER_MS);
  }, []);
};
