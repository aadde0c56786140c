import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ListKind } from '../core/Constants';
import type { AppState } from '../core/store/AppState';
import type { AppliedChips } from '../filters/appliedChips';
import { CHIPS_BAR_HEIGHT } from '../filters/FilterChips';
import { SortAndFilter } from '../filters/SortAndFilter';
import { SEARCH_BAND_HEIGHT, SearchOverlay } from '../lists/searchBar/SearchOverlay';
import { SlidingView } from '../platform/views/slidingView';
import { isManageContractMode, type TenderMode } from '../search/tenderModes';
import { BarGround } from '../ui/BarGround';
import { HomeDrawer } from './HomeDrawer';
import { HEADER_HEIGHT, HomeHeader } from './HomeHeader';
import { MODE_BAR_HEIGHT, TenderBar } from './TenderBar';
import { KIND_BAR_HEIGHT, TenderTypeBar } from './TenderTypeBar';

const isHeaderAway = ({ misc }: AppState): boolean => !misc.headerVisibility;

const hasSearch = (tenderMode: TenderMode): boolean => !isManageContractMode(tenderMode);

/** Of the bars that speak of the list on screen. */
const listBarsHeight = (hasChips: boolean): number =>
  (hasChips ? CHIPS_BAR_HEIGHT : 0) + KIND_BAR_HEIGHT;

/** How much of the lists lies under the bars. */
export const barsHeight = (tenderMode: TenderMode, hasChips: boolean): number =>
  HEADER_HEIGHT +
  (hasSearch(tenderMode) ? SEARCH_BAND_HEIGHT : 0) +
  MODE_BAR_HEIGHT +
  listBarsHeight(hasChips);

interface Props {
  readonly tenderMode: TenderMode;
  readonly kind: ListKind;
  readonly isIndianUser: boolean;
  readonly chips: readonly AppliedChips[];
}

/** What lies over the top of the lists. While a list is scrolled, only search and modes stay. */
export const HomeBars = ({ tenderMode, kind, isIndianUser, chips }: Props) => {
  const isAway = useSelector(isHeaderAway);
  // Unknown until the menu is first asked for: the start doesn't load it.
  const [isMenuOpen, setIsMenuOpen] = useState<boolean>();
  return (
    <SlidingView by={HEADER_HEIGHT} isAway={isAway} style={isAway ? styles.slidBars : styles.bars}>
      <SlidingView by={0} isAway={isAway} isGoneWhenAway>
        <BarGround style={styles.header}>
          <HomeHeader onMenu={() => setIsMenuOpen(true)} />
        </BarGround>
      </SlidingView>
      <View pointerEvents="box-none" style={styles.column}>
        {hasSearch(tenderMode) && <SearchOverlay />}
        <BarGround style={styles.modes}>
          <TenderBar isIndianUser={isIndianUser} tenderMode={tenderMode} />
        </BarGround>
        <SlidingView
          by={listBarsHeight(chips.length > 0)}
          isAway={isAway}
          isGoneWhenAway
          style={styles.below}
        >
          <SortAndFilter chips={chips} />
          <TenderTypeBar kind={kind} tenderMode={tenderMode} />
        </SlidingView>
      </View>
      {isMenuOpen !== undefined && (
        <HomeDrawer isOpen={isMenuOpen} onClose={() => setIsMenuOpen(false)} />
      )}
    </SlidingView>
  );
};

const styles = StyleSheet.create({
  bars: { position: 'absolute', inset: 0, zIndex: 2 },
  // Still ends with the screen, for the search that opens over all of it.
  slidBars: { position: 'absolute', inset: 0, zIndex: 2, bottom: -HEADER_HEIGHT },
  header: { height: HEADER_HEIGHT },
  column: { flex: 1 },
  modes: { height: MODE_BAR_HEIGHT },
  below: { zIndex: -1 },
});
