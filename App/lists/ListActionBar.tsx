import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { getIsLoggedIn } from '../accounts/sessionSelectors';
import type { AppState } from '../core/store/AppState';
import { SlidingView } from '../platform/views/slidingView';
import { keepFootClear } from '../platform/views/snackbar';
import { isContractMode, isManageContractMode, type TenderMode } from '../search/tenderModes';
import { Colors } from '../Themes/Colors';
import { ListActionButtons } from './ListActionButtons';

export const LIST_ACTION_BAR_HEIGHT = 50;

/** The list is on the screen by then. */
const BUILT_AFTER_MS = 350;

/** Who has not signed in can do nothing with the contracts of others as a whole. */
const hasActions = (state: AppState, tenderMode: TenderMode): boolean =>
  !isManageContractMode(tenderMode) && (!isContractMode(tenderMode) || getIsLoggedIn(state));

const isScrolling = ({ misc }: AppState): boolean => !misc.actionBarVisibility;

/** The bar at the foot of the home screen. It makes room while the list is scrolled. */
export const ListActionBar = ({ tenderMode }: { readonly tenderMode: TenderMode }) => {
  const { bottom } = useSafeAreaInsets();
  const isAway = useSelector(isScrolling);
  const isNeeded = useSelector((state: AppState) => hasActions(state, tenderMode));
  const [isBuilt, setIsBuilt] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsBuilt(true), BUILT_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  const isThere = useIsFocused() && !isAway && isNeeded;
  useEffect(() => (isThere ? keepFootClear(LIST_ACTION_BAR_HEIGHT) : undefined), [isThere]);
  if (!isNeeded) return null;
  return (
    <SlidingView
      by={-LIST_ACTION_BAR_HEIGHT - bottom}
      isAway={isAway}
      isGoneWhenAway
      style={styles.foot}
    >
      <View style={[styles.bar, { paddingBottom: bottom }]}>
        {isBuilt && <ListActionButtons tenderMode={tenderMode} />}
      </View>
    </SlidingView>
  );
};

const styles = StyleSheet.create({
  // Over the list, and under the bars with the search that opens from them.
  foot: { position: 'absolute', bottom: 0, left: 0, right: 0, zIndex: 1 },
  bar: {
    minHeight: LIST_ACTION_BAR_HEIGHT,
    backgroundColor: Colors.white,
    boxShadow: '0 -2px 6px rgba(16, 24, 40, 0.1)',
  },
});
