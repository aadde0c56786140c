import { Pressable, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import { PulsingView } from '../platform/views/pulsingView';
import { Colors } from '../Themes/Colors';
import { Icon } from '../ui/Icon';
import { clickProperties } from './clickProperties';
import { openSupportChat } from './openSupportChat';

const SIZE = 56;

/** Opens a chat with the support team. It pulses for users who have looked around for a while. */
export const WhatsappFloater = () => {
  const isPulsing = useSelector(({ misc }: AppState) => misc.showWhatsappAnimation);
  const open = () =>
    openSupportChat({ ...clickProperties(), Mode: isPulsing ? 'Animated' : 'Normal' });
  return (
    <PulsingView isPulsing={isPulsing} style={styles.place}>
      <Pressable aria-label="Chat with us" onPress={open} role="button" style={styles.button}>
        <Icon fill={Colors.white} name="WhatsAppFloater" width={30} />
      </Pressable>
    </PulsingView>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 16, bottom: 66, zIndex: 1 },
  button: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: '#25d366',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)',
  },
});
