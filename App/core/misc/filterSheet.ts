import { type ActionsOf, createActions, createReducer, storeFields } from '../store/slices';

/** The sheet that edits the filters, and the figures on the buttons that open it. */
interface FilterSheetState {
  readonly filtersModalOpen: boolean;
  readonly filtersModalMode?: string;
  /** How many values the list is filtered by, and in how many filters they are. */
  readonly appliedFiltersCount: number;
  readonly appliedFiltersTypeCount: number;
}

export const INITIAL_STATE: FilterSheetState = {
  filtersModalOpen: false,
  filtersModalMode: 'Filters & Sort',
  appliedFiltersCount: 0,
  appliedFiltersTypeCount: 0,
};

export const { creators, types } = createActions('misc', {
  setFiltersModalOpen: (filtersModalOpen: boolean, filtersModalMode?: string) => ({
    filtersModalOpen,
    filtersModalMode,
  }),
  setFiltersCount: (appliedFiltersCount: number, appliedFiltersTypeCount: number) => ({
    appliedFiltersCount,
    appliedFiltersTypeCount,
  }),
});

export const reducer = createReducer<FilterSheetState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    SET_FILTERS_MODAL_OPEN: storeFields('filtersModalOpen', 'filtersModalMode'),
    SET_FILTERS_COUNT: storeFields('appliedFiltersCount', 'appliedFiltersTypeCount'),
  },
  { onSignOut: 'keep' },
);
