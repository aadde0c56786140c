import { registerRootComponent } from 'expo';
import { useCallback, useEffect, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

interface Row {
  readonly tenderId: string;
  readonly tenderDetails?: string;
  readonly purchaserName?: string;
  readonly location?: { readonly district?: string; readonly state?: string };
  readonly value?: number;
  readonly bidDeadLine?: number;
}

const fetchPage = async (pageNumber: number): Promise<readonly Row[]> => {
  const reply = await fetch('http://api.moxlet.test/api/tender/v2?searchBar=false', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({
      filter: null,
      sort: 'RELEVANCE:DESC',
      pageNumber,
      pageSize: 20,
      tenderType: 'ACTIVE',
      tenderEntity: 'TENDER_LISTING',
    }),
  });
  const { data } = await reply.json();
  return data.tenderData.content;
};

const keyOf = (row: Row) => row.tenderId;

const drawRow = ({ item }: { readonly item: Row }) => (
  <View role="listitem" style={styles.row}>
    <Text numberOfLines={2} style={styles.title}>
      {item.tenderDetails}
    </Text>
    <Text>{item.purchaserName}</Text>
    <Text>{`${item.location?.district}, ${item.location?.state}`}</Text>
    <Text>{item.value ?? 'NA'}</Text>
    <Text>{item.bidDeadLine ? new Date(item.bidDeadLine).toDateString() : '-'}</Text>
  </View>
);

/** The least that shows the same rows: what the app is measured against. */
const BareList = () => {
  const [rows, setRows] = useState<readonly Row[]>([]);
  const [page, setPage] = useState(0);
  useEffect(() => {
    fetchPage(page).then((next) => setRows((before) => [...before, ...next]));
  }, [page]);
  const fetchNext = useCallback(() => setPage(Math.floor(rows.length / 20)), [rows.length]);
  return (
    <FlatList
      data={rows}
      keyExtractor={keyOf}
      onEndReached={fetchNext}
      onEndReachedThreshold={3}
      renderItem={drawRow}
    />
  );
};

const styles = StyleSheet.create({
  row: { margin: 10, padding: 14, borderWidth: 1, borderColor: '#d8dde6', borderRadius: 8 },
  title: { fontSize: 15, fontWeight: '600' },
});

registerRootComponent(BareList);
