/*
 * Checks how filter edits and search items become the searches that lists are asked with. The
 * tests pass a state through one transformer after another and read the outcome from its search,
 * filters or applied filters. An edit such as addFilterValues only changes the choice; applying
 * it, searching, or removing a chip carries it into the searches.
 */
import { addBreadcrumb } from '../../platform/services/crashReporting';
import {
  addFilterValues,
  removeFilterValues,
  setFilterMisc,
  setFilterValue,
  updateFiltersFromDeepLink,
  updateFilterValueAndErrors,
  warmFilters,
} from '../filters/filterTransformers';
import type { FilterKey, FilterMap } from '../filters/filterTypes';
import { INITIAL_STATE, type TendersState } from '../slice/tendersState';
import {
  applyEdits,
  applyFilters,
  clearFiltersAndApply,
  createFilters,
  removeFilter,
  setSearchItem,
} from './searchTransformers';

// The automatic mock turns addBreadcrumb into a recording function, which the test of the lost
// item reads.
jest.mock('../../platform/services/crashReporting');

/**
 * The tests share this state, which works only as long as the transformers return new states
 * instead of changing the one they get.
 */
const warm = warmFilters(INITIAL_STATE);

/**
 * The words are chosen here but not applied, so no search holds them yet.
 */
const withKeyword = (...values: string[]) =>
  addFilterValues(warm, { tenderFilterName: 'KEYWORD', values });

/** The non-empty list filters of a filter map, as lists. */
const chosen = (filters: object | undefined) =>
  Object.fromEntries(
    Object.entries(filters ?? {}).filter(([, value]) => Array.isArray(value) && value.length),
  );

/** What the list on screen would be asked for. */
const asked = ({ search }: TendersState) => chosen(search.ALL_TENDERS?.active?.filter);

describe('while a search stands, the words of the keyword filter', () => {
  const add = (state: TendersState, value: string, tenderFilterName: FilterKey = 'KEYWORD') =>
    addFilterValues(state, { tenderFilterName, values: [value] });
  const search = (state: TendersState, searchString: string) =>
    setSearchItem(state, { searchItem: { searchString } });
  const remove = (state: TendersState, value: string) =>
    removeFilter(state, { filterDataType: 'STRING', tenderFilterName: 'KEYWORD', value });
  // The user's own filters, steel and Civil, are applied before any search, so they are what has
  // to come back later.
  const own = applyFilters(add(withKeyword('steel'), 'Civil', 'CATEGORY'));
  const pump = search(own, 'pump');

  // Each name completes the sentence that the describe block begins. A search for pump sets steel
  // aside, a search for road replaces pump but not what was set aside, and an empty search brings
  // steel back. Removing the steel chip during the search forgets it for good, and hill, added
  // during the search, goes with it.
  test.each<[string, TendersState, readonly string[]]>([
    ['make room for it', pump, ['pump']],
    ['make room for the next one, too', search(pump, 'road'), ['road']],
    ['come back when it is cleared', search(search(pump, 'road'), ''), ['steel']],
    ['come back when its chip is removed', remove(pump, 'pump'), ['steel']],
    ['come back when it was for one of them', search(search(own, 'steel'), ''), ['steel']],
    [
      'come back also where its chip was one of them',
      remove(search(own, 'steel'), 'steel'),
      ['steel'],
    ],
    ['go with a chip that still shows them', search(remove(pump, 'steel'), ''), []],
    ['are not joined by what was added to the search', search(add(pump, 'hill'), ''), ['steel']],
  ])('%s', (_name, state, expected) => {
    // Civil is expected in every row: a search displaces only the keywords and must leave other
    // filters applied.
    const { KEYWORD = [], ...others } = asked(state);
    expect(KEYWORD).toEqual(expected);
    expect(others).toEqual({ CATEGORY: ['Civil'] });
  });

  // Steel was set aside by the search for pump. If clearing forgot only the visible filters, the
  // empty search would bring it back.
  test('are forgotten with all filters', () => {
    expect(asked(search(clearFiltersAndApply(pump), ''))).toEqual({});
  });
});

