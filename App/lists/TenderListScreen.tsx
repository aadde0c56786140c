import { useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { AppState } from '../core/processSlots';
import type { ListRecord } from '../search/records';
import { TENDER_ENTITY } from '../search/tenderModes';
import { searchQuerySelector } from '../search/tendersSelectors';
import { Colors } from '../Themes/Colors';
import { EmptyView } from './EmptyView';
import { FailedView } from './FailedView';
import { LoadingView } from './LoadingView';
import { SearchField } from './SearchField';
import { TenderListHeader } from './TenderListHeader';
import { TenderRows } from './TenderRows';
import { countText, tenderListView } from './tenderListView';
import { useTenderList } from './useTenderList';

const PLACEHOLDER = 'Search by Tender Name & Authority';

export const TenderListScreen = () => {
  const { tenderMode, rows, total, status, keywords, reload, fetchNext, search } = useTenderList();
  const { getState } = useStore<AppState>();
  const [searched, setSearched] = useState(() => searchQuerySelector(getState()) ?? '');
  const list = useRef<FlatList<ListRecord>>(null);
  const view = tenderListView(status);

  const submit = (text: string) => {
    setSearched(text);
    list.current?.scrollToOffset({ offset: 0, animated: false });
    search(text);
  };
  const clear = () => submit('');
  const retry = () => submit(searched);

  return (
    <View style={styles.screen}>
      <TenderListHeader
        count={countText(total, keywords, tenderMode)}
        title={TENDER_ENTITY()[tenderMode].displayName}
      >
        <SearchField onSearch={submit} placeholder={PLACEHOLDER} searched={searched} />
      </TenderListHeader>
      <View role="main" style={styles.screen}>
        {view.show === 'loading' && <LoadingView />}
        {view.show === 'empty' && <EmptyView keywords={keywords} onClear={clear} />}
        {view.show === 'failed' && <FailedView message={view.message} onRetry={retry} />}
        {view.show === 'rows' && (
          <TenderRows
            onFetchNext={fetchNext}
            onRefresh={reload}
            onRetry={retry}
            ref={list}
            rows={rows}
            tenderMode={tenderMode}
            view={view}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.colorBackground },
});
