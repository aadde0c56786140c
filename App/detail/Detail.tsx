import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { FailedView } from '../lists/FailedView';
import type { RootParams } from '../navigation/routes';
import { modeToOpen } from '../search/items/detailWorkers';
import { tenderModeSelector } from '../search/slice/tendersSelectors';
import { DetailsTabs } from '../ui/DetailsTabs';
import { FailureLine } from '../ui/FailureLine';
import { Spinner } from '../ui/Spinner';
import { DetailActions } from './DetailActions';
import { DETAIL_PAGES, tabsOf } from './detailPages';
import type { BoxProps } from './frame/boxProps';
import { useAccess } from './useAccess';
import { useDetail } from './useDetail';
import { useSectionTabs } from './useSectionTabs';

/** The page of one record. The row of its list shows until the full record arrives. */
export const Detail = () => {
  const { params } = useRoute<RouteProp<RootParams, 'Detail'>>();
  const { tender, index = 0 } = params;
  const listMode = useSelector(tenderModeSelector);
  const [openedIn] = useState(params.accountTenderMode ?? params.tenderMode ?? listMode);
  const { detail, error, isFetching, fetch } = useDetail(tender);
  const record = detail ?? tender;
  const tenderMode = modeToOpen(record, openedIn);

  const { head, sections } = DETAIL_PAGES[tenderMode];
  const tabs = tabsOf(DETAIL_PAGES[tenderMode], record);
  const { selected, onSelect, scroll, onStripLayout, onSectionLayout } = useSectionTabs(tabs);
  const box: BoxProps = {
    record,
    tenderMode,
    tenderIndex: index,
    access: useAccess(),
    page: {
      refresh: fetch,
      showDocuments: () => onSelect(tabs.findIndex(({ title }) => title.endsWith('Documents'))),
    },
  };
  const draw = (boxes: typeof head) =>
    boxes.map(
      ({ Box, isEarly }, place) =>
        // biome-ignore lint/suspicious/noArrayIndexKey: the boxes of a page never change places
        (detail || isEarly) && <Box key={place} {...box} />,
    );
  // A link only says which record it is: there is nothing to show or to do yet.
  if (!detail && params.query) {
    return error && !isFetching ? (
      <FailedView message={error} onRetry={fetch} />
    ) : (
      <Spinner accessibilityLabel="Loading the details" style={styles.loading} />
    );
  }
  return (
    <View role="main" style={styles.screen}>
      <ScrollView {...scroll} keyboardShouldPersistTaps="handled" stickyHeaderIndices={[1]}>
        <View style={styles.head}>
          {error && !isFetching ? <FailureLine message={error} onRetry={fetch} /> : null}
          {draw(head)}
        </View>
        <View onLayout={onStripLayout}>
          <DetailsTabs
            items={tabs.map(({ title }) => title)}
            onSelect={onSelect}
            selected={selected}
          />
        </View>
        {sections.map(({ boxes }, section) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: the sections of a page never change places
            key={section}
            onLayout={(event) => onSectionLayout(section, event)}
          >
            {draw(boxes)}
          </View>
        ))}
        {isFetching && !detail && (
          <Spinner accessibilityLabel="Loading the details" style={styles.loading} />
        )}
        <View style={styles.end} />
      </ScrollView>
      <DetailActions index={index} item={record} tenderMode={tenderMode} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: { paddingBottom: 12 },
  loading: { marginTop: 20 },
  end: { height: 20 },
});
