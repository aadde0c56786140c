/*
 * Translates between a stored range of amounts and the text and unit that a form edits. Opening a
 * range pairs each end's exact amount with its display form; reading takes the edit together with
 * that opened range and gives either amounts to save or messages. Both are needed for reading,
 * because the display drops decimals that an untouched end must not lose.
 */
import type { AmountRange } from '../../accounts/accountTypes';
import {
  type AmountUnit,
  absoluteAmount,
  getUnitAndNumberMap,
  ONE_THOUSAND,
  UNITS,
} from '../../tenders/filters/amounts/amountUnits';

type RangeMode = 'BELOW_ONE_LAC' | 'RANGE';

export const RANGE_PREFERENCE_MODES: readonly {
  readonly value: RangeMode;
  readonly label: string;
}[] = [
  { value: 'BELOW_ONE_LAC', label: 'Below 1 Lac' },
  { value: 'RANGE', label: 'Enter Amount Range' },
];

/** The units in which an amount can be entered. */
export const RANGE_UNITS: readonly AmountUnit[] = [UNITS.THOUSAND, UNITS.LAKH, UNITS.CRORE];

/**
 * Serves both as what this mode saves and as the pattern by which modeOf recognises it, so a saved
 * choice opens in the same mode.
 */
const BELOW_ONE_LAC = { first: 0, second: 99_999 };
/**
 * Fills the fields when no range is stored; its upper end shows as 1000 Crore.
 */
const WIDEST = { first: 0, second: 10_000_000_000 };

/** One end as its field shows it. */
export interface AmountEdit {
  readonly text: string;
  /** The title of the unit. */
  readonly unit: string;
}

export interface RangeEdit {
  readonly mode?: RangeMode;
  readonly first: AmountEdit;
  readonly second: AmountEdit;
}

/** An end that nobody has touched keeps its amount, of which the field shows two decimals only. */
interface OpenedEnd {
  readonly amount: number | undefined;
  readonly edit: AmountEdit;
}

interface OpenedRange {
  readonly mode?: RangeMode;
  readonly first: OpenedEnd;
  readonly second: OpenedEnd;
}

const openEnd = (amount: number | undefined): OpenedEnd => {
  const { number, unit } = getUnitAndNumberMap({ amount });
  const isOffered = RANGE_UNITS.includes(unit);
  if (number === '' || isOffered)
    return { amount, edit: { text: String(number), unit: isOffered ? unit.title : 'Thousand' } };
  // Multiplies before dividing, then cuts to two decimals: 290 gives 29000 / 1000 = 29 and so
  // 0.29, while 999 gives 99.9, cut to 99, and so 0.99.
  const thousands = Math.trunc((number * 100) / ONE_THOUSAND) / 100;
  return { amount, edit: { text: String(thousands), unit: 'Thousand' } };
};

/**
 * One missing end still makes a range: { first: 5000 } opens with an empty "To" field.
 */
const modeOf = ({ first, second }: AmountRange): RangeMode | undefined => {
  if (first === undefined && second === undefined) return undefined;
  return first === BELOW_ONE_LAC.first && second === BELOW_ONE_LAC.second
    ? 'BELOW_ONE_LAC'
    : 'RANGE';
};

export const openRange = (stored: AmountRange = {}): OpenedRange => {
  const mode = modeOf(stored);
  // For "Below 1 Lac" the fields get the widest range instead of the stored ends, so switching to
  // a range starts from there.
  const { first, second } = mode === 'RANGE' ? stored : WIDEST;
  return { mode, first: openEnd(first), second: openEnd(second) };
};

/**
 * Takes "5", "5." and ".5", but not "1e3", "-2", "1,000" or a lone point.
 */
const PLAIN_NUMBER = /^(\d+\.?\d*|\.\d+)$/;

/** The rupees that a field stands for; the text "" or "wrong" where it stands for none. */
const amountOf = ({ text, unit }: AmountEdit, opened: OpenedEnd): number | '' | 'wrong' => {
  const { amount, edit } = opened;
  // 12_345_678 shows as 1.23 Crore, which would be read back as 12_300_000. Typing the same text
  // and unit again counts as untouched too.
  if (amount !== undefined && edit.text === text && edit.unit === unit) return amount;
  const typed = text.trim();
  if (!typed) return '';
  if (!PLAIN_NUMBER.test(typed)) return 'wrong';
  return absoluteAmount(typed, unit)?.toNumber() ?? 'wrong';
};

export interface RangeErrors {
  readonly first?: string;
  readonly second?: string;
  readonly mode?: string;
}

/**
 * Holds either a range or errors. Declaring the other one as undefined lets callers destructure
 * both and test `range` alone.
 */
type Outcome =
  | {
      readonly range: { readonly first: number; readonly second: number };
      readonly errors?: undefined;
    }
  | { readonly range?: undefined; readonly errors: RangeErrors };

const NOT_NUMERIC = 'Please enter numeric values only';
const REVERSED = 'From value must not be greater than To value';

const problemOf = (amount: number | '' | 'wrong', name: string): string | undefined => {
  if (amount === '') return `${name} value can not be blank`;
  return amount === 'wrong' ? NOT_NUMERIC : undefined;
};

/** The range to save, or what is wrong with it. */
export const readRange = ({ mode, ...ends }: RangeEdit, opened: OpenedRange): Outcome => {
  if (!mode) return { errors: { mode: 'Please select any option above' } };
  if (mode === 'BELOW_ONE_LAC') return { range: BELOW_ONE_LAC };
  const first = amountOf(ends.first, opened.first);
  const second = amountOf(ends.second, opened.second);
  // Both ends are judged before returning, so two bad fields get their messages together; a good
  // one gets undefined.
  if (typeof first !== 'number' || typeof second !== 'number')
    return { errors: { first: problemOf(first, 'From'), second: problemOf(second, 'To') } };
  // Equal ends are accepted. Reversed ones mark both fields, as either could be the mistake.
  return first > second
    ? { errors: { first: REVERSED, second: REVERSED } }
    : { range: { first, second } };
};
