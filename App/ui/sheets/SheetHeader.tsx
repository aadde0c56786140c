/*
 * Draws a bar with a title, an optional arrow before it, and an optional action and cross behind
 * it. An optional part appears when its prop is passed. Once mounted, the header asks the layer
 * around it whether it is filled and, if so, hands its heading to `leadToTitle`.
 */
import { useEffect, useRef } from 'react';
import { type Text as PlatformText, Pressable, StyleSheet, View } from 'react-native';
import { leadToTitle } from '../../platform/input/leadFocus';
import { useIsLayerFilled } from '../../platform/layers/modalLayer';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { TextLink } from '../buttons/TextLink';
import { Icon } from '../Icon';
import { Text } from '../text/Text';

/**
 * Spread as a whole into `TextLink`, so the field names must match that component's props.
 */
interface Action {
  readonly text: string;
  readonly onPress: () => void;
  readonly isDisabled?: boolean;
}

interface Props {
  readonly title: string;
  /** The title's own. */
  readonly id?: string;
  /** Draws the arrow at the left. */
  readonly onBack?: () => void;
  /** Draws the cross at the right. */
  readonly onClose?: () => void;
  readonly action?: Action;
}

/** The head of a sheet that covers the screen. */
export const SheetHeader = ({ title, id, onBack, onClose, action }: Props) => {
  const heading = useRef<PlatformText>(null);
  const isLayerFilled = useIsLayerFilled();
  // Runs after the commit, when `heading.current` is set; during render it would still be null the
  // first time. A changed title alone does not run it again, since the effect depends just on the
  // function that the hook returns.
  useEffect(() => {
    if (isLayerFilled()) leadToTitle(heading.current);
  }, [isLayerFilled]);
  // With the arrow, its button spaces the title from the edge: (52 - 18) / 2 leaves 17 points on
  // either side of the icon. Without it the bar has to add 16 points of padding itself.
  return (
    <View style={[styles.bar, !onBack && styles.indented]}>
      {onBack && (
        <Pressable aria-label="Back" onPress={onBack} role="button" style={styles.button}>
          <Icon fill={Colors.darkSlateBlue} name="BackArrowNew" width={18} />
        </Pressable>
      )}
      <Text id={id} numberOfLines={2} ref={heading} role="heading" style={styles.title}>
        {title}
      </Text>
      {action && (
        <View style={styles.action}>
          <TextLink {...action} style={styles.actionText} />
        </View>
      )}
      {onClose && (
        <Pressable aria-label="Close" onPress={onClose} role="button" style={styles.button}>
          <Icon fill={Colors.darkSlateBlue} name="Cross" width={16} />
        </Pressable>
      )}
    </View>
  );
};

/**
 * At normal text size one title line needs 24 + 2 * 8 = 40 points, so `minHeight` decides: 56 for
 * a button and 1 for the border. Two lines need 2 * 24 + 16 = 64 and make the bar higher, which is
 * why it has no fixed height.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 57,
    borderBottomWidth: 1,
    borderBottomColor: Colors.colorBorder,
    backgroundColor: Colors.white,
  },
  indented: { paddingLeft: 16 },
  button: { width: 52, height: 56, alignItems: 'center', justifyContent: 'center' },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 18 }),
    flex: 1,
    // The bar grows with a second line.
    paddingVertical: 8,
    lineHeight: 24,
    color: Colors.darkSlateBlue,
  },
  action: { paddingHorizontal: 16 },
  actionText: { fontSize: 14 },
});
