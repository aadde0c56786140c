/*
 * Moves its children left and right for a moment when the count of refusals changes. One animated
 * value runs from 0 to 1 and is mapped to offsets that begin and end at 0, so a finished shake
 * leaves them in place.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { hasAnimationThread, isMotionReduced } from '../platform/device/motion';

const SHAKE_MS = 300;

interface Props {
  /** Each further one shakes the children once. */
  readonly refusals: number;
  readonly children: ReactNode;
}

/** Shakes its children when they refuse to do what was asked. */
export const Shake = ({ refusals, children }: Props) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // A count of 0 means no refusal yet; mounting with a higher one shakes at once.
    if (refusals === 0 || isMotionReduced()) return;
    progress.setValue(0);
    const shake = Animated.timing(progress, {
      toValue: 1,
      duration: SHAKE_MS,
      useNativeDriver: hasAnimationThread,
    });
    shake.start();
    // A refusal during a shake stops the running one before the next starts from 0.
    return () => shake.stop();
  }, [refusals, progress]);
  const translateX = progress.interpolate({
    inputRange: [0, 0.2, 0.4, 0.6, 0.8, 1],
    outputRange: [0, -8, 8, -8, 8, 0],
  });
  return <Animated.View style={{ transform: [{ translateX }] }}>{children}</Animated.View>;
};
