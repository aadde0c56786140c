/*
 * Floats a round button over the lower right of a screen, from where it opens the support chat.
 * One flag from the store drives both the pulse and the mode that is reported with the click. The
 * button slides away while its owner asks for that or the user is typing; either reason is enough.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import { useIsTyping } from '../platform/input/keyboard';
import { PulsingView } from '../platform/views/pulsingView';
import { SlidingView } from '../platform/views/slidingView';
import { Colors } from '../Themes/Colors';
import { ACTION_FOOT_HEIGHT } from '../ui/ActionFoot';
import { useFootInset } from '../ui/footInset';
import { Icon } from '../ui/Icon';
import { clickProperties } from './clickProperties';
import { openSupportChat } from './openSupportChat';

const SIZE = 56;
const EDGE = 16;

interface Props {
  /** What it lies over is being scrolled, or ends there. */
  readonly isAway: boolean;
}

/** Opens a chat with the support team. It pulses for users who have looked around for a while. */
export const WhatsappFloater = ({ isAway }: Props) => {
  const isPulsing = useSelector(({ misc }: AppState) => misc.showWhatsappAnimation);
  const isTyping = useIsTyping();
  // Both places the button and enters the slide distance, so the two stay in step. If inset and
  // action foot came to 90, this would be 106 and the slide 56 + 106 = 162, which brings the
  // button's top edge level with its parent's lower edge.
  const bottom = useFootInset() + ACTION_FOOT_HEIGHT + EDGE;
  const open = () =>
    openSupportChat({ ...clickProperties(), Mode: isPulsing ? 'Animated' : 'Normal' });
  return (
    <SlidingView
      by={-SIZE - bottom}
      isAway={isAway || isTyping}
      isGoneWhenAway
      style={[styles.place, { bottom }]}
    >
      <PulsingView isPulsing={isPulsing}>
        <Pressable aria-label="Chat with us" onPress={open} role="button" style={styles.button}>
          <Icon fill={Colors.white} name="WhatsAppFloater" width={30} />
        </Pressable>
      </PulsingView>
    </SlidingView>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', right: EDGE, zIndex: 1 },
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
