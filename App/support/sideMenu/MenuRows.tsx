/*
 * Draws the two kinds of pressable row that the side menu is built from: a main row with a
 * semi-bold title, an optional badge and a blue arrow, and a plainer row for a link below it.
 * Neither holds state or knows where it leads; a press just calls onPress. Pressable passes its
 * pressed flag to the style function, which adds the background while the finger is down.
 */
import { Pressable, type PressableStateCallbackType, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';

interface LineProps {
  readonly title: string;
  /** Draws attention to the entry. */
  readonly badge?: string;
  readonly onPress: () => void;
}

/** The line of an entry; those of its links stand below it. */
export const EntryRow = ({ title, badge, onPress }: LineProps) => (
  <Pressable
    onPress={onPress}
    role="link"
    style={({ pressed }: PressableStateCallbackType) => [styles.entry, pressed && styles.pressed]}
  >
    <Text style={styles.title}>{title}</Text>
    {badge ? <Text style={styles.badge}>{badge}</Text> : null}
    <View style={styles.space} />
    <Icon fill={Colors.accentBlue} name="RightArrow" width={10} />
  </Pressable>
);

/**
 * The title stretches here and pushes the arrow to the right edge, so this row needs no spacer.
 */
export const LinkRow = ({ title, onPress }: LineProps) => (
  <Pressable
    onPress={onPress}
    role="link"
    style={({ pressed }: PressableStateCallbackType) => [styles.link, pressed && styles.pressed]}
  >
    <Text style={styles.linkTitle}>{title}</Text>
    <Icon fill={Colors.darkSlateBlueAlpha40} name="RightArrow" width={8} />
  </Pressable>
);

/**
 * In an entry the title may shrink, which makes a long one wrap instead of pushing the badge and
 * the arrow out, and the spacer takes up the width that is left.
 */
const styles = StyleSheet.create({
  entry: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 10,
  },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 15 }),
    flexShrink: 1,
    color: Colors.darkSlateBlue,
  },
  badge: {
    ...Fonts.make({ weight: 'SemiBold', size: 11 }),
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: Colors.secondaryRed,
  },
  space: { flex: 1 },
  link: {
    minHeight: Metrics.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
  },
  linkTitle: { ...Fonts.make({ size: 14 }), flex: 1, color: Colors.textBlack },
  pressed: { backgroundColor: Colors.colorBackground },
});
