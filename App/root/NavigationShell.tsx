/*
 * Draws the root navigator and keeps the record of the way back in step with it. `keepWayBack`
 * runs on two signals, a change of the covered lists in the store and a change of the navigation
 * state, as either can come without the other.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import { forgetScreens, goBack, keepWayBack } from '../lists/wayBack';
import { navigationContainer } from '../navigation/rootNavigation';
import { useSignInPrompt } from '../navigation/useSignInPrompt';
import { usePushMessages } from '../notifications/push/usePushMessages';
import { isIos } from '../platform/device/deviceInfo';
import { onBackKey } from '../platform/input/backKey';
import { AppNavigation } from './AppNavigation';

const wayBack = ({ tenders }: AppState) => tenders.coveredLists;

/** The root navigator, and what goes on over all its screens. */
export const NavigationShell = () => {
  const coveredLists = useSelector(wayBack);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what has changed is read from the store
  useEffect(keepWayBack, [coveredLists]);
  useEffect(() => navigationContainer.addListener('state', keepWayBack), []);
  // The arrow returns `forgetScreens` as the cleanup, so it runs on unmounting and not on
  // mounting.
  useEffect(() => forgetScreens, []);
  // iOS has no system back key to listen to.
  useEffect(() => (isIos() ? undefined : onBackKey(goBack)), []);
  useSignInPrompt();
  usePushMessages();
  return <AppNavigation />;
};
