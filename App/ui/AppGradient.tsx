import { LinearGradient } from 'expo-linear-gradient';
import { memo, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Colors } from '../Themes/Colors';
import { AppGradientStyles } from '../Themes/sharedStyles/AppGradientStyles';

interface Props {
  /** The right-hand colour, then the left-hand one. */
  readonly colors?: readonly [right: string, left: string];
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

const APP_COLORS = [Colors.new_blue, Colors.lightGreen] as const;
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

/** The app's gradient from left to right, behind its children. */
export const AppGradient = memo(
  ({ colors = APP_COLORS, style = AppGradientStyles.flexOne, children }: Props) => (
    <LinearGradient colors={colors} end={LEFT} start={RIGHT} style={style}>
      {children}
    </LinearGradient>
  ),
);
