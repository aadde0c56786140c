/*
 * Checks what each removal rule does to the applied and the edited filters. The edited map is a
 * changed copy of the ALL_TENDERS defaults, and most calls pass it as both maps.
 */
import { mapFilters, preFetchedFilters } from '../filterEntries';
import { removeFilterMap } from './removeFilterMap';

const { filters: defaults } = mapFilters(preFetchedFilters('ALL_TENDERS'), {}, 'ALL_TENDERS');
const edited = {
  ...defaults,
  sort: { ...defaults.sort, value: 'VALUE:DESC' },
  KEYWORD: { ...defaults.KEYWORD, value: ['road', 'bridge'] },
  VALUE: { ...defaults.VALUE, value: { first: 1, second: 2 }, misc: { selectedMode: 'RANGE' } },
};

test('a removed range returns to its default, units and preset included', () => {
  const result = removeFilterMap.DOUBLE(defaults, edited, edited, 'VALUE');
  // Identity, not just equality: the default entry itself goes back in, so the RANGE preset in
  // misc goes too.
  expect(result.filters.VALUE).toBe(defaults.VALUE);
  expect(result.appliedFilters.VALUE).toBe(defaults.VALUE);
  // Overwriting a key in a spread copy keeps its place, so the order of the filters survives.
  expect(Object.keys(result.filters)).toEqual(Object.keys(defaults));
});

test('a removed value leaves the others, a removed sort the default one', () => {
  const remove = removeFilterMap.STRING;
  const { filters, appliedFilters } = remove(defaults, edited, edited, 'KEYWORD', 'road');
  expect(filters.KEYWORD?.value).toEqual(['bridge']);
  expect(appliedFilters.KEYWORD?.value).toEqual(['bridge']);
  expect(remove(defaults, edited, edited, 'sort').filters.sort?.value).toBe('RELEVANCE:DESC');
  // Without applied filters there is nothing to match, and the edited map comes back as the same
  // object.
  expect(remove(defaults, undefined, edited, 'KEYWORD', 'road').filters).toBe(edited);
});
