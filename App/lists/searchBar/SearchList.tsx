/*
 * Lists search items under an optional title and keeps the row that the arrow keys have reached in
 * view. The caller owns the items and the active row; this list turns them into rows with ids
 * built from its own id, so that a text field can point at one while keeping the focus. A press on
 * a row hands its item to onPick.
 */
import { type ReactElement, useEffect, useRef } from 'react';
import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { decoded } from '../../core/decoded';
import { keyboardOnDrag } from '../../platform/input/keyboardOnDrag';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import type { SearchItem } from '../../tenders/lists/searchTypes';
import { useFootInset } from '../../ui/footInset';
import { Text } from '../../ui/text/Text';
import { useToldSuggestions } from '../../ui/useToldSuggestions';
import { SearchRow } from './SearchRow';
import type { SearchRows } from './searchRows';
import type { ActiveRow } from './useRowKeys';

interface Props extends SearchRows {
  readonly id: string;
  /** The title keeps its place while it isn't shown, so that no row moves under a finger. */
  readonly isTitleHidden?: boolean;
  /** The row on which the arrow keys stand. */
  readonly active: ActiveRow | undefined;
  /**
   * Takes the place of the rows when items is empty; null leaves that place blank.
   */
  readonly whenEmpty: ReactElement | null;
  readonly style?: StyleProp<ViewStyle>;
  readonly onPick: (item: SearchItem) => void;
}

/** The id by which a field names the row that its keys have reached. */
export const rowId = (listId: string, index: number): string => `${listId}-${index}`;

/**
 * The index keeps keys unique even if two items read the same, and the tag and text give a place a
 * new key when another item moves into it. An untagged "road" at index 2 has the key "2 undefined
 * road".
 */
const keyOf = ({ searchTag, searchString }: SearchItem, index: number): string =>
  `${index} ${searchTag} ${searchString}`;

/**
 * FlatList throws when asked to scroll to a row it hasn't measured yet, unless it has a handler
 * for that. With this one such a scroll is just dropped.
 */
const nothing = (): void => {};

/** Recent searches or suggestions. Taps count while the keyboard is up; a drag hides it. */
export const SearchList = (props: Props) => {
  const { id, items, title, query, isTitleHidden, active, whenEmpty, style, onPick } = props;
  const list = useRef<FlatList<SearchItem>>(null);
  useToldSuggestions(items.length, decoded(items[0]?.searchString ?? ''));
  // Runs for each new active object, even one with the same index, and puts the row in the middle
  // of the list without animation.
  useEffect(() => {
    if (active) {
      const { index } = active;
      list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: false });
    }
  }, [active]);
  return (
    <FlatList
      {...keyboardOnDrag}
      contentContainerStyle={{ paddingBottom: useFootInset() }}
      data={items}
      extraData={active}
      id={id}
      initialNumToRender={20}
      keyboardShouldPersistTaps="always"
      keyExtractor={keyOf}
      ListEmptyComponent={whenEmpty}
      ListHeaderComponent={
        title ? <Text style={[styles.title, isTitleHidden && styles.hidden]}>{title}</Text> : null
      }
      onScrollToIndexFailed={nothing}
      ref={list}
      renderItem={({ item, index }) => (
        <SearchRow
          id={rowId(id, index)}
          isActive={item === active?.item}
          item={item}
          onPick={onPick}
          query={query}
        />
      )}
      role="menu"
      style={style}
    />
  );
};

const styles = StyleSheet.create({
  title: {
    ...Fonts.make({ style: 'Italic', size: 12 }),
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 6,
    color: Colors.subText,
    backgroundColor: Colors.white,
  },
  hidden: { opacity: 0 },
});
