/*
 * Puts a small heading above whatever it is given. The heading is of level 3 because it stands
 * below the record's title, which HeadCard marks as level 2.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';

interface Props {
  readonly title: string;
  readonly children: ReactNode;
}

/** What the work is, under a small heading in the head card. */
export const SubjectFrame = ({ title, children }: Props) => (
  <View style={styles.subject}>
    <Text aria-level={3} role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  subject: { gap: 2 },
  title: { ...Fonts.make({ size: 12 }), lineHeight: 17, color: Colors.subText },
});
