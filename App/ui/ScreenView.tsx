import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isIos } from '../platform/device/deviceInfo';
import { Colors } from '../Themes/Colors';

interface Props {
  readonly children: ReactNode;
  readonly floatingHeader?: ReactNode;
  readonly floatingFoooter?: ReactNode;
  readonly floatingHeaderHeight?: number;
  readonly floatingFooterHeight?: number;
  /** A panel over the whole screen, whose footer must clear the edge of an iPhone. */
  readonly isModal?: boolean;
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
  isModal = false,
  ref,
}: Props) => (
  <View style={styles.screen}>
    {floatingHeader && <View style={{ minHeight: floatingHeaderHeight }}>{floatingHeader}</View>}
    <ScrollView keyboardShouldPersistTaps="handled" ref={ref} style={styles.screen}>
      {children}
    </ScrollView>
    {floatingFoooter && <View style={{ minHeight: floatingFooterHeight }}>{floatingFoooter}</View>}
    {isModal && isIos() && <View style={styles.strip} />}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  strip: { height: 25, backgroundColor: Colors.white },
});
