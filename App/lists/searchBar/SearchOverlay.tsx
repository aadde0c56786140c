import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { IconButton } from '../../ui/buttons/IconButton';
import { TOP_ROW_HEIGHT, TopRow } from '../../ui/TopRow';
import { SearchHeader } from './SearchHeader';
import { rowId } from './SearchList';
import { SearchPanel } from './SearchPanel';
import { useHomeSearch } from './useHomeSearch';

interface Props {
  /** What stands beside the field. An open search takes its room, too. */
  readonly before: ReactNode;
  readonly after: ReactNode;
  /** Leaves the room of a field that isn't used to what stands beside it. */
  readonly isFolded: boolean;
}

/**
 * The row at the top of the home screen with the search box. It stands first in a column that fills
 * the screen, and lies over the rest of that column while it is open.
 */
export const SearchOverlay = ({ before, after, isFolded }: Props) => {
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
      <TopRow>
        {isOpen ? (
          <IconButton
            fill={Colors.white}
            label="Close search"
            name="BackArrow"
            onPress={close}
            size={20}
          />
        ) : (
          before
        )}
        <SearchHeader
          activeRow={isOpen && active ? rowId(listId, active.index) : undefined}
          input={input}
          isFolded={isFolded}
          isOpen={isOpen}
          listId={listId}
          onKeyPress={onKeyPress}
          onOpen={open}
          onSearch={search}
          onType={type}
          sought={sought}
        />
        {!isOpen && after}
      </TopRow>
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

const styles = StyleSheet.create({
  over: {
    position: 'absolute',
    top: TOP_ROW_HEIGHT,
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 1,
    elevation: 8,
  },
});
