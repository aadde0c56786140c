import { eachNameOnce, nameFinder } from '../../core/names';
import type { FilterEntry, RangeValue } from './filterTypes';

export const NONE_CHOSEN: readonly string[] = [];
export const OPEN_RANGE: RangeValue = { first: '', second: '' };

/** What is chosen in a list filter. */
export const chosenValues = (entry?: Pick<FilterEntry, 'value'>): readonly string[] =>
  Array.isArray(entry?.value) ? entry.value : NONE_CHOSEN;

/** The ends of a range filter, the open ones as the empty text. */
export const rangeOf = (entry?: Pick<FilterEntry, 'value'>): RangeValue =>
  typeof entry?.value === 'object' && !Array.isArray(entry.value)
    ? { ...OPEN_RANGE, ...entry.value }
    : OPEN_RANGE;

/** No value stands there twice, in whatever capitals. */
export const withChosen = (entry: FilterEntry, values: readonly string[]): FilterEntry => ({
  ...entry,
  value: eachNameOnce([...chosenValues(entry), ...values]),
});

export const withoutChosen = (entry: FilterEntry, values: readonly string[]): FilterEntry => {
  const before = chosenValues(entry);
  const isGone = nameFinder(values);
  const value = before.filter((chosen) => isGone(chosen) === undefined);
  return value.length === before.length ? entry : { ...entry, value };
};

export const capitalizeWords = (text: string): string =>
  text.replace(/[^\s(/-]+/g, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase());

/** A place that was written in small letters gets its capitals; "Vasco da Gama" has them. */
export const placeName = (text: string): string =>
  text === text.toLowerCase() ? capitalizeWords(text) : text;

/** A code as people would write it: "Tamil Nadu" for TAMIL_NADU. */
export const spelledCode = (code: string): string => capitalizeWords(code.replaceAll('_', ' '));

/** A state may be named by its code. */
export const stateName = (name: string): string =>
  name === name.toUpperCase() ? spelledCode(name) : name;

/**
 * A name in capitals or a code as people would write it. A lone word in capitals may be an
 * abbreviation.
 */
export const readableName = (name: string): string =>
  /[ _]/.test(name) && name === name.toUpperCase() ? spelledCode(name) : name;
