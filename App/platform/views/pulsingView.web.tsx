import { View } from 'react-native';
import { isMotionReduced } from '../device/motion';
import { PULSE, type PulsingViewProps } from './pulsing';

const at = (scale: number) => ({ transform: [{ scale }] });

// The browser moves it beside the script, however busy that is.
const pulse = {
  transformOrigin: 'center',
  animationKeyframes: [{ '0%': at(1), '50%': at(PULSE.scale), '100%': at(1) }],
  animationDuration: `${PULSE.ms}ms`,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-out',
};

export const PulsingView = ({ isPulsing, style, children }: PulsingViewProps) => (
  <View style={[style, isPulsing && !isMotionReduced() && pulse]}>{children}</View>
);
