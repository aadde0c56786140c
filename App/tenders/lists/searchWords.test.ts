/*
 * Plays short runs of user steps over a tenders state and checks that the text in the search bar
 * and the values the list is asked for stay in line. Each step takes a state and returns the next,
 * so a row is folded from one shared start. Two more tests cover object identity and the filter
 * snapshot.
 */
import { addFilterValues, removeFilterValues, warmFilters } from '../filters/filterTransformers';
import type { FilterKey } from '../filters/filterTypes';
import { chosenValues } from '../filters/filterValues';
import { getFilters } from '../slice/tendersSelectors';
import actions, { reducer } from '../slice/tendersSlice';
import { INITIAL_STATE, type TendersState } from '../slice/tendersState';
import { removeFilter, setSearchItem } from './searchTransformers';
import type { SearchItem } from './searchTypes';
import { searchedFilters } from './searchWords';

type Step = (state: TendersState) => TendersState;

const search =
  (searchString: string, searchTag?: string): Step =>
  (state) =>
    setSearchItem(state, { searchItem: { searchString, searchTag } });
const chipAway =
  (tenderFilterName: FilterKey, value: string): Step =>
  (state) =>
    removeFilter(state, { filterDataType: 'STRING', tenderFilterName, value });
const tick =
  (tenderFilterName: FilterKey, ...values: string[]): Step =>
  (state) =>
    addFilterValues(state, { tenderFilterName, values });
const untick =
  (tenderFilterName: FilterKey, ...values: string[]): Step =>
  (state) =>
    removeFilterValues(state, { tenderFilterName, values });
const empty =
  (name: FilterKey): Step =>
  (state) =>
    reducer(state, actions.clearFilterValues(name));
/** The search key over what the field shows. */
const searchAgain: Step = (state) => setSearchItem(state, { searchItem: state.searchItem });

/**
 * The user's own keyword lies under the searches: a keyword search takes its place, and it applies
 * again once that search ends.
 */
const own = tick('KEYWORD', 'steel')(warmFilters(INITIAL_STATE));

// Columns are the field's text, the values asked for, and the steps. Ticking "PWD, Goa" after
// "Rail" keeps two values, since searching again passes on the held words and doesn't split the
// joined text at its commas.
test.each<[string, string, readonly Step[]]>([
  ['valve', 'valve', [search('pump, valve'), chipAway('KEYWORD', 'pump')]],
  ['valve', 'valve', [search('pump, valve'), chipAway('KEYWORD', 'PUMP'), searchAgain]],
  ['', 'steel', [search('pump'), chipAway('KEYWORD', 'pump'), searchAgain]],
  ['pump, hill', 'pump hill', [search('pump'), tick('KEYWORD', 'hill'), searchAgain]],
  ['', 'steel', [search('pump'), tick('KEYWORD', 'hill'), search('')]],
  ['', 'steel hill', [search('pump'), untick('KEYWORD', 'pump'), tick('KEYWORD', 'hill')]],
  ['', '', [search('pump'), empty('KEYWORD')]],
  ['Pune', 'steel Pune', [search('Pune, Goa', 'LOCATION'), chipAway('LOCATION_STRING', 'Goa')]],
  ['Pune, Goa', 'steel Goa Pune', [search('Pune, Goa', 'LOCATION'), searchAgain]],
  ['Rail', 'steel Rail', [search('Rail', 'AUTHORITY'), tick('CATEGORY')]],
  [
    'Rail, PWD, Goa',
    'steel Rail PWD, Goa',
    [search('Rail', 'AUTHORITY'), tick('PURCHASER_NAME', 'PWD, Goa'), searchAgain],
  ],
])('the field reads "%s" where the list is asked for "%s"', (text, asked, steps) => {
  const state = steps.reduce((before, step) => step(before), own);
  // Values follow the key order of the filters, not that of the words: "Pune, Goa" is asked for as
  // "Goa Pune".
  const values = Object.values(searchedFilters(state)).flatMap(chosenValues);
  expect([state.searchItem.searchString, values.join(' ')]).toEqual([text, asked]);
});

test('nothing is drawn anew while neither filters nor search change', () => {
  // A new `filterId` makes another state object, but the same filters and search item must still
  // give the identical result.
  const searched = search('pump')(own);
  expect(getFilters({ tenders: { ...searched, filterId: 'x' } })).toBe(searchedFilters(searched));
  expect(searchedFilters(own)).toBe(own.filters);
});

test('leaving the filter screen without applying brings back the search, too', () => {
  const item: SearchItem = { searchString: 'pump' };
  // The snapshot is taken after the search, so applying it undoes only the clearing.
  const left = [
    actions.setSearchItem(item),
    actions.takeFilterSnapshot(),
    actions.clearFilters(),
    actions.applyFilterSnapshot(),
  ].reduce(reducer, own);
  expect(left).toMatchObject({ searchItem: item, filters: own.filters });
});
