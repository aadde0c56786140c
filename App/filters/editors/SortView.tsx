/*
 * Shows the sort options of the tender mode as a column of radio buttons. A press dispatches the
 * option's value under the filter's name, and the check mark follows from the filter that comes
 * back as a prop, so the component keeps no state of its own.
 */
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { getSortData, sortValue } from '../../tenders/filters/sortOptions';
import TendersActions from '../../tenders/slice/tendersSlice';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';
import type { EditorProps } from './editorProps';

/** Chooses the order of the list. */
export const SortView = ({ name, filter, tenderMode }: EditorProps) => {
  const dispatch = useDispatch();
  return (
    <ScrollView aria-label="Sort By" keyboardShouldPersistTaps="handled" role="radiogroup">
      {getSortData(tenderMode).map((option) => {
        // One value serves as the row's key, as what is stored and as what marks the selection, so
        // two options must not yield the same one.
        const value = sortValue(option);
        // Where the filter holds a value that no option yields, no row is checked.
        const isSelected = value === filter.value;
        return (
          <Pressable
            aria-checked={isSelected}
            key={value}
            onPress={() => dispatch(TendersActions.setFilterValue(name, value))}
            role="radio"
            style={styles.row}
          >
            <Text style={[styles.title, isSelected && styles.selected]}>{option.title}</Text>
            {isSelected && <Icon fill={Colors.accentBlue} name="Check" width={20} />}
          </Pressable>
        );
      })}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.colorBorder,
  },
  title: { ...Fonts.make({ size: 15 }), flex: 1, color: Colors.textBlack },
  selected: { ...Fonts.make({ weight: 'SemiBold', size: 15 }), color: Colors.accentBlue },
});
