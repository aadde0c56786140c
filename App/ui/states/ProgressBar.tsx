import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { hasAnimationThread, isMotionReduced } from '../../platform/device/motion';
import { Colors } from '../../Themes/Colors';

interface Props {
  /** What goes on, for screen readers. */
  readonly label: string;
  /** How far it has come, from 0 to 1; without it the bar only shows that something goes on. */
  readonly fraction?: number;
}

const ROUND_MS = 1400;
/** How much of the bar runs. */
const RUNNER = 0.4;

/** A part of the bar that runs along it, or stands in its middle for who wants less motion. */
const Runner = ({ barWidth }: { readonly barWidth: number }) => {
  const [place] = useState(() => new Animated.Value(0.5));
  useEffect(() => {
    if (isMotionReduced()) return;
    place.setValue(0);
    const round = Animated.loop(
      Animated.timing(place, {
        toValue: 1,
        duration: ROUND_MS,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: hasAnimationThread,
      }),
    );
    round.start();
    return () => round.stop();
  }, [place]);
  // In points: the phones' own animations know no percentages.
  const width = RUNNER * barWidth;
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [-width, barWidth] });
  return <Animated.View style={[styles.part, { width, transform: [{ translateX }] }]} />;
};

export const ProgressBar = ({ label, fraction }: Props) => {
  const [barWidth, setBarWidth] = useState(0);
  const percent = fraction === undefined ? undefined : Math.round(100 * fraction);
  return (
    <View
      accessible
      aria-label={label}
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={percent}
      onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
      role="progressbar"
      style={styles.bar}
    >
      {percent === undefined ? (
        <Runner barWidth={barWidth} />
      ) : (
        <View style={[styles.part, { width: `${percent}%` }]} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    height: 4,
    overflow: 'hidden',
    borderRadius: 2,
    backgroundColor: Colors.accentBlueAlpha01,
  },
  part: { height: '100%', borderRadius: 2, backgroundColor: Colors.accentBlue },
});
