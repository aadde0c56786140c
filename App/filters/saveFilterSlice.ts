/*
 * Keeps the saved filters that the server sent last, together with the mode they belong to. A
 * success replaces both at once, a failure stores the error alone and leaves the filters as they
 * were, and signing out restores the initial state.
 */
import { type ActionsOf, createActions, createReducer, storeFields } from '../core/slices';
import type { SavedFilters } from '../search/filters/savedFilter';
import type { TenderMode } from '../search/tenderModes';

declare module '../core/AppState' {
  interface AppState {
    saveFilter: SaveFilterState;
  }
}

export interface SaveFilterState {
  readonly error: unknown;
  /** What the server sent last. */
  readonly savedFiltersObj: SavedFilters;
  /** The mode whose filters these are; none when they have to be fetched again. */
  readonly tenderMode: TenderMode | null;
}

export const INITIAL_STATE: SaveFilterState = {
  error: null,
  savedFiltersObj: {},
  tenderMode: null,
};

const { creators, types } = createActions('saveFilter', {
  fetchSavedFiltersSuccess: (savedFiltersObj: SavedFilters, tenderMode?: TenderMode) => ({
    savedFiltersObj,
    tenderMode,
  }),
  fetchSavedFiltersFailure: (error: unknown) => ({ error }),
});

export const SaveFilterTypes = types;
export type SaveFilterAction = ActionsOf<typeof creators>;
export default creators;

export const reducer = createReducer<SaveFilterState, SaveFilterAction>(
  INITIAL_STATE,
  {
    // A success that carries no mode stores null, which marks the filters as due to be fetched
    // again even though they have just been replaced.
    FETCH_SAVED_FILTERS_SUCCESS: (state, { savedFiltersObj, tenderMode = null }) => ({
      ...state,
      savedFiltersObj,
      tenderMode,
    }),
    FETCH_SAVED_FILTERS_FAILURE: storeFields('error'),
  },
  { onSignOut: 'reset' },
);
