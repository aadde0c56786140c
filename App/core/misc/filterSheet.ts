import { type ActionsOf, createActions, createReducer, storeFields } from '../store/slices';

/** The sheet that edits the filters, and the figures on the buttons that open it. */
export interface FilterSheetState {
  readonly filtersModalOpen: boolean;
  readonly filtersModalMode?: string;
  readonly appliedFiltersCount: number;
}

export const INITIAL_STATE: FilterSheetState = {
  filtersModalOpen: false,
  filtersModalMode: 'Filters & Sort',
  appliedFiltersCount: 0,
};

export const { creators, types } = createActions('misc', {
  setFiltersModalOpen: (filtersModalOpen: boolean, filtersModalMode?: string) => ({
    filtersModalOpen,
    filtersModalMode,
  }),
  setFiltersCount: (appliedFiltersCount: number) => ({ appliedFiltersCount }),
});

export const reducer = createReducer<FilterSheetState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    SET_FILTERS_MODAL_OPEN: storeFields('filtersModalOpen', 'filtersModalMode'),
    SET_FILTERS_COUNT: storeFields('appliedFiltersCount'),
  },
  { onSignOut: 'keep' },
);
