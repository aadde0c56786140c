/*
 * Lays out a page with a header bar above a column that fills the remaining height. The back
 * button of the bar leaves through the root navigation, and a search field, if given, is padded
 * inside the bar.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { rootNavigation } from '../../navigation/rootNavigation';
import { Colors } from '../../Themes/Colors';
import { Column } from '../../ui/Column';
import { HeaderBar } from '../../ui/HeaderBar';

interface Props {
  readonly title: string;
  /** Stands in the header. */
  readonly searchField?: ReactNode;
  readonly children: ReactNode;
}

/** What the indexes share: the header with their search, and the room for their entries. */
export const IndexScreen = ({ title, searchField, children }: Props) => (
  <View style={styles.screen}>
    <HeaderBar onBack={rootNavigation.goBack} title={title}>
      {searchField && <View style={styles.search}>{searchField}</View>}
    </HeaderBar>
    <Column width="list">
      <View role="main" style={styles.body}>
        {children}
      </View>
    </Column>
  </View>
);

/**
 * `screen` and `body` both need `flex: 1`, or a list among the children would have no bounded
 * height to scroll in.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  search: { paddingHorizontal: 12, paddingBottom: 12 },
  body: { flex: 1 },
});
