/*
 * Checks that a range gets the name of its preset, and that a half-open one filters nothing.
 */
import { datePresetRange } from '../../tenders/filters/amounts/rangePresets';
import { activityFilter, presetOf } from './activityRange';

/**
 * Noon on 15 March 2026, as months count from 0; passing it keeps the presets independent of the
 * day of the run.
 */
const NOW = new Date(2026, 2, 15, 12).getTime();

test.each([
  [
    'a preset',
    { first: '', second: '', ...datePresetRange('LAST_SEVEN_DAYS', NOW) },
    'Last 7 Days',
  ],
  ['days that are no preset', { first: NOW, second: NOW + 1 }, undefined],
  ['an open range', { first: NOW, second: '' as const }, undefined],
])('%s is called by its name', (_, range, name) => {
  expect(presetOf(range, NOW)).toBe(name);
});

test('the server gets both ends, or none', () => {
  expect(activityFilter({ first: 1, second: 2 })).toEqual({ ACTIVITY_DATE: ['1', '2'] });
  expect(activityFilter({ first: 1, second: '' })).toBeNull();
});
