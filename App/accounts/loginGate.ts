import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import { appStore, processSlots } from '../core/store/processSlots';
import { rootNavigation } from '../navigation/rootNavigation';
import TendersActions from '../tenders/slice/tendersSlice';
import LoginActions from './loginSlice';
import { isAccountExistsSelector } from './otpSlice';
import { getIsLoggedIn } from './session/sessionSelectors';
import { signInSlots } from './signInSlots';

interface GateOptions {
  /** The analytics name of the screen that asks. */
  readonly screen?: string;
  readonly subScreen?: 'ReportMissing';
  /** The action leads away from the list on screen, which may give way to one of the user's country. */
  readonly loginFlowPersist?: boolean;
}

/** Ends what the sign-in was for. */
const forgetWish = (): void => {
  signInSlots.loginCallBack = null;
  signInSlots.staysInMode = false;
  appStore().dispatch(TendersActions.setUserClickedToSavePreference(false));
};

/** Opens the sign-in flow. */
export const initiateLogin = (
  { screen = '' }: Pick<GateOptions, 'screen'> = {},
  now = Date.now(),
): void => {
  const { dispatch, getState } = appStore();
  forgetWish();
  const sinceLast = now - getState().misc.lastLoginPopupTime;
  dispatch(MiscActions.setLoginPopupOccurenceTime(Math.round(sinceLast / 1000)));
  dispatch(MiscActions.setLastLoginPopupTime(now));
  processSlots.loginInitiatedScreen = screen;
  rootNavigation.navigate('LoginFlow');
};

/**
 * Runs what needs an account: at once for a signed-in user, else after the sign-in that this
 * opens. Tells whether it ran.
 */
export const checkAndInitiateLogin = (
  action?: () => void,
  { screen, subScreen, loginFlowPersist }: GateOptions = {},
): boolean => {
  if (getIsLoggedIn(appStore().getState())) {
    action?.();
    return true;
  }
  initiateLogin({ screen });
  signInSlots.loginCallBack = action;
  signInSlots.staysInMode = action !== undefined && !loginFlowPersist;
  signInSlots.loginInitiatedSubscreen = subScreen ?? '';
  return false;
};

/** The sign-in flow has closed. Without a session, that ends all that was to come of it. */
export const leaveSignIn = (): void => {
  const { dispatch, getState } = appStore();
  if (getIsLoggedIn(getState())) {
    // Its user has left it while it waited for the account. A new one's registration is still to come.
    const isLeft = isAccountExistsSelector(getState()) && !signInSlots.isSomebodyElse;
    if (isLeft) signInSlots.loginCallBack = null;
    return;
  }
  forgetWish();
  dispatch(LoginActions.signInLeft());
};

/** Whether the account still lacks what the profile editor asks a new user for. */
export const showProfileModalAfterLogin = ({ login }: AppState = appStore().getState()): boolean =>
  !login.account?.appUserInfoDto?.companyName || !login.account.appUserInfoDto.email;
