/*
 * Draws a plain list of tenders and a plain page for one of them, using bare React Native
 * components. The list fetches pages of 20 rows and appends them as the user nears its end.
 * Pressing a row stores it in the list's state, which then renders the record's page instead of
 * the list.
 */
import { registerRootComponent } from 'expo';
import { useCallback, useEffect, useState } from 'react';
import { FlatList, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

interface Row {
  readonly tenderId: string;
  readonly tenderDetails?: string;
  readonly purchaserName?: string;
  readonly location?: { readonly district?: string; readonly state?: string };
  readonly value?: number;
  readonly bidDeadLine?: number;
}

/**
 * Pages count from zero, and the size of 20 must match the divisor with which BareList works out
 * the next page.
 */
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

interface RowProps {
  readonly item: Row;
  readonly onPress: (row: Row) => void;
}

const BareRow = ({ item, onPress }: RowProps) => (
  <Pressable onPress={() => onPress(item)} role="listitem" style={styles.row}>
    <Text numberOfLines={2} style={styles.title}>
      {item.tenderDetails}
    </Text>
    <Text>{item.purchaserName}</Text>
    <Text>{`${item.location?.district}, ${item.location?.state}`}</Text>
    <Text>{item.value ?? 'NA'}</Text>
    <Text>{item.bidDeadLine ? new Date(item.bidDeadLine).toDateString() : '-'}</Text>
  </Pressable>
);

/** The texts of the app's own page of a record, which the measuring script hands over. */
const { recordTexts = [] } = globalThis as { readonly recordTexts?: readonly string[] };

/** The least that shows the same texts as the app's page of a record. */
const BareRecord = ({ row }: { readonly row: Row }) => {
  // The texts wait for the reply although nothing in it is shown, so the time to open a record
  // includes its request.
  const [isThere, setIsThere] = useState(false);
  useEffect(() => {
    fetch(`http://api.moxlet.test/api/tender-listings/meta/${row.tenderId}?matchMaking=false`)
      .then((reply) => reply.json())
      .then(() => setIsThere(true));
  }, [row]);
  return (
    <ScrollView>
      {isThere &&
        recordTexts.map((text, place) => (
          <View key={place}>
            <Text>{text}</Text>
          </View>
        ))}
    </ScrollView>
  );
};

/** The least that shows the same rows: what the app is measured against. */
const BareList = () => {
  const [rows, setRows] = useState<readonly Row[]>([]);
  const [page, setPage] = useState(0);
  const [opened, setOpened] = useState<Row>();
  // Runs once for page 0 on mounting, then whenever the page number changes. Appending through the
  // updater keeps the rows that are there when the reply comes.
  useEffect(() => {
    fetchPage(page).then((next) => setRows((before) => [...before, ...next]));
  }, [page]);
  // The next page follows from the rows already loaded: 20 rows give page 1, 40 give page 2.
  // Reaching the end again while page 1 loads sets 1 once more, which changes nothing and fetches
  // nothing. A short last page also ends the loading: 35 rows still give page 1.
  const fetchNext = useCallback(() => setPage(Math.floor(rows.length / 20)), [rows.length]);
  if (opened) return <BareRecord row={opened} />;
  return (
    <FlatList
      data={rows}
      keyExtractor={keyOf}
      onEndReached={fetchNext}
      onEndReachedThreshold={3}
      renderItem={({ item }) => <BareRow item={item} onPress={setOpened} />}
    />
  );
};

const styles = StyleSheet.create({
  row: { margin: 10, padding: 14, borderWidth: 1, borderColor: '#d8dde6', borderRadius: 8 },
  title: { fontSize: 15, fontWeight: '600' },
});

registerRootComponent(BareList);
