/*
 * Draws the bar on top of an index: a close button, the title and, if given, a search field. In a
 * low window the title and the search share one line, else the search stands below. Only styles
 * change between the two, so the field stays mounted and keeps its focus.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rootNavigation } from '../../navigation/rootNavigation';
import { useIsWindowLow } from '../../platform/device/windowShape';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { BarGround } from '../../ui/BarGround';
import { IconButton } from '../../ui/buttons/IconButton';
import { BarText } from '../../ui/text/BarText';
import { useScreenTitle } from '../../ui/useScreenTitle';

interface Props {
  readonly title: string;
  /** The search field, where there is one. */
  readonly children?: ReactNode;
}

export const IndexHeader = ({ title, children }: Props) => {
  // Pads the bar at the top, so that its content starts below the status bar or a notch while the
  // ground reaches the edge.
  const { top } = useSafeAreaInsets();
  // A ref that goes to the title's text, so the heading must stay mounted for the hook to reach
  // it.
  const heading = useScreenTitle();
  const isOneLine = useIsWindowLow();
  return (
    <BarGround style={{ paddingTop: top }}>
      {/* One place for the search: a keyboard that opens may make the window low, and must not end it. */}
      <View style={[columns.list, isOneLine && styles.oneLine]}>
        <View style={[styles.line, isOneLine && styles.half]}>
          <IconButton
            fill={Colors.white}
            label="Close"
            name="Cross"
            onPress={rootNavigation.goBack}
            size={16}
          />
          <BarText
            aria-level={1}
            numberOfLines={2}
            ref={heading}
            role="heading"
            style={styles.title}
          >
            {title}
          </BarText>
        </View>
        {children && <View style={isOneLine ? styles.beside : styles.search}>{children}</View>}
      </View>
    </BarGround>
  );
};

/**
 * `half` and `beside` both have `flex: 1`, so the title and the search get equal widths on one
 * line. Without a search, the title takes the whole line.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 54,
    paddingHorizontal: 16,
  },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 16 }),
    flex: 1,
    // The bar grows with two large lines.
    paddingVertical: 7,
    lineHeight: 20,
    color: Colors.white,
  },
  oneLine: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
  beside: { flex: 1, paddingRight: 16 },
  search: { paddingHorizontal: 16, paddingBottom: Metrics.basePadding + 2 },
});
