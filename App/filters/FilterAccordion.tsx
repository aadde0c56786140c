/*
 * Draws the filters of the current mode as a list of rows, with the editor of the open one right
 * under its row. The rows are worked out from the store on each render, while which one is open
 * comes from the parent through openName. A press only reports its row to the parent, which
 * decides what opens.
 */
import { type ReactElement, useRef } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../core/store/AppState';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import type { FilterKey } from '../tenders/filters/filterTypes';
import { getFilters } from '../tenders/slice/tendersSelectors';
import { Icon } from '../ui/Icon';
import { Text } from '../ui/text/Text';
import { FilterDetail } from './FilterDetail';
import { type FilterRow, filterRows } from './filterRows';
import { useShowOpenRow } from './useShowOpenRow';

interface RowProps {
  readonly row: FilterRow;
  readonly isOpen: boolean;
  readonly onPress: () => void;
}

/**
 * A row marked isFullView leaves aria-expanded out, so it isn't announced as something that
 * unfolds. The badge is left out at a count of 0.
 */
const Row = ({ row, isOpen, onPress }: RowProps) => (
  <Pressable
    aria-expanded={row.isFullView ? undefined : isOpen}
    id={row.name}
    onPress={onPress}
    role="button"
    style={styles.row}
  >
    <Text style={styles.label}>{row.label}</Text>
    {row.count > 0 && (
      <View style={styles.badge}>
        <Text style={styles.count}>{row.count}</Text>
      </View>
    )}
    <View style={styles.end}>
      <Icon fill={Colors.subText} name="ArrowForward" style={isOpen && styles.turned} width={14} />
    </View>
  </Pressable>
);

interface Props {
  /** Lists the less usual filters. */
  readonly isMore: boolean;
  /** The filter whose editor stands under its row. */
  readonly openName: FilterKey | undefined;
  /**
   * Gets the whole row, not just its name, so the parent can also tell a full-view row from the
   * others.
   */
  readonly onPress: (row: FilterRow) => void;
}

const keyOf = ({ name }: FilterRow): string => name;

/** The filters of the mode, each with the number of its values. One editor opens at a time. */
export const FilterAccordion = ({ isMore, openName, onPress }: Props) => {
  const filters = useSelector(getFilters);
  const tenderMode = useSelector(({ tenders }: AppState) => tenders.tenderMode);
  const rows = filterRows(filters, tenderMode, isMore);
  const list = useRef<FlatList<FilterRow>>(null);
  // This is -1 when nothing is open, or when the open filter isn't among the rows of this mode or
  // of this isMore setting.
  const openIndex = rows.findIndex(({ name }) => name === openName);

  useShowOpenRow(list, openIndex);

  // FilterDetail gets no props: it reads the selected filter's name from the store. openName has
  // to agree with that name, or a row would unfold the editor of another filter.
  const renderItem = ({ item }: { readonly item: FilterRow }): ReactElement => {
    const isOpen = item.name === openName;
    return (
      <View style={styles.item}>
        <Row isOpen={isOpen} onPress={() => onPress(item)} row={item} />
        {isOpen && <FilterDetail />}
      </View>
    );
  };
  // All rows are rendered at once, so that a scroll to the open one needn't wait for rows further
  // down. The empty failure handler is still needed: without one, FlatList throws when asked for
  // an index it hasn't measured yet.
  return (
    <FlatList
      data={rows}
      initialNumToRender={rows.length}
      keyboardShouldPersistTaps="handled"
      keyExtractor={keyOf}
      onScrollToIndexFailed={() => {}}
      ref={list}
      renderItem={renderItem}
      style={styles.list}
    />
  );
};

/**
 * FilterCues multiplies this by its number of named rows, 6 * 55 = 330, so a change here also
 * moves the tips.
 */
export const FILTER_ROW_HEIGHT = 55;

/**
 * A row is at least 54 high, which with the item's border of 1 makes the 55 of FILTER_ROW_HEIGHT.
 * Both are minimum heights, so an item can grow for its editor.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  item: {
    minHeight: FILTER_ROW_HEIGHT,
    borderBottomWidth: 1,
    borderBottomColor: Colors.colorBorder,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: FILTER_ROW_HEIGHT - 1,
    paddingHorizontal: 16,
  },
  label: { ...Fonts.make({ weight: 'Medium', size: 15 }), color: Colors.textBlack },
  badge: {
    minWidth: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 11,
    backgroundColor: '#E0F0FF',
  },
  count: { ...Fonts.make({ weight: 'SemiBold', size: 12 }), color: Colors.accentBlue },
  end: { flex: 1, alignItems: 'flex-end' },
  turned: { transform: [{ rotate: '270deg' }] },
});
