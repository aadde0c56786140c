import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ListKind } from '../core/Constants';
import type { AppState } from '../core/store/AppState';
import type { AppliedChips } from '../filters/appliedChips';
import { CHIPS_BAR_HEIGHT } from '../filters/FilterChips';
import { SortAndFilter } from '../filters/SortAndFilter';
import { useIsWindowFlat } from '../platform/device/windowShape';
import { SlidingView } from '../platform/views/slidingView';
import { isManageContractMode, type TenderMode } from '../tenders/tenderModes';
import { BarGround } from '../ui/BarGround';
import { TOP_ROW_HEIGHT } from '../ui/TopRow';
import { HomeDrawer } from './HomeDrawer';
import { HomeHeader } from './HomeHeader';
import { MODE_BAR_HEIGHT, TenderBar } from './TenderBar';
import { KIND_BAR_HEIGHT, KindTabs, TenderTypeBar } from './TenderTypeBar';

const isHeaderAway = ({ misc }: AppState): boolean => !misc.headerVisibility;

/** Of the bars that speak of the list on screen, and make room while it is scrolled. */
const listBarsHeight = (hasChips: boolean, isFlat: boolean): number =>
  (hasChips ? CHIPS_BAR_HEIGHT : 0) + (isFlat ? 0 : KIND_BAR_HEIGHT);

/**
 * How much of the lists lies under the bars. In a flat window the modes and kinds stand in the top
 * row: with a bar of their own they would cut off the first record.
 */
export const barsHeight = (hasChips: boolean, isFlat: boolean): number =>
  TOP_ROW_HEIGHT + (isFlat ? 0 : MODE_BAR_HEIGHT) + listBarsHeight(hasChips, isFlat);

interface Props {
  readonly tenderMode: TenderMode;
  readonly kind: ListKind;
  readonly isIndianUser: boolean;
  readonly chips: readonly AppliedChips[];
  /** What the list is called, if it has a name of its own. */
  readonly title?: string;
}

/** What lies over the top of the lists. While a list is scrolled, only the top row and the modes stay. */
export const HomeBars = ({ tenderMode, kind, isIndianUser, chips, title }: Props) => {
  const isAway = useSelector(isHeaderAway);
  const isFlat = useIsWindowFlat();
  const modes = <TenderBar isIndianUser={isIndianUser} tenderMode={tenderMode} />;
  // Unknown until the menu is first asked for: the start doesn't load it.
  const [isMenuOpen, setIsMenuOpen] = useState<boolean>();
  return (
    <View pointerEvents="box-none" style={styles.bars}>
      <HomeHeader
        hasSearch={!isManageContractMode(tenderMode)}
        lists={
          isFlat && (
            <>
              <View style={styles.beside}>{modes}</View>
              <KindTabs isOnBar kind={kind} tenderMode={tenderMode} />
            </>
          )
        }
        onMenu={() => setIsMenuOpen(true)}
      />
      {!isFlat && <BarGround style={styles.modes}>{modes}</BarGround>}
      <SlidingView
        by={listBarsHeight(Boolean(title) || chips.length > 0, isFlat)}
        isAway={isAway}
        isGoneWhenAway
        style={styles.below}
      >
        <SortAndFilter chips={chips} title={title} />
        {!isFlat && <TenderTypeBar kind={kind} tenderMode={tenderMode} />}
      </SlidingView>
      {isMenuOpen !== undefined && (
        <HomeDrawer isOpen={isMenuOpen} onClose={() => setIsMenuOpen(false)} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bars: { position: 'absolute', inset: 0, zIndex: 2 },
  modes: { height: MODE_BAR_HEIGHT },
  beside: { flex: 1, minWidth: 0 },
  below: { zIndex: -1 },
});
