import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Colors } from '../Themes/Colors';
import { AppGradient } from './AppGradient';

/** Dark enough everywhere for white text. */
const COLORS = [Colors.accentBlue, Colors.darkSlateBlue] as const;

interface Props {
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/** The ground of the bars at the top of screens. */
export const BarGround = (props: Props) => <AppGradient colors={COLORS} {...props} />;
