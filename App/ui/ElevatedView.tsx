import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Colors } from '../Themes/Colors';

interface Props extends ComponentProps<typeof View> {
  readonly elevation?: number;
}

/** Android knows elevations; the rest is the same shadow for iOS and browsers. */
const raised = (elevation: number) => ({
  elevation,
  backgroundColor: Colors.white,
  shadowColor: 'black',
  shadowOpacity: elevation && 0.18 + 0.0015 * elevation,
  shadowRadius: 0.54 * elevation,
  shadowOffset: { width: 0, height: 0.6 * elevation },
});

/** A container that floats above the page. */
export const ElevatedView = ({ elevation = 0, style, ...props }: Props) => (
  <View style={[raised(elevation), style]} {...props} />
);
