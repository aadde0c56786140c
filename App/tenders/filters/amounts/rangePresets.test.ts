/*
 * Compares the range of date presets with exact local timestamps for one fixed moment, and checks
 * that modes without dates give undefined.
 */
import { datePresetRange, FILTER_MODE } from './rangePresets';

/**
 * The month counts from zero here, as in Date; `startOf` and `endOf` take it from one.
 */
const at = (...parts: [number, number, number, number?, number?, number?, number?]) =>
  new Date(...parts).getTime();
const startOf = (year: number, month: number, day: number) => at(year, month - 1, day);
const endOf = (year: number, month: number, day: number) =>
  at(year, month - 1, day, 23, 59, 59, 999);

/**
 * On the 31st, adding a month to the day itself would skip February, so NEXT_MONTH must start from
 * a first day.
 */
const NOW = at(2026, 0, 31, 15, 30);

test.each([
  ['TODAY', startOf(2026, 1, 31), endOf(2026, 1, 31)],
  ['YESTERDAY', startOf(2026, 1, 30), endOf(2026, 1, 30)],
  ['TOMORROW', startOf(2026, 2, 1), endOf(2026, 2, 1)],
  ['LAST_SEVEN_DAYS', startOf(2026, 1, 25), endOf(2026, 1, 31)],
  ['NEXT_THIRTY_DAYS', startOf(2026, 1, 31), endOf(2026, 3, 1)],
  ['CURRENT_MONTH', startOf(2026, 1, 1), endOf(2026, 1, 31)],
  ['PREVIOUS_MONTH', startOf(2025, 12, 1), endOf(2025, 12, 31)],
  ['NEXT_MONTH', startOf(2026, 2, 1), endOf(2026, 2, 28)],
  ['ALREADY_OPENED', '', startOf(2026, 1, 31)],
  ['CLOSING_SOON', NOW, endOf(2026, 2, 6)],
])('%s follows the day on which it is asked for', (mode, first, second) => {
  expect(datePresetRange(mode, NOW)).toEqual({ first, second });
});

// "constructor" is inherited by plain objects, so the lookup has to read own keys only.
test.each([FILTER_MODE.RANGE, FILTER_MODE.BELOW_ONE_LAC, 'constructor'])(
  '%s has no dates',
  (mode) => {
    expect(datePresetRange(mode, NOW)).toBeUndefined();
  },
);
