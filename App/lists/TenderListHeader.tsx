/*
 * Draws a coloured banner with a title and the sign-in button side by side and a single line for
 * the count below them.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SignInButton } from '../accounts/SignInButton';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { Text } from '../ui/Text';

interface Props {
  readonly title: string;
  /**
   * Finished text, shown as it is. Its line is a live region, so a screen reader announces a
   * change without interrupting.
   */
  readonly count: string;
}

/** Reaches under the phone's status bar. */
export const TenderListHeader = ({ title, count }: Props) => {
  // With a top inset of 47, say, the content starts at 47 + 12 = 59.
  const { top } = useSafeAreaInsets();
  return (
    <View role="banner" style={[styles.header, { paddingTop: top + 12 }]}>
      <View style={styles.top}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <SignInButton />
      </View>
      <Text aria-live="polite" numberOfLines={1} style={styles.count}>
        {count}
      </Text>
    </View>
  );
};

/**
 * The count's `minHeight` keeps the header from shrinking while that text is empty.
 */
const styles = StyleSheet.create({
  header: {
    gap: Metrics.baseMargin,
    paddingHorizontal: 12,
    paddingBottom: Metrics.basePadding,
    backgroundColor: Colors.darkSlateBlue,
  },
  top: { flexDirection: 'row', alignItems: 'center' },
  title: { ...Fonts.make({ weight: 'Bold', size: 20 }), flex: 1, color: Colors.white },
  count: { ...Fonts.make({ weight: 'Medium', size: 14 }), minHeight: 20, color: Colors.white },
});
