/*
 * Gives detail pages a titled card and a list of facts to put in it. The two are independent: the
 * card takes any children, and the facts bring only their rows.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { Text } from '../ui/Text';
import type { DetailFact } from './detailFacts';

interface Props {
  readonly title: string;
  readonly children: ReactNode;
}

/** A card of a detail page under its heading. */
export const DetailSection = ({ title, children }: Props) => (
  <View style={styles.section}>
    <Text aria-level={2} role="heading" style={styles.heading}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * The title is also the key, so titles must differ within one list. An empty list draws nothing.
 */
export const Facts = ({ facts }: { readonly facts: readonly DetailFact[] }) =>
  facts.map(({ title, value }) => (
    <View key={title} style={styles.fact}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  ));

/**
 * Title and value share a row as 2 to 3: of 300 points left beside the gap, the title gets 120 and
 * the value 180.
 */
const styles = StyleSheet.create({
  section: {
    gap: Metrics.baseMargin,
    padding: 14,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  heading: {
    ...Fonts.make({ weight: 'SemiBold', size: 16 }),
    lineHeight: 22,
    color: Colors.darkSlateBlue,
  },
  fact: { flexDirection: 'row', gap: Metrics.baseMargin },
  title: { ...Fonts.make({ size: 13 }), flex: 2, lineHeight: 19, color: Colors.subText },
  value: {
    ...Fonts.make({ weight: 'Medium', size: 13 }),
    flex: 3,
    lineHeight: 19,
    color: Colors.darkSlateBlue,
  },
});
