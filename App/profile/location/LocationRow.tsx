/*
 * Draws one place as a pressable line, with its name cut to a single line. The row is memoised and
 * is redrawn only when its choice or its handler changes.
 */
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import type { Choice } from '../../ui/choices/ChoiceRow';
import { Text } from '../../ui/text/Text';

interface Props {
  readonly choice: Choice;
  /**
   * Gets the row's own choice, so a list can give all its rows one stable callback. A new function
   * on each render would undo the memo.
   */
  readonly onPress: (choice: Choice) => void;
}

/** A place to pick. */
export const LocationRow = memo(({ choice, onPress }: Props) => (
  <Pressable onPress={() => onPress(choice)} role="button" style={styles.row}>
    <Text numberOfLines={1} style={styles.name}>
      {choice.name}
    </Text>
  </Pressable>
));

const styles = StyleSheet.create({
  row: {
    minHeight: Metrics.touchTarget,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.colorBorder,
  },
  name: { ...Fonts.make({ size: 15 }), color: Colors.textBlack },
});
