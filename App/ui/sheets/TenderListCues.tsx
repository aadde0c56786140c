import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalLayer } from '../../platform/views/modalLayer';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { TextLink } from '../buttons/TextLink';
import { Text } from '../text/Text';

interface Props {
  /** The bands that stay clear, in points from the top: where each begins, and its height. */
  readonly firstStepTopOffest?: number;
  readonly firstStepWidth?: number;
  readonly secondStepOffest?: number;
  readonly secondStepWidth?: number;
  readonly firstStepMessage?: string;
  readonly secondStepMessage?: string;
  /** Called with false when the user has seen enough. */
  readonly setCues: (shown: boolean) => void;
}

interface BubbleProps {
  readonly step: number;
  readonly width: number;
  readonly message: string;
  readonly children: ReactNode;
}

const Bubble = ({ step, width, message, children }: BubbleProps) => (
  <View aria-live="polite" style={[styles.bubble, { width }]}>
    <Text style={styles.message}>{message}</Text>
    <View style={styles.choices}>
      <View style={styles.badge}>
        <Text style={styles.badgeText}>{step}</Text>
      </View>
      {children}
    </View>
  </View>
);

/** Two coach marks. Each dims the screen but for the band that it explains. */
export const TenderListCues = ({
  firstStepTopOffest = 0,
  firstStepWidth = 10,
  secondStepOffest = 0,
  secondStepWidth = 10,
  firstStepMessage = '',
  secondStepMessage = '',
  setCues,
}: Props) => {
  const [isSecond, setIsSecond] = useState(false);
  const end = () => setCues(false);
  return (
    <ModalLayer label="Tips" onBackKey={end}>
      {isSecond ? (
        <>
          <View style={[styles.dimmed, styles.above, { height: secondStepOffest }]}>
            <Bubble message={secondStepMessage} step={2} width={250}>
              <TextLink onPress={() => setIsSecond(false)} style={styles.choice} text="Previous" />
              <TextLink onPress={end} style={styles.choice} text="Finish" />
            </Bubble>
            <View style={[styles.arrow, styles.down]} />
          </View>
          <View style={{ height: secondStepWidth }} />
          <View style={[styles.dimmed, styles.rest]} />
        </>
      ) : (
        <>
          <View style={[styles.dimmed, { height: firstStepTopOffest }]} />
          <View style={{ height: firstStepWidth }} />
          <View style={[styles.dimmed, styles.rest]}>
            <View style={[styles.arrow, styles.up]} />
            <Bubble message={firstStepMessage} step={1} width={300}>
              <TextLink onPress={end} style={styles.choice} text="Skip" />
              <TextLink onPress={() => setIsSecond(true)} style={styles.choice} text="Next" />
            </Bubble>
          </View>
        </>
      )}
    </ModalLayer>
  );
};

const ARROW = 10;

const styles = StyleSheet.create({
  dimmed: { backgroundColor: 'rgba(52, 52, 52, 0.6)' },
  rest: { flex: 1 },
  above: { justifyContent: 'flex-end' },
  arrow: {
    width: 0,
    height: 0,
    marginLeft: 40,
    borderLeftWidth: ARROW,
    borderRightWidth: ARROW,
    borderLeftColor: Colors.clear,
    borderRightColor: Colors.clear,
  },
  up: { marginTop: 20, borderBottomWidth: ARROW, borderBottomColor: Colors.white },
  down: { marginBottom: 4, borderTopWidth: ARROW, borderTopColor: Colors.white },
  bubble: {
    marginHorizontal: 20,
    padding: Metrics.doubleBasePadding,
    paddingBottom: Metrics.basePadding,
    borderRadius: 5,
    backgroundColor: Colors.white,
  },
  message: { ...Fonts.make({ size: 14 }), lineHeight: 20, color: Colors.darkSlateBlue },
  choices: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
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
