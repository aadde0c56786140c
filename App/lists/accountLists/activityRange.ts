import type { TextMap } from '../../core/textMap';
import { datePresetRange, type FilterMode } from '../../tenders/filters/amounts/rangePresets';
import type { RangeValue } from '../../tenders/filters/filterTypes';

/** The ready-made ranges, by what they are called here. */
export const ACTIVITY_PRESETS: readonly (readonly [text: string, mode: FilterMode])[] = [
  ['Today', 'TODAY'],
  ['Yesterday', 'YESTERDAY'],
  ['Last 7 Days', 'LAST_SEVEN_DAYS'],
  ['Last 30 Days', 'LAST_THIRTY_DAYS'],
  ['This Month', 'CURRENT_MONTH'],
  ['Previous Month', 'PREVIOUS_MONTH'],
  ['Last 90 Days', 'LAST_NINETY_DAYS'],
];

/** The preset that a range is the same as; the first, where today is all of this month. */
export const presetOf = ({ first, second }: RangeValue, now = Date.now()): string | undefined =>
  ACTIVITY_PRESETS.find(([, mode]) => {
    const preset = datePresetRange(mode, now);
    return preset?.first === first && preset.second === second;
  })?.[0];

/** What the server is asked for; a range with an open end asks for everything. */
export const activityFilter = ({ first, second }: RangeValue): TextMap<readonly string[]> | null =>
  first === '' || second === '' ? null : { ACTIVITY_DATE: [String(first), String(second)] };
