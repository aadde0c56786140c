import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { hasAnimationThread, isMotionReduced } from '../platform/device/motion';
import type { LayerSteps } from '../platform/layers/modalLayer';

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
  /** For the layer that is moved. */
  readonly steps: LayerSteps;
}

/** It waits for its turn, is up, has moved out of sight and is taken down, or isn't there. */
type Stage = 'waiting' | 'up' | 'away' | 'gone';

/** Moves a layer in and out, and keeps it mounted until it has left the screen. */
export const useAppearance = (
  isVisible: boolean,
  { inMs, outMs, onShown, onHidden }: Options,
): Appearance => {
  const [progress] = useState(() => new Animated.Value(0));
  const [stage, setStage] = useState<Stage>('gone');
  const [isAtRest, setIsAtRest] = useState(false);
  const wasMounted = useRef(false);
  if (isVisible && stage === 'gone') setStage('waiting');
  if (!isVisible && stage === 'waiting') setStage('gone');

  const arrive = useEffectEvent(() => {
    setIsAtRest(isVisible);
    if (isVisible) onShown();
    else setStage('away');
  });
  const leave = useEffectEvent(onHidden);

  useEffect(() => {
    if (stage === 'gone') {
      // What the owner does next must not meet the leaving layer.
      if (wasMounted.current) leave();
      wasMounted.current = false;
      return;
    }
    wasMounted.current = true;
    if (stage !== 'up') return;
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
  }, [stage, isVisible, inMs, outMs, progress]);

  return {
    progress,
    isMounted: stage !== 'gone',
    isMoving: !isVisible || !isAtRest,
    steps: {
      isLeaving: !isVisible,
      isAway: stage === 'away',
      onUp: () => setStage('up'),
      onGone: () => setStage('gone'),
      onCovered: () => setStage('waiting'),
    },
  };
};
