import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { AppGradient } from '../../ui/AppGradient';
import { SearchHeader } from './SearchHeader';
import { rowId } from './SearchList';
import { SearchPanel } from './SearchPanel';
import { useHomeSearch } from './useHomeSearch';

/**
 * The search box at the top of the home screen. It stands first in a column that fills the screen,
 * and lies over the rest of that column while it is open.
 */
export const SearchOverlay = () => {
  const { input, isOpen, asked, error, active, open, close, type, search, pick, onKeyPress } =
    useHomeSearch();
  const listId = useId();
  return (
    <>
      <View style={styles.band}>
        <AppGradient style={styles.gradient} />
        <SearchHeader
          activeRow={isOpen && active ? rowId(listId, active.index) : undefined}
          input={input}
          isOpen={isOpen}
          listId={listId}
          onKeyPress={onKeyPress}
          onOpen={open}
          onSearch={search}
          onType={type}
        />
      </View>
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

const BAND = 52;

const styles = StyleSheet.create({
  band: {
    height: BAND,
    justifyContent: 'center',
    paddingHorizontal: 12,
    backgroundColor: Colors.white,
  },
  gradient: { position: 'absolute', top: 0, left: 0, right: 0, height: 27 },
  over: { position: 'absolute', top: BAND, left: 0, right: 0, bottom: 0, zIndex: 1, elevation: 8 },
});
