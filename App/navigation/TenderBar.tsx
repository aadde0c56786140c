/*
 * Shows the modes on offer as tabs that scroll sideways, with a back button before them where
 * there is something to go back to. The current mode comes in as a prop: a press hands the chosen
 * mode to onItemPress, and the selection moves when a new prop arrives. The back button calls
 * goBack, which tries the navigator first and leaves the contracts for the user's own tenders if
 * that fails.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import { onItemPress } from '../lists/switchList';
import { goBack } from '../lists/wayBack';
import { Colors } from '../Themes/Colors';
import { columns } from '../Themes/columns';
import { Fonts } from '../Themes/Fonts';
import {
  isAnyContractMode,
  isGlobalMode,
  TENDER_ENTITY,
  type TenderMode,
} from '../tenders/tenderModes';
import { IconButton } from '../ui/buttons/IconButton';
import { useTabStrip } from '../ui/tabs/useTabStrip';
import { BarText } from '../ui/text/BarText';
import { modeTabs } from './homeTabs';

interface Props {
  readonly tenderMode: TenderMode;
  /**
   * Used as it is to choose the tabs. For their labels, a mode that isn't global counts like a
   * user in India.
   */
  readonly isIndianUser: boolean;
}

/** The list was opened from a screen, which still lies under it. */
const hasWayBack = ({ tenders }: AppState): boolean => tenders.coveredLists.length > 0;

/** The tender modes, in a row that keeps the current one in view. */
export const TenderBar = ({ tenderMode, isIndianUser }: Props) => {
  // The three belong together: the ref and the strip go to the ScrollView, and the tab function
  // gives each Pressable its props by mode.
  const { ref, strip, tab } = useTabStrip(tenderMode);
  // Beside a list of India, the others need the word that sets them apart.
  const labels = TENDER_ENTITY(isIndianUser || !isGlobalMode(tenderMode));

  // The second reason for a back button. A list opened over another screen needs one in any mode,
  // not just among contracts.
  const isAboveOthers = useSelector(hasWayBack);

  return (
    <View style={[columns.cards, styles.bar]}>
      {(isAnyContractMode(tenderMode) || isAboveOthers) && (
        <View style={styles.back}>
          <IconButton
            fill={Colors.white}
            label="Go back"
            name="BackArrow"
            onPress={goBack}
            size={20}
          />
        </View>
      )}
      <ScrollView
        {...strip}
        bounces={false}
        contentContainerStyle={styles.tabs}
        ref={ref}
        style={styles.strip}
      >
        {modeTabs(tenderMode, isIndianUser).map((mode) => {
          // The indicator is rendered for each tab and merely coloured for this one, so the labels
          // don't move when the selection does.
          const isSelected = mode === tenderMode;
          return (
            <Pressable
              {...tab(mode)}
              aria-selected={isSelected}
              key={mode}
              onPress={() => onItemPress(mode)}
              role="tab"
              style={styles.tab}
            >
              <BarText style={isSelected ? styles.current : styles.label}>
                {labels[mode].displayName}
              </BarText>
              <View style={[styles.indicator, isSelected && styles.shown]} />
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
};

/**
 * Also counted by barsHeight, so a change here moves the start of the lists as well.
 */
export const MODE_BAR_HEIGHT = 44;

const label = { ...Fonts.make({ weight: 'Medium', size: 14 }), lineHeight: 20 };

/**
 * At normal letter size a tab needs 20 for the label, 6 for the gap and 9 for the indicator with
 * its margin: 35 of the 44.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: MODE_BAR_HEIGHT },
  strip: { flex: 1 },
  back: { justifyContent: 'center', paddingLeft: 12 },
  tabs: { paddingHorizontal: 4 },
  tab: { justifyContent: 'flex-end', alignItems: 'center', gap: 6, paddingHorizontal: 12 },
  label: { ...label, color: 'rgba(255, 255, 255, 0.8)' },
  current: { ...label, ...Fonts.make({ weight: 'Bold' }), color: Colors.white },
  indicator: { width: 32, height: 3, marginBottom: 6, borderRadius: 2 },
  shown: { backgroundColor: Colors.white },
});
