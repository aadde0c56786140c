/*
 * Shows ready-made ranges as chips above two date fields, one for each end. It holds no range
 * itself: a picked day is put into the current range by withDay and goes to the parent, which
 * passes the new range back. A ready-made range is applied by its own onPress instead.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { RangeValue } from '../../tenders/filters/filterTypes';
import { DateField } from '../../ui/form/DateField';
import { withDay } from './dateChoices';
import { OptionChip } from './OptionChip';

interface Preset {
  readonly text: string;
  readonly isSelected: boolean;
  readonly onPress: () => void;
}

interface Props {
  readonly presets: readonly Preset[];
  readonly range: RangeValue;
  readonly onChange: (range: RangeValue) => void;
  readonly placeholder?: string;
  readonly labels: { readonly [End in keyof RangeValue]: string };
}

/**
 * Only the empty text means an open end. A test for any falsy value would also take the time 0, a
 * real day in 1970, for open.
 */
const dateOf = (bound: RangeValue['first']): Date | undefined =>
  bound === '' ? undefined : new Date(bound);

/** Narrower, the date would take two lines. */
const DAY_WIDTH = 160;

/** A range of days: a ready-made one, or picked day by day. */
export const DateRangeEditor = ({ presets, range, onChange, placeholder, labels }: Props) => {
  // The basis grows with the user's font size. At a scale of 1 the two fields need 160 + 12 + 160
  // = 332 points side by side; at 1.5 they need 492, and on a narrow screen the second wraps
  // below.
  const { fontScale } = useWindowDimensions();
  // Each end limits the other, so the first day can't be picked after the second; an open end sets
  // no limit.
  const day = (end: keyof RangeValue) => (
    <View style={[styles.day, { flexBasis: DAY_WIDTH * fontScale }]}>
      <DateField
        label={labels[end]}
        maxDate={end === 'first' ? dateOf(range.second) : undefined}
        minDate={end === 'second' ? dateOf(range.first) : undefined}
        onChange={(time) => onChange(withDay(range, end, time))}
        placeholder={placeholder}
        value={range[end] === '' ? '' : Number(range[end])}
      />
    </View>
  );
  return (
    <>
      <View aria-label="Ready-made ranges" role="radiogroup" style={styles.chips}>
        {presets.map((preset) => (
          <OptionChip key={preset.text} {...preset} />
        ))}
      </View>
      <View style={styles.days}>
        {day('first')}
        {day('second')}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  days: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  day: { flexGrow: 1, maxWidth: '100%' },
});
