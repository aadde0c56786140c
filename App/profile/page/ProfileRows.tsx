/*
 * Lays out label and value pairs as rows, with an optional badge under the value. Each value
 * passes through emailText before it is shown, whatever its label. The label serves as the React
 * key, so one list must not hold the same label twice.
 */
import { StyleSheet, View } from 'react-native';
import { emailText } from '../../platform/views/emailText';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';
import type { ProfileRow } from './overviewRows';

const Badge = ({ text }: { readonly text: string }) => (
  <View style={styles.badge}>
    <Text style={styles.badgeText}>{text}</Text>
  </View>
);

/** "Establishment" keeps to one line. */
const MOST_LABEL_GROWTH = 1.1;

/** Labels at the left, their values at the right. */
export const ProfileRows = ({ rows }: { readonly rows: readonly ProfileRow[] }) => (
  <View style={styles.rows}>
    {rows.map(({ label, value, badge }) => (
      <View key={label} style={styles.row}>
        <Text maxFontSizeMultiplier={MOST_LABEL_GROWTH} style={styles.label}>
          {label}
        </Text>
        <View style={styles.side}>
          <Text style={styles.value}>{emailText(value)}</Text>
          {badge ? <Badge text={badge} /> : null}
        </View>
      </View>
    ))}
  </View>
);

/**
 * Label and side split what the gap leaves in the ratio 4 to 7: a row 340 wide has 330 left, so
 * 120 and 210. With minWidth 0 a long value can't push the side beyond its share.
 */
const styles = StyleSheet.create({
  rows: { gap: 10 },
  row: { flexDirection: 'row', gap: 10 },
  label: { ...Fonts.make({ size: 13 }), flex: 4, lineHeight: 20, color: Colors.subText },
  side: { flex: 7, minWidth: 0, alignItems: 'flex-start', gap: 4 },
  value: {
    ...Fonts.make({ weight: 'Medium', size: 14 }),
    // A browser would let a long word run out of the card.
    maxWidth: '100%',
    lineHeight: 20,
    color: Colors.textBlack,
  },
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: 'rgba(34, 197, 94, 0.12)',
  },
  badgeText: { ...Fonts.make({ weight: 'Medium', size: 12 }), lineHeight: 16, color: '#166534' },
});
