import { SearchField } from '../SearchField';
import { useSearchBarState } from './useSearchBarState';

/**
 * The search box at the top of the home screen. It stands first in a column that fills the screen,
 * and lies over the rest of that column while it is open.
 */
export const SearchOverlay = () => {
  const { searchItem, setSearchItem } = useSearchBarState();
  return (
    <SearchField
      onSearch={(searchString) => setSearchItem({ searchString })}
      placeholder="Search"
      searched={searchItem.searchString ?? ''}
    />
  );
};
