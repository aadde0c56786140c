import { rootNavigation } from '../../navigation/rootNavigation';
import type { RouteName } from '../../navigation/routes';

/** The screens on which a rewarded step can be taken. */
const SCREENS = [
  'PreferenceStates',
  'PreferenceAuthorities',
  'Keywords',
  'NotificationSettings',
  'Profile',
  'Account',
] as const satisfies readonly RouteName[];

/** Opens the screen that the server names; one that the app lacks opens nothing. */
export const openRewardScreen = (screen?: string, screenAction?: string): void => {
  if (screen === 'Preferences') {
    rootNavigation.navigate(screen, screenAction ? { action: screenAction } : undefined);
    return;
  }
  const known = SCREENS.find((name) => name === screen);
  if (known) rootNavigation.navigate(known);
};
