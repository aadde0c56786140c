import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AppGradient } from './AppGradient';

/** The app's own colours, dark enough everywhere for white text. */
const COLORS = ['#2b5fd9', '#0a7f6b'] as const;

interface Props {
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/** The ground of the bars at the top of screens. */
export const BarGround = (props: Props) => <AppGradient colors={COLORS} {...props} />;
