import { oneOf } from '../../core/shapes';
import { rootNavigation } from '../../navigation/rootNavigation';

/**
 * The screens that stand by themselves. The steps of a contract need the one that is being written,
 * the demand for an update needs that update, and who sees a banner has signed in already.
 */
const plainScreen = oneOf([
  'Home',
  'TermsOfUse',
  'DeleteAccount',
  'Search',
  'PreferenceStates',
  'PreferenceAuthorities',
  'Keywords',
  'NotificationSettings',
  'Notifications',
  'ContactUs',
  'ChangeMobileNumber',
  'Profile',
  'WelcomeScreen',
]);
const accountAction = oneOf(['RATE_ON_PLAY_STORE', 'SHARE_US']);

/** Opens the screen that the server names; one that the app lacks opens nothing. */
export const openRewardScreen = (screen?: string, screenAction?: string): void => {
  const name = plainScreen(screen);
  if (name) rootNavigation.navigate(name);
  else if (screen === 'Preferences') {
    rootNavigation.navigate(screen, screenAction ? { action: screenAction } : undefined);
  } else if (screen === 'Account') {
    const action = accountAction(screenAction);
    rootNavigation.navigate(screen, action && { action });
  }
};
