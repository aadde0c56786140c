/*
 * Draws a card of account options, with a thin divider above every row but the first. A row shows
 * an icon, the option's text and an arrow, and calls the option's `action` when pressed. Rows are
 * keyed by their text, so no two options of a group may share one.
 */
import { Pressable, type PressableStateCallbackType, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { newBoxShadow } from '../../Themes/shadows';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import type { AccountOption } from './accountOptions';

/**
 * Also sets the divider's indent: padding, disc and gap make 14 + 36 + 14 = 64, where the texts
 * begin. A new padding or gap in `row` must be repeated there.
 */
const DISC = 36;

const OptionRow = ({ text, icon, action }: AccountOption) => (
  <Pressable
    aria-label={text}
    onPress={action}
    role="button"
    style={({ pressed }: PressableStateCallbackType) => [styles.row, pressed && styles.pressed]}
  >
    <View style={styles.disc}>
      <Icon fill={Colors.accentBlue} name={icon} width={20} />
    </View>
    <Text style={styles.text}>{text}</Text>
    <Icon fill={Colors.darkSlateBlueAlpha40} name="RightArrow" width={10} />
  </Pressable>
);

/** Options that belong together, on a card of their own. */
export const OptionGroup = ({ options }: { readonly options: readonly AccountOption[] }) => (
  <View style={styles.card}>
    {options.map((option, place) => (
      <View key={option.text}>
        {place > 0 && <View style={styles.divider} />}
        <OptionRow {...option} />
      </View>
    ))}
  </View>
);

/**
 * Rows have the card's radius of 12 because the card does not clip them: the tint of a pressed
 * first or last row would otherwise paint over its corners.
 */
const styles = StyleSheet.create({
  card: { ...newBoxShadow, borderRadius: 12, backgroundColor: Colors.white },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 12,
  },
  pressed: { backgroundColor: Colors.colorBackground },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Colors.colorBackground,
  },
  text: { ...Fonts.make({ weight: 'Medium', size: 15 }), flex: 1, color: Colors.darkSlateBlue },
  divider: {
    height: 1,
    // Begins below the texts.
    marginLeft: 14 + DISC + 14,
    backgroundColor: Colors.colorBorderShadowGrey,
  },
});
