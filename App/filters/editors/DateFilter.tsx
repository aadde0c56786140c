/*
 * Connects the store's entry of a date filter to the range editor. The range to show is worked out
 * from the entry at each drawing, and each change, picked or ready-made, is validated and written
 * back together with its mode. The message below comes from the errors stored that way.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import {
  datePresetRange,
  FILTER_MODE,
  FILTER_MODE_TEXT,
  type FilterMode,
} from '../../tenders/filters/amounts/rangePresets';
import type { RangeValue } from '../../tenders/filters/filterTypes';
import { validateRange } from '../../tenders/filters/filterValidation';
import { OPEN_RANGE, rangeOf } from '../../tenders/filters/filterValues';
import TendersActions from '../../tenders/slice/tendersSlice';
import { DateRangeEditor } from './DateRangeEditor';
import { datePresets } from './dateChoices';
import type { EditorProps } from './editorProps';
import { RangeMessage } from './RangeMessage';

/** Edits a range of days: by ready-made ranges, or day by day. */
export const DateFilter = ({ name, filter }: EditorProps) => {
  const dispatch = useDispatch();
  const selectedMode = filter.misc?.selectedMode;
  // Days that a filter starts with don't apply until it is used.
  const range = selectedMode ? (datePresetRange(selectedMode) ?? rangeOf(filter)) : OPEN_RANGE;

  // Value, errors and mode go out in one action, so the entry never holds a new range beside the
  // old mode.
  const change = (value: RangeValue, mode: FilterMode) => {
    const { errors } = validateRange(name, value);
    dispatch(
      TendersActions.updateFilterValueAndErrors(name, value, errors, { selectedMode: mode }),
    );
  };
  return (
    <View style={styles.editor}>
      <DateRangeEditor
        labels={{ first: 'From', second: 'To' }}
        onChange={(value) => change(value, FILTER_MODE.RANGE)}
        presets={datePresets(name).map((mode) => ({
          text: FILTER_MODE_TEXT[mode].label,
          isSelected: mode === selectedMode,
          // A mode without a range of its own keeps the days shown now and changes only the mode.
          onPress: () => change(datePresetRange(mode) ?? range, mode),
        }))}
        range={range}
      />
      <RangeMessage filter={filter} text={filter.errors?.first} />
    </View>
  );
};

const styles = StyleSheet.create({ editor: { gap: 14, padding: 16 } });
