import { Pressable, StyleSheet, View } from 'react-native';
import { ModalLayer } from '../../platform/layers/modalLayer';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { type Spot, usePlaceBeside } from '../sheets/anchor';
import { Text } from '../text/Text';
import { ARROW_HEIGHT, BubbleArrow } from './BubbleArrow';

interface Props {
  readonly text: string;
  /** The middle of what the bubble is about. */
  readonly spot: Spot;
  readonly distance: number;
  readonly onClose: () => void;
}

/** A few words beside what they explain; a tap anywhere takes them away. */
export const Bubble = ({ text, spot, distance, onClose }: Props) => {
  const place = usePlaceBeside(spot, { width: 250, distance: distance + ARROW_HEIGHT });
  return (
    <ModalLayer label={text} onBackKey={onClose}>
      <Pressable
        // Screen readers say nothing else that is in a button.
        aria-label={`${text}. Close`}
        onPress={onClose}
        role="button"
        style={styles.backdrop}
      >
        <View style={[styles.bubble, place]}>
          <BubbleArrow
            color={Colors.textBlack}
            side={'top' in place ? 'top' : 'bottom'}
            x={spot.x - place.left}
          />
          <Text style={styles.text}>{text}</Text>
        </View>
      </Pressable>
    </ModalLayer>
  );
};

const styles = StyleSheet.create({
  backdrop: { flex: 1 },
  bubble: {
    position: 'absolute',
    padding: Metrics.baseMargin,
    borderRadius: 6,
    backgroundColor: Colors.textBlack,
  },
  text: { ...Fonts.make({ size: 12 }), lineHeight: 18, color: Colors.white },
});
