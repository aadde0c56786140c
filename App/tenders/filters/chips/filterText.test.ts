/*
 * Checks the text form of filters in both directions: readFilterInfo reads it over the default
 * filters of a mode, and serializeFilterMap writes it back. The outcomes "nothing" and "invalid"
 * are tested on readFilterInfo directly, since the `read` helper accepts success alone.
 */
import type { TenderMode } from '../../tenderModes';
import { mapFilters, preFetchedFilters } from '../filterEntries';
import type { FilterInfo, FilterKey } from '../filterTypes';
import {
  convertFilterObject,
  prepareFilterData,
  readFilterInfo,
  removeEmptyFilters,
  serializeFilterMap,
} from './filterText';

const defaults = (mode: TenderMode) => mapFilters(preFetchedFilters(mode), {}, mode).filters;

const read = (filterInfo: FilterInfo, mode: TenderMode = 'ALL_TENDERS') => {
  const reading = readFilterInfo(defaults(mode), filterInfo, mode);
  // Throwing also narrows the union, so tests can use `filters` and `leftOver` without checking
  // the outcome again.
  if (reading.outcome !== 'read') throw new Error(`The reading is ${reading.outcome}`);
  return reading;
};

// Amounts pass through a unit and back, so 123456 or 1234567.89 would come out changed if the
// scaling dropped a digit.
test.each<[FilterKey, string, TenderMode]>([
  ['VALUE', '100000|500000', 'ALL_TENDERS'],
  ['VALUE', '123456|', 'ALL_TENDERS'],
  ['VALUE', '|110000', 'ALL_TENDERS'],
  ['VALUE', '0|1234567.89', 'GLOBAL_TENDERS'],
  ['EMD', '123456|99999999', 'ALL_TENDERS'],
  ['CONTRACT_VALUE', '500|123456789', 'TENDERS_RESULTS'],
  ['BID_DEADLINE', '1767205800000|1767292199999', 'ALL_TENDERS'],
  ['POSTING_DATE', '|1767292199999', 'ALL_TENDERS'],
  ['DATE_CREATED', '1767205800000|', 'TENDERS_RESULTS'],
  ['END_DATE', '1767205800000|', 'CONTRACTS'],
])('%s %s is written as it was read in %s', (key, text, mode) => {
  const { filters, leftOver } = read({ [key]: text }, mode);
  const entry = filters[key] ?? {};
  const write = serializeFilterMap[entry.filterDataType || 'STRING'];
  expect(write(entry)).toBe(text);
  // A range that was read is marked RANGE; without a mode the writers would give the empty text.
  expect(entry.misc?.selectedMode).toBe('RANGE');
  expect(leftOver).toEqual({});
});

test('amounts are read into the units of the mode', () => {
  expect(read({ VALUE: '100000|500000' }).filters.VALUE).toMatchObject({
    value: { first: 1, second: 5 },
    misc: { firstUnit: 'Lac', secondUnit: 'Lac' },
  });
});

test('list values are read with their blanks, each once, as they are written', () => {
  // The empty part is dropped, and "Road Works" repeats "road+works" but for case, so the first
  // spelling stays. "constructor" and "__proto__" must pass as ordinary words.
  const { filters } = read({
    KEYWORD: 'road+works|constructor||__proto__|Road Works|C++',
    LOCATION_STRING: 'Vasco+da+Gama|SAS Nagar',
  });
  expect(prepareFilterData(serializeFilterMap.STRING(filters.KEYWORD ?? {}))).toEqual([
    'road works',
    'constructor',
    '__proto__',
    'C++',
  ]);
  expect(filters.LOCATION_STRING?.value).toEqual(['Vasco da Gama', 'SAS Nagar']);
});

