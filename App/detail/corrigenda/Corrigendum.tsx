/*
 * Draws the changes of a tender as a timeline, with a dot for each change and a line leading to
 * the next. Without full access only a hidden field is shown, and a record with no changes gets a
 * short notice. Otherwise GrowingRows draws the changes a few at a time, in the order in which the
 * record holds them.
 */
import { StyleSheet, View } from 'react-native';
import { UPDATED_FIELDS_MAP } from '../../core/Constants';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { getDateString } from '../../tenders/records/recordHelpers';
import type { TenderChangeEntry } from '../../tenders/records/recordParts';
import { NoneText } from '../../ui/text/NoneText';
import { Text } from '../../ui/text/Text';
import type { BoxProps } from '../frame/boxProps';
import { DetailBox } from '../frame/DetailBox';
import { GrowingRows } from '../frame/GrowingRows';
import { HideDetailField } from '../frame/HideDetailField';
import { BoldText } from './BoldText';

/**
 * Used for the hidden and the empty box. The box with changes has a longer title of its own.
 */
const TITLE = 'Corrigendum';
/**
 * Three rows at first, then up to twenty more at a time.
 */
const STEPS = { first: 3, more: 20, most: 20 };

interface ChangeProps {
  readonly change: TenderChangeEntry;
  readonly isLast: boolean;
}

/**
 * Every part of a change is optional. The date is compared with undefined, so a timestamp of 0
 * would still be written.
 */
const Change = ({ change: { title, dateModified, description }, isLast }: ChangeProps) => (
  <View role="listitem" style={styles.change}>
    {!isLast && <View style={styles.line} />}
    <View style={styles.dot} />
    <Text style={styles.heading}>
      {title ? `${title} ` : ''}
      {dateModified !== undefined && (
        <Text style={styles.date}>On {getDateString(dateModified)}</Text>
      )}
    </Text>
    {description ? <BoldText text={description} /> : null}
  </View>
);

/** The amendments and other updates of a tender, along a line. */
export const Corrigendum = ({ record, access }: BoxProps) => {
  const { tenderChangeTimelineList: changes = [], updatedFields } = record;
  // Access is checked before the list, so a reader without it cannot tell whether there are any
  // changes.
  if (access !== 'full') return <HideDetailField title={TITLE} />;
  if (changes.length === 0) {
    return (
      <DetailBox title={TITLE}>
        <NoneText>No Corrigendum Available</NoneText>
      </DetailBox>
    );
  }
  // isLast is measured against the whole list, not the rows on show: with ten changes and three
  // shown, the third keeps its line, as more follow.
  return (
    <DetailBox
      isUpdated={updatedFields?.includes(UPDATED_FIELDS_MAP.CORRIGENDUMS)}
      title="Corrigendums and Tenders Updates"
    >
      <GrowingRows
        items={changes}
        row={(change, place) => (
          <Change change={change} isLast={place === changes.length - 1} key={place} />
        )}
        steps={STEPS}
      />
    </DetailBox>
  );
};

const DOT = 9;

const styles = StyleSheet.create({
  change: { gap: 4, paddingBottom: 8, paddingLeft: 20 },
  dot: {
    position: 'absolute',
    top: 6,
    left: 0,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: Colors.greenDarkColor,
  },
  /** Reaches the dot of the next change. */
  line: {
    position: 'absolute',
    top: 6 + DOT,
    bottom: -18,
    left: (DOT - 1) / 2,
    width: 1,
    backgroundColor: Colors.colorBorderDark,
  },
  heading: {
    ...Fonts.make({ weight: 'SemiBold', size: 14 }),
    lineHeight: 21,
    color: Colors.darkSlateBlue,
  },
  date: { ...Fonts.make({ size: 14 }), color: Colors.subText },
});
