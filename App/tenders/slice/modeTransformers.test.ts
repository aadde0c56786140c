/*
 * Checks what a switch of the tender mode keeps, drops and resets, by running the transformers
 * over plain states, with no store or server. The tests share one warmed state with its filters
 * applied, so a transformer that changed its input in place would let one test disturb another.
 * Some assertions read the filters, others the active search of the new mode, as a switch has to
 * bring both into line.
 */
import {
  addFilterValues,
  setFilterValue,
  updateFilterValueAndErrors,
  warmFilters,
} from '../filters/filterTransformers';
import type { FilterKey } from '../filters/filterTypes';
import { chosenValues } from '../filters/filterValues';
import { applyFilters, setSearchItem } from '../lists/searchTransformers';
import { searchedFilters } from '../lists/searchWords';
import type { TenderMode } from '../tenderModes';
import {
  setCurrentTenderType,
  setTenderMode,
  setTenderModeAndSearchItem,
} from './modeTransformers';
import { INITIAL_STATE, type TendersState } from './tendersState';

const warm = applyFilters(warmFilters(INITIAL_STATE));

test.each<[FilterKey, string[], TenderMode, string[] | undefined]>([
  ['KEYWORD', ['road', 'steel'], 'TENDERS_RESULTS', ['road', 'steel']],
  // Without an editor in the new mode the values go.
  ['LOCATION_STRING', ['Goa'], 'GLOBAL_TENDERS', undefined],
  ['CATEGORY', ['Roads'], 'GLOBAL_TENDERS_RESULTS', ['Roads']],
  // Fixed choices: only those that the new mode offers.
  ['PROCUREMENT_SOURCE', ['GEM', 'MSTC', 'unknown'], 'TENDERS_RESULTS', ['GEM']],
  ['TYPE_OF_CONTRACT', ['AUCTION', 'GOODS'], 'GLOBAL_TENDERS', ['GOODS']],
])('%s %j in %s', (tenderFilterName, values, tenderMode, expected) => {
  const before = addFilterValues(warm, { tenderFilterName, values });
  // isPreference is left out and so false, which lets the values be carried over; with true the
  // new mode would begin without them.
  const after = setTenderMode(before, { tenderMode });
  const entry = after.filters[tenderFilterName];
  expect(entry?.value).toEqual(expected);
  const sent = after.search[tenderMode]?.active?.filter?.[tenderFilterName];
  expect(sent).toEqual(expected);
});

// Amounts cross only where the money is the same. The first three rows go between a global mode
// and another kind, and lose the range. The last row keeps it: 5 and 9 with the unit Thousand are
// sent as "5000|9000".
test.each<[TenderMode, FilterKey, TenderMode, string]>([
  ['ALL_TENDERS', 'VALUE', 'GLOBAL_TENDERS', ''],
  ['GLOBAL_TENDERS', 'VALUE', 'ALL_TENDERS', ''],
  ['GLOBAL_TENDERS_RESULTS', 'CONTRACT_VALUE', 'TENDERS_RESULTS', ''],
  ['TENDERS_RESULTS', 'CONTRACT_VALUE', 'CONTRACTS', '5000|9000'],
])('from %s, %s comes to %s as "%s"', (from, tenderFilterName, tenderMode, sent) => {
  const entered = {
    tenderFilterName,
    value: { first: '5', second: '9' },
    misc: { selectedMode: 'RANGE', firstUnit: 'Thousand', secondUnit: 'Thousand' },
  };
  // The range is entered after the switch to the first mode, so that this switch can't drop it
  // before the one under test.
  const old = setTenderMode(warm, { tenderMode: from });
  const after = setTenderMode(updateFilterValueAndErrors(old, entered), { tenderMode });
  expect(after.search[tenderMode]?.active?.filter?.[tenderFilterName]).toBe(sent);
  // The mode alone would count as a range that was chosen.
  expect(after.filters[tenderFilterName]?.misc?.selectedMode).toBe(sent ? 'RANGE' : undefined);
});

