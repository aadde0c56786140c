import { useEffect } from 'react';
import { navigationContainer, rootNavigation } from '../navigation/rootNavigation';
import { isIos } from '../platform/device/deviceInfo';
import { onBackKey } from '../platform/input/backKey';
import { AppNavigation } from './AppNavigation';

/** With nothing above the home screen the key is the system's, which puts the app away. */
const goBack = (): boolean =>
  (navigationContainer.getRootState()?.index ?? 0) > 0 && rootNavigation.goBack();

/** The root navigator, and what the back key does in it. */
export const NavigationShell = () => {
  useEffect(() => (isIos() ? undefined : onBackKey(goBack)), []);
  return <AppNavigation />;
};
