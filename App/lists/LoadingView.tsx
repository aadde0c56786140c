import { StyleSheet, View } from 'react-native';
import { RowStyles } from './rows/RowStyles';

const LINES = ['70%', '55%', '40%', '90%', '80%'] as const;

const Card = () => (
  <View style={[RowStyles.row, RowStyles.rowExtra, styles.card]}>
    {LINES.map((width, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change
      <View key={place} style={[styles.line, { width }]} />
    ))}
  </View>
);

/** The first rows are on their way. */
export const LoadingView = () => (
  <View accessibilityLabel="Loading" aria-busy role="progressbar" style={styles.view}>
    <Card />
    <Card />
    <Card />
    <Card />
  </View>
);

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  card: { gap: 14, padding: 14, paddingBottom: 24 },
  line: { height: 14, borderRadius: 7, backgroundColor: '#eef2f7' },
});
