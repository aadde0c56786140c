/*
 * Renders one line of the bill as an optional update mark, a folded description and three columns.
 * It is memoized, so a row is drawn again only when its item object, mode or currency changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { getAmountString } from '../../tenders/filters/amounts/amountTexts';
import type { BoqItem } from '../../tenders/records/recordParts';
import type { TenderMode } from '../../tenders/tenderModes';
import { FactColumns } from '../frame/FactColumns';
import { FoldedText } from '../frame/FoldedText';
import { UpdateDot } from '../frame/UpdateDot';

const FOLDED_LENGTH = 90;

interface Props {
  readonly item: BoqItem;
  readonly tenderMode: TenderMode;
  readonly currency?: string;
}

/**
 * Compares with undefined and the empty string instead of testing for truth, because 0 is a real
 * value: a quantity of 0 reads '0', a missing one '-'.
 */
const told = (value?: number | string): string =>
  value === undefined || value === '' ? '-' : String(value);

/** A line of the bill of quantities. */
export const BoqBoxRow = memo(({ item, tenderMode, currency }: Props) => {
  const { itemDescription, quantity, units = '', rate, amount, updated } = item;
  // The unit follows even a missing quantity, so units of 'kg' alone read '- kg'.
  const columns = [
    { title: 'Quantity', value: `${told(quantity)} ${units}` },
    { title: 'Rate', value: told(rate) },
    { title: 'Amount', value: getAmountString(amount, tenderMode, currency, false, '-') },
  ];
  // The description is chosen with a ternary because && would pass an empty string on to the View,
  // and React Native accepts text only inside a Text.
  return (
    <View role="listitem" style={styles.line}>
      {updated && (
        <View style={styles.dot}>
          <UpdateDot />
        </View>
      )}
      {itemDescription ? <FoldedText length={FOLDED_LENGTH} text={itemDescription} /> : null}
      <FactColumns columns={columns} />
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
});
