import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import { PulsingView } from '../platform/views/pulsingView';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Icon } from '../ui/Icon';
import { Text } from '../ui/text/Text';
import { clickProperties } from './clickProperties';
import { openSupportChat } from './openSupportChat';

const SIZE = 38;

interface Props {
  /** Nothing else is in the bar, which leaves room for its name. */
  readonly isAlone?: boolean;
}

/**
 * Opens a chat with the support team. It stands in the bar at the foot of a screen, where it covers
 * nothing, and pulses for users who have looked around for a while.
 */
export const ChatButton = ({ isAlone = false }: Props) => {
  const isPulsing = useSelector(({ misc }: AppState) => misc.showWhatsappAnimation);
  const open = () =>
    openSupportChat({ ...clickProperties(), Mode: isPulsing ? 'Animated' : 'Normal' });
  return (
    <Pressable
      aria-label="Chat with us"
      onPress={open}
      role="button"
      style={[styles.button, isAlone && styles.alone]}
    >
      <PulsingView isPulsing={isPulsing}>
        <View style={styles.ground}>
          <Icon fill={Colors.white} name="WhatsAppFloater" width={22} />
        </View>
      </PulsingView>
      {isAlone && <Text style={styles.text}>Chat with us</Text>}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
  },
  alone: { flex: 1 },
  ground: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: '#25d366',
  },
  text: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.accentBlue },
});
