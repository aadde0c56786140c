import { eachNameOnce, nameFinder } from '../../core/names';
import { mapOf, ownValue, type TextMap, withoutKeys } from '../../core/textMap';
import type { Bound, FilterEntry, FilterValue, RangeValue, ValueMap } from './filterTypes';

export const NONE_CHOSEN: ValueMap = {};
export const OPEN_RANGE: RangeValue = { first: '', second: '' };

const isValueMap = (value?: FilterValue): value is ValueMap =>
  typeof value === 'object' && Object.values(value).every((item) => typeof item === 'string');

/**
 * Each value mapped to itself, the form in which list filters keep what is chosen. None stands there
 * twice, in whatever capitals.
 */
export const toValueMap = (values: readonly string[]): ValueMap =>
  mapOf(eachNameOnce(values).map((value) => [value, value] as const));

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
  value: toValueMap([...Object.keys(chosenValues(entry)), ...values]),
});

export const withoutChosen = (entry: FilterEntry, values: readonly string[]): FilterEntry => {
  const before = chosenValues(entry);
  const isGone = nameFinder(values);
  const value = withoutKeys(
    before,
    Object.keys(before).filter((chosen) => isGone(chosen) !== undefined),
  );
  return value === before ? entry : { ...entry, value };
};

export const capitalizeWords = (text: string): string =>
  text.replace(/[^\s(/-]+/g, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase());

/** A place that was written in small letters gets its capitals; "Vasco da Gama" has them. */
export const placeName = (text: string): string =>
  text === text.toLowerCase() ? capitalizeWords(text) : text;

/** A code as people would write it: "Tamil Nadu" for TAMIL_NADU. */
export const spelledCode = (code: string): string => capitalizeWords(code.replaceAll('_', ' '));

/**
 * A name in capitals or a code as people would write it. A lone word in capitals may be an
 * abbreviation.
 */
export const readableName = (name: string): string =>
  /[ _]/.test(name) && name === name.toUpperCase() ? spelledCode(name) : name;
