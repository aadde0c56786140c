import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { onMakeRoom } from '../../platform/layers/layers';
import { forgetDraft } from '../../ui/form/drafts';
import { getIsLoggedIn } from './sessionSelectors';

/**
 * For a form that is given up by leaving it. Who is called away from it, by a message or by the end of
 * the session, hasn't given it up, and finds again what was typed; so does who left it while it was on
 * its way to the server, which may refuse it.
 */
export const useEndOfDraft = (name?: string, isOnItsWay = false): void => {
  const { getState } = useStore<AppState>();
  // A sheet lies over all screens and has none.
  const screen = useContext(NavigationContext);
  const isGivenUp = useEffectEvent(() => !isOnItsWay && getIsLoggedIn(getState()));
  useEffect(() => {
    let isCalledAway = screen?.isFocused() === false;
    const callAway = () => {
      isCalledAway = true;
    };
    const comeBack = () => {
      isCalledAway = false;
    };
    const stops = [
      onMakeRoom(callAway),
      screen?.addListener('blur', callAway),
      screen?.addListener('focus', comeBack),
    ];
    return () => {
      for (const stop of stops) stop?.();
      if (!isCalledAway && isGivenUp()) forgetDraft(name);
    };
  }, [name, screen]);
};
