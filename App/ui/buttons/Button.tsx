/*
 * Draws a button with a text and an optional icon, either filled or outlined. busyPress turns the
 * busy and disabled flags and onPress into the press props, while the component itself picks what
 * is drawn. A busy button shows a spinner instead of text and icon, yet aria-label keeps its name
 * for screen readers.
 */
import {
  Pressable,
  type PressableStateCallbackType,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Icon, type IconName } from '../Icon';
import { Spinner } from '../states/Spinner';
import { Text } from '../text/Text';
import { busyPress } from './busyPress';

interface Props {
  readonly text: string;
  /** Stands behind the text, such as an arrow that leads on. */
  readonly icon?: IconName;
  readonly onPress: () => void;
  /** The second of two choices. */
  readonly isOutlined?: boolean;
  /**
   * Fades the button just as a press does; being busy alone doesn't fade it.
   */
  readonly isDisabled?: boolean;
  /** Shows a spinner in place of the text, and takes no further press. */
  readonly isBusy?: boolean;
  /**
   * Stands last in the list, so it overrides the button's own styles, the faded opacity included.
   */
  readonly style?: StyleProp<ViewStyle>;
}

export const Button = ({ text, icon, onPress, isOutlined, isDisabled, isBusy, style }: Props) => {
  // Shared by text, icon and spinner: blue on the white ground of an outlined button, white on the
  // blue of a filled one.
  const color = isOutlined ? Colors.accentBlue : Colors.white;
  return (
    <Pressable
      {...busyPress({ isBusy, isDisabled, onPress })}
      aria-label={text}
      role="button"
      style={({ pressed }: PressableStateCallbackType) => [
        styles.button,
        isOutlined && styles.outlined,
        (pressed || isDisabled) && styles.faded,
        style,
      ]}
    >
      {isBusy ? (
        <Spinner color={color} size={20} />
      ) : (
        <>
          <Text style={[styles.text, { color }]}>{text}</Text>
          {icon && <Icon fill={color} name={icon} width={18} />}
        </>
      )}
    </Pressable>
  );
};

/**
 * Outlining changes just the ground. Both kinds keep the same blue border, so they have the same
 * size side by side.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: Metrics.touchTarget,
    // A second click would mark the text around it.
    userSelect: 'none',
    flexDirection: 'row',
    gap: 10,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Metrics.doubleBasePadding,
    paddingVertical: Metrics.smallMargin,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.accentBlue,
    backgroundColor: Colors.accentBlue,
  },
  outlined: { backgroundColor: Colors.white },
  faded: { opacity: 0.6 },
  text: { ...Fonts.make({ weight: 'SemiBold', size: 15 }), flexShrink: 1, textAlign: 'center' },
});
