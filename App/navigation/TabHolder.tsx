/*
 * Draws the home screen: the bars on top, and under them the lists visited so far, with the
 * current one shown. The mode and kind in the store say which list is current; a new pair adds a
 * list, and a known one brings its kept view back. The space under the bars is worked out here and
 * passed to each list, so that its content can start below them. A change of the user's country
 * switches the mode, but waits while a filter is being edited.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import type { ListKind } from '../core/Constants';
import type { AppState } from '../core/store/AppState';
import { useAppliedChips } from '../filters/useAppliedChips';
import { FailedView } from '../lists/FailedView';
import { ListActionBar } from '../lists/ListActionBar';
import { useListsId } from '../lists/searchBar/useHomeSearch';
import { showModeOfCountry } from '../lists/switchList';
import { TenderList } from '../lists/TenderList';
import { useIsWindowFlat } from '../platform/device/windowShape';
import { KeptView } from '../platform/views/keptView';
import { Colors } from '../Themes/Colors';
import { isAccountList } from '../tenders/lists/accountList';
import {
  currentList,
  currentSelectedTenderTypeSelector,
  tenderModeSelector,
} from '../tenders/slice/tendersSelectors';
import { TENDER_ENTITY, type TenderMode } from '../tenders/tenderModes';
import { BarGround } from '../ui/BarGround';
import { ErrorBoundary } from '../ui/states/ErrorBoundary';
import { useScreenTitle } from '../ui/useScreenTitle';
import { barsHeight, HomeBars } from './HomeBars';

const isIndian = ({ login }: AppState): boolean => login.isIndianUser;
const kindOnScreen = ({ tenders }: AppState): ListKind =>
  currentSelectedTenderTypeSelector(tenders);

/** Whether the user has opened the list of what they prefer. The start shows it unasked. */
const isPreferredListOpen = (state: AppState): boolean => {
  // The preference flag alone isn't enough: namedMode must also match the mode on screen, so the
  // title goes away when the user moves to another mode.
  const { isPreference, namedMode, tenderMode } = state.tenders;
  return (
    isPreference &&
    namedMode === tenderMode &&
    getIsLoggedIn(state) &&
    !isAccountList(currentList(state.tenders))
  );
};

interface VisitedList {
  readonly tenderMode: TenderMode;
  readonly kind: ListKind;
}

/**
 * Compares by value, since the current list is a new object on each render and would never equal a
 * kept one by identity.
 */
const isSame = (one: VisitedList, other: VisitedList): boolean =>
  one.tenderMode === other.tenderMode && one.kind === other.kind;

/** A list exists from its first visit on, and then stays as the user left it. */
const useVisitedLists = (current: VisitedList): readonly VisitedList[] => {
  // Starts with the list on screen, so the first render has something to show.
  const [visited, setVisited] = useState<readonly VisitedList[]>([current]);
  if (visited.some((list) => isSame(list, current))) return visited;
  const next = [...visited, current];
  // Setting state during a render makes React render again at once. It ends there: with A visited
  // and B current, this pass stores A and B, and the next one finds B and returns early. Without
  // that early return it would loop.
  setVisited(next);
  // The new array is returned in this pass too, so the result holds the current list even before
  // the state has caught up.
  return next;
};

const isFiltering = ({ tenders }: AppState): boolean =>
  tenders.filterSnapshot.filters !== undefined;

/**
 * The modes on offer change with the user's country, which may turn out to be another one. The filter
 * screen is one mode's, and is left first.
 */
const useModeOfCountry = (isIndianUser: boolean): void => {
  // Holds the country last acted on, not that of the last render. The first value counts as
  // handled, so mounting switches nothing.
  const wasIndianUser = useRef(isIndianUser);
  const isLater = useSelector(isFiltering);
  useEffect(() => {
    // While a filter is open the ref keeps its old value. If the country changes from false to
    // true meanwhile, the effect runs again when the filter closes, still sees the difference and
    // switches then. If it has changed back by that time, nothing happens.
    if (isLater || isIndianUser === wasIndianUser.current) return;
    wasIndianUser.current = isIndianUser;
    showModeOfCountry(isIndianUser);
  }, [isIndianUser, isLater]);
};

/** The home screen: the lists of every tender mode, one of them at a time. */
export const TabHolder = () => {
  const tenderMode = useSelector(tenderModeSelector);
  const kind = useSelector(kindOnScreen);
  const isIndianUser = useSelector(isIndian);
  const { top } = useSafeAreaInsets();
  const current = { tenderMode, kind };
  const lists = useVisitedLists(current);
  const chips = useAppliedChips();
  const title = useSelector(isPreferredListOpen) ? 'By Preferences' : undefined;
  // HomeBars works out its own height from the same test for a title or chips. The two must agree,
  // or the first record would lie under the bars or leave a gap.
  const topInset = barsHeight(Boolean(title) || chips.length > 0, useIsWindowFlat());

  useModeOfCountry(isIndianUser);

  return (
    <View style={styles.screen}>
      <BarGround style={{ height: top }} />
      <View style={styles.lists}>
        {/* First, so that the keyboard and screen readers needn't pass an endless list. */}
        <HomeBars
          chips={chips}
          isIndianUser={isIndianUser}
          kind={kind}
          tenderMode={tenderMode}
          title={title}
        />
        <ListActionBar tenderMode={tenderMode} />
        <View
          aria-label={TENDER_ENTITY(isIndianUser)[tenderMode].plural}
          id={useListsId()}
          ref={useScreenTitle()}
          role="main"
          style={styles.main}
          tabIndex={-1}
        >
          {lists.map((list) => {
            // The others stay mounted under their keys of mode and kind, each with an error
            // boundary of its own, so one list that fails to render doesn't take the rest with it.
            const isCurrent = isSame(list, current);
            return (
              <KeptView isShown={isCurrent} key={`${list.tenderMode}:${list.kind}`}>
                <ErrorBoundary
                  whenFailed={(retry) => (
                    <View style={[styles.failed, { paddingTop: topInset }]}>
                      <FailedView message="This list couldn't be shown." onRetry={retry} />
                    </View>
                  )}
                >
                  <TenderList
                    {...list}
                    isCurrent={isCurrent}
                    isIndianUser={isIndianUser}
                    topInset={topInset}
                  />
                </ErrorBoundary>
              </KeptView>
            );
          })}
        </View>
      </View>
    </View>
  );
};

/**
 * The main view fills the whole area, so the lists run on beneath the bars. The area clips what
 * slides out of it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  failed: { flex: 1 },
  main: { position: 'absolute', inset: 0 },
  lists: { flex: 1, overflow: 'hidden', backgroundColor: Colors.colorBackground },
});
