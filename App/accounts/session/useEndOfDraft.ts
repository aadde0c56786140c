import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { onCloseOverlays } from '../../platform/layers/layers';
import { getIsLoggedIn } from './sessionSelectors';

/**
 * For a form that is given up by leaving it. Who is called away from it, by a message or by the end of
 * the session, hasn't given it up, and finds again what was typed.
 */
export const useEndOfDraft = ({ leave }: { readonly leave: () => void }): void => {
  const { getState } = useStore<AppState>();
  // A sheet lies over all screens and has none.
  const screen = useContext(NavigationContext);
  const giveUp = useEffectEvent(leave);
  useEffect(() => {
    let isCalledAway = screen?.isFocused() === false;
    const callAway = () => {
      isCalledAway = true;
    };
    const comeBack = () => {
      isCalledAway = false;
    };
    const stops = [
      onCloseOverlays(callAway),
      screen?.addListener('blur', callAway),
      screen?.addListener('focus', comeBack),
    ];
    return () => {
      for (const stop of stops) stop?.();
      if (!isCalledAway && getIsLoggedIn(getState())) giveUp();
    };
  }, [getState, screen]);
};
