/*
 * Stands in for what a caller leaves out of a side gradient: the app's pair of colours and a
 * shared style.
 */
import { memo } from 'react';
import { SideGradient, type SideGradientProps } from '../platform/views/sideGradient';
import { Colors } from '../Themes/Colors';
import { AppGradientStyles } from '../Themes/sharedStyles/AppGradientStyles';

/**
 * Kept outside the component, so that renders share one array.
 */
const APP_COLORS = [Colors.new_blue, Colors.lightGreen] as const;

/** The app's gradient from left to right, behind its children. */
export const AppGradient = memo(
  ({
    colors = APP_COLORS,
    style = AppGradientStyles.flexOne,
    children,
  }: Partial<SideGradientProps>) => (
    <SideGradient colors={colors} style={style}>
      {children}
    </SideGradient>
  ),
);
