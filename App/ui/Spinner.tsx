/*
 * Draws an ActivityIndicator in the accent blue, unless the caller passes another color.
 */
import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native';
import { Colors } from '../Themes/Colors';

export const Spinner = (props: ComponentProps<typeof ActivityIndicator>) => (
  <ActivityIndicator color={Colors.accentBlue} {...props} />
);
