import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { Action } from 'redux';
import { appStore } from '../core/store/processSlots';
import { rootNavigation } from './rootNavigation';

/**
 * Closes the screen a while after its work is done. It never closes another one in its place:
 * while something lies above it, it waits, and a user who has left already is left alone.
 */
export const useLeave = (delayMs = 0, onLeft?: Action) => {
  const [isDone, setIsDone] = useState(false);
  useFocusEffect(
    useCallback(() => {
      if (!isDone) return;
      const timer = setTimeout(() => {
        rootNavigation.goBack();
        if (onLeft) appStore().dispatch(onLeft);
      }, delayMs);
      return () => clearTimeout(timer);
    }, [isDone, delayMs, onLeft]),
  );
  return useCallback(() => setIsDone(true), []);
};