test('what the preferences are in one mode says nothing of them in another', () => {
  const values = { tenderFilterName: 'KEYWORD', values: ['road'] } as const;
  const shown = addFilterValues(warm, values);
  const after = setTenderMode(shown, { tenderMode: 'GLOBAL_TENDERS', isPreference: true });
  expect(chosenValues(after.appliedFilters.KEYWORD)).toEqual([]);
});

test('a new mode starts with an empty bar, its own sort and no filters of a link', () => {
  const sorted = setFilterValue(warm, { tenderFilterName: 'sort', value: 'VALUE:ASC' });
  const before = {
    ...setSearchItem(sorted, { searchItem: { searchString: 'pune', searchTag: 'CITY' } }),
    passthroughFilters: { OTHER: 'x' },
  };
  // Both values of the flag, since applying may merely mark a link's filters at first; either way
  // they have to be gone after one switch.
  for (const passthroughPreApplied of [true, false]) {
    const after = setTenderMode({ ...before, passthroughPreApplied }, { tenderMode: 'CONTRACTS' });
    expect(after).toMatchObject({
      tenderMode: 'CONTRACTS',
      isPreference: false,
      searchItem: { searchString: '' },
      passthroughPreApplied: false,
      filters: { sort: { value: 'RELEVANCE:DESC' } },
    });
    // toMatchObject passes over extra keys, so a tag left behind needs a check of its own.
    expect(after.searchItem).not.toHaveProperty('searchTag');
    expect(after.passthroughFilters).toEqual({});
    expect(after.search.CONTRACTS?.active).toMatchObject({
      sort: 'RELEVANCE:DESC',
      tenderMode: 'CONTRACTS',
    });
  }
});

test('choosing the current mode again changes nothing, unless something else is to make its list', () => {
  const same = { tenderMode: 'ALL_TENDERS', isPreference: true } as const;
  // toBe asks for the same object, not an equal one, which proves the early return.
  expect(setTenderMode(warm, same)).toBe(warm);
  // One difference, the id '7' against the default null, is enough to get past the early return.
  const saved = { ...warm, filterId: '7' };
  expect(setTenderMode(saved, same).filterId).toBeNull();
});

test('a mode and an item together search the new mode, without the search before', () => {
  const searched = setSearchItem(warm, { searchItem: { searchString: 'road' } });
  // The server's echo has put the value into the filters.
  const values = { tenderFilterName: 'KEYWORD', values: ['road'] } as const;
  const after = setTenderModeAndSearchItem(addFilterValues(searched, values), {
    tenderMode: 'GLOBAL_TENDERS',
    searchItem: { searchString: 'dam' },
  });
  expect(after.search.GLOBAL_TENDERS?.active?.filter?.KEYWORD).toEqual(['dam']);
});

test('what a mode has no filter for is looked for as a keyword, and as what it is in the next one', () => {
  const searchItem = { searchString: 'Jammu, Kashmir', searchTag: 'STATE' };
  const asked = (state: TendersState) => {
    const { KEYWORD, LOCATION_STRING } = searchedFilters(state);
    return [KEYWORD, LOCATION_STRING].map(chosenValues);
  };
  const abroad = setTenderModeAndSearchItem(warm, {
    tenderMode: 'GLOBAL_TENDERS_RESULTS',
    searchItem,
  });
  expect(asked(abroad)).toEqual([['Jammu, Kashmir'], []]);
  // The item comes from the state abroad, so its STATE tag has to outlive a mode that had no use
  // for it.
  const back = setTenderModeAndSearchItem(abroad, {
    tenderMode: 'ALL_TENDERS',
    searchItem: abroad.searchItem,
  });
  expect(asked(back)).toEqual([[], ['Jammu, Kashmir']]);
});

test('each mode remembers its own tab', () => {
  const after = setCurrentTenderType(warm, {
    visibleTenderType: 'saved',
    programmaticallyTenderTabChanged: true,
  });
  expect(after.selectedTenderType).toMatchObject({
    ALL_TENDERS: 'saved',
    TENDERS_RESULTS: 'active',
  });
  // Passing true asks for a flip, not for a value: false becomes true here, and a second such call
  // would bring false again.
  expect(after.programmaticallyTenderTabChanged).toBe(true);
});
