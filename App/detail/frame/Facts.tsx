/*
 * Lays out titled values in two columns, with a wide fact on a line of its own. For each fact,
 * Facts draws the title, with a dot when it is marked as updated, and leaves the line below to
 * Value, which picks between a dash, coloured text and a link. An estimate adds a tip beside
 * whatever Value drew, even beside a dash.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { InfoTip } from '../../ui/sheets/InfoTip';
import { Text } from '../../ui/text/Text';
import { UpdateDot } from './UpdateDot';

const TONES = {
  plain: Colors.darkSlateBlue,
  open: '#15803d',
  urgent: '#c2410c',
  amount: '#0369a1',
} as const;

/** A value under its title. A record that lacks the value shows "-". */
export interface DetailFact {
  /**
   * Also the React key in Facts, so titles must differ within one list.
   */
  readonly title: string;
  /**
   * An empty string counts as missing.
   */
  readonly value?: string;
  /**
   * Has no effect on a link or a dash.
   */
  readonly tone?: keyof typeof TONES;
  readonly isUpdated?: boolean;
  /** Explains that the value is only an estimate. */
  readonly estimate?: string;
  /** Takes a whole line; other facts stand in two columns. */
  readonly isWide?: boolean;
  /** Makes the value a link. */
  readonly onPress?: () => void;
}

const Value = ({ value, tone = 'plain', onPress }: DetailFact) => {
  // Comes before the link, so a missing value can't be pressed and stays in the plain colour.
  if (!value) return <Text style={[styles.value, { color: TONES.plain }]}>-</Text>;
  if (!onPress) return <Text style={[styles.value, { color: TONES[tone] }]}>{value}</Text>;
  return (
    <Pressable hitSlop={Metrics.baseMargin} onPress={onPress} role="link" style={styles.link}>
      <Text style={[styles.value, styles.linkText]}>{value}</Text>
    </Pressable>
  );
};

export const Facts = ({ facts }: { readonly facts: readonly DetailFact[] }) => (
  <View style={styles.facts}>
    {facts.map((fact) => (
      <View key={fact.title} style={fact.isWide ? styles.wide : styles.fact}>
        <View style={styles.line}>
          {fact.isUpdated && <UpdateDot />}
          <Text style={styles.title}>{fact.title}</Text>
        </View>
        <View style={styles.line}>
          <Value {...fact} />
          {fact.estimate ? <InfoTip text={fact.estimate} /> : null}
        </View>
      </View>
    ))}
  </View>
);

/**
 * Two facts at 40% leave a fifth of the line for the gap; a third would need 120% and wraps. A
 * last fact without a neighbour grows over the whole line.
 */
const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 12 },
  // Two to a line, whatever the gap between them takes.
  fact: { flexBasis: '40%', flexGrow: 1, gap: 2 },
  wide: { flexBasis: '100%', gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { ...Fonts.make({ size: 12 }), flexShrink: 1, lineHeight: 17, color: Colors.subText },
  value: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), flexShrink: 1, lineHeight: 20 },
  link: { flexShrink: 1 },
  linkText: { color: Colors.accentBlue },
});
