/*
 * Runs chains of actions through the slice reducer alone and looks at the state that comes out. No
 * store or request takes part, so an answer of the server is played by dispatching its success or
 * error action by hand. Each test builds on `start` or on a state derived from it, and calls the
 * reducer by way of `changed`. Where a test compares with toBe, it proves that a part of the state
 * was left as the same object, not merely rebuilt alike.
 */
import type { TenderCountEntry } from '../../core/countEntry';
import actions, { reducer } from '../slice/tendersSlice';
import { INITIAL_STATE, type TendersState } from '../slice/tendersState';
import { preFetchedFilters } from './filterEntries';
import type { FilterKey } from './filterTypes';
import { chosenValues } from './filterValues';

type Action = Parameters<typeof reducer>[1];
/**
 * Steps run from left to right, each on the state that the one before it returned, so their order
 * matters in the tests below.
 */
const changed = (state: TendersState, ...steps: Action[]) => steps.reduce(reducer, state);
/**
 * Warmed once for all tests: the filters that the app knows by itself supply the entries to edit
 * and the defaults to which clearing returns.
 */
const start = changed(INITIAL_STATE, actions.warmFilters());

const chosen = (state: TendersState, key: FilterKey) => chosenValues(state.filters[key]);

test('descriptors of the server replace the filters, but not the units in use', () => {
  const offered = preFetchedFilters('ALL_TENDERS').filter(({ tenderFilterName }) =>
    ['KEYWORD', 'VALUE'].includes(tenderFilterName),
  );
  // The old error is planted so that the null expected at the end shows that success removes it.
  // The word and the unit are set before the fetch, because the reload has to treat them
  // differently.
  const state = changed(
    { ...start, fetchFiltersFailureError: 'before' },
    actions.addFilterValue('KEYWORD', 'road'),
    actions.setFilterMisc('VALUE', { selectedMode: 'RANGE', firstUnit: 'Crore' }),
    actions.fetchFilters('ALL_TENDERS'),
    actions.fetchFiltersSuccess(offered),
  );
  expect(Object.keys(state.filters)).toEqual(['KEYWORD', 'VALUE']);
  expect(Object.keys(state.defaultFilters)).toEqual(['KEYWORD', 'VALUE']);
  expect(chosen(state, 'KEYWORD')).toEqual([]);
  // toMatchObject compares the unit alone; whatever else the reload leaves in misc doesn't count
  // here.
  expect(state.filters.VALUE?.misc).toMatchObject({ firstUnit: 'Crore' });
  expect(state).toMatchObject({ fetchFilters: false, fetchFiltersFailureError: null });
});

test('values are added, removed and cleared; a state takes its districts along', () => {
  // The second step removes "old" and "both" and adds "new" and "both". Adding comes first, which
  // gives old, new, both; removing then leaves "new". A value named on both sides therefore ends
  // up removed.
  const edited = changed(
    start,
    actions.addFilterValues('KEYWORD', ['old']),
    actions.updateFilterValues('KEYWORD', ['old', 'both'], ['new', 'both']),
    actions.updateFilterValues('MFA', [], ['not offered']),
    actions.addFilterValue('LOCATION_STRING', 'Kerala'),
    actions.addFilterValue('DISTRICT_LOCATION', 'Kollam'),
  );
  expect(chosen(edited, 'KEYWORD')).toEqual(['new']);
  // An update skips a filter that the state doesn't hold. A plain add would instead start an entry
  // for it from an empty one.
  expect(edited.filters).not.toHaveProperty('MFA');

  const cleared = changed(edited, actions.clearFilterValues('LOCATION_STRING'));
  expect(chosen(cleared, 'DISTRICT_LOCATION')).toEqual([]);
  expect(chosen(cleared, 'LOCATION_STRING')).toEqual([]);
  expect(chosen(cleared, 'KEYWORD')).toEqual(['new']);
  // Whose the list is depends on what it is asked for in the end.
  expect(cleared).toMatchObject({ isPreference: true });
});

test('leaving the filter screen brings back what was chosen before, once', () => {
  const state = changed(
    start,
    actions.addFilterValue('KEYWORD', 'kept'),
    actions.takeFilterSnapshot(),
    actions.addFilterValue('KEYWORD', 'dropped'),
    actions.applyFilterSnapshot(),
  );
  expect(chosen(state, 'KEYWORD')).toEqual(['kept']);
  // The first apply also emptied the snapshot, so a second one has nothing to put over the filters
  // and they stay the same object.
  expect(changed(state, actions.applyFilterSnapshot()).filters).toBe(state.filters);
});

