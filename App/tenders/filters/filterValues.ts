import { mapOf, ownValue, type TextMap, withoutKeys } from '../../core/textMap';
import type { Bound, FilterEntry, FilterValue, RangeValue, ValueMap } from './filterTypes';

export const NONE_CHOSEN: ValueMap = {};
export const OPEN_RANGE: RangeValue = { first: '', second: '' };

const isValueMap = (value?: FilterValue): value is ValueMap =>
  typeof value === 'object' && Object.values(value).every((item) => typeof item === 'string');

/** Each value mapped to itself, the form in which list filters keep what is chosen. */
export const toValueMap = (values: readonly string[]): ValueMap =>
  mapOf(values.map((value) => [value, value] as const));

/** What is chosen in a list filter. */
export const chosenValues = (entry?: Pick<FilterEntry, 'value'>): ValueMap =>
  isValueMap(entry?.value) ? entry.value : NONE_CHOSEN;

/** The ends of a range filter, the open ones as the empty text. */
export const rangeOf = (entry?: Pick<FilterEntry, 'value'>): RangeValue => {
  if (typeof entry?.value !== 'object') return OPEN_RANGE;
  const ends: TextMap<Bound> = entry.value;
  return { first: ownValue(ends, 'first') ?? '', second: ownValue(ends, 'second') ?? '' };
};

export const withChosen = (entry: FilterEntry, values: readonly string[]): FilterEntry => ({
  ...entry,
  value: mapOf([...Object.entries(chosenValues(entry)), ...Object.entries(toValueMap(values))]),
});

export const withoutChosen = (entry: FilterEntry, values: readonly string[]): FilterEntry => {
  const before = chosenValues(entry);
  const value = withoutKeys(before, values);
  return value === before ? entry : { ...entry, value };
};

/** "uttar pradesh" as places are written: "Uttar Pradesh". */
export const capitalizeWords = (text: string): string =>
  text.replace(/[^\s(/-]+/g, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase());
