import type { ReactNode, Ref } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { FormScroll } from './form/FormScroll';

interface Props {
  readonly children: ReactNode;
  readonly floatingHeader?: ReactNode;
  readonly floatingFoooter?: ReactNode;
  readonly floatingHeaderHeight?: number;
  readonly floatingFooterHeight?: number;
  /** The part that scrolls. */
  readonly ref?: Ref<ScrollView>;
}

/** A fixed header and footer, and between them what scrolls. */
export const ScreenView = ({
  children,
  floatingHeader,
  floatingFoooter,
  floatingHeaderHeight = 60,
  floatingFooterHeight = 55,
  ref,
}: Props) => (
  <View style={styles.screen}>
    {floatingHeader && <View style={{ minHeight: floatingHeaderHeight }}>{floatingHeader}</View>}
    <FormScroll ref={ref} style={styles.screen}>
      {children}
    </FormScroll>
    {floatingFoooter && <View style={{ minHeight: floatingFooterHeight }}>{floatingFoooter}</View>}
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
