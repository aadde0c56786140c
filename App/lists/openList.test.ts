/*
 * Checks that `listOnScreen` replaces what an earlier list has left in the state. Both tables
 * start from `used`, which has a search, filters, a saved filter's id and another kind chosen. The
 * first follows the new state into the request for the server; the second looks at the year of the
 * archive alone.
 */
import { updateFiltersFromDeepLink, warmFilters } from '../tenders/filters/filterTransformers';
import { applyFilters, setSearchItem } from '../tenders/lists/searchTransformers';
import { tenderSearchRequest } from '../tenders/lists/tenderSearchRequest';
import { getSafeSeacrh } from '../tenders/slice/tendersSelectors';
import { INITIAL_STATE } from '../tenders/slice/tendersState';
import type { TenderMode } from '../tenders/tenderModes';
import { listOnScreen } from './openList';

/** Somebody has searched, filtered, sorted and gone to another kind of list. */
const used = setSearchItem(
  applyFilters(
    updateFiltersFromDeepLink(
      warmFilters({
        ...INITIAL_STATE,
        selectedTenderType: { ALL_TENDERS: 'saved' },
        filterId: 'mine',
      }),
      { filterInfo: { CATEGORY: 'Roads', UNKNOWN: 'kept' } },
    ),
  ),
  { searchItem: { searchString: 'bridge' } },
);

test.each<TenderMode>(['ALL_TENDERS', 'TENDERS_RESULTS'])(
  'a list of %s asks for its own filters and for nothing from before',
  (tenderMode) => {
    // Names no kind, so 'active' has to replace the 'saved' that `used` has for ALL_TENDERS.
    const state = listOnScreen(used, {
      tenderMode,
      filters: { LOCATION_STRING: 'Jammu & Kashmir' },
    });
    expect(state).toMatchObject({
      tenderMode,
      selectedTenderType: { [tenderMode]: 'active' },
      filterId: null,
      isPreference: false,
      searchItem: { searchString: '' },
    });
    const search = { ...getSafeSeacrh(state, { tenderType: 'active' }), tenderMode };
    const { passthroughFilters } = state;
    expect(tenderSearchRequest({ ...search, passthroughFilters })).toMatchObject({
      filter: { LOCATION_STRING: ['Jammu & Kashmir'] },
      sort: 'RELEVANCE:DESC',
    });
    // `toMatchObject` lets further keys pass, so the names are compared on their own: a CATEGORY
    // or UNKNOWN left from before would fail here.
    expect(
      Object.keys(tenderSearchRequest({ ...search, passthroughFilters }).filter ?? {}),
    ).toEqual(['LOCATION_STRING']);
  },
);

// The year counts for an archive only. A link without one gets the current year, passed in as 2026
// to keep the clock out of the test; open tenders keep the 2024 already in the state, though their
// link says 2019.
test.each([
  ['an old archive', 'archived', 2019, 2019],
  ['the archive', 'archived', undefined, 2026],
  ['the open tenders', 'active', 2019, 2024],
] as const)(
  'a link to %s leads to its year, or leaves that alone',
  (_name, kind, year, expected) => {
    const link = { tenderMode: 'ALL_TENDERS', kind, year, filters: {} } as const;
    const { archivedYear } = listOnScreen({ ...used, archivedYear: 2024 }, link, 2026);
    expect(archivedYear).toBe(expected);
  },
);
