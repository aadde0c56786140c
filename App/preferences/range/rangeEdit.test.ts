/*
 * Checks how a stored range is shown in the fields and what is read back from them, without
 * rendering a form. One helper opens a range and flattens it to text; the other opens it, applies
 * an edit and reads the result.
 */
import type { AmountRange } from '../../accounts/accountTypes';
import { openRange, type RangeEdit, readRange } from './rangeEdit';

/**
 * Puts the edit together as the form does, with the change laid over the opened ends. Without a
 * change it stands for a form that nobody has touched.
 */
const edited = (stored: AmountRange | undefined, change: Partial<RangeEdit> = {}) => {
  const opened = openRange(stored);
  const { mode, first, second } = opened;
  return readRange({ mode, first: first.edit, second: second.edit, ...change }, opened);
};

const shown = (stored?: AmountRange) => {
  const { mode, first, second } = openRange(stored);
  const text = ({ edit }: typeof first) => `${edit.text} ${edit.unit}`;
  return [mode, text(first), text(second)];
};

// 290 guards the order of the arithmetic: 0.29 * 100 is 28.999999999999996 in floating point,
// which would be cut to 0.28. 12_345_678 shows that decimals past the second are dropped.
test.each([
  [undefined, [undefined, '0 Thousand', '1000 Crore']],
  [{ first: 0, second: 99_999 }, ['BELOW_ONE_LAC', '0 Thousand', '1000 Crore']],
  [{ first: 0, second: 0 }, ['RANGE', '0 Thousand', '0 Thousand']],
  [{ first: 500, second: 20_000_000 }, ['RANGE', '0.5 Thousand', '2 Crore']],
  [{ first: 290, second: 12_345_678 }, ['RANGE', '0.29 Thousand', '1.23 Crore']],
  [{ first: 5000 }, ['RANGE', '5 Thousand', ' Thousand']],
])('%j opens as %j', (stored, expected) => {
  expect(shown(stored)).toEqual(expected);
});

const typed = (text: string, unit = 'Thousand') => ({ text, unit });

// 4.35 * 100000 falls just short of 435000 in floating point, so that case needs an exact
// conversion.
test('what is saved is what the fields show; an untouched end keeps its exact amount', () => {
  const stored = { first: 5000, second: 12_345_678 };
  expect(edited(stored).range).toEqual(stored);
  expect(edited(stored, { first: typed('10') }).range).toEqual({ ...stored, first: 10_000 });
  expect(edited(stored, { first: typed('4.35', 'Lac') }).range).toEqual({
    ...stored,
    first: 435_000,
  });
  expect(edited(stored, { mode: 'BELOW_ONE_LAC' }).range).toEqual({ first: 0, second: 99_999 });
  expect(edited(undefined, { mode: 'RANGE' }).range).toEqual({ first: 0, second: 1e10 });
});

const REVERSED = 'From value must not be greater than To value';

test.each<[string, Partial<RangeEdit>, object]>([
  ['no choice', {}, { mode: 'Please select any option above' }],
  ['an empty end', { second: typed(' ') }, { second: 'To value can not be blank' }],
  ['a word', { first: typed('1e3') }, { first: 'Please enter numeric values only' }],
  [
    'ends the wrong way round',
    { first: typed('5', 'Crore'), second: typed('2', 'Crore') },
    { first: REVERSED, second: REVERSED },
  ],
])('%s is refused', (name, change, errors) => {
  // The name of the case decides the mode, so renaming 'no choice' would change what is tested.
  const mode = name === 'no choice' ? undefined : 'RANGE';
  expect(edited(undefined, { mode, ...change }).errors).toEqual(errors);
});
