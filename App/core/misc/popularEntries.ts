import type { TenderCountEntry } from '../countEntry';
import { type ActionsOf, createActions, createReducer, storeFields } from '../slices';
import { type TextMap, withValue } from '../textMap';

/** What everybody searches for: offered before a user has typed anything. */
export interface PopularEntriesState {
  readonly popularEntries?: readonly TenderCountEntry[] | null;
  readonly popularFilterEntries: TextMap<readonly TenderCountEntry[] | undefined>;
  readonly isFetchingPopularEntries: boolean;
}

export const INITIAL_STATE: PopularEntriesState = {
  popularEntries: null,
  popularFilterEntries: {},
  isFetchingPopularEntries: false,
};

export const { creators, types } = createActions('misc', {
  fetchPopular: (apiKey: string, filterType?: string) => ({ apiKey, filterType }),
  setPopular: (
    popularEntries: PopularEntriesState['popularEntries'],
    isFetchingPopularEntries: boolean,
  ) => ({ popularEntries, isFetchingPopularEntries }),
  setPopularFilterEntries: (
    filterEntries: readonly TenderCountEntry[] | undefined,
    filterType: string | undefined,
    isFetchingPopularEntries: boolean,
  ) => ({ filterEntries, filterType, isFetchingPopularEntries }),
  setIsFetchingPopularEntries: (isFetchingPopularEntries: boolean) => ({
    isFetchingPopularEntries,
  }),
  resetPopularEntries: () => ({}),
});

export const reducer = createReducer<PopularEntriesState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    SET_POPULAR: storeFields('popularEntries', 'isFetchingPopularEntries'),
    SET_POPULAR_FILTER_ENTRIES: (state, { filterEntries, filterType, ...flag }) => ({
      ...state,
      isFetchingPopularEntries: flag.isFetchingPopularEntries,
      popularFilterEntries: withValue(
        state.popularFilterEntries,
        String(filterType),
        filterEntries,
      ),
    }),
    SET_IS_FETCHING_POPULAR_ENTRIES: storeFields('isFetchingPopularEntries'),
    RESET_POPULAR_ENTRIES: (state) => ({ ...state, popularEntries: null }),
  },
  { onSignOut: 'keep' },
);
