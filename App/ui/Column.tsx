import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scrollFromSides } from '../platform/input/scrollFromSides';
import { type ColumnName, columns } from '../Themes/columns';

interface Props {
  readonly width: ColumnName;
  readonly children: ReactNode;
}

/** Keeps the body of a screen readable in a wide window. */
export const Column = ({ width, children }: Props) => (
  <View ref={scrollFromSides} style={styles.fill}>
    <View style={[styles.fill, columns[width]]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
