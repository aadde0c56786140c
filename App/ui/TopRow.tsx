import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { columns } from '../Themes/columns';
import { BarGround } from './BarGround';

/** Below the system's own bar. */
export const TOP_ROW_HEIGHT = 50;

/** The controls at the top of the home screen. */
export const TopRow = ({ children }: { readonly children: ReactNode }) => (
  <BarGround style={styles.bar}>
    <View role="banner" style={[columns.cards, styles.row]}>
      {children}
    </View>
  </BarGround>
);

const styles = StyleSheet.create({
  bar: { height: TOP_ROW_HEIGHT },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: TOP_ROW_HEIGHT,
    paddingHorizontal: 14,
  },
});
