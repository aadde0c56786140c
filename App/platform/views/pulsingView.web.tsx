import { StyleSheet, View } from 'react-native';
import { isMotionReduced } from '../device/motion';
import { PULSE, type PulsingViewProps } from './pulsing';

const at = (scale: number) => ({ transform: [{ scale }] });

const animation = {
  transformOrigin: 'center',
  animationKeyframes: [{ '0%': at(1), '50%': at(PULSE.scale), '100%': at(1) }],
  animationDuration: `${PULSE.ms}ms`,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-out',
};

// The browser moves it beside the script, however busy that is. Keyframes need a style sheet: among
// the styles of a view they are left out.
const { pulse } = StyleSheet.create({ pulse: animation });

export const PulsingView = ({ isPulsing, style, children }: PulsingViewProps) => (
  <View style={[style, isPulsing && !isMotionReduced() && pulse]}>{children}</View>
);
