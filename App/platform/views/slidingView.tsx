/*
 * Moves its children up by `by` and back with an animated translation, which goes on from wherever
 * it stands when the props change. With `isGoneWhenAway` they lose touches and screen readers as
 * soon as they are sent away, not when the slide ends.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { isMotionReduced } from '../device/motion';
import { SLIDE_MS, type SlidingViewProps } from './sliding';

/** Slides up to make room. Nothing around it is laid out anew. */
export const SlidingView = ({
  by,
  isAway,
  isGoneWhenAway = false,
  style,
  children,
}: SlidingViewProps) => {
  // Starts in its final place, so that a view mounted away does not slide on arrival.
  const [place] = useState(() => new Animated.Value(isAway ? -by : 0));
  useEffect(() => {
    Animated.timing(place, {
      toValue: isAway ? -by : 0,
      duration: isMotionReduced() ? 0 : SLIDE_MS,
      useNativeDriver: true,
    }).start();
  }, [by, isAway, place]);
  const isGone = isAway && isGoneWhenAway;
  return (
    <Animated.View
      accessibilityElementsHidden={isGone}
      importantForAccessibility={isGone ? 'no-hide-descendants' : 'auto'}
      pointerEvents={isGone ? 'none' : 'box-none'}
      style={[style, { transform: [{ translateY: place }] }]}
    >
      {children}
    </Animated.View>
  );
};