test('filters of a link that have no editor end when the user changes the others', () => {
  // OTHER is no filter key, so it is kept aside as text. Two applies are needed to end it: the
  // first marks it as applied, the next one drops it.
  const opened = changed(
    start,
    actions.updateFiltersFromDeepLink({ KEYWORD: 'road', OTHER: 'x' }),
    actions.applyFilters(),
  );
  expect(opened.passthroughFilters).toEqual({ OTHER: 'x' });
  const edited = changed(opened, actions.applyFiltersWithoutFormation());
  expect(edited.passthroughFilters).toEqual({});
});

describe('suggestions', () => {
  // Plays one answer of the server. With isNextLoad the page joins those already held for the same
  // query; without it the page counts as a first one.
  const page = (key: FilterKey, query: string, content: TenderCountEntry[], isNextLoad = false) =>
    actions.fetchSuggestionsSuccess(key, { query, isNextLoad }, { totalPages: 2, content });
  const contentOf = (state: TendersState, key: FilterKey, query: string) =>
    state.suggestions[key]?.byQuery[query]?.content;
  const category = (name: string, parentCategoryName: string | null = null) => ({
    name,
    parentCategoryName,
  });

  test('categories stand under their parents, over several pages, and can be opened', () => {
    // C names a parent that hasn't come yet, so X gets a row of its own at index 1, which the
    // first toggle opens. Index 9 hits no row and changes nothing. On the second page D joins X,
    // and X itself neither adds a second row nor closes the open one.
    const state = changed(
      start,
      page('CATEGORY', '', [category('A'), category('B', 'A'), category('C', 'X')]),
      actions.toggleSuggestionExpand('CATEGORY', 1, ''),
      actions.toggleSuggestionExpand('CATEGORY', 9, ''),
      page('CATEGORY', '', [category('D', 'X'), category('X'), category('E')], true),
    );
    expect(contentOf(state, 'CATEGORY', '')).toEqual([
      { name: 'A', subItems: ['B'], expanded: false },
      { name: 'X', subItems: ['C', 'D'], expanded: true },
      { name: 'E', subItems: [] },
    ]);
  });

  test('found categories name their parents, but not those abroad', () => {
    const found = page('CATEGORY', 'b', [category('B', 'A')]);
    expect(contentOf(changed(start, found), 'CATEGORY', 'b')).toEqual([
      { name: 'B', parentName: 'A', subItems: [] },
    ]);
    // The same answer is read differently by mode: here categories have no levels, so the parent
    // is left out altogether.
    const abroad = changed(start, actions.setTenderMode('GLOBAL_TENDERS'), found);
    expect(contentOf(abroad, 'CATEGORY', 'b')).toEqual([{ name: 'B' }]);
  });

  test('a filter keeps what was asked for nine texts, and nothing of another mode', () => {
    // Some of these texts are also names that every plain object inherits, or the name of a field.
    // Each must still be kept as an ordinary key; assigning to "__proto__" on a plain object would
    // set its prototype and add no key.
    const queries = ['', '__proto__', 'tenderMode', 'constructor', 'c', 'd', 'e', 'f', 'g'];
    const full = changed(
      start,
      page('MFA', 'other', []),
      ...queries.map((query) => page('KEYWORD', query, [{ name: query }])),
    );
    const kept = ({ suggestions }: TendersState) => Object.keys(suggestions.KEYWORD?.byQuery ?? {});
    expect(kept(full)).toEqual(queries);
    // The tenth text doesn't push out the oldest one: all nine go and the new one starts afresh.
    // Other filters keep their pages.
    const next = changed(full, page('KEYWORD', 'i', []));
    expect(kept(next)).toEqual(['i']);
    expect(next.suggestions.MFA).toBe(full.suggestions.MFA);

    // "c" is among the nine already, so it is the change of mode, not a tenth text, that leaves it
    // alone here.
    const results = changed(
      full,
      actions.setTenderMode('TENDERS_RESULTS'),
      page('KEYWORD', 'c', []),
    );
    expect(kept(results)).toEqual(['c']);
  });

  test('only a first page shows that it is being fetched', () => {
    // A further page sets no flag when no first page is on its way, hence undefined rather than
    // false.
    const further = changed(start, actions.fetchSuggestions('KEYWORD', { isNextLoad: true }));
    expect(further.fetchingSuggestions.KEYWORD).toBeUndefined();
    const first = changed(start, actions.fetchSuggestions('KEYWORD', {}));
    expect(first.fetchingSuggestions.KEYWORD).toBe(true);
    const failed = changed(first, actions.fetchSuggestionsError('KEYWORD', 'No'));
    expect(failed).toMatchObject({
      fetchingSuggestions: { KEYWORD: false },
      errorSuggestions: { KEYWORD: 'No' },
    });
    expect(changed(failed, page('KEYWORD', '', [])).errorSuggestions.KEYWORD).toBe('');
  });
});
