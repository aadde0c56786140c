import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { RangeValue } from '../../search/filters/filterTypes';
import { validateRange } from '../../search/filters/filterValidation';
import { rangeOf } from '../../search/filters/filterValues';
import {
  datePresetRange,
  FILTER_MODE,
  FILTER_MODE_TEXT,
  type FilterMode,
} from '../../search/filters/rangePresets';
import TendersActions from '../../search/slice/tendersSlice';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { DatePicker } from '../../ui/DatePicker';
import { Text } from '../../ui/Text';
import { datePresets, withDay } from './dateChoices';
import type { EditorProps } from './editorProps';
import { OptionChip } from './OptionChip';
import { RangeMessage } from './RangeMessage';

const dateOf = (bound: RangeValue['first']): Date | undefined =>
  bound === '' ? undefined : new Date(bound);

/** Edits a range of days: by ready-made ranges, or day by day. */
export const DateFilter = ({ name, filter }: EditorProps) => {
  const dispatch = useDispatch();
  const range = rangeOf(filter);
  const selectedMode = filter.misc?.selectedMode;

  const change = (value: RangeValue, mode: FilterMode) => {
    const { errors } = validateRange(name, value);
    dispatch(
      TendersActions.updateFilterValueAndErrors(name, value, errors, { selectedMode: mode }),
    );
  };
  const day = (end: keyof RangeValue, label: string) => (
    <View style={styles.day}>
      <Text aria-hidden style={styles.label}>
        {label}
      </Text>
      <DatePicker
        label={label}
        maxDate={end === 'first' ? dateOf(range.second) : undefined}
        minDate={end === 'second' ? dateOf(range.first) : undefined}
        onDateChange={(time) => change(withDay(range, end, time), FILTER_MODE.RANGE)}
        timeStamp={range[end] === '' ? '' : Number(range[end])}
      />
    </View>
  );

  return (
    <View style={styles.editor}>
      <View aria-label="Ready-made ranges" role="radiogroup" style={styles.chips}>
        {datePresets(name).map((mode) => (
          <OptionChip
            isSelected={mode === selectedMode}
            key={mode}
            onPress={() => change(datePresetRange(mode) ?? range, mode)}
            text={FILTER_MODE_TEXT[mode].label}
          />
        ))}
      </View>
      <View style={styles.days}>
        {day('first', 'From')}
        {day('second', 'To')}
      </View>
      <RangeMessage filter={filter} text={filter.errors?.first} />
    </View>
  );
};

const styles = StyleSheet.create({
  editor: { gap: 14, padding: 16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  days: { flexDirection: 'row', gap: 12 },
  day: { flex: 1 },
  label: { ...Fonts.make({ weight: 'Medium', size: 14 }), color: Colors.subText },
});
