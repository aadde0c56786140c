/*
 * Puts a small icon button beside a value and, once it is pressed, opens a bubble with the
 * explanation next to it. useAnchor ties the two together: its ref sits on the wrapper around the
 * button, open goes to the button, and the bubble is mounted just while there is a spot.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ModalLayer } from '../platform/modalLayer';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { type Spot, useAnchor, usePlaceBeside } from './anchor';
import { IconButton } from './IconButton';
import { Text } from './Text';

/**
 * Also the distance handed to usePlaceBeside, so a change here moves the bubble as well as
 * resizing the button.
 */
const ICON = 12;

interface BubbleProps {
  readonly text: string;
  /** The middle of what the bubble is about. */
  readonly spot: Spot;
  readonly onClose: () => void;
}

/**
 * The bubble lies inside the pressable backdrop, so a tap on the text closes it too.
 * usePlaceBeside is a hook called within the markup and must stay unconditional.
 */
const Bubble = ({ text, spot, onClose }: BubbleProps) => (
  <ModalLayer label={text} onBackKey={onClose}>
    <Pressable aria-label="Close" onPress={onClose} role="button" style={styles.backdrop}>
      <View style={[styles.bubble, usePlaceBeside(spot, { width: 250, distance: ICON })]}>
        <Text style={styles.text}>{text}</Text>
      </View>
    </Pressable>
  </ModalLayer>
);

/** A small button behind a value that needs an explanation, and the explanation. */
export const InfoTip = ({ text }: { readonly text: string }) => {
  const { anchor, spot, open, close } = useAnchor();
  return (
    <>
      <View collapsable={false} ref={anchor} style={styles.icon}>
        <IconButton fill={Colors.subText} label={text} name="InfoIcon" onPress={open} size={ICON} />
      </View>
      {spot && <Bubble onClose={close} spot={spot} text={text} />}
    </>
  );
};

const styles = StyleSheet.create({
  icon: { marginLeft: 4 },
  backdrop: { flex: 1 },
  bubble: {
    position: 'absolute',
    padding: Metrics.baseMargin,
    borderRadius: 6,
    backgroundColor: Colors.textBlack,
  },
  text: { ...Fonts.make({ size: 12 }), lineHeight: 18, color: Colors.white },
});
