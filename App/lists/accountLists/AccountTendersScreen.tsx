/*
 * Holds what the lists of viewed or downloaded tenders share: the chosen days, the chosen mode and
 * whether the bars have slid away. The route parameter settles which of the two kinds is shown.
 * Requests go out from here with the days as a filter, and the lists read the results from the
 * store themselves. A change of the days makes new callbacks, and through them the layout effect
 * asks again.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import type { AppState } from '../../core/store/AppState';
import { modeTabs } from '../../navigation/homeTabs';
import { rootNavigation } from '../../navigation/rootNavigation';
import type { RootParams } from '../../navigation/routes';
import { useIsWindowFlat } from '../../platform/device/windowShape';
import { KeptView } from '../../platform/views/keptView';
import { SlidingView } from '../../platform/views/slidingView';
import { Colors } from '../../Themes/Colors';
import { OPEN_RANGE } from '../../tenders/filters/filterValues';
import TendersActions from '../../tenders/slice/tendersSlice';
import { ownTendersMode, type TenderMode } from '../../tenders/tenderModes';
import { HeaderBar } from '../../ui/HeaderBar';
import { useAfterTwin } from '../../ui/useAfterTwin';
import { isOfAnotherDay } from '../listFetching';
import { ACCOUNT_BAR_HEIGHT, AccountTenderBar } from './AccountTenderBar';
import { AccountTendersList } from './AccountTendersList';
import { activityFilter } from './activityRange';
import { DATE_HEADER_HEIGHT, DateFilterHeader } from './DateFilterHeader';

/**
 * The keys are the values of the route parameter; tenderType is what requests and lists go by.
 */
const KINDS = {
  VIEWED_TENDERS: { tenderType: 'viewed', title: 'Viewed Tenders' },
  DOWNLOADED_TENDERS: { tenderType: 'downloaded', title: 'Downloaded Tenders' },
} as const;

/** What the user has viewed or downloaded, by tender mode and by day. */
export const AccountTendersScreen = () => {
  const { params } = useRoute<RouteProp<RootParams, 'AccountTendersScreen'>>();
  const { tenderType, title } = KINDS[params.type];
  const { dispatch, getState } = useStore<AppState>();
  const isIndianUser = useSelector(({ login }: AppState) => login.isIndianUser);
  const isSignedIn = useSelector(getIsLoggedIn);
  const modes = modeTabs(ownTendersMode(isIndianUser), isIndianUser);
  const [selected, select] = useState<TenderMode>();
  // Nothing is selected at first, and a change of isIndianUser may take the selected mode out of
  // the tabs; the first tab then steps in. Without any tabs this is undefined, and neither the tab
  // bar nor a list is drawn.
  const current = modes.find((mode) => mode === selected) ?? modes[0];
  const [visited, setVisited] = useState<readonly (TenderMode | undefined)[]>([]);
  // React allows a component to set its own state while drawing and then draws it again at once.
  // The check ends this: after the second pass the current mode is among the visited ones. An
  // effect would leave one drawing without the list of a newly chosen tab.
  if (!visited.includes(current)) setVisited([...visited, current]);
  const [range, setRange] = useState(OPEN_RANGE);
  const [isScrolled, setIsScrolled] = useState(false);

  // Called without a mode by fetchAll, in which case the request names none; a tab or a list
  // passes its own. With an open range the filter is null, so that all days are asked for.
  const fetch = useCallback(
    (tenderMode?: TenderMode) => {
      const filters = activityFilter(range);
      dispatch(
        TendersActions.userTendersRequest({ tenderType, isIndianUser: true, tenderMode, filters }),
      );
    },
    [dispatch, tenderType, range],
  );
  // Must use the same range as fetch, or the next records would come from other days than those
  // already listed.
  const fetchNext = useCallback(
    (tenderMode: TenderMode) => {
      const filters = activityFilter(range);
      dispatch(TendersActions.userTendersRequestNext({ tenderType, tenderMode, filters }));
    },
    [dispatch, tenderType, range],
  );
  // The store is read at the press instead of through a selector, so that this check needs no
  // drawing of the screen when the tenders change. The mode is passed on directly, since the new
  // selection isn't visible in this closure yet.
  const choose = (tenderMode: TenderMode): void => {
    select(tenderMode);
    if (isOfAnotherDay(getState().tenders, { tenderMode, tenderType })) fetch(tenderMode);
  };
  // Asks for nothing while signed out. Signing in changes this callback, and so the effect below
  // runs again and asks then.
  const fetchAll = useCallback(() => {
    if (isSignedIn) fetch();
  }, [fetch, isSignedIn]);
  // Before the first drawing, which else would say that nothing could be loaded.
  useLayoutEffect(fetchAll, [fetchAll]);
  useAfterTwin(`${tenderType} tenders`, fetchAll);

  // A flat window shows a whole record only without the tabs.
  const leaving = DATE_HEADER_HEIGHT + (useIsWindowFlat() ? ACCOUNT_BAR_HEIGHT : 0);
  // The space that the bars leave has been scrolled away by then.
  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setIsScrolled(nativeEvent.contentOffset.y > leaving),
    [leaving],
  );
  // The bars lie over the lists, which start below them by topInset. Where the window isn't flat,
  // leaving is 52: at an offset of 52 the bars still stand, at 53 the date header slides away and
  // the tabs move up into its place. Lists of visited modes stay mounted while another is shown,
  // so a mode costs nothing before its first visit.
  return (
    <View style={styles.screen}>
      <HeaderBar onBack={rootNavigation.goBack} title={title} width="cards" />
      <View style={styles.lists}>
        <SlidingView by={leaving} isAway={isScrolled} style={styles.bars}>
          <DateFilterHeader onChange={setRange} range={range} />
          {current && (
            <AccountTenderBar
              isIndianUser={isIndianUser}
              kind={tenderType}
              modes={modes}
              onSelect={choose}
              selected={current}
            />
          )}
        </SlidingView>
        <View role="main" style={StyleSheet.absoluteFill}>
          {modes
            .filter((mode) => visited.includes(mode))
            .map((mode) => (
              <KeptView isShown={mode === current} key={mode}>
                <AccountTendersList
                  kind={tenderType}
                  onFetch={fetch}
                  onFetchNext={fetchNext}
                  onScroll={onScroll}
                  tenderMode={mode}
                  topInset={DATE_HEADER_HEIGHT + ACCOUNT_BAR_HEIGHT}
                />
              </KeptView>
            ))}
        </View>
      </View>
    </View>
  );
};

/**
 * Clipping at the edge of lists keeps the bars from covering the title when they slide out of it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.colorBackground },
  lists: { flex: 1, overflow: 'hidden' },
  bars: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
