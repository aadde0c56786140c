/*
 * Draws four grey placeholder cards while a list has nothing to show yet, announced to screen
 * readers as one busy progress bar.
 */
import { StyleSheet, View } from 'react-native';
import { columns } from '../Themes/columns';
import { inColumn, useCardColumns } from './cardColumns';
import { RowStyles } from './rows/RowStyles';

/**
 * Widths of the grey bars, from top to bottom, as shares of the card's inner width.
 */
const LINES = ['70%', '55%', '40%', '90%', '80%'] as const;

const Card = ({ columnCount }: { readonly columnCount: number }) =>
  inColumn(
    <View style={[RowStyles.row, RowStyles.rowExtra, styles.card]}>
      {LINES.map((width, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change
        <View key={place} style={[styles.line, { width }]} />
      ))}
    </View>,
    columnCount,
  );

/** The first rows are on their way. */
export const LoadingView = () => {
  // Placeholders go through the same `inColumn` as the real rows, so both follow one column
  // layout.
  const columnCount = useCardColumns();
  return (
    <View
      accessibilityLabel="Loading"
      aria-busy
      role="progressbar"
      style={[columns.cards, styles.view, columnCount > 1 && styles.lines]}
    >
      <Card columnCount={columnCount} />
      <Card columnCount={columnCount} />
      <Card columnCount={columnCount} />
      <Card columnCount={columnCount} />
    </View>
  );
};

/**
 * The bars of a card take 5 × 14 and the gaps between them 4 × 14, so 126 in height before
 * padding. Cards that don't fit the screen are cut off, not scrolled.
 */
const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  lines: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start' },
  card: { gap: 14, padding: 14, paddingBottom: 24 },
  line: { height: 14, borderRadius: 7, backgroundColor: '#eef2f7' },
});
