/*
 * Shows two coach marks, one after the other, in a layer of their own. `isSecond` picks the step:
 * Next and Previous switch it, while Skip, Finish and the back key call `setCues(false)`, after
 * which the parent has to stop rendering the component. A step stacks a dimmed part, a clear band
 * and another dimmed part from the top down, so the heights alone put the band in its place. The
 * bubble lies below the band in the first step and above it in the second.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ModalLayer } from '../../platform/layers/modalLayer';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { ARROW_HEIGHT, BubbleArrow } from '../buttons/BubbleArrow';
import { TextLink } from '../buttons/TextLink';
import { Text } from '../text/Text';

interface Props {
  /** The bands that stay clear, in points from the top: where each begins, and its height. */
  readonly firstStepTopOffest?: number;
  readonly firstStepWidth?: number;
  readonly secondStepOffest?: number;
  readonly secondStepWidth?: number;
  /** What each bubble points at in its band, in points from the left. */
  readonly firstStepX?: number;
  readonly secondStepX?: number;
  readonly firstStepMessage?: string;
  readonly secondStepMessage?: string;
  /** Called with false when the user has seen enough. */
  readonly setCues: (shown: boolean) => void;
}

interface BubbleProps {
  readonly step: number;
  readonly width: number;
  /**
   * Counted from the left of the screen, not of the bubble.
   */
  readonly x: number;
  /** The side that the band lies on. */
  readonly side: 'top' | 'bottom';
  readonly message: string;
  readonly children: ReactNode;
}

/**
 * The least room between the bubble and the sides of the screen.
 */
const MARGIN = 20;

const Bubble = ({ step, width, x, side, message, children }: BubbleProps) => {
  // The largest left margin that still leaves `MARGIN` free at the right: on a screen 390 points
  // wide, a bubble of 300 gives 390 - 300 - 20 = 70.
  const farthest = useWindowDimensions().width - width - MARGIN;
  // Centres the bubble on `x`, then keeps it on the screen. With that width of 300, an `x` of 50
  // gives -100, raised to 20, and an `x` of 300 gives 150, lowered to 70. `Math.max` comes last,
  // so the left margin holds even where the screen is too narrow for both.
  const left = Math.max(MARGIN, Math.min(x - width / 2, farthest));
  // The arrow takes its place from the bubble's own left edge, so it still points at the target
  // after the bubble was moved: 50 - 20 = 30. The choices stand outside the `ScrollView`, so a
  // long message scrolls without moving them away.
  return (
    <View aria-live="polite" style={[styles.bubble, { width, marginLeft: left }]}>
      <BubbleArrow color={Colors.white} side={side} x={x - left} />
      <ScrollView bounces={false} style={styles.scroll}>
        <Text style={styles.message}>{message}</Text>
      </ScrollView>
      <View style={styles.choices}>
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{step}</Text>
        </View>
        {children}
      </View>
    </View>
  );
};

/** Two coach marks. Each dims the screen but for the band that it explains. */
export const TenderListCues = ({
  firstStepTopOffest = 0,
  firstStepWidth = 10,
  secondStepOffest = 0,
  secondStepWidth = 10,
  firstStepX = 50,
  secondStepX = 50,
  firstStepMessage = '',
  secondStepMessage = '',
  setCues,
}: Props) => {
  // Starts as false with each mount, so cues that are shown again begin with the first step.
  const [isSecond, setIsSecond] = useState(false);
  const end = () => setCues(false);
  // With an offset of 120 and a height of 80, the first step dims 0 to 120, leaves 120 to 200
  // clear and dims the rest. That band may shrink, because the part below it does not and takes
  // the room a tall bubble needs. In the second step the dimmed part above has a fixed height, so
  // there the bubble shrinks and its message scrolls.
  return (
    <ModalLayer label="Tips" onBackKey={end}>
      {isSecond ? (
        <>
          <View style={[styles.dimmed, styles.above, { height: secondStepOffest }]}>
            <Bubble message={secondStepMessage} side="bottom" step={2} width={250} x={secondStepX}>
              <TextLink onPress={() => setIsSecond(false)} style={styles.choice} text="Previous" />
              <TextLink onPress={end} style={styles.choice} text="Finish" />
            </Bubble>
          </View>
          <View style={{ height: secondStepWidth }} />
          <View style={[styles.dimmed, styles.rest]} />
        </>
      ) : (
        <>
          <View style={[styles.dimmed, { height: firstStepTopOffest }]} />
          <View style={styles.rest}>
            <View style={[styles.band, { height: firstStepWidth }]} />
            <View style={[styles.dimmed, styles.below]}>
              <Bubble message={firstStepMessage} side="top" step={1} width={300} x={firstStepX}>
                <TextLink onPress={end} style={styles.choice} text="Skip" />
                <TextLink onPress={() => setIsSecond(true)} style={styles.choice} text="Next" />
              </Bubble>
            </View>
          </View>
        </>
      )}
    </ModalLayer>
  );
};

/**
 * The bubble's vertical margin leaves room for the arrow and 3 points more between it and the
 * band. The badge is a circle for a single digit, as its least width equals its height and the
 * radius is half of that.
 */
const styles = StyleSheet.create({
  dimmed: { backgroundColor: 'rgba(52, 52, 52, 0.6)' },
  rest: { flex: 1 },
  // Gives way to large letters.
  band: { flexShrink: 1 },
  below: { flexGrow: 1, flexShrink: 0, maxHeight: '100%' },
  above: { justifyContent: 'flex-end' },
  bubble: {
    flexShrink: 1,
    marginVertical: ARROW_HEIGHT + 3,
    padding: Metrics.doubleBasePadding,
    paddingBottom: Metrics.basePadding,
    borderRadius: 5,
    backgroundColor: Colors.white,
  },
  scroll: { flexGrow: 0 },
  message: { ...Fonts.make({ size: 14 }), lineHeight: 20, color: Colors.darkSlateBlue },
  choices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  badge: {
    minWidth: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: Colors.greenDarkColor,
  },
  badgeText: { ...Fonts.make({ weight: 'SemiBold', size: 12 }), color: Colors.white },
  choice: { paddingHorizontal: Metrics.basePadding, fontSize: 14 },
});
