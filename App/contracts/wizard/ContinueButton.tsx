/*
 * Draws a white bar at the foot of the screen with one Continue button. busyPress turns the two
 * flags and the handler into props for the Pressable, and two hooks supply the bar's layout
 * handler and its lower padding. Both hooks are called inside the markup, so the bar must not be
 * rendered behind a condition within this component.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { busyPress } from '../../ui/buttons/busyPress';
import { useFootInset } from '../../ui/footInset';
import { Icon } from '../../ui/Icon';
import { Spinner } from '../../ui/states/Spinner';
import { Text } from '../../ui/text/Text';
import { useClearFoot } from '../../ui/useClearFoot';

interface Props {
  readonly onPress: () => void;
  /**
   * Passed to busyPress, and dims the button to an opacity of 0.6.
   */
  readonly isDisabled?: boolean;
  /**
   * Puts a spinner in place of text and arrow. The aria-label still names the button then.
   */
  readonly isBusy?: boolean;
}

/** The way to the next step, at the foot of the screen. */
export const ContinueButton = ({ onPress, isDisabled = false, isBusy = false }: Props) => (
  <View onLayout={useClearFoot()} style={[styles.foot, { paddingBottom: useFootInset() }]}>
    <Pressable
      {...busyPress({ isBusy, isDisabled, onPress })}
      aria-label="Continue"
      role="button"
      style={[styles.button, isDisabled && styles.disabled]}
    >
      {isBusy ? (
        <Spinner color={Colors.white} size={20} />
      ) : (
        <>
          <Text style={styles.text}>Continue</Text>
          <Icon fill={Colors.white} name="ForwardArrow" width={18} />
        </>
      )}
    </Pressable>
  </View>
);

/**
 * The minimum height of 50 keeps the button from shrinking when the spinner of size 20 replaces
 * the text.
 */
const styles = StyleSheet.create({
  foot: { backgroundColor: Colors.white },
  button: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    margin: 12,
    paddingHorizontal: Metrics.doubleBasePadding,
    borderRadius: 6,
    backgroundColor: Colors.accentBlue,
  },
  disabled: { opacity: 0.6 },
  text: { ...Fonts.make({ weight: 'SemiBold', size: 16 }), color: Colors.white },
});
