/*
 * Names the ready-made ranges of filters and gives what each needs: a label, fixed ends for
 * amounts, and for dates a function of the current moment. FILTER_MODE_TEXT holds what is
 * constant, while datePresetRange computes the dates afresh on each call, so no stored day can go
 * stale. Date ranges are timestamps in milliseconds, with the empty text for an open end.
 */
import { ownValue, type TextMap } from '../../../core/textMap';
import { addDays, getEndOfDayTimestamp, getStartOfDayTimestamp } from '../dayTimes';
import type { RangeValue } from '../filterTypes';
import { UNITS } from './amountUnits';

/** The presets of range filters, and "RANGE" for bounds that the user typed or picked. */
export const FILTER_MODE = {
  TODAY: 'TODAY',
  YESTERDAY: 'YESTERDAY',
  TOMORROW: 'TOMORROW',
  LAST_SEVEN_DAYS: 'LAST_SEVEN_DAYS',
  LAST_THIRTY_DAYS: 'LAST_THIRTY_DAYS',
  LAST_NINETY_DAYS: 'LAST_NINETY_DAYS',
  NEXT_SEVEN_DAYS: 'NEXT_SEVEN_DAYS',
  NEXT_THIRTY_DAYS: 'NEXT_THIRTY_DAYS',
  NEXT_NINETY_DAYS: 'NEXT_NINETY_DAYS',
  CURRENT_MONTH: 'CURRENT_MONTH',
  PREVIOUS_MONTH: 'PREVIOUS_MONTH',
  NEXT_MONTH: 'NEXT_MONTH',
  OPENING_SOON: 'OPENING_SOON',
  ALREADY_OPENED: 'ALREADY_OPENED',
  CLOSING_SOON: 'CLOSING_SOON',
  BELOW_ONE_LAC: 'BELOW_ONE_LAC',
  ONE_LAC_TO_FIVE_LAC: 'ONE_LAC_TO_FIVE_LAC',
  ONE_LAC_TO_FIFTY_LAC: 'ONE_LAC_TO_FIFTY_LAC',
  FIVE_LAC_TO_TEN_LAC: 'FIVE_LAC_TO_TEN_LAC',
  TEN_LAC_TO_FIFTY_LAC: 'TEN_LAC_TO_FIFTY_LAC',
  FIFTY_LAC_TO_ONE_CR: 'FIFTY_LAC_TO_ONE_CR',
  ONE_CR_TO_FIFTY_CR: 'ONE_CR_TO_FIFTY_CR',
  FIFTY_CR_TO_HUNDRED_CR: 'FIFTY_CR_TO_HUNDRED_CR',
  BELOW_ONE_MILLION: 'BELOW_ONE_MILLION',
  ONE_MILLION_TO_FIVE_MILLION: 'ONE_MILLION_TO_FIVE_MILLION',
  FIVE_MILLION_TO_TEN_MILLION: 'FIVE_MILLION_TO_TEN_MILLION',
  TEN_MILLION_TO_FIFTY_MILLION: 'TEN_MILLION_TO_FIFTY_MILLION',
  FIFTY_MILLION_TO_HUNDRED_MILLION: 'FIFTY_MILLION_TO_HUNDRED_MILLION',
  RANGE: 'RANGE',
} as const;

/**
 * FILTER_MODE_TEXT is mapped over these keys, so a mode added without a label doesn't compile.
 */
export type FilterMode = keyof typeof FILTER_MODE;

/** A preset of amounts, with the units in which its ends are shown. */
interface AmountPreset {
  /**
   * Both ends are full amounts, not counts of their unit: "50 Lac to 1 Cr" holds 5_000_000 and
   * 10_000_000.
   */
  readonly min: number;
  readonly max: number;
  readonly minUnit: string;
  readonly maxUnit: string;
}

interface FilterModeText {
  readonly label: string;
  /**
   * Set for amount presets alone: dates depend on the day, and RANGE has the user's own bounds.
   */
  readonly value?: AmountPreset;
}

const { THOUSAND, LAKH, CRORE, MILLION } = UNITS;

/**
 * One unit serves both ends unless a second is given: FIFTY_LAC_TO_ONE_CR passes LAKH and CRORE,
 * since its ends are shown in different units.
 */
const amounts = (
  label: string,
  min: number,
  max: number,
  minUnit: { readonly title: string },
  maxUnit = minUnit,
): FilterModeText => ({
  label,
  value: { min, max, minUnit: minUnit.title, maxUnit: maxUnit.title },
});

