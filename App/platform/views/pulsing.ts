/*
 * Props and timing that the native and the browser pulsing view share.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PulsingViewProps {
  readonly isPulsing: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

export const PULSE = { ms: 1500, scale: 1.2 };
