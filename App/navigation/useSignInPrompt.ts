import { useEffect } from 'react';
import { checkAndInitiateLogin } from '../accounts/loginGate';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import MiscActions from '../core/MiscSlice';
import { appStore, processSlots } from '../core/store/processSlots';
import { restedFromKeysMs } from '../platform/input/keepFocus';
import { isCovered } from '../platform/layers/layers';
import { rootNavigation } from './rootNavigation';

const PROMPT_AFTER_MS = 5000;
const LOOK_EVERY_MS = 1000;

const isNewVersion = (): boolean => processSlots.localVersion !== processSlots.reducerVersion;

/** The top of a list is on the screen, and nothing else. */
const isHomeInView = (): boolean =>
  rootNavigation.isOnTop('Home') && !isCovered() && appStore().getState().misc.headerVisibility;

/**
 * Asks a signed-out user once in a launch to sign in, but not at the first one. It waits until the
 * home screen has been left alone for a while, so that it breaks into nothing.
 */
export const useSignInPrompt = (): void => {
  useEffect(() => {
    const { getState, dispatch } = appStore();
    let seen = getState();
    let restedMs = 0;
    const timer = setInterval(() => {
      const state = getState();
      if (getIsLoggedIn(state) || state.misc.closedLogin) {
        clearInterval(timer);
        return;
      }
      const isAtRest = state === seen && isHomeInView();
      // The store doesn't hear of keys that only move the focus.
      restedMs = isAtRest ? Math.min(restedMs + LOOK_EVERY_MS, restedFromKeysMs()) : 0;
      seen = state;
      // Nothing may cover the demand for a version that the server still serves.
      if (
        restedMs < PROMPT_AFTER_MS ||
        isNewVersion() ||
        state.appUpdate.pendingUpdate.type === 'HARD'
      )
        return;
      dispatch(MiscActions.setClosedLogin(true));
      checkAndInitiateLogin();
    }, LOOK_EVERY_MS);
    return () => clearInterval(timer);
  }, []);
};
