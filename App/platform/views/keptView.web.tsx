/*
 * Fills its parent and hides through visibility, which keeps the layout but takes the content out
 * of focus and touch.
 */
import { StyleSheet, View } from 'react-native';
import type { KeptViewProps } from './keptView';

const hidden = { ...StyleSheet.flatten(StyleSheet.absoluteFill), visibility: 'hidden' };

export const KeptView = ({ isShown, children }: KeptViewProps) => (
  <View style={isShown ? StyleSheet.absoluteFill : hidden}>{children}</View>
);
