import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SlidingViewProps {
  /** How far up it slides when it makes room. */
  readonly by: number;
  readonly isAway: boolean;
  /** Out of sight once it is away, so nothing in it can be reached. */
  readonly isGoneWhenAway?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

export const SLIDE_MS = 200;
