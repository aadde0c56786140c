/*
 * Draws a strip of tabs, one per tender mode, and reports a press through `onSelect`. The
 * selection belongs to the parent: `selected` comes in as a prop and decides the highlighted tab,
 * and nothing here remembers it. The totals are read from the store for the given list kind and
 * paired with the modes by position.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import type { ListKind } from '../../core/listKinds';
import type { AppState } from '../../core/store/AppState';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { Fonts } from '../../Themes/Fonts';
import { getSafeData } from '../../tenders/slice/tendersSelectors';
import { TENDER_ENTITY, type TenderMode } from '../../tenders/tenderModes';
import { AppGradient } from '../../ui/AppGradient';
import { useTabStrip } from '../../ui/tabs/useTabStrip';
import { Text } from '../../ui/text/Text';

interface Props {
  /**
   * Sets the order of the tabs. Each mode is also a React key, so it may appear only once.
   */
  readonly modes: readonly TenderMode[];
  readonly selected: TenderMode;
  readonly kind: ListKind;
  readonly isIndianUser: boolean;
  readonly onSelect: (mode: TenderMode) => void;
}

/** The tender modes, each with the length of its list once that is known. */
export const AccountTenderBar = ({ modes, selected, kind, isIndianUser, onSelect }: Props) => {
  // The hook's props are spread first, so those written out on a tab win over any of the same
  // name.
  const { ref, strip, tab } = useTabStrip(selected);
  const labels = TENDER_ENTITY(isIndianUser);
  // The selector builds a new array on each run, so the default identity check would render the
  // bar after every store update. `shallowEqual` compares the totals one by one: [12, undefined]
  // followed by another [12, undefined] renders nothing.
  const totals = useSelector(
    ({ tenders }: AppState) =>
      modes.map(
        (tenderMode) => getSafeData(tenders, { tenderMode, tenderType: kind }).totalElements,
      ),
    shallowEqual,
  );
  return (
    <View style={styles.bar}>
      <ScrollView {...strip} ref={ref} style={columns.cards}>
        {modes.map((mode, place) => {
          const isSelected = mode === selected;
          // Undefined until the total is known, which leaves the bare name. A total of 0 is known
          // and shows as "(0)", so a plain truthiness test would be wrong here.
          const total = totals[place];
          return (
            <Pressable
              {...tab(mode)}
              aria-selected={isSelected}
              key={mode}
              onPress={() => onSelect(mode)}
              role="tab"
              style={styles.tab}
            >
              <Text style={[styles.label, isSelected && styles.selected]}>
                {labels[mode].displayName}
                {total === undefined ? '' : ` (${total})`}
              </Text>
              {isSelected && <AppGradient style={styles.indicator} />}
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
};

/**
 * The bar has exactly this height, whatever its content. Layouts that leave room for it have to
 * use the same value.
 */
export const ACCOUNT_BAR_HEIGHT = 46;

/**
 * The indicator is positioned absolutely, so it takes no room and the label stays centred whether
 * or not its tab is selected.
 */
const styles = StyleSheet.create({
  bar: {
    height: ACCOUNT_BAR_HEIGHT,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 3px rgba(16, 24, 40, 0.08)',
  },
  tab: { justifyContent: 'center', paddingHorizontal: 16 },
  label: { ...Fonts.make({ weight: 'Medium', size: 14 }), color: Colors.textBlack },
  selected: { ...Fonts.make({ weight: 'SemiBold' }), color: '#0070D2' },
  indicator: { position: 'absolute', bottom: 0, left: 8, right: 8, height: 4, borderRadius: 2 },
});
