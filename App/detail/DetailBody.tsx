/*
 * Lays out a record's page from the entry that DETAIL_PAGES holds for its mode. There are two ways
 * to show sections: all below one another, where a tab moves the list and scrolling moves the
 * selected tab, or one at a time, where a tab swaps the section. Each scroll event feeds both the
 * tab strip and the bar at the foot. Scrolling draws this component again, so what goes into the
 * memoized Boxes is kept stable on the way.
 */
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { coveredEdges } from '../platform/input/coveredEdges';
import { keyboardOnDrag } from '../platform/input/keyboardOnDrag';
import type { ListRecord } from '../tenders/records/listRecords';
import type { TenderMode } from '../tenders/tenderModes';
import { ACTION_FOOT_HEIGHT } from '../ui/ActionFoot';
import { useFootInset } from '../ui/footInset';
import { FormScroll } from '../ui/form/scroll/FormScroll';
import { RefreshControl } from '../ui/states/RefreshControl';
import { DetailsTabs, SECTION_TABS_HEIGHT } from '../ui/tabs/DetailsTabs';
import { useSectionTabs } from '../ui/tabs/useSectionTabs';
import { Boxes } from './Boxes';
import { LongBanner } from './banners/LongBanner';
import { DetailActionFloatingBar } from './DetailActionFloatingBar';
import { DETAIL_PAGES, firstTab, tabLabel, tabsOf } from './detailPages';
import type { PageActions } from './frame/boxProps';
import { LoadingBoxes } from './LoadingBoxes';
import { useAccess } from './useAccess';
import { useOwnFields } from './useOwnFields';
import { useScrolling } from './useScrolling';
import { detailScreen } from './useVisit';

/** Every box of the full record has its place by then. */
const LAID_OUT_AFTER_MS = 300;

interface Props {
  readonly record: ListRecord;
  readonly isComplete: boolean;
  readonly tenderMode: TenderMode;
  readonly tenderIndex: number;
  /** The page opens at the user's notes. */
  readonly isAtNotes: boolean;
  readonly isRefreshing: boolean;
  readonly onRefresh: () => void;
  /** Stands above the record. */
  readonly notice?: ReactNode;
  /** The full record is still on its way. */
  readonly isLoading: boolean;
}

/** A record's page: its head, the strip of tabs, and the sections that the tabs lead to. */
export const DetailBody = ({
  record,
  isComplete,
  tenderMode,
  tenderIndex,
  isAtNotes,
  isRefreshing,
  onRefresh,
  notice,
  isLoading,
}: Props) => {
  const { head, sections, hasExclusiveTabs, hasFloatingBar = false } = DETAIL_PAGES[tenderMode];
  const { workflowStatus } = record;
  // The same array is kept until the mode or the workflow status changes. The page actions depend
  // on it, so a new array at each render would draw all boxes again.
  const tabs = useMemo(
    () => tabsOf(DETAIL_PAGES[tenderMode], workflowStatus),
    [tenderMode, workflowStatus],
  );
  const { list, selected, layout, select, toStrip, follow } = useSectionTabs(tabs);
  // Counts in tabs, not in sections: if the tabs belong to sections 0 and 2, a value of 1 shows
  // section 2. The starting tab is worked out once, so a full record that arrives later doesn't
  // move the user to another tab.
  const [exclusive, setExclusive] = useState(() => firstTab(DETAIL_PAGES[tenderMode], record));
  // Used in place of select when tabs are exclusive: the other sections aren't drawn, so there is
  // no place in the list to move to.
  const change = (place: number) => {
    toStrip();
    setExclusive(place);
  };
  const { isScrolling, noteScroll } = useScrolling();

  // Passed to every box as one prop. Without the memo it would be a new object at each render, and
  // Boxes could not skip any.
  const page = useMemo((): PageActions => {
    // Tabs are found by the end of their title, so "Tender Documents" would answer to "Documents".
    // A renamed tab has to keep its last word.
    const showTab = (name: string) => () =>
      select(tabs.findIndex(({ title }) => title.endsWith(name)));
    return {
      showDocuments: showTab('Documents'),
      showNotes: showTab('Notes'),
      refresh: onRefresh,
    };
  }, [onRefresh, select, tabs]);
  // Waits for the full record, as boxes that arrive later would push the notes away from where the
  // page had moved.
  const isDue = isAtNotes && isComplete;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, then the user moves the page
  useEffect(() => {
    if (!isDue) return;
    // Leaving the page before the time is up clears the timer, so nothing scrolls a list that is
    // gone.
    const timer = setTimeout(page.showNotes, LAID_OUT_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isDue]);
  const access = useAccess();
  const own = useOwnFields(record);
  const inset = useFootInset();
  // Spread into Boxes, so memo compares the fields one by one and this object itself may be new
  // each time.
  const box = { record: own, isComplete, tenderMode, tenderIndex, access, hasFloatingBar, page };

  // The throttle of 16 below lets this run about once a frame, so it should stay cheap.
  const scroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    follow(nativeEvent);
    noteScroll();
  };
  // The strip of tabs sticks because it is the child at index 1. The notice therefore stands
  // inside the head: as a child of its own it would shift the strip to index 2 and another view
  // would stick.
  return (
    <View role="main" style={styles.page}>
      <FormScroll
        {...keyboardOnDrag}
        onScroll={scroll}
        ref={list}
        refreshControl={<RefreshControl onRefresh={onRefresh} refreshing={isRefreshing} />}
        scrollEventThrottle={16}
        stickyHeaderIndices={[1]}
        stripHeight={SECTION_TABS_HEIGHT}
        style={coveredEdges(SECTION_TABS_HEIGHT, ACTION_FOOT_HEIGHT + inset)}
      >
        <View onLayout={layout.head} style={styles.head}>
          {notice}
          <Boxes {...box} boxes={head} />
        </View>
        <DetailsTabs
          items={sections.flatMap((section, place) =>
            tabs.some((tab) => tab.section === place) ? tabLabel(section, record) : [],
          )}
          onSelect={hasExclusiveTabs ? change : select}
          selected={hasExclusiveTabs ? exclusive : selected}
        />
        {sections.map(
          ({ tab, boxes }, place) =>
            (!hasExclusiveTabs || place === tabs[exclusive]?.section) && (
              // biome-ignore lint/suspicious/noArrayIndexKey: the sections of a page never change places
              <View key={place} {...layout.section(place)}>
                <Boxes {...box} boxes={boxes} record={tab ? own : record} />
              </View>
            ),
        )}
        {isLoading ? <LoadingBoxes /> : <LongBanner tenderMode={tenderMode} />}
        <View style={[styles.end, { marginBottom: inset }]} />
      </FormScroll>
      <DetailActionFloatingBar
        hasActions={hasFloatingBar}
        index={tenderIndex}
        isAway={isScrolling}
        item={own}
        screenName={detailScreen(tenderMode)}
        tenderMode={tenderMode}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { paddingBottom: 12 },
  // The last lines scroll clear of the bar.
  end: { height: 12 + ACTION_FOOT_HEIGHT },
});
