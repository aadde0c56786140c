/*
 * Draws one tender record as a card: title, authority and place on top, then the amount on the
 * left and the date with its note on the right. The wording of the record comes from
 * `tenderRowTexts`, so this component only chooses which pieces appear and how they look. A
 * missing authority, place or date note draws nothing, while a missing amount is replaced by a
 * fixed phrase in the plainer style.
 */
import Clock from 'lucide-react-native/icons/clock';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ListRecord } from '../search/records';
import type { TenderMode } from '../search/tenderModes';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { Text } from '../ui/Text';
import { tenderRowTexts } from './tenderRowTexts';

interface Props {
  readonly record: ListRecord;
  readonly tenderMode: TenderMode;
  /**
   * A number and not a Date object: `memo` compares props by identity, so an equal number on the
   * next render lets the row be skipped.
   */
  readonly today: number;
}

/**
 * The row is `accessible` as a whole, so a screen reader takes its texts as one item. The clock
 * sits inside the date note, so `isClosingSoon` shows nothing unless there is a `dateNote`.
 */
export const TenderRow = memo(({ record, tenderMode, today }: Props) => {
  const texts = tenderRowTexts(record, tenderMode, today);
  return (
    <View accessible role="listitem" style={styles.row}>
      <Text numberOfLines={3} style={styles.title}>
        {texts.title}
      </Text>
      {texts.authority ? (
        <Text numberOfLines={1} style={styles.detail}>
          {texts.authority}
        </Text>
      ) : null}
      {texts.place ? (
        <Text numberOfLines={1} style={styles.detail}>
          {texts.place}
        </Text>
      ) : null}
      <View style={styles.facts}>
        <Text style={texts.amount ? styles.amount : styles.detail}>
          {texts.amount || 'Refer document'}
        </Text>
        <View style={styles.dates}>
          {texts.dateNote ? (
            <View style={styles.dateNote}>
              {texts.isClosingSoon && <Clock aria-hidden color={Colors.bloodOrange} size={14} />}
              <Text style={styles.dateNoteText}>{texts.dateNote}</Text>
            </View>
          ) : null}
          <Text style={styles.detail}>{texts.date}</Text>
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    marginHorizontal: 12,
    marginTop: 12,
    padding: 14,
    borderRadius: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.colorBorder,
    backgroundColor: Colors.white,
  },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 15 }),
    lineHeight: 21,
    marginBottom: Metrics.smallMargin,
    color: Colors.darkSlateBlue,
  },
  detail: { ...Fonts.make({ size: 13 }), lineHeight: 19, color: Colors.subText },
  facts: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: Metrics.baseMargin,
  },
  amount: { ...Fonts.make({ weight: 'Bold', size: 16 }), color: Colors.darkSlateBlue },
  dates: { alignItems: 'flex-end' },
  dateNote: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dateNoteText: { ...Fonts.make({ weight: 'SemiBold', size: 13 }), color: Colors.textBlack },
});
