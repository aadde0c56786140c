import type { TenderCountEntry } from '../countEntry';
import { type ActionsOf, createActions, createReducer, storeFields } from '../store/slices';
import { type TextMap, withValue } from '../textMap';

/** What a capture step asks for. */
export interface CaptureKind {
  readonly name: 'KEYWORD' | 'GEOGRAPHY' | 'AUTHORITY' | 'LOCATION';
}

/** The step that asks for one kind alone. */
export interface CaptureMode extends CaptureKind {
  readonly name: 'KEYWORD' | 'GEOGRAPHY';
}

/** The steps in which a new user says what to look for. */
interface CaptureState {
  readonly keywordCaptureModalOpen: boolean;
  readonly keywordCaptureMode: CaptureMode | null;
  readonly filtersCaptureModalOpen: boolean;
  readonly filtersToShowList: readonly CaptureKind[];
  /** What is picked in the step that asks for several kinds, by their names. */
  readonly filtersCapturedData: TextMap<readonly TenderCountEntry[]>;
  readonly acquisitionJourneyInfoModalOpen: boolean;
}

export const INITIAL_STATE: CaptureState = {
  keywordCaptureModalOpen: false,
  keywordCaptureMode: null,
  filtersCaptureModalOpen: false,
  filtersToShowList: [],
  filtersCapturedData: {},
  acquisitionJourneyInfoModalOpen: false,
};

export const { creators, types } = createActions('misc', {
  setKeywordCaptureModalOpen: (
    keywordCaptureModalOpen: boolean,
    keywordCaptureMode: CaptureMode | null = null,
  ) => ({ keywordCaptureModalOpen, keywordCaptureMode }),
  setFiltersCaptureModalOpen: (
    filtersCaptureModalOpen: boolean,
    filtersToShowList: readonly CaptureKind[] = [],
  ) => ({ filtersCaptureModalOpen, filtersToShowList }),
  setFiltersCapturedData: (filterType: string, filtersCaptured: readonly TenderCountEntry[]) => ({
    filterType,
    filtersCaptured,
  }),
  setAcquisitionJourneyInfoModalOpen: (acquisitionJourneyInfoModalOpen: boolean) => ({
    acquisitionJourneyInfoModalOpen,
  }),
});

export const reducer = createReducer<CaptureState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    SET_KEYWORD_CAPTURE_MODAL_OPEN: storeFields('keywordCaptureModalOpen', 'keywordCaptureMode'),
    // What an earlier user picked must not be saved for the next one.
    SET_FILTERS_CAPTURE_MODAL_OPEN: (state, { filtersCaptureModalOpen, filtersToShowList }) => ({
      ...state,
      filtersCaptureModalOpen,
      filtersToShowList,
      filtersCapturedData: filtersCaptureModalOpen ? {} : state.filtersCapturedData,
    }),
    SET_FILTERS_CAPTURED_DATA: (state, { filterType, filtersCaptured }) => ({
      ...state,
      filtersCapturedData: withValue(state.filtersCapturedData, filterType, filtersCaptured),
    }),
    SET_ACQUISITION_JOURNEY_INFO_MODAL_OPEN: storeFields('acquisitionJourneyInfoModalOpen'),
  },
  { onSignOut: 'reset' },
);
