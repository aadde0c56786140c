import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface KeptViewProps {
  readonly isShown: boolean;
  readonly children: ReactNode;
}

/**
 * Fills its parent. While it isn't shown it keeps its size, and so the place to which its content
 * was scrolled, but is neither drawn nor touched nor read out.
 */
export const KeptView = ({ isShown, children }: KeptViewProps) => (
  <View
    accessibilityElementsHidden={!isShown}
    importantForAccessibility={isShown ? 'auto' : 'no-hide-descendants'}
    pointerEvents={isShown ? 'auto' : 'none'}
    style={isShown ? StyleSheet.absoluteFill : styles.hidden}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({
  hidden: { position: 'absolute', inset: 0, zIndex: -1, opacity: 0 },
});
