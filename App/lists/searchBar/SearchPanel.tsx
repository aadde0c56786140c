/*
 * Covers the home screen with a dimmed area that closes the search when pressed, and lays an error
 * and the list of rows over it. The rows and their loading state come from useSearchState for the
 * asked text; the active row and the callbacks pass straight through to the list.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { Fonts } from '../../Themes/Fonts';
import type { SearchItem } from '../../tenders/lists/searchTypes';
import { Text } from '../../ui/text/Text';
import { SearchHint } from './SearchHint';
import { SearchList } from './SearchList';
import type { ActiveRow } from './useRowKeys';
import { useSearchState } from './useSearchState';

interface Props {
  readonly listId: string;
  readonly active: ActiveRow | undefined;
  readonly asked: string;
  /**
   * An empty string means that there is no error, and then no alert is drawn.
   */
  readonly error: string;
  readonly onPick: (item: SearchItem) => void;
  readonly onClose: () => void;
}

/** Dims the home screen and offers recent searches or suggestions over it. */
export const SearchPanel = ({ listId, active, asked, error, onPick, onClose }: Props) => {
  // The two flags are taken out here, so that rows holds just what SearchList extends: the items,
  // the title and the query.
  const { isFetching, hasFailed, ...rows } = useSearchState(asked);
  return (
    <View style={styles.panel}>
      <Pressable
        aria-label="Close search"
        tabIndex={-1}
        onPress={onClose}
        role="button"
        style={StyleSheet.absoluteFill}
      />
      {error ? (
        <Text role="alert" style={styles.error}>
          {error}
        </Text>
      ) : null}
      <SearchList
        {...rows}
        active={active}
        id={listId}
        isTitleHidden={isFetching}
        onPick={onPick}
        style={[columns.cards, styles.list]}
        whenEmpty={<SearchHint asked={asked} hasFailed={hasFailed} isFetching={isFetching} />}
      />
    </View>
  );
};

/**
 * The list is no taller than its rows need, which leaves the dimmed area below a short one free to
 * press, and it shrinks and scrolls when they don't fit.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: 'rgba(52, 52, 52, 0.8)' },
  list: { flexGrow: 0, flexShrink: 1 },
  error: {
    ...Fonts.make({ weight: 'Medium', size: 12 }),
    paddingHorizontal: 16,
    paddingVertical: 8,
    color: Colors.secondaryRed,
    backgroundColor: Colors.white,
  },
});
