import { useCallback, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useStore } from 'react-redux';
import MiscActions from '../core/MiscSlice';
import type { AppState } from '../core/store/AppState';
import { isMovedByKeys } from '../platform/input/keepFocus';

/** How long the list rests before the bar at the foot of the screen comes back. */
const AT_REST_MS = 500;

/**
 * Puts the home screen's bars away while the list is scrolled. Those at the top come back with the
 * top of the list, the one at the foot as soon as the list rests.
 */
export const useBarsWhileScrolling = (topInset: number, isOnScreen: () => boolean) => {
  const { dispatch, getState } = useStore<AppState>();
  // It outlives the list: a search that finds nothing leaves nothing to scroll.
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  return useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      // A list that has left the screen may still glide.
      if (!isOnScreen()) return;
      // Until then the space that the bars leave would be seen empty.
      const isAtTop = nativeEvent.contentOffset.y <= topInset;
      const { headerVisibility, actionBarVisibility } = getState().misc;
      if (headerVisibility !== isAtTop) dispatch(MiscActions.setHeaderVisibility(isAtTop));
      if (isMovedByKeys()) return;
      if (actionBarVisibility) dispatch(MiscActions.setActionBarVisibility(false));
      clearTimeout(resting.current);
      resting.current = setTimeout(
        () => dispatch(MiscActions.setActionBarVisibility(true)),
        AT_REST_MS,
      );
    },
    [dispatch, getState, isOnScreen, topInset],
  );
};