/** Labels of the presets. The dates of a date preset follow the day: see `datePresetRange`. */
export const FILTER_MODE_TEXT: { readonly [Mode in FilterMode]: FilterModeText } = {
  TODAY: { label: 'Today' },
  YESTERDAY: { label: 'Yesterday' },
  TOMORROW: { label: 'Tomorrow' },
  LAST_SEVEN_DAYS: { label: 'Last 7 days' },
  LAST_THIRTY_DAYS: { label: 'Last 30 days' },
  LAST_NINETY_DAYS: { label: 'Last 90 days' },
  NEXT_SEVEN_DAYS: { label: 'Next 7 days' },
  NEXT_THIRTY_DAYS: { label: 'Next 30 days' },
  NEXT_NINETY_DAYS: { label: 'Next 90 days' },
  CURRENT_MONTH: { label: 'This Month' },
  PREVIOUS_MONTH: { label: 'Previous Month' },
  NEXT_MONTH: { label: 'Next Month' },
  OPENING_SOON: { label: 'Opening Soon' },
  ALREADY_OPENED: { label: 'Already Opened' },
  CLOSING_SOON: { label: 'Closing Soon' },
  BELOW_ONE_LAC: amounts('Below 1 Lac', 0, 100_000, THOUSAND, LAKH),
  ONE_LAC_TO_FIVE_LAC: amounts('1 Lac to 5 Lac', 100_000, 500_000, LAKH),
  ONE_LAC_TO_FIFTY_LAC: amounts('1 Lac to 50 Lac', 100_000, 5_000_000, LAKH),
  FIVE_LAC_TO_TEN_LAC: amounts('5 Lac to 10 Lac', 500_000, 1_000_000, LAKH),
  TEN_LAC_TO_FIFTY_LAC: amounts('10 Lac to 50 Lac', 1_000_000, 5_000_000, LAKH),
  FIFTY_LAC_TO_ONE_CR: amounts('50 Lac to 1 Cr', 5_000_000, 10_000_000, LAKH, CRORE),
  ONE_CR_TO_FIFTY_CR: amounts('1 Cr to 50 Cr', 10_000_000, 500_000_000, CRORE),
  FIFTY_CR_TO_HUNDRED_CR: amounts('50 Cr to 100 Cr', 500_000_000, 1_000_000_000, CRORE),
  BELOW_ONE_MILLION: amounts('Below USD 1 Million', 0, 1_000_000, THOUSAND, MILLION),
  ONE_MILLION_TO_FIVE_MILLION: amounts(
    'USD - 1 Million to 5 Million',
    1_000_000,
    5_000_000,
    MILLION,
  ),
  FIVE_MILLION_TO_TEN_MILLION: amounts(
    'USD - 5 Million to 10 Million',
    5_000_000,
    10_000_000,
    MILLION,
  ),
  TEN_MILLION_TO_FIFTY_MILLION: amounts(
    'USD - 10 Million to 50 Million',
    10_000_000,
    50_000_000,
    MILLION,
  ),
  FIFTY_MILLION_TO_HUNDRED_MILLION: amounts(
    'USD - 50 Million to 100 Million',
    50_000_000,
    100_000_000,
    MILLION,
  ),
  RANGE: { label: 'Enter Range' },
};

/** Whole days, counted from today: `daysAround(now, -6, 0)` is the last seven days. */
export const daysAround = (now: number, from: number, to: number): RangeValue => ({
  first: getStartOfDayTimestamp(addDays(now, from)),
  second: getEndOfDayTimestamp(addDays(now, to)),
});

const month = (now: number, offset: number): RangeValue => {
  const today = new Date(now);
  // Date carries a month index outside 0 to 11 into the neighbouring year, so in January an offset
  // of -1 gives December of the year before. The day is fixed at 1 because a 31st would spill over
  // in a shorter month.
  const firstOf = (months: number) =>
    new Date(today.getFullYear(), today.getMonth() + months, 1).getTime();
  // The end is one millisecond before the following month starts, so the length of a month needs
  // no table: February 2026 ends on the 28th by itself.
  return { first: firstOf(offset), second: firstOf(offset + 1) - 1 };
};

/**
 * Today counts as one of the days, hence -6 to 0 for seven and 0 to 29 for thirty. Amount presets
 * and RANGE have no entry, and the undefined that results tells `writeDates` in filterText.ts to
 * use the stored bounds.
 */
const DATE_PRESETS: TextMap<(now: number) => RangeValue> = {
  TODAY: (now) => daysAround(now, 0, 0),
  YESTERDAY: (now) => daysAround(now, -1, -1),
  TOMORROW: (now) => daysAround(now, 1, 1),
  LAST_SEVEN_DAYS: (now) => daysAround(now, -6, 0),
  LAST_THIRTY_DAYS: (now) => daysAround(now, -29, 0),
  LAST_NINETY_DAYS: (now) => daysAround(now, -89, 0),
  NEXT_SEVEN_DAYS: (now) => daysAround(now, 0, 6),
  NEXT_THIRTY_DAYS: (now) => daysAround(now, 0, 29),
  NEXT_NINETY_DAYS: (now) => daysAround(now, 0, 89),
  CURRENT_MONTH: (now) => month(now, 0),
  PREVIOUS_MONTH: (now) => month(now, -1),
  NEXT_MONTH: (now) => month(now, 1),
  OPENING_SOON: (now) => daysAround(now, 0, 29),
  // The start is open, and the end is the first millisecond of today, not the present moment.
  ALREADY_OPENED: (now) => ({ first: '', second: getStartOfDayTimestamp(now) }),
  // `first` has to follow the spread, or the start of today would replace `now`. This start moves
  // with the clock, so computing the same range again takes the same `now`, which `withPresets`
  // gets from `askedAt`.
  CLOSING_SOON: (now) => ({ ...daysAround(now, 0, 6), first: now }),
};

/**
 * The dates that a preset stands for at this moment; nothing for other modes. Ask when a preset
 * is chosen and again when a request is written, since the app may run past midnight.
 */
export const datePresetRange = (mode: string, now = Date.now()): RangeValue | undefined =>
  ownValue(DATE_PRESETS, mode)?.(now);
