import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { Text } from '../ui/Text';

interface Props {
  readonly title: string;
  readonly text?: string;
  readonly children?: ReactNode;
}

/** Stands in the middle of the screen where a list has no rows to show. */
export const ListMessage = ({ title, text, children }: Props) => (
  <View aria-live="polite" style={styles.message}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {text ? <Text style={styles.text}>{text}</Text> : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  message: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.baseMargin,
    padding: 2 * Metrics.doubleBasePadding,
  },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 18 }),
    color: Colors.textBlack,
    textAlign: 'center',
  },
  text: {
    ...Fonts.make({ size: 15 }),
    lineHeight: 22,
    marginBottom: Metrics.baseMargin,
    color: Colors.textBlack,
    textAlign: 'center',
  },
});
