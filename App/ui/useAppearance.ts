import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { hasAnimationThread, isMotionReduced } from '../platform/device/motion';

interface Options {
  readonly inMs: number;
  readonly outMs: number;
  readonly onShown: () => void;
  readonly onHidden: () => void;
}

interface Appearance {
  /** From 0, out of sight, to 1. */
  readonly progress: Animated.Value;
  readonly isMounted: boolean;
  readonly isMoving: boolean;
}

/** Keeps something mounted until it has left the screen. */
export const useAppearance = (
  isVisible: boolean,
  { inMs, outMs, onShown, onHidden }: Options,
): Appearance => {
  const [progress] = useState(() => new Animated.Value(0));
  const [isMounted, setIsMounted] = useState(isVisible);
  const [isAtRest, setIsAtRest] = useState(false);
  const wasMounted = useRef(false);
  if (isVisible && !isMounted) setIsMounted(true);

  const arrive = useEffectEvent(() => {
    setIsAtRest(isVisible);
    if (isVisible) onShown();
    else setIsMounted(false);
  });
  const leave = useEffectEvent(onHidden);

  useEffect(() => {
    if (!isMounted) {
      // What the owner does next must not meet the leaving layer.
      if (wasMounted.current) leave();
      wasMounted.current = false;
      return;
    }
    wasMounted.current = true;
    const animation = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: isMotionReduced() ? 0 : isVisible ? inMs : outMs,
      easing: isVisible ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic),
      useNativeDriver: hasAnimationThread,
    });
    animation.start(({ finished }) => {
      if (finished) arrive();
    });
    return () => animation.stop();
  }, [isMounted, isVisible, inMs, outMs, progress]);

  return { progress, isMounted, isMoving: !isVisible || !isAtRest };
};
