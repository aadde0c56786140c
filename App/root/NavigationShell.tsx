import { useEffect } from 'react';
import { leaveList } from '../lists/wayBack';
import { navigationContainer, rootNavigation } from '../navigation/rootNavigation';
import { isIos } from '../platform/device/deviceInfo';
import { onBackKey } from '../platform/input/backKey';
import { AppNavigation } from './AppNavigation';

/** At home the key leads back to what the list took the place of, else it is the system's. */
const goBack = (): boolean =>
  (navigationContainer.getRootState()?.index ?? 0) > 0 ? rootNavigation.goBack() : leaveList();

/** The root navigator, and what the back key does in it. */
export const NavigationShell = () => {
  useEffect(() => (isIos() ? undefined : onBackKey(goBack)), []);
  return <AppNavigation />;
};
