/*
 * Scales its children up and back in a loop for as long as it is asked to and motion is not
 * reduced. The effect starts the loop, and its cleanup ends it when `isPulsing` changes or the
 * view goes.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { isMotionReduced } from '../device/motion';
import { PULSE, type PulsingViewProps } from './pulsing';

/**
 * Each half takes 750 ms, so that two of them fill the 1500 of one pulse.
 */
const half = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: PULSE.ms / 2,
    easing: Easing.out(Easing.quad),
    useNativeDriver: true,
  });

/** Grows and shrinks without end to draw attention. */
export const PulsingView = ({ isPulsing, style, children }: PulsingViewProps) => {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isPulsing || isMotionReduced()) return;
    const pulse = Animated.loop(Animated.sequence([half(scale, PULSE.scale), half(scale, 1)]));
    pulse.start();
    return () => {
      pulse.stop();
      // Stopping leaves the scale wherever it was, perhaps at 1.1, so it is put back to rest.
      scale.setValue(1);
    };
  }, [isPulsing, scale]);
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
};
