/*
 * Draws one pressable line of an index, a name followed by its count, and hands its entry back
 * when pressed. By default the line has a fixed height, cuts a long name and limits how far the
 * font grows; with `isWhole` it grows with up to five lines of text.
 */
import { memo } from 'react';
import { Pressable, type PressableStateCallbackType, StyleSheet } from 'react-native';
import type { TenderCountEntry } from '../../core/countEntry';
import { decoded } from '../../core/decoded';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { MOST_BAR_GROWTH } from '../../ui/text/BarText';
import { Text } from '../../ui/text/Text';
import { ENTRY_HEIGHT } from './countSections';

interface Props {
  readonly entry: TenderCountEntry;
  readonly text: string;
  /** How many records the entry leads to. */
  readonly count?: string;
  /** A long name takes several lines; else every entry is equally high. */
  readonly isWhole?: boolean;
  /**
   * Takes the entry, so that one function can serve all rows. It should keep its identity between
   * renders, or `memo` saves nothing.
   */
  readonly onPress: (entry: TenderCountEntry) => void;
}

/** Leads to the list of one value. */
export const IndexEntry = memo(({ entry, text, count, isWhole = false, onPress }: Props) => (
  <Pressable onPress={() => onPress(entry)} role="link" style={isWhole ? wholeStyle : entryStyle}>
    <Text
      maxFontSizeMultiplier={isWhole ? undefined : MOST_BAR_GROWTH}
      numberOfLines={isWhole ? 5 : 1}
      style={styles.text}
    >
      {decoded(text)}
      <Text style={styles.count}>{count}</Text>
    </Text>
  </Pressable>
));

/**
 * The right padding of `entry` keeps names clear of the letter strip, which is 30 wide.
 */
const styles = StyleSheet.create({
  entry: {
    height: ENTRY_HEIGHT,
    justifyContent: 'center',
    paddingLeft: 16,
    paddingRight: 40,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.colorBorderShadowGrey,
    backgroundColor: Colors.white,
  },
  whole: { height: 'auto', minHeight: 52, paddingVertical: 12, paddingRight: 16 },
  pressed: { backgroundColor: Colors.colorBackground },
  text: { ...Fonts.make({ size: 15 }), lineHeight: 21, color: Colors.textBlack },
  count: { ...Fonts.make({ size: 13 }), color: Colors.subText },
});

/**
 * The fixed height must stay `ENTRY_HEIGHT`, as `TenderByList` works out its scroll offsets from
 * it.
 */
const entryStyle = ({ pressed }: PressableStateCallbackType) => [
  styles.entry,
  pressed && styles.pressed,
];
/**
 * `whole` comes after `entry` to replace its fixed height and its right padding.
 */
const wholeStyle = ({ pressed }: PressableStateCallbackType) => [
  styles.entry,
  styles.whole,
  pressed && styles.pressed,
];