describe('the item of the search bar', () => {
  // The tag decides how the text is split. For LOCATION, two parts are a district and a state,
  // while one part is a state; of three parts only the first is used, as a state. Only the
  // LOCATION rows turn pune into Pune. The comma in an AUTHORITY stays part of the name, and
  // untagged text becomes keywords, without its empty parts.
  test.each<[string, string | undefined, Partial<Record<FilterKey, string[]>>]>([
    [
      'pune, maharashtra',
      'LOCATION',
      { DISTRICT_LOCATION: ['Pune'], LOCATION_STRING: ['Maharashtra'] },
    ],
    [
      'Vasco da Gama, Goa',
      'LOCATION',
      { DISTRICT_LOCATION: ['Vasco da Gama'], LOCATION_STRING: ['Goa'] },
    ],
    ['uttar pradesh', 'LOCATION', { LOCATION_STRING: ['Uttar Pradesh'] }],
    ['a, b, c', 'LOCATION', { LOCATION_STRING: ['A'] }],
    [' , ', 'LOCATION', {}],
    ['Rail, Road', 'AUTHORITY', { PURCHASER_NAME: ['Rail, Road'] }],
    ['goa', 'STATE', { LOCATION_STRING: ['goa'] }],
    ['pune', 'CITY', { DISTRICT_LOCATION: ['pune'] }],
    ['gem, ireps', 'PROCUREMENT_SOURCE', { PROCUREMENT_SOURCE: ['GEM', 'IREPS'] }],
    ['Civil', 'CATEGORY', { CATEGORY: ['Civil'] }],
    ['pipes', 'USER_HISTORY', { KEYWORD: ['pipes'] }],
    [' , road,, bridge', undefined, { KEYWORD: ['road', 'bridge'] }],
    ['__proto__', undefined, { KEYWORD: ['__proto__'] }],
    ['', undefined, {}],
  ])('"%s" tagged %s', (searchString, searchTag, expected) => {
    const searchItem = { searchString, searchTag };
    const state = setSearchItem(warm, { searchItem });
    // One item reaches the search of each of these kinds, and each starts again at page 0.
    for (const kind of ['active', 'viewed', 'saved', 'archived', 'interested'] as const) {
      const search = state.search.ALL_TENDERS?.[kind];
      expect(chosen(search?.filter)).toEqual(expected);
      expect(search).toMatchObject({ number: 0 });
    }
    // Text that yields no filter, such as a lone comma, isn't kept as the item either, so the
    // search bar doesn't show a search that isn't made.
    const isSearched = Object.keys(expected).length > 0;
    expect(state.searchItem).toEqual(isSearched ? searchItem : { searchString: '' });
  });

  test('a lost item leaves a trace without the rest of the store', () => {
    const searchItem = { searchString: 'road' };
    // An item without a searchString counts as lost. The trace holds the mode and both items,
    // nothing more.
    setSearchItem({ ...warm, searchItem: {} }, { searchItem });
    expect(addBreadcrumb).toHaveBeenCalledWith('Potential Search crash', {
      tenderMode: 'ALL_TENDERS',
      oldItem: {},
      newItem: searchItem,
    });
  });
});

