/*
 * Checks the path from descriptors to live filters: which filters a mode offers and in what order,
 * what a new filter starts with, what it takes over from an earlier one, and when it counts as
 * changed. The helper builds the filters as callers do, descriptors first and then mapFilters. One
 * test also ties the fixed choices to the values that stand for them.
 */
import { TENDER_ENTITY, type TenderMode } from '../tenderModes';
import {
  isAnyFilterChanged,
  isFilterChanged,
  mapFilters,
  preFetchedFilters,
} from './filterEntries';
import type { FilterMap } from './filterTypes';
import { FIXED_VALUES_FILTERS } from './fixedValues';

/**
 * The mode goes in twice because it first shapes the descriptors and then selects those whose
 * source names it.
 */
const fresh = (mode: TenderMode, earlier: FilterMap = {}) =>
  mapFilters(preFetchedFilters(mode), earlier, mode);

// The rows pin the order of ties as well. In ALL_TENDERS, sort and EMD both have order 7, so
// moving a getter within preFetchedFilters can break a row.
test.each<[TenderMode, string]>([
  [
    'ALL_TENDERS',
    'KEYWORD PURCHASER_NAME CATEGORY LOCATION_STRING DISTRICT_LOCATION VALUE sort EMD BID_DEADLINE POSTING_DATE MORE_FILTERS DATE_PUBLISHED DATE_PUBLISHED_INITIAL ADVANCED_SEARCH TYPE_OF_CONTRACT DATE_CHANGED PURCHASER_OWNERSHIP PROCUREMENT_SOURCE PURCHASER_GROUP',
  ],
  [
    'TENDERS_RESULTS',
    'KEYWORD PURCHASER_NAME CATEGORY LOCATION_STRING DISTRICT_LOCATION CONTRACT_VALUE sort CONTRACT_DATE RESULT_STAGE MORE_FILTERS DATE_PUBLISHED_INITIAL DATE_CREATED ADVANCED_SEARCH TYPE_OF_CONTRACT PURCHASER_OWNERSHIP PROCUREMENT_SOURCE PURCHASER_GROUP',
  ],
  [
    'GLOBAL_TENDERS',
    'KEYWORD PURCHASER_NAME MFA GEO_REGION CATEGORY POLITICAL_REGION COUNTRY VALUE sort EMD BID_DEADLINE POSTING_DATE MORE_FILTERS DATE_PUBLISHED DATE_PUBLISHED_INITIAL ADVANCED_SEARCH COMPETITION_TYPE TYPE_OF_CONTRACT DATE_CHANGED',
  ],
  [
    'GLOBAL_TENDERS_RESULTS',
    'KEYWORD PURCHASER_NAME MFA GEO_REGION CATEGORY POLITICAL_REGION COUNTRY CONTRACT_VALUE sort CONTRACT_DATE MORE_FILTERS DATE_PUBLISHED_INITIAL DATE_CREATED ADVANCED_SEARCH COMPETITION_TYPE',
  ],
  [
    'CONTRACTS',
    'KEYWORD CATEGORY LOCATION_STRING DISTRICT_LOCATION CONTRACT_VALUE sort CLASSIFICATION END_DATE',
  ],
  [
    'MANAGE_CONTRACTS',
    'KEYWORD LOCATION_STRING DISTRICT_LOCATION CONTRACT_VALUE sort CLASSIFICATION WORKFLOW_STATUS END_DATE',
  ],
])('%s offers its filters in order', (mode, names) => {
  expect(Object.keys(fresh(mode).filters).join(' ')).toBe(names);
});

test('every fixed choice has a value to send', () => {
  // Display names are the link between the two lists, so a choice spelled differently would turn
  // up in the result below.
  const known = new Set<string>(
    Object.values(FIXED_VALUES_FILTERS).map(({ displayName }) => displayName),
  );
  // Reads the descriptors before any selection by source, so choices of filters that a mode
  // doesn't offer are checked too.
  const choices = Object.values(TENDER_ENTITY())
    .flatMap(({ name }) => preFetchedFilters(name))
    .flatMap(({ fixedValue }) => fixedValue ?? []);
  expect(choices.filter((choice) => !known.has(choice))).toEqual([]);
});

test('new filters are untouched, dates that suggest a range included', () => {
  const { filters, isChanged } = fresh('ALL_TENDERS');
  expect(isChanged).toBe(false);
  expect(isAnyFilterChanged(filters)).toBe(false);
  // Its descriptor has no value, so this covers the fallback.
  expect(filters.PURCHASER_NAME).toMatchObject({ value: {}, errors: {}, misc: {} });
  // The suggested range is filled in although the filter counts as untouched: misc holds no
  // selected mode.
  expect(filters.DATE_CHANGED?.value).toEqual({
    first: expect.any(Number),
    second: expect.any(Number),
  });
  // An open range still gets both ends, both messages and both units, with NoUnit for a blank
  // amount.
  expect(filters.VALUE).toMatchObject({
    value: { first: '', second: '' },
    errors: { first: '', second: '' },
    misc: { firstUnit: 'NoUnit', secondUnit: 'NoUnit' },
  });
});

test('earlier filters leave presets, units and messages, not their ranges', () => {
  const misc = { selectedMode: 'RANGE', firstUnit: 'Lac', secondUnit: 'Crore' };
  const { filters, isChanged } = fresh('ALL_TENDERS', {
    VALUE: {
      filterInputType: 'RANGE',
      value: { first: 5, second: 2 },
      errors: { first: 'Wrong' },
      misc,
    },
    KEYWORD: { value: 'road|__proto__' },
  });
  // VALUE alone causes this, having a value and a selected mode. The KEYWORD entry lacks a data
  // type and so doesn't count as changed.
  expect(isChanged).toBe(true);
  // The amounts 5 and 2 are dropped, while the message and the whole misc stay; the missing second
  // message becomes an empty text.
  expect(filters.VALUE).toMatchObject({
    value: { first: '', second: '' },
    errors: { first: 'Wrong', second: '' },
    misc,
  });
  // The earlier text is split at the bar, and a name that objects treat specially must come
  // through as an ordinary value.
  expect(filters.KEYWORD?.value).toEqual(['road', '__proto__']);
});

test('a filter counts as changed by its kind', () => {
  const { sort, KEYWORD, BID_DEADLINE } = fresh('ALL_TENDERS').filters;
  expect(isFilterChanged({ ...sort, value: 'VALUE:DESC' })).toBe(true);
  expect(isFilterChanged({ ...KEYWORD, value: ['road'] })).toBe(true);
  expect(isFilterChanged({ ...BID_DEADLINE, misc: { selectedMode: 'TODAY' } })).toBe(true);
  // Filled ends aren't enough without a selected mode.
  expect(isFilterChanged({ ...BID_DEADLINE, value: { first: 1, second: 2 } })).toBe(false);
});
