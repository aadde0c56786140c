import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useIsTyping } from '../platform/input/keyboard';
import { useIsScreenCovered } from '../platform/layers/layers';
import { IsFootClear } from './footInset';

/**
 * A screen that ends where the keyboard begins. Neither iOS nor Android, where the app is drawn from
 * edge to edge, makes a window smaller for the keyboard.
 */
export const KeyboardRoom = ({ children }: { readonly children: ReactNode }) => {
  const isCovered = useIsScreenCovered();
  // What is typed elsewhere moves nothing here.
  const isInUse = useIsFocused() && !isCovered;
  const isTyping = useIsTyping();
  return (
    <KeyboardAvoidingView behavior="padding" enabled={isInUse} style={styles.screen}>
      <IsFootClear value={isInUse && isTyping}>{children}</IsFootClear>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
