/*
 * Lays out a centred message: an optional picture, a heading, two optional texts and whatever
 * controls are passed as children. The column scrolls, and its bottom padding grows by the foot
 * inset, so that the last control can be brought clear of what lies there. An empty or absent
 * subtitle or text draws no element, so it leaves no gap in the column.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useIsWindowLow } from '../platform/device/windowShape';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { useFootInset } from '../ui/footInset';
import { Text } from '../ui/text/Text';

interface Props {
  /**
   * Left out in a low window, so nothing the user needs may stand in it alone.
   */
  readonly picture?: ReactNode;
  readonly title: string;
  readonly subtitle?: string;
  readonly text?: string;
  /** The way on. */
  readonly children?: ReactNode;
}

/** Stands in the middle of the screen where a list has no rows to show. */
export const ListMessage = ({ picture, title, subtitle, text, children }: Props) => (
  <ScrollView
    aria-live="polite"
    contentContainerStyle={[
      styles.message,
      { paddingBottom: Metrics.doubleBasePadding + useFootInset() },
    ]}
    keyboardShouldPersistTaps="handled"
  >
    {/* It would push the words and the way on out of a low window. */}
    {!useIsWindowLow() && picture}
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
    {text ? <Text style={styles.text}>{text}</Text> : null}
    {children}
  </ScrollView>
);

/**
 * `flexGrow` lets a short message fill the window, which gives `justifyContent` room to centre it,
 * while a long one still grows past the window and scrolls.
 */
const styles = StyleSheet.create({
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.baseMargin,
    padding: Metrics.doubleBasePadding,
  },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 20 }),
    marginTop: Metrics.baseMargin,
    color: Colors.textBlack,
    textAlign: 'center',
  },
  subtitle: { ...Fonts.make({ weight: 'Medium', size: 15 }), color: Colors.textBlack },
  text: {
    ...Fonts.make({ size: 14 }),
    lineHeight: 21,
    maxWidth: 300,
    marginBottom: Metrics.baseMargin,
    color: Colors.subText,
    textAlign: 'center',
  },
});
