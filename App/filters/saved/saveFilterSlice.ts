import type { AppState } from '../../core/store/AppState';
import {
  type ActionsOf,
  type Awaited,
  createActions,
  createReducer,
} from '../../core/store/slices';
import type { SavedFilterPayload, SavedFilters } from '../../tenders/filters/savedFilter';
import type { tendersActions } from '../../tenders/slice/tendersActions';
import type { TenderMode } from '../../tenders/tenderModes';

declare module '../../core/store/AppState' {
  interface AppState {
    saveFilter: SaveFilterState;
  }
}

interface SaveFilterState {
  readonly error: unknown;
  readonly isFetchingSavedFilters: boolean;
  /** The server is being asked to change a saved filter, whichever way. */
  readonly isSavingFilter: boolean;
  /** What the server sent last. */
  readonly savedFiltersObj: SavedFilters;
  /** The mode whose filters these are; none when they have to be fetched again. */
  readonly tenderMode: TenderMode | null;
}

export const INITIAL_STATE: SaveFilterState = {
  error: null,
  isFetchingSavedFilters: false,
  isSavingFilter: false,
  savedFiltersObj: {},
  tenderMode: null,
};

interface OfMode extends Awaited {
  readonly tenderMode: TenderMode;
}
/** A change of the saved filter of that name. */
interface Change extends OfMode {
  readonly editedFilter: string;
}
interface Rename extends Change {
  readonly newFilter: string;
}
interface Save extends OfMode {
  readonly filterName: string;
  readonly filterData: SavedFilterPayload;
  readonly isResultChecked: boolean;
  readonly newFilter?: string;
  readonly seen?: SavedFilterPayload;
}

const { creators, types } = createActions('saveFilter', {
  fetchSavedFilters: (tenderMode: TenderMode): OfMode => ({ tenderMode }),
  fetchSavedFiltersSuccess: (savedFiltersObj: SavedFilters, tenderMode?: TenderMode) => ({
    savedFiltersObj,
    tenderMode,
  }),
  fetchSavedFiltersFailure: (error: unknown) => ({ error }),
  /**
   * Writes a filter under a name; `newFilter` then gives it another one. `seen` is what it held when the
   * user changed it; a new filter has none. With `isResultChecked` results take the values over from
   * tenders, and tenders from results.
   */
  saveFilter: (
    tenderMode: TenderMode,
    filterName: string,
    filterData: SavedFilterPayload,
    isResultChecked: boolean,
    newFilter?: string,
    seen?: SavedFilterPayload,
  ): Save => ({ tenderMode, filterName, filterData, isResultChecked, newFilter, seen }),
  editSavedFilter: (tenderMode: TenderMode, editedFilter: string, newFilter: string): Rename => ({
    tenderMode,
    editedFilter,
    newFilter,
  }),
  deleteSavedFilter: (tenderMode: TenderMode, editedFilter: string): Change => ({
    tenderMode,
    editedFilter,
  }),
  resetSavedFilter: (tenderMode: TenderMode, editedFilter: string): Change => ({
    tenderMode,
    editedFilter,
  }),
  /** Has no filters where the user has gone on to another mode. */
  saveFilterSuccess: (filters?: Pick<SaveFilterState, 'savedFiltersObj' | 'tenderMode'>) => ({
    filters,
  }),
  saveFilterFailure: (error: unknown) => ({ error }),
});

export const SaveFilterTypes = types;
type SaveFilterAction =
  ActionsOf<typeof creators> | ReturnType<typeof tendersActions.preferenceChanged>;
export default creators;

export const isSavingFilter = ({ saveFilter }: AppState): boolean => saveFilter.isSavingFilter;

const startSaving = (state: SaveFilterState): SaveFilterState => ({
  ...state,
  isSavingFilter: true,
});

export const reducer = createReducer<SaveFilterState, SaveFilterAction>(
  INITIAL_STATE,
  {
    // They stand in a filter of their own, too.
    PREFERENCE_CHANGED: (state) => ({ ...state, tenderMode: null }),
    FETCH_SAVED_FILTERS: (state) => ({ ...state, isFetchingSavedFilters: true }),
    FETCH_SAVED_FILTERS_SUCCESS: (state, { savedFiltersObj, tenderMode = null }) => ({
      ...state,
      isFetchingSavedFilters: false,
      savedFiltersObj,
      tenderMode,
    }),
    FETCH_SAVED_FILTERS_FAILURE: (state, { error }) => ({
      ...state,
      isFetchingSavedFilters: false,
      error,
    }),
    SAVE_FILTER: startSaving,
    EDIT_SAVED_FILTER: startSaving,
    DELETE_SAVED_FILTER: startSaving,
    RESET_SAVED_FILTER: startSaving,
    SAVE_FILTER_SUCCESS: (state, { filters }) => ({
      ...state,
      isSavingFilter: false,
      ...(filters && { ...filters, isFetchingSavedFilters: false }),
    }),
    SAVE_FILTER_FAILURE: (state, { error }) => ({ ...state, isSavingFilter: false, error }),
  },
  { onSignOut: 'reset' },
);
