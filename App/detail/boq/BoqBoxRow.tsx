import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getAmountString } from '../../search/filters/amountTexts';
import type { BoqItem } from '../../search/records/recordParts';
import type { TenderMode } from '../../search/tenderModes';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/Text';
import { FoldedText } from '../frame/FoldedText';
import { UpdateDot } from '../frame/UpdateDot';

const FOLDED_LENGTH = 90;

interface Props {
  readonly item: BoqItem;
  readonly tenderMode: TenderMode;
  readonly currency?: string;
}

const told = (value?: number | string): string =>
  value === undefined || value === '' ? '-' : String(value);

/** A line of the bill of quantities. */
export const BoqBoxRow = memo(({ item, tenderMode, currency }: Props) => {
  const { itemDescription, quantity, units = '', rate, amount, updated } = item;
  const columns = [
    ['Quantity', `${told(quantity)} ${units}`],
    ['Rate', told(rate)],
    ['Amount', getAmountString(amount, tenderMode, currency, false, '-')],
  ] as const;
  return (
    <View role="listitem" style={styles.line}>
      {updated && (
        <View style={styles.dot}>
          <UpdateDot />
        </View>
      )}
      {itemDescription ? <FoldedText length={FOLDED_LENGTH} text={itemDescription} /> : null}
      <View style={styles.columns}>
        {columns.map(([title, value]) => (
          <View key={title} style={styles.column}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  line: {
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.colorBorder,
  },
  dot: { position: 'absolute', top: 8, left: -10 },
  columns: { flexDirection: 'row', gap: 8 },
  column: { flex: 1, gap: 2 },
  title: { ...Fonts.make({ size: 12 }), lineHeight: 17, color: Colors.subText },
  value: {
    ...Fonts.make({ weight: 'SemiBold', size: 13 }),
    lineHeight: 19,
    color: Colors.darkSlateBlue,
  },
});
