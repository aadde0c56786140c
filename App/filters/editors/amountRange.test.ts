/*
 * Follows a typed amount through amountRange: cleaned of separators, stored as a number with a
 * unit, shown again as whole digits, and serialized for the server. The last test covers the
 * amounts offered while typing.
 */
import { serializeFilterMap } from '../../tenders/filters/chips/filterText';
import type { TenderMode } from '../../tenders/tenderModes';
import { amountBadge, amountChange, amountChoices, amountTexts, cleanAmount } from './amountRange';

/**
 * Stores the two texts, then reads the result back both as field texts and as the serialized
 * filter, so that a digit lost in scaling shows up in either.
 */
const typed = (first: string, second: string, mode: TenderMode = 'ALL_TENDERS') => {
  const filter = { filterDataType: 'DOUBLE', ...amountChange({ first, second }, mode) } as const;
  return { ...filter, shown: amountTexts(filter), sent: serializeFilterMap.DOUBLE(filter) };
};

// Only the badge is rounded: 123456 is stored as 1.23456 Lac, but reads "1.23 Lac".
test.each<[string, TenderMode, number, string, string]>([
  ['150000', 'ALL_TENDERS', 1.5, 'Lac', '1.5 Lac'],
  ['123456', 'TENDERS_RESULTS', 1.23456, 'Lac', '1.23 Lac'],
  ['500', 'CONTRACTS', 500, '', '500'],
  ['0', 'ALL_TENDERS', 0, 'Thousand', '0 K'],
  ['0', 'GLOBAL_TENDERS', 0, '', '0'],
  ['1250000', 'GLOBAL_TENDERS_RESULTS', 1.25, 'Million', '1.25 Mn'],
])(
  '%s in %s is kept in the unit that suits it, and sent whole',
  (text, mode, number, unit, badge) => {
    const { value, misc, shown, sent } = typed(text, '', mode);
    expect(value).toEqual({ first: number, second: '' });
    expect(misc).toEqual({ selectedMode: 'RANGE', firstUnit: unit, secondUnit: 'NoUnit' });
    expect(amountBadge(text, mode)).toBe(badge);
    expect(shown).toEqual({ first: text, second: '' });
    // The bar parts the two ends, so an open upper end leaves it standing last.
    expect(sent).toBe(`${text}|`);
  },
);

// "500.000" keeps its zeros, as a single point before just three digits parts thousands.
// "416666.667" has too many digits before the point and "0.125" begins with a zero, so both lose
// what follows it. In "10,00" too little stands before the comma for decimals, so only the comma
// goes.
test.each([
  ['₹ 1,50,000.75/-', '150000'],
  ['1.500.000', '1500000'],
  ['1.200.000,50', '1200000'],
  ['500.000', '500000'],
  ['4,16,666.667', '416666'],
  ['416666.667', '416666'],
  ['0.125', '0'],
  // They were changed after their commas were typed.
  ['10,23,45,6789', '1023456789'],
  ['10,00', '1000'],
  ['007.', '7'],
  ['0.5', '0'],
  ['5.2 crore', '5.2 crore'],
  ['Rs. 1,234.50', 'Rs. 1,234.50'],
])('of %s the whole amount counts: %s', (text, amount) => {
  expect(cleanAmount(text)).toBe(amount);
});

// Each end is scaled by itself: the word gets no unit, while 500000 still becomes a number of Lac.
test('a pasted word stays until it is mended', () => {
  const { shown, misc } = typed('lots', '500000');
  expect(shown).toEqual({ first: 'lots', second: '500000' });
  expect(misc).toMatchObject({ firstUnit: '', secondUnit: 'Lac' });
  expect(amountBadge('lots', 'ALL_TENDERS')).toBe('');
});

// With both ends empty no mode is selected, and nothing is sent, not even the bar.
test('an emptied range is out of use', () => {
  expect(typed('', '')).toMatchObject({ misc: { selectedMode: undefined }, sent: '' });
});

test('the usual amounts follow the typed digits', () => {
  const titles = (...args: Parameters<typeof amountChoices>) =>
    amountChoices(...args).map(({ title }) => title);
  // The digits are compared with the full value, not the title: "5" begins 50000 as well as
  // 500000.
  expect(titles('first', '5', 'ALL_TENDERS')).toEqual([
    '50K',
    '5 Lakh',
    '50 Lakh',
    '5 Crore',
    '50 Crore',
  ]);
  expect(titles('first', '3', 'ALL_TENDERS')).toEqual([]);
  // An empty text begins every number, so the whole table for that end comes back.
  expect(titles('first', '', 'ALL_TENDERS')).toHaveLength(14);
  expect(titles('second', '', 'ALL_TENDERS')).toHaveLength(15);
  expect(titles('first', '', 'GLOBAL_TENDERS')).toHaveLength(10);
  expect(titles('second', '', 'GLOBAL_TENDERS')).toHaveLength(12);
});
