/*
 * Stores popular entries under the filter kind they belong to, with one flag for a fetch in
 * progress. The reducer has no case for fetchPopular: that action only carries the request, and
 * the results come back through the two setters.
 */
import type { TenderCountEntry } from '../countEntry';
import { type ActionsOf, createActions, createReducer, storeFields } from '../store/slices';
import { type TextMap, withValue } from '../textMap';

/** What most tenders are about: offered before a user has typed anything. */
interface PopularEntriesState {
  /** By the kind that an onboarding step asks for. */
  readonly popularFilterEntries: TextMap<readonly TenderCountEntry[] | undefined>;
  /**
   * One flag for all kinds together, so it cannot tell which kind is being fetched.
   */
  readonly isFetchingPopularEntries: boolean;
}

export const INITIAL_STATE: PopularEntriesState = {
  popularFilterEntries: {},
  isFetchingPopularEntries: false,
};

export const { creators, types } = createActions('misc', {
  fetchPopular: (apiKey: string, filterType: string) => ({ apiKey, filterType }),
  setPopularFilterEntries: (filterEntries: readonly TenderCountEntry[], filterType: string) => ({
    filterEntries,
    filterType,
  }),
  setIsFetchingPopularEntries: (isFetchingPopularEntries: boolean) => ({
    isFetchingPopularEntries,
  }),
});

export const reducer = createReducer<PopularEntriesState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    // Storing entries leaves the flag alone; the end of a fetch needs its own
    // setIsFetchingPopularEntries(false), also when nothing was found.
    SET_POPULAR_FILTER_ENTRIES: (state, { filterEntries, filterType }) => ({
      ...state,
      popularFilterEntries: withValue(state.popularFilterEntries, filterType, filterEntries),
    }),
    SET_IS_FETCHING_POPULAR_ENTRIES: storeFields('isFetchingPopularEntries'),
  },
  { onSignOut: 'keep' },
);
