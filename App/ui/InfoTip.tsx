import { useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ModalLayer } from '../platform/modalLayer';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { IconButton } from './IconButton';
import { Text } from './Text';

const ICON = 12;
const WIDTH = 250;
const MARGIN = Metrics.baseMargin;

interface Spot {
  readonly x: number;
  readonly y: number;
}

interface BubbleProps {
  readonly text: string;
  /** The middle of what the bubble is about. */
  readonly spot: Spot;
  readonly onClose: () => void;
}

/** Below its spot, or above it in the lower half of the screen. */
const Bubble = ({ text, spot, onClose }: BubbleProps) => {
  const { width, height } = useWindowDimensions();
  const left = Math.max(MARGIN, Math.min(spot.x - WIDTH / 2, width - WIDTH - MARGIN));
  const side = spot.y < height / 2 ? { top: spot.y + ICON } : { bottom: height - spot.y + ICON };
  return (
    <ModalLayer label={text} onBackKey={onClose}>
      <Pressable aria-label="Close" onPress={onClose} role="button" style={styles.backdrop}>
        <View style={[styles.bubble, { left }, side]}>
          <Text style={styles.text}>{text}</Text>
        </View>
      </Pressable>
    </ModalLayer>
  );
};

/** A small button behind a value that needs an explanation, and the explanation. */
export const InfoTip = ({ text }: { readonly text: string }) => {
  const icon = useRef<View>(null);
  const [spot, setSpot] = useState<Spot>();
  const open = () =>
    icon.current?.measureInWindow((x, y, width, height) =>
      setSpot({ x: x + width / 2, y: y + height / 2 }),
    );
  return (
    <>
      <View collapsable={false} ref={icon} style={styles.icon}>
        <IconButton fill={Colors.subText} label={text} name="InfoIcon" onPress={open} size={ICON} />
      </View>
      {spot && <Bubble onClose={() => setSpot(undefined)} spot={spot} text={text} />}
    </>
  );
};

const styles = StyleSheet.create({
  icon: { marginLeft: 4 },
  backdrop: { flex: 1 },
  bubble: {
    position: 'absolute',
    width: WIDTH,
    padding: MARGIN,
    borderRadius: 6,
    backgroundColor: Colors.textBlack,
  },
  text: { ...Fonts.make({ size: 12 }), lineHeight: 18, color: Colors.white },
});