describe('applying filters', () => {
  test('marks what differs, and uses a given sort only then', () => {
    // Nothing differs from the start, so the given sort is ignored and the searches keep
    // RELEVANCE:DESC.
    const untouched = applyFilters(warm, { sort: 'VALUE:DESC' });
    expect(Object.values(untouched.appliedFilters).map((entry) => entry?.changed)).toEqual(
      Object.keys(warm.filters).map(() => false),
    );
    expect(untouched.search.ALL_TENDERS?.active?.sort).toBe('RELEVANCE:DESC');

    const changed = applyFilters(withKeyword('steel'), { sort: 'VALUE:DESC' });
    expect(changed.appliedFilters.KEYWORD?.changed).toBe(true);
    expect(changed.search.ALL_TENDERS?.saved?.sort).toBe('VALUE:DESC');
  });

  test('an amount range with only an upper end starts at 0', () => {
    // The empty lower end becomes 0, and 5 Lac is 5 times 100,000, which gives 0|500000. All three
    // ways of applying must fill it in, or the result would depend on the button used.
    const edited = updateFilterValueAndErrors(warm, {
      tenderFilterName: 'VALUE',
      value: { first: '', second: 5 },
      misc: { selectedMode: 'RANGE', secondUnit: 'Lac' },
    });
    const applied = applyFilters(edited);
    expect(applied.filters.VALUE?.value).toEqual({ first: '0', second: 5 });
    for (const { search } of [applied, applyEdits(edited), setSearchItem(edited, {})])
      expect(search.ALL_TENDERS?.active?.filter?.VALUE).toBe('0|500000');
  });

  // A field left out of the origin keeps its value, so 'mine' survives the empty one. A null is a
  // value of its own and clears the filter id.
  test.each([
    [{}, false, 'mine'],
    [{ isPreference: true, filterId: null }, true, null],
    [{ filterId: 'other' }, false, 'other'],
  ])('%j says where they come from', (origin, isPreference, filterId) => {
    const before = { ...warm, isPreference: false, filterId: 'mine' };
    expect(applyFilters(before, origin)).toMatchObject({ isPreference, filterId });
  });

  test('removing a chip and clearing all take values out of every search', () => {
    const applied = applyFilters(withKeyword('steel', 'road'));
    const removed = removeFilter(applied, {
      filterDataType: 'STRING',
      tenderFilterName: 'KEYWORD',
      value: 'steel',
    });
    expect(chosen(removed.search.ALL_TENDERS?.active?.filter)).toEqual({ KEYWORD: ['road'] });
    expect(removed.filters.KEYWORD?.value).toEqual(['road']);
    // Another choice is on its way, or has failed.
    const chosenLater = addFilterValues(applied, {
      tenderFilterName: 'CATEGORY',
      values: ['Civil'],
    });
    // Removing a chip applies the edited filters as a whole, so Civil goes out too, although no
    // apply has sent it yet.
    expect(
      asked(
        removeFilter(chosenLater, {
          filterDataType: 'STRING',
          tenderFilterName: 'KEYWORD',
          value: 'steel',
        }),
      ),
    ).toEqual({ KEYWORD: ['road'], CATEGORY: ['Civil'] });
    const cleared = clearFiltersAndApply(removed);
    expect(chosen(cleared.search.ALL_TENDERS?.active?.filter)).toEqual({});
  });

  test('filters of a link without an editor go out until the next apply', () => {
    // The link's keyword replaces steel, with its plus sign read as a space. TENDER_STATUS has no
    // editor, so it travels in passthroughFilters: the first apply puts it there and the second
    // empties them.
    const filterInfo = { KEYWORD: 'road+works', TENDER_STATUS: 'OPEN' };
    const read = updateFiltersFromDeepLink(withKeyword('steel'), { filterInfo });
    expect(read.filters.KEYWORD?.value).toEqual(['road works']);
    const first = applyFilters(read);
    expect(first.passthroughFilters).toEqual({ TENDER_STATUS: 'OPEN' });
    expect(applyFilters(first).passthroughFilters).toEqual({});
  });

  test('a link with a wrong range, or with nothing, changes nothing', () => {
    // The deadline ends before it begins, and that rejects the whole link, valid keyword included.
    // toBe demands the very same state object, not just an equal one.
    const filterInfo = { KEYWORD: 'road', BID_DEADLINE: '200|100' };
    expect(updateFiltersFromDeepLink(warm, { filterInfo })).toBe(warm);
    expect(updateFiltersFromDeepLink(warm, { filterInfo: {} })).toBe(warm);
  });
});

test('single edits: texts replace, chosen values unite, misc and errors merge', () => {
  const sorted = setFilterValue(warm, { tenderFilterName: 'sort', value: 'VALUE:ASC' });
  expect(sorted.filters.sort?.value).toBe('VALUE:ASC');

  // A list is added to what is chosen, giving a and b, whereas the sort above is a text and is
  // replaced.
  const united = setFilterValue(withKeyword('a'), {
    tenderFilterName: 'KEYWORD',
    value: ['b'],
  });
  expect(united.filters.KEYWORD?.value).toEqual(['a', 'b']);
  const left = removeFilterValues(united, { tenderFilterName: 'KEYWORD', values: ['a'] });
  expect(left.filters.KEYWORD?.value).toEqual(['b']);

  // Only firstUnit changes. The rest of the misc values must stay, and the errors are still there,
  // both empty.
  const unit = setFilterMisc(warm, { tenderFilterName: 'EMD', misc: { firstUnit: 'Lac' } });
  expect(unit.filters.EMD?.misc).toEqual({ ...warm.filters.EMD?.misc, firstUnit: 'Lac' });
  expect(unit.filters.EMD?.errors).toEqual({ first: '', second: '' });
});

test('an absent entry ends the filter map of a search', () => {
  const { KEYWORD, CATEGORY, EMD } = warm.filters;
  // VALUE is present as a key but has no entry. The map stops there, so EMD is left out even
  // though it has one.
  const filters: FilterMap = { KEYWORD, CATEGORY, VALUE: undefined, EMD };
  expect(Object.keys(createFilters(filters, 'ALL_TENDERS'))).toEqual(['KEYWORD', 'CATEGORY']);
});
