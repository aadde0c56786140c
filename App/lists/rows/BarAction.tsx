/*
 * Stacks an icon in a bordered frame over one line of title, and makes the whole a button. The
 * busy and disabled flags and the handler pass through busyPress, whose result is spread first, so
 * role and style are the ones set here. Children replace the frame together with its icon; only
 * null or undefined children leave it in place.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { busyPress } from '../../ui/buttons/busyPress';
import { Icon, type IconName } from '../../ui/Icon';
import { BarText } from '../../ui/text/BarText';

interface Props {
  readonly title: string;
  readonly icon: IconName;
  /**
   * Reaches the icon alone; the title keeps its own colour.
   */
  readonly color?: string;
  readonly isDisabled?: boolean;
  readonly isBusy?: boolean;
  readonly onPress: () => void;
  /** Stands in the place of the icon. */
  readonly children?: ReactNode;
}

/** A small button of an action bar: an icon in a frame, over its title. */
export const BarAction = ({
  title,
  icon,
  color = Colors.titleBlue,
  isDisabled,
  isBusy,
  onPress,
  children,
}: Props) => (
  <Pressable {...busyPress({ isBusy, isDisabled, onPress })} role="button" style={styles.action}>
    {children ?? (
      <View style={styles.frame}>
        <Icon fill={color} name={icon} width={13} />
      </View>
    )}
    <BarText numberOfLines={1} style={styles.title}>
      {title}
    </BarText>
  </Pressable>
);

/**
 * The width is 11/75 of the screen, 55 on a screen 375 wide, unless the touch target is larger.
 */
const styles = StyleSheet.create({
  action: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    width: (11 / 75) * Metrics.screenWidth,
    minWidth: Metrics.touchTarget,
    minHeight: Metrics.touchTarget,
  },
  frame: {
    padding: 5,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.colorBorder,
  },
  title: { ...Fonts.make({ size: 10 }), color: Colors.darkSlateBlue },
});
