import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScroll } from './form/scroll/FormScroll';
import { Loading } from './states/Loading';

interface Props {
  /** Nothing between the header and the end of the screen can be used yet. */
  readonly isWaiting?: boolean;
  readonly children: ReactNode;
  readonly floatingHeader?: ReactNode;
  readonly floatingFoooter?: ReactNode;
  readonly floatingHeaderHeight?: number;
  readonly floatingFooterHeight?: number;
}

/** A fixed header and footer, and between them what scrolls. */
export const ScreenView = ({
  isWaiting = false,
  children,
  floatingHeader,
  floatingFoooter,
  floatingHeaderHeight = 60,
  floatingFooterHeight = 55,
}: Props) => (
  <View style={styles.screen}>
    {floatingHeader && <View style={{ minHeight: floatingHeaderHeight }}>{floatingHeader}</View>}
    {isWaiting ? (
      <Loading />
    ) : (
      <>
        <FormScroll isWholePage style={styles.screen}>
          {children}
        </FormScroll>
        {floatingFoooter && (
          <View style={{ minHeight: floatingFooterHeight }}>{floatingFoooter}</View>
        )}
      </>
    )}
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
