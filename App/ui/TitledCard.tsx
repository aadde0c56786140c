import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { newBoxShadow } from '../Themes/shadows';
import { Text } from './text/Text';

interface Props {
  readonly title: string;
  /** Stands before the title. */
  readonly lead?: ReactNode;
  /** A button or link at the right end of the title. */
  readonly aside?: ReactNode;
  readonly children: ReactNode;
}

/** A section of a page on a card of its own, under its heading. */
export const TitledCard = ({ title, lead, aside, children }: Props) => (
  <View style={pageCard}>
    <View style={styles.head}>
      {lead}
      <Text aria-level={2} role="heading" style={styles.title}>
        {title}
      </Text>
      {aside && <View style={styles.aside}>{aside}</View>}
    </View>
    {children}
  </View>
);

const TITLE_HEIGHT = 22;

const styles = StyleSheet.create({
  card: {
    ...newBoxShadow,
    gap: 12,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 14,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: Metrics.baseMargin },
  // What is tapped there is higher than the title, but all titles stand at one height.
  aside: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.baseMargin,
    marginVertical: (TITLE_HEIGHT - Metrics.touchTarget) / 2,
  },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 16 }),
    flex: 1,
    lineHeight: TITLE_HEIGHT,
    color: Colors.darkSlateBlue,
  },
});

/** The card itself, for a part of a page that has no title. */
export const pageCard = styles.card;
