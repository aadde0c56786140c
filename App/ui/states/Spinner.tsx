/*
 * Draws the platform's activity indicator in the accent colour, or nothing at all when it is not
 * visible.
 */
import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native';
import { isIos } from '../../platform/device/deviceInfo';
import { Colors } from '../../Themes/Colors';

interface Props extends ComponentProps<typeof ActivityIndicator> {
  readonly isVisible?: boolean;
}

/** What iOS calls "small"; it draws no other size. */
const IOS_SIZE = 20;

export const Spinner = ({ isVisible = true, size = 35, style, ...props }: Props) => {
  // On iOS a size in numbers becomes a scale of the small spinner: the default 35 gives 35 / 20 =
  // 1.75. Elsewhere, and for named sizes, the size goes through as it is.
  const isScaled = isIos() && typeof size === 'number';
  return isVisible ? (
    <ActivityIndicator
      // Phones don't know `aria-label` here.
      accessibilityLabel="Loading"
      color={Colors.accentBlue}
      size={isScaled ? 'small' : size}
      style={[isScaled && { transform: [{ scale: size / IOS_SIZE }] }, style]}
      {...props}
    />
  ) : null;
};
