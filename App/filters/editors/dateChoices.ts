import type { FilterMode } from '../../tenders/filters/amounts/rangePresets';
import { getEndOfDayTimestamp, getStartOfDayTimestamp } from '../../tenders/filters/dayTimes';
import type { FilterKey, RangeValue } from '../../tenders/filters/filterTypes';

const PAST: readonly FilterMode[] = [
  'TODAY',
  'YESTERDAY',
  'LAST_SEVEN_DAYS',
  'LAST_THIRTY_DAYS',
  'CURRENT_MONTH',
  'PREVIOUS_MONTH',
  'LAST_NINETY_DAYS',
];
const CLOSING: readonly FilterMode[] = ['CLOSING_SOON'];

const PRESETS: { readonly [Key in FilterKey]?: readonly FilterMode[] } = {
  CONTRACT_DATE: PAST,
  DATE_CHANGED: PAST,
  DATE_CREATED: PAST,
  DATE_PUBLISHED: PAST,
  DATE_PUBLISHED_INITIAL: PAST,
  POSTING_DATE: ['OPENING_SOON', 'ALREADY_OPENED'],
  END_DATE: CLOSING,
  BID_DEADLINE: CLOSING,
};

const COMING: readonly FilterMode[] = [
  'TODAY',
  'TOMORROW',
  'NEXT_SEVEN_DAYS',
  'NEXT_THIRTY_DAYS',
  'NEXT_NINETY_DAYS',
  'CURRENT_MONTH',
  'NEXT_MONTH',
];

/** The ready-made ranges that a date filter offers. */
export const datePresets = (name: FilterKey): readonly FilterMode[] => PRESETS[name] ?? COMING;

/**
 * A day that was picked by hand counts as a whole one, at either end, and so does the other: that of a
 * ready-made range may be a moment, but reads as a day.
 */
export const withDay = (range: RangeValue, end: keyof RangeValue, time: number): RangeValue => {
  const { first, second }: RangeValue = { ...range, [end]: time };
  return {
    first: first === '' ? '' : getStartOfDayTimestamp(Number(first)),
    second: second === '' ? '' : getEndOfDayTimestamp(Number(second)),
  };
};
