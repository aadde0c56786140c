/*
 * Shows the filters as a column of tabs with an editor beside it. The selected name lives in the
 * store: a tap on a tab dispatches it, and the highlight follows from there. Text typed in an
 * editor is reached through the sheet's context and is taken over before the selection moves.
 * Apply Now goes through leave of useFilterEdits, while the back press and the header's close go
 * through cancel.
 */
import { useContext } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { isFilterChanged } from '../tenders/filters/filterEntries';
import type { FilterEntry } from '../tenders/filters/filterTypes';
import { getFilters } from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import { FootBar } from '../ui/FootBar';
import { TypedFieldsContext, takeTyped } from '../ui/form/typedFields';
import { SheetHeader } from '../ui/sheets/SheetHeader';
import { Text } from '../ui/text/Text';
import { FilterDetail } from './FilterDetail';
import { FilterSheet } from './FilterSheet';
import { useFilterEdits } from './useFilterEdits';

const FilterListItem = ({ filter }: { readonly filter: FilterEntry }) => {
  const dispatch = useDispatch();
  const { tenderFilterName: name, labelName = '' } = filter;
  // Selects a boolean and not the name, so that by itself a new selection renders again just the
  // tabs whose answer flips.
  const isSelected = useSelector(
    ({ tenders }: AppState) => tenders.selectedTenderFilterName === name,
  );
  const isChanged = isFilterChanged(filter);
  const typed = useContext(TypedFieldsContext);
  return (
    <Pressable
      aria-label={isChanged ? `${labelName}, changed` : labelName}
      aria-selected={isSelected}
      onPress={() => {
        // An entry without a name has nothing to select, and a tap on the selected tab leaves its
        // typed text alone.
        if (!name || isSelected) return;
        // Comes before the dispatch, so that the text is taken while its own filter is still the
        // selected one.
        takeTyped(typed);
        dispatch(TendersActions.setSelectedTenderFilterName(name));
      }}
      role="tab"
      style={[styles.item, isSelected && styles.selected]}
    >
      <Text numberOfLines={1} style={[styles.label, isSelected && styles.selectedLabel]}>
        {labelName}
      </Text>
      {isChanged && <View style={[styles.dot, isSelected && styles.selectedDot]} />}
    </Pressable>
  );
};

const FilterList = () => {
  const filters = useSelector(getFilters);
  // Filters and narrows the type in one go: an undefined entry or one without a data type becomes
  // an empty array, so three entries of which one has no data type give two tabs.
  const entries = Object.values(filters).flatMap((filter) =>
    // The row of the other filters has no editor of its own.
    filter?.filterDataType ? [filter] : [],
  );
  return (
    <FlatList
      data={entries}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ tenderFilterName = '' }) => tenderFilterName}
      renderItem={({ item }) => <FilterListItem filter={item} />}
      role="tablist"
      style={styles.list}
    />
  );
};

interface Props {
  readonly isOpen: boolean;
  readonly onClose: () => void;
}

/** The filters of the mode in one column, and the editor of the selected one beside them. */
export const FilterView = ({ isOpen, onClose }: Props) => {
  // Apply Now calls nothing but leave, so closing the sheet after it is left to the hook, which
  // gets onClose for that.
  const { typed, leave, resetAll, forgetEdits } = useFilterEdits(isOpen, onClose);
  const cancel = () => {
    onClose();
    forgetEdits();
  };
  return (
    <FilterSheet isOpen={isOpen} label="Sort & Filter By" onBack={cancel} typed={typed}>
      <View style={styles.sheet}>
        <SheetHeader
          action={{ text: 'CLEAR', onPress: resetAll }}
          onClose={cancel}
          title="Sort & Filter By"
        />
        <View style={styles.columns}>
          <FilterList />
          <View style={styles.editor}>
            <FilterDetail />
          </View>
        </View>
        <FootBar buttons={[{ text: 'Apply Now', onPress: leave }]} />
      </View>
    </FilterSheet>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: Colors.white },
  columns: { flex: 1, flexDirection: 'row' },
  list: { flexGrow: 0, width: 124, backgroundColor: Colors.colorContainer },
  editor: { flex: 1 },
  item: {
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.colorBorder,
  },
  label: { ...Fonts.make({ weight: 'Medium', size: 13 }), color: Colors.darkSlateBlue },
  selected: { backgroundColor: Colors.accentBlue },
  selectedLabel: { color: Colors.white },
  dot: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colors.accentBlue,
  },
  selectedDot: { backgroundColor: Colors.yellow },
});
