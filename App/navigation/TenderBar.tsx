import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { onItemPress } from '../lists/switchList';
import { TENDER_ENTITY, type TenderMode } from '../search/tenderModes';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { type Extent, scrollToShow } from '../ui/scrollToShow';
import { Text } from '../ui/Text';
import { modeTabs } from './homeTabs';

interface Props {
  readonly tenderMode: TenderMode;
  readonly isIndianUser: boolean;
}

/** The tender modes, in a row that keeps the current one in view. */
export const TenderBar = ({ tenderMode, isIndianUser }: Props) => {
  const row = useRef<ScrollView>(null);
  const view = useRef<Extent>({ start: 0, length: 0 });
  const tabs = useRef(new Map<TenderMode, Extent>());
  const labels = TENDER_ENTITY(isIndianUser);

  useEffect(() => {
    const tab = tabs.current.get(tenderMode);
    const x = tab && scrollToShow(tab, view.current);
    if (x !== undefined) row.current?.scrollTo({ x, animated: true });
  }, [tenderMode]);

  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={styles.tabs}
      horizontal
      onLayout={({ nativeEvent }) => {
        view.current = { ...view.current, length: nativeEvent.layout.width };
      }}
      onScroll={({ nativeEvent }) => {
        view.current = { ...view.current, start: nativeEvent.contentOffset.x };
      }}
      ref={row}
      role="tablist"
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
    >
      {modeTabs(tenderMode, isIndianUser).map((mode) => {
        const isSelected = mode === tenderMode;
        return (
          <Pressable
            aria-selected={isSelected}
            key={mode}
            onLayout={({ nativeEvent: { layout } }) => {
              tabs.current.set(mode, { start: layout.x, length: layout.width });
            }}
            onPress={() => onItemPress(mode)}
            role="tab"
            style={styles.tab}
          >
            <Text style={isSelected ? styles.current : styles.label}>
              {labels[mode].displayName}
            </Text>
            <View style={[styles.indicator, isSelected && styles.shown]} />
          </Pressable>
        );
      })}
    </ScrollView>
  );
};

export const MODE_BAR_HEIGHT = 48;

const label = { ...Fonts.make({ weight: 'Medium', size: 14 }), lineHeight: 20 };

const styles = StyleSheet.create({
  bar: { flexGrow: 0, height: MODE_BAR_HEIGHT },
  tabs: { paddingHorizontal: 4 },
  tab: { justifyContent: 'flex-end', alignItems: 'center', gap: 6, paddingHorizontal: 12 },
  label: { ...label, color: 'rgba(255, 255, 255, 0.8)' },
  current: { ...label, ...Fonts.make({ weight: 'Bold' }), color: Colors.white },
  indicator: { width: 32, height: 3, marginBottom: 6, borderRadius: 2 },
  shown: { backgroundColor: Colors.white },
});
