import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SideGradientProps {
  /** The right-hand colour, then the left-hand one. */
  readonly colors: readonly [right: string, left: string];
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

/** A gradient from one side to the other, behind its children. */
export const SideGradient = (props: SideGradientProps) => (
  <LinearGradient end={LEFT} start={RIGHT} {...props} />
);
