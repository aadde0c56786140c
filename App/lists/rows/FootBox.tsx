/*
 * Sets its children in a row under a thin line, and clips their coloured grounds to the card's
 * rounded lower corners.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The buttons across the foot of a card. */
export const FootBox = ({ children }: { readonly children: ReactNode }) => (
  <View style={styles.foot}>{children}</View>
);

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderTopWidth: 1,
    borderTopColor: '#f1f5f9',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
  },
});
