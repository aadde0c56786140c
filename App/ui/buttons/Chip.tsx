/*
 * Draws one text as a chip, with an optional second line and a cross to remove it. The text is
 * decoded first, and that form is shown, tested for the leading "-" and announced. The chip
 * doesn't take itself away: it calls onCross, and whoever holds the list must drop the entry.
 */
import {
  type ColorValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { decoded } from '../../core/decoded';
import { announce } from '../../platform/input/announce';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { DataChipsStyles } from '../../Themes/sharedStyles/DataChipsStyles';
import { Icon } from '../Icon';
import { Text } from '../text/Text';

interface Props {
  /** A text that begins with "-" is a word that the search excludes, and is drawn in red. */
  readonly text: string;
  /** A second line, such as the filter's name. */
  readonly annotation?: string;
  /**
   * Leaving this out doesn't hide the cross; noCross or disabled does.
   */
  readonly onCross?: () => void;
  /**
   * Not used for an excluded word, whose cross is red like its text.
   */
  readonly crossFillColor?: ColorValue;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly textStyle?: StyleProp<TextStyle>;
  /** For chips that can be tapped as a whole. */
  readonly noCross?: boolean;
  /**
   * Takes away the cross, the annotation and the red of an excluded word, and holds the text to
   * one line even with fromFilter.
   */
  readonly disabled?: boolean;
  /** Leaves room for longer texts. */
  readonly fromFilter?: boolean;
}

/** A finger finds it beside the chip, too. Drawn larger, its frame would be cut off in a list. */
const CROSS_ROOM = { top: 5, bottom: 5 };

const EXCLUDED = '#BE123C';

export const Chip = ({
  text: name,
  annotation,
  onCross,
  crossFillColor = Colors.darkSlateBlueAlpha70,
  containerStyle,
  textStyle,
  noCross = false,
  disabled = false,
  fromFilter = false,
}: Props) => {
  const text = decoded(name);
  // A decoded "-java" turns red and keeps its "-" on show. The red styles stand after those of the
  // caller, so containerStyle and textStyle can't recolour an excluded word.
  const isExcluded = !disabled && text.startsWith('-');
  return (
    <View
      style={[
        DataChipsStyles.chipRoot,
        disabled && fromFilter && styles.low,
        containerStyle,
        isExcluded && styles.excluded,
      ]}
    >
      <View style={DataChipsStyles.chip}>
        <View style={styles.texts}>
          <Text
            numberOfLines={fromFilter && !disabled ? 3 : 1}
            style={[DataChipsStyles.chipText, textStyle, isExcluded && styles.excludedText]}
          >
            {text}
          </Text>
          {annotation && !disabled ? <Text style={styles.annotation}>{annotation}</Text> : null}
        </View>
        {!disabled && !noCross && (
          <Pressable
            aria-label={`Remove ${text}`}
            hitSlop={CROSS_ROOM}
            onPress={() => {
              // The owner may remove the chip in this call. The text belongs to this render, so
              // the announcement still names the right one.
              onCross?.();
              announce(`${text} removed`);
            }}
            role="button"
            style={[styles.cross, fromFilter && styles.near]}
          >
            <Icon fill={isExcluded ? EXCLUDED : crossFillColor} name="Cross" width={10} />
          </Pressable>
        )}
      </View>
    </View>
  );
};

/**
 * The cross is as wide as a touch target. Its negative margin lets it reach back over the padding
 * beside the text, so the chip grows by less than that width; near sets that overlap to 15 for
 * filter chips.
 */
const styles = StyleSheet.create({
  low: { minHeight: 10 },
  excluded: { borderColor: '#FFB7C1', backgroundColor: '#FFE4E6' },
  excludedText: { color: EXCLUDED },
  texts: { flexShrink: 1, paddingHorizontal: Metrics.basePadding, paddingVertical: 6 },
  annotation: {
    ...Fonts.make({ weight: 'SemiBold', style: 'Italic', size: 11 }),
    color: '#2b5fd9',
  },
  cross: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    width: Metrics.touchTarget,
    marginLeft: -Metrics.basePadding,
  },
  near: { marginLeft: -15 },
});
