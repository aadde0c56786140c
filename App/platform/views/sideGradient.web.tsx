import { View, type ViewStyle } from 'react-native';
import type { SideGradientProps } from './sideGradient';

/** A browser draws it without being told how large it is, so nothing is measured first. */
export const SideGradient = ({ colors: [right, left], style, children }: SideGradientProps) => {
  const gradient: ViewStyle & { readonly backgroundImage: string } = {
    backgroundImage: `linear-gradient(to left, ${right}, ${left})`,
  };
  return <View style={[style, gradient]}>{children}</View>;
};
