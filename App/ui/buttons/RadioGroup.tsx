/*
 * Draws the answers to one question as rows with a ring each, and holds no choice itself. The
 * owner passes in the selected value, and a press hands the row's value back; the dot moves once
 * the owner passes the new value in. The row that matches also reports its place after layout, so
 * the owner can learn where the selected answer stands.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Text } from '../text/Text';

interface Group<Value extends string> {
  /**
   * Doubles as the React key of its row, so no two answers of a group may share a value.
   */
  readonly value: Value;
  readonly label: string;
}

interface Props<Value extends string> {
  /** What screen readers call the question. */
  readonly label: string;
  readonly groups: readonly Group<Value>[];
  /**
   * Left out, or equal to no answer's value, it leaves every ring empty.
   */
  readonly selected?: Value;
  /**
   * Also called for a press on the answer that is already selected, so a repeat must do no harm.
   */
  readonly onSelect: (value: Value) => void;
  /** Told how far down the selected answer stands. */
  readonly onSelectedPlaced?: (top: number) => void;
}

/** A few answers below each other, of which one counts. */
export const RadioGroup = <Value extends string>({
  label: question,
  groups,
  selected,
  onSelect,
  onSelectedPlaced,
}: Props<Value>) => (
  <View aria-label={question} role="radiogroup">
    {groups.map(({ value, label }) => {
      // With "b" selected among "a", "b" and "c", the second row alone gets the dot, the checked
      // state and the layout handler. The y it reports counts from the top of this group, not of
      // the screen.
      const isSelected = value === selected;
      return (
        <Pressable
          aria-checked={isSelected}
          key={value}
          onLayout={
            isSelected && onSelectedPlaced
              ? ({ nativeEvent }) => onSelectedPlaced(nativeEvent.layout.y)
              : undefined
          }
          onPress={() => onSelect(value)}
          role="radio"
          style={styles.row}
        >
          <View style={[styles.ring, isSelected && styles.selected]}>
            {isSelected && <View style={styles.dot} />}
          </View>
          <Text style={styles.label}>{label}</Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.baseMargin,
    minHeight: Metrics.touchTarget,
  },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.colorBorderDark,
    borderRadius: 10,
  },
  selected: { borderColor: Colors.accentBlue },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.accentBlue },
  label: { ...Fonts.make({ size: 15 }), flexShrink: 1, color: Colors.darkSlateBlue },
});