test('what no filter takes is left over, and the given map stays as it is', () => {
  // Frozen, so that a write to it throws. BID_DEADLINE comes first in its group and leaves the
  // other two dates over. VALUE has no "|" and sets nothing, yet it counts as taken and still
  // shuts out CONTRACT_VALUE.
  const given = Object.freeze({
    BID_DEADLINE: '1|2',
    CONTRACT_DATE: '1|2',
    END_DATE: '1|2',
    VALUE: '500000',
    CONTRACT_VALUE: '1|2',
    KEYWORD: '',
    TENDER_ID: '%E0%A4%A',
  });
  const { filters, leftOver } = read(given);
  expect(filters.BID_DEADLINE?.value).toEqual({ first: 1, second: 2 });
  expect(filters.VALUE?.misc?.selectedMode).toBeUndefined();
  expect(Object.keys(leftOver)).toEqual([
    'CONTRACT_DATE',
    'END_DATE',
    'CONTRACT_VALUE',
    'KEYWORD',
    'TENDER_ID',
  ]);
});

// A range without "|" is taken but changes nothing, so with nothing left over the outcome is
// "nothing". One wrong range discards the whole reading, even the good keyword beside it.
test.each<[string, FilterInfo | undefined, string]>([
  ['no map', undefined, 'nothing'],
  ['an empty map', {}, 'nothing'],
  ['ranges without a "|"', { VALUE: '500000', POSTING_DATE: '1767205800000' }, 'nothing'],
  ['dates in the wrong order', { KEYWORD: 'road', BID_DEADLINE: '2|1' }, 'invalid'],
  ['amounts in the wrong order', { EMD: '2|1' }, 'invalid'],
  ['an amount in words', { VALUE: 'two|' }, 'invalid'],
  ['a date in words', { POSTING_DATE: 'today|' }, 'invalid'],
])('%s: %j is %s', (_name, filterInfo, outcome) => {
  expect(readFilterInfo(defaults('ALL_TENDERS'), filterInfo, 'ALL_TENDERS').outcome).toBe(outcome);
});

test('a preset is written as the days that it means when the request is made', () => {
  // The stored bounds 1 and 2 are stale on purpose: the preset has to win over them.
  const entry = { misc: { selectedMode: 'TODAY' }, value: { first: 1, second: 2 } };
  const noon = new Date(2026, 4, 6, 12).getTime();
  expect(serializeFilterMap.DATE(entry, noon)).toBe(
    `${new Date(2026, 4, 6).getTime()}|${new Date(2026, 4, 7).getTime() - 1}`,
  );
  // Without a mode the range isn't in use, so its bounds aren't written.
  expect(serializeFilterMap.DATE({ value: entry.value })).toBe('');
});

test('typed amounts are written without binary noise', () => {
  // In binary floating point 1.1 * 100_000 gives 110000.00000000001, which must not reach the
  // text. The second bound is a text, as typed.
  const misc = { selectedMode: 'RANGE', firstUnit: 'Lac', secondUnit: 'Crore' };
  expect(serializeFilterMap.DOUBLE({ value: { first: 1.1, second: '2.3' }, misc })).toBe(
    '110000|23000000',
  );
});

// The empty first part of "|500" stays, since the position tells the lower end from the upper.
test.each([
  [undefined, []],
  ['', []],
  ['RELEVANCE:DESC', ['RELEVANCE:DESC']],
  ['|500', ['', '500']],
  [['road'], ['road']],
])('%j is sent as %j', (value, list) => {
  expect(prepareFilterData(value)).toEqual(list);
});

test('lists without values are no filters', () => {
  expect(removeEmptyFilters({ KEYWORD: ['road'], CATEGORY: [], MFA: null })).toEqual({
    KEYWORD: ['road'],
  });
  // No filters at all give undefined, not an empty map.
  expect(removeEmptyFilters({})).toBeUndefined();
  expect(convertFilterObject({ CATEGORY: ['Roads', 'Bridges'] })).toEqual({
    CATEGORY: 'Roads|Bridges',
  });
  expect(convertFilterObject({})).toBeUndefined();
});
