import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';

interface Props {
  readonly columns: readonly { readonly title: string; readonly value?: string }[];
}

/** A few short values side by side, as they stand below each other in the rows of a table. */
export const FactColumns = ({ columns }: Props) => (
  <View style={styles.columns}>
    {columns.map(({ title, value }) => (
      <View key={title} style={styles.column}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.value}>{value || '-'}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 8 },
  column: { flex: 1, gap: 2 },
  title: { ...Fonts.make({ size: 12 }), lineHeight: 17, color: Colors.subText },
  value: {
    ...Fonts.make({ weight: 'SemiBold', size: 13 }),
    lineHeight: 19,
    color: Colors.darkSlateBlue,
  },
});
