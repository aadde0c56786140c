/*
 * Checks that withDay turns both ends into whole days, the picked one and the one left over from a
 * ready-made range.
 */
import { datePresetRange } from '../../tenders/filters/amounts/rangePresets';
import { OPEN_RANGE } from '../../tenders/filters/filterValues';
import { withDay } from './dateChoices';

const now = new Date(2026, 11, 28, 15, 30).getTime();
/**
 * Noon, so that an end that isn't moved to the edge of its day would fail.
 */
const day = (date: number) => new Date(2026, 11, date, 12).getTime();
const start = (date: number) => new Date(2026, 11, date).getTime();

test.each([
  ['nothing', undefined, 'first', 20, [20, undefined]],
  ['"Already Opened"', 'ALREADY_OPENED', 'first', 20, [20, 28]],
  ['"Closing Soon"', 'CLOSING_SOON', 'second', 30, [28, 30]],
  ['"Today"', 'TODAY', 'second', 30, [28, 30]],
] as const)(
  'a day picked after %s makes a range of whole days',
  (_, mode, end, date, [from, to]) => {
    const range = (mode && datePresetRange(mode, now)) ?? OPEN_RANGE;
    expect(withDay(range, end, day(date))).toEqual({
      first: start(from),
      second: to === undefined ? '' : start(to + 1) - 1,
    });
  },
);
