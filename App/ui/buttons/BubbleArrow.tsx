import { type ColorValue, StyleSheet, View } from 'react-native';

interface Props {
  /** Where it points, from the left edge of its bubble. */
  readonly x: number;
  /** The side of the bubble that it stands on. */
  readonly side: 'top' | 'bottom';
  readonly color: ColorValue;
}

/** How far it stands out of its bubble. */
export const ARROW_HEIGHT = 7;

const SIZE = ARROW_HEIGHT * Math.SQRT2;

/** The tip of a bubble: the corner of a square that lies half under it. */
export const BubbleArrow = ({ x, side, color }: Props) => (
  <View style={[styles.arrow, { left: x - SIZE / 2, [side]: -SIZE / 2, backgroundColor: color }]} />
);

const styles = StyleSheet.create({
  arrow: { position: 'absolute', width: SIZE, height: SIZE, transform: [{ rotate: '45deg' }] },
});
