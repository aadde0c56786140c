/*
 * Shows one related tender at a time, with two arrows to step through the rest. The only state is
 * the place last asked for; the card, the disabled arrows and the count are derived from it and
 * the current list on each render.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { openRecord } from '../../lists/openRecord';
import { RowTender } from '../../lists/rows/rowComponents';
import { useToday } from '../../lists/useToday';
import { Colors } from '../../Themes/Colors';
import { Metrics } from '../../Themes/Metrics';
import type { ListRecord } from '../../tenders/records/listRecords';
import { isTender } from '../../tenders/records/recordHelpers';
import { easeLayout } from '../../ui/easeLayout';
import { Icon } from '../../ui/Icon';
import type { BoxProps } from '../frame/boxProps';
import { DetailBox } from '../frame/DetailBox';

interface ArrowProps {
  readonly label: string;
  readonly isNext?: boolean;
  readonly isDisabled: boolean;
  readonly onPress: () => void;
}

/**
 * One icon serves both directions, turned by 180 degrees for the next one. In the style list the
 * disabled style comes after the base style, so its grey replaces the blue.
 */
const Arrow = ({ label, isNext = false, isDisabled, onPress }: ArrowProps) => (
  <Pressable
    aria-label={label}
    disabled={isDisabled}
    onPress={onPress}
    role="button"
    style={styles.target}
  >
    <View style={[styles.arrow, isDisabled && styles.disabled, isNext && styles.turned]}>
      <Icon fill={Colors.white} name="BackArrow" width={15} />
    </View>
  </Pressable>
);

/**
 * Shared by all renders without related tenders.
 */
const NONE: readonly ListRecord[] = [];

/** Tenders like the one on the page, a card at a time. */
export const RelatedTenders = ({ record, tenderMode }: BoxProps) => {
  const [place, setPlace] = useState(0);
  const today = useToday();
  // Records that aren't tenders have no related ones and end up with the empty list.
  const related = isTender(record) ? record.relatedTenders : undefined;
  const tenders = related?.tenderPage?.content ?? NONE;
  // A refresh may bring fewer.
  const index = Math.min(place, tenders.length - 1);
  // If place is 4 and a refresh leaves three tenders, index is 2, the last card. With an empty
  // list index is -1, which finds nothing, and the box is left out.
  const tender = tenders[index];
  if (!tender) return null;
  // Makes a handler for an arrow, so calling it while rendering changes nothing yet. The arrows
  // count from index, not from place: in the example above, Previous leads to card 1 at once
  // instead of asking for 3. The arrows are disabled at both ends, which keeps the place asked for
  // inside the list.
  const show = (next: number) => () => {
    easeLayout();
    setPlace(next);
  };
  // Without a section text the title is just the count, as in '(3)', with the leading space
  // trimmed.
  return (
    <DetailBox
      aside={
        <View style={styles.arrows}>
          <Arrow
            isDisabled={index === 0}
            label="Previous related tender"
            onPress={show(index - 1)}
          />
          <Arrow
            isDisabled={index === tenders.length - 1}
            isNext
            label="Next related tender"
            onPress={show(index + 1)}
          />
        </View>
      }
      title={`${related?.sectionText ?? ''} (${tenders.length})`.trim()}
    >
      <View role="list" style={styles.frame}>
        <RowTender
          index={index}
          item={tender}
          onRowPress={openRecord}
          rowStyle={styles.card}
          showActionBar={false}
          tenderMode={tenderMode}
          today={today}
        />
      </View>
    </DetailBox>
  );
};

/**
 * The negative margins let the touch targets reach beyond the 30-point squares without making the
 * title row as tall as they are.
 */
const styles = StyleSheet.create({
  arrows: { flexDirection: 'row', marginVertical: -10, marginRight: -7 },
  target: {
    width: Metrics.touchTarget,
    height: Metrics.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrow: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: Colors.accentBlue,
  },
  disabled: { backgroundColor: Colors.colorBorderDark },
  turned: { transform: [{ rotate: '180deg' }] },
  // The card brings the margins that it has in a list.
  frame: { marginTop: -12, marginHorizontal: -12 },
  card: { backgroundColor: Colors.colorBackground },
});
