/*
 * Draws a horizontal strip of tabs from a list of labels, while the caller owns which one is
 * selected. A press only reports its index; the highlight moves once the caller passes the new
 * index back. That index also goes to the strip's hook, which measures the tabs through their
 * layout handlers and scrolls the selected one into view. Badges come from the store, looked up by
 * label.
 */
import { LayoutAnimation, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { ElevatedView } from '../ElevatedView';
import { Text } from '../text/Text';
import { useTabStrip } from './useTabStrip';

interface TabProps {
  readonly label: string;
  /**
   * An empty one draws nothing, like a missing one.
   */
  readonly badge?: string;
  readonly isSelected: boolean;
  readonly onPress: () => void;
}

const Tab = ({ label, badge, isSelected, onPress }: TabProps) => (
  <Pressable aria-selected={isSelected} onPress={onPress} role="tab" style={styles.target}>
    <View style={[styles.tab, isSelected && styles.selected]}>
      <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
    </View>
    {badge ? (
      <Text numberOfLines={1} style={styles.badge}>
        {badge}
      </Text>
    ) : null}
  </Pressable>
);

interface Props {
  /**
   * The labels must differ from each other, since they serve as the keys of the tabs.
   */
  readonly items: readonly string[];
  /** The tab of the section that is on the screen. */
  readonly selected: number;
  /**
   * Called for the tab that is already selected too, so a second tap can lead back to its section.
   */
  readonly onSelect: (index: number) => void;
}

/** The strip of section tabs, which keeps the selected one in view. */
export const DetailsTabs = ({ items, selected, onSelect }: Props) => {
  // Keyed by the label in lower case: a tab "Notes" takes the title under "notes", and a label
  // without an entry gets no badge.
  const badges = useSelector((state: AppState) => state.misc.meta?.detailTabsConfig);
  // A list that got shorter can leave the selection past its end: with 3 items a selected 4
  // becomes 2. With no items this is -1, which matches no tab.
  const index = Math.min(selected, items.length - 1);
  const { ref, strip, tab } = useTabStrip(index);

  const press = (pressed: number) => {
    // Has to come before the callback, as it animates the next layout, the one that the new
    // selection brings about.
    LayoutAnimation.spring();
    onSelect(pressed);
  };
  return (
    <ElevatedView elevation={1} style={styles.strip}>
      <ScrollView {...strip} contentContainerStyle={styles.tabs} ref={ref}>
        {items.map((label, place) => (
          <View key={label} {...tab(place)}>
            <Tab
              badge={ownValue(badges, label.toLowerCase())?.prominentTitle}
              isSelected={place === index}
              label={label}
              onPress={() => press(place)}
            />
          </View>
        ))}
      </ScrollView>
    </ElevatedView>
  );
};

/**
 * Shared by the strip and the touch target of each tab, so that a tap above or below the pill
 * still counts.
 */
export const SECTION_TABS_HEIGHT = 60;

const styles = StyleSheet.create({
  strip: { minHeight: SECTION_TABS_HEIGHT, borderTopWidth: 1, borderTopColor: Colors.colorBorder },
  tabs: { alignItems: 'center', paddingHorizontal: Metrics.basePadding },
  target: {
    minHeight: SECTION_TABS_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: Metrics.smallMargin,
  },
  tab: {
    // Four of them fit on a narrow phone.
    paddingHorizontal: 11,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: Colors.colorShadowGrey,
    backgroundColor: Colors.white,
  },
  selected: { borderColor: Colors.accentBlue, backgroundColor: Colors.accentBlue },
  label: { ...Fonts.make({ weight: 'Medium', size: 13 }), color: Colors.accentBlue },
  selectedLabel: { color: Colors.white },
  badge: {
    ...Fonts.make({ weight: 'SemiBold', size: 9 }),
    position: 'absolute',
    top: 6,
    right: 0,
    maxWidth: '100%',
    overflow: 'hidden',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 8,
    color: Colors.white,
    backgroundColor: '#c43d1f',
  },
});
