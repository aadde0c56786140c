import { Pressable, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Spinner } from '../states/Spinner';
import { Text } from '../text/Text';
import { busyPress } from './busyPress';

interface Props {
  readonly text: string;
  /** What screen readers say, where several links have the same text. */
  readonly label?: string;
  readonly onPress: () => void;
  /** Leads to another page; else it does something on this one. */
  readonly isLink?: boolean;
  readonly isDisabled?: boolean;
  /** What is being done since the press; a spinner says so in place of the text. */
  readonly busyWith?: string;
  readonly style?: StyleProp<TextStyle>;
}

/** A text to press, with the height of a button around it. */
export const TextLink = ({
  text,
  label,
  onPress,
  isLink = false,
  isDisabled = false,
  busyWith,
  style,
}: Props) => (
  <Pressable
    {...busyPress({ isBusy: busyWith !== undefined, isDisabled, onPress })}
    aria-label={label}
    role={isLink ? 'link' : 'button'}
    style={[styles.target, busyWith && styles.busy]}
  >
    {busyWith ? (
      <Spinner
        accessibilityLabel={busyWith}
        color={StyleSheet.flatten([styles.text, style]).color}
        size={20}
      />
    ) : (
      <Text style={[styles.text, style, isDisabled && styles.disabled]}>{text}</Text>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  target: { minHeight: Metrics.touchTarget, justifyContent: 'center' },
  busy: { minWidth: Metrics.touchTarget },
  text: { ...Fonts.make({ weight: 'SemiBold', size: 13 }), color: Colors.accentBlue },
  disabled: { color: '#CBD5E1' },
});
