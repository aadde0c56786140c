/*
 * Joins the search field, its keyboard control and the rows under it into one screen.
 * `useSearchScreen` holds the text and the mode, `useSearchState` derives the rows for the text
 * last asked about, and `useRowKeys` tracks the active row. A tap and the keyboard both end in
 * `pick`, which starts the search.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import type { SearchItem } from '../../tenders/lists/searchTypes';
import { Spinner } from '../../ui/states/Spinner';
import { SearchBar } from './SearchBar';
import { SearchHint } from './SearchHint';
import { rowId, SearchList } from './SearchList';
import { searchRows } from './searchRows';
import { useRowKeys } from './useRowKeys';
import { useSearchScreen } from './useSearchScreen';
import { useSearchState } from './useSearchState';

/** A search in any mode, with recent searches and suggestions under it. */
export const Search = () => {
  const { getState } = useStore<AppState>();
  const { input, mode, asked, search, type, chooseMode, goBack } = useSearchScreen();
  // What is left over is an object with the single key `rows`, so the spread further down hands
  // `SearchList` one `rows` prop.
  const { isFetching, hasFailed, ...rows } = useSearchState(asked);
  const listId = useId();
  const pick = (item: SearchItem) => search({ ...item, query: item.searchString });
  const { active, leaveRows, onKeyPress } = useRowKeys({
    // Reads the store when called, so a key press acts on the suggestions held at that moment and
    // not on those of the last render.
    rows: () => searchRows(getState().login, asked).items,
    onPick: pick,
    onEscape: goBack,
  });
  // The active row is left first, since new text can bring other rows under the same index.
  const onType = (text: string) => {
    leaveRows();
    type(text);
  };
  return (
    <View style={styles.screen}>
      <SearchBar
        activeRow={active && rowId(listId, active.index)}
        input={input}
        listId={listId}
        mode={mode}
        onChooseMode={chooseMode}
        onKeyPress={onKeyPress}
        onSearch={search}
        onType={onType}
      />
      {isFetching ? (
        <View style={styles.waiting}>
          <Spinner />
        </View>
      ) : (
        <SearchList
          {...rows}
          active={active}
          id={listId}
          onPick={pick}
          style={columns.list}
          whenEmpty={<SearchHint asked={asked} hasFailed={hasFailed} />}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  waiting: { height: 100, alignItems: 'center', justifyContent: 'center' },
});
