/*
 * Draws a percentage as an arc over a full ring, with the figure or the given children in the
 * middle. Two SVG circles share centre and radius, and the upper one is dashed so that just the
 * part reached is stroked. A transform on the view around them sets where the arc begins and which
 * way it runs; the middle lies outside that view and stays upright.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../text/Text';

interface Props {
  /** What has come this far, for screen readers. */
  readonly label?: string;
  /** From 0 to 100. */
  readonly percent?: number;
  readonly radius?: number;
  readonly progressRingWidth?: number;
  readonly bgRingWidth?: number;
  readonly ringColor?: string;
  readonly ringBgColor?: string;
  readonly clockwise?: boolean;
  /** Where the arc begins, clockwise from the top. */
  readonly startDegrees?: number;
  readonly textFontSize?: number;
  readonly textFontColor?: string;
  /** Stands in the middle, in place of the percentage. */
  readonly children?: ReactNode;
}

export const CircularProgress = ({
  label = 'Progress',
  percent = 0,
  radius = 100,
  progressRingWidth = 6,
  bgRingWidth = 12,
  ringColor = '#e7e7e7',
  ringBgColor = 'grey',
  clockwise = true,
  startDegrees = 0,
  textFontSize = 40,
  textFontColor = 'black',
  children,
}: Props) => {
  const size = 2 * radius;
  // A stroke spreads half its width to either side of its circle, so half of the wider ring comes
  // off to keep both inside the square. The defaults give 100 - 12 / 2 = 94.
  const middle = radius - Math.max(progressRingWidth, bgRingWidth) / 2;
  // The circumference, about 590.6 for a radius of 94. At 25 percent the dash is about 147.7 long,
  // and the gap of a whole circumference keeps a second dash from showing.
  const length = 2 * Math.PI * middle;
  const ring = { cx: radius, cy: radius, r: middle, fill: 'none' };
  // An SVG circle starts at the right, so 90 degrees come off to begin at the top. The flip stands
  // last and so applies first, in the circle's own axes: it leaves the starting point alone and
  // just reverses the direction.
  const turn = [{ rotate: `${startDegrees - 90}deg` }, { scaleY: clockwise ? 1 : -1 }];
  return (
    <View
      accessible
      aria-label={label}
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={percent}
      role="progressbar"
      style={[styles.ring, { width: size, height: size }]}
    >
      <View style={[StyleSheet.absoluteFill, { transform: turn }]}>
        <Svg height={size} width={size}>
          <Circle {...ring} stroke={ringBgColor} strokeWidth={bgRingWidth} />
          <Circle
            {...ring}
            stroke={ringColor}
            strokeDasharray={[(length * percent) / 100, length]}
            strokeWidth={progressRingWidth}
          />
        </Svg>
      </View>
      {children ?? (
        <Text
          allowFontScaling={false}
          style={[styles.text, { fontSize: textFontSize, color: textFontColor }]}
        >
          {percent}%
        </Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  text: Fonts.make({ weight: 'Bold' }),
});
