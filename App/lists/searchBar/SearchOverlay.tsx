import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { columns } from '../../Themes/columns';
import { BarGround } from '../../ui/BarGround';
import { SearchHeader } from './SearchHeader';
import { rowId } from './SearchList';
import { SearchPanel } from './SearchPanel';
import { useHomeSearch } from './useHomeSearch';

/**
 * The search box at the top of the home screen. It stands first in a column that fills the screen,
 * and lies over the rest of that column while it is open.
 */
export const SearchOverlay = () => {
  const {
    input,
    isOpen,
    sought,
    asked,
    error,
    active,
    open,
    close,
    type,
    search,
    pick,
    onKeyPress,
  } = useHomeSearch();
  const listId = useId();
  return (
    <>
      <BarGround style={styles.band}>
        <View style={[columns.list, styles.field]}>
          <SearchHeader
            activeRow={isOpen && active ? rowId(listId, active.index) : undefined}
            input={input}
            isOpen={isOpen}
            listId={listId}
            onKeyPress={onKeyPress}
            onOpen={open}
            onSearch={search}
            onType={type}
            sought={sought}
          />
        </View>
      </BarGround>
      {isOpen && (
        <View style={styles.over}>
          <SearchPanel
            active={active}
            asked={asked}
            error={error}
            listId={listId}
            onClose={close}
            onPick={pick}
          />
        </View>
      )}
    </>
  );
};

export const SEARCH_BAND_HEIGHT = 52;

const styles = StyleSheet.create({
  band: { height: SEARCH_BAND_HEIGHT, justifyContent: 'center' },
  field: { paddingHorizontal: 12 },
  over: {
    position: 'absolute',
    top: SEARCH_BAND_HEIGHT,
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 1,
    elevation: 8,
  },
});
