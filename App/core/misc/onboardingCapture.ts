import type { TenderCountEntry } from '../countEntry';
import { type ActionsOf, createActions, createReducer, storeFields } from '../slices';
import { type TextMap, withValue } from '../textMap';

/** What a capture step asks for: keywords, places, authorities. */
export interface CaptureKind {
  readonly name: string;
  readonly plural?: string;
  readonly apiKey?: string;
}

type KeywordCaptureMode = CaptureKind | 'KEYWORDS' | null;

/** The steps in which a new user says what to look for. */
export interface CaptureState {
  readonly keywordCaptureModalOpen: boolean;
  readonly keywordCaptureMode?: KeywordCaptureMode;
  readonly submittingKeyword: boolean;
  readonly filtersCaptureModalOpen: boolean;
  readonly filtersToShowList?: readonly CaptureKind[];
  readonly filtersCapturedData: TextMap<readonly TenderCountEntry[]>;
  readonly submittingFilters: boolean;
  readonly acquisitionJourneyInfoModalOpen: boolean;
}

export const INITIAL_STATE: CaptureState = {
  keywordCaptureModalOpen: false,
  keywordCaptureMode: 'KEYWORDS',
  submittingKeyword: false,
  filtersCaptureModalOpen: false,
  filtersToShowList: [],
  filtersCapturedData: {},
  submittingFilters: false,
  acquisitionJourneyInfoModalOpen: false,
};

export const { creators, types } = createActions('misc', {
  setKeywordCaptureModalOpen: (
    keywordCaptureModalOpen: boolean,
    keywordCaptureMode?: KeywordCaptureMode,
  ) => ({ keywordCaptureModalOpen, keywordCaptureMode }),
  setSubmittedKeywords: (submittingKeyword: boolean) => ({ submittingKeyword }),
  setFiltersCaptureModalOpen: (
    filtersCaptureModalOpen: boolean,
    filtersToShowList?: readonly CaptureKind[],
  ) => ({ filtersCaptureModalOpen, filtersToShowList }),
  setFiltersCapturedData: (filterType: string, filtersCaptured: readonly TenderCountEntry[]) => ({
    filterType,
    filtersCaptured,
  }),
  setSubmittedFilters: (submittingFilters: boolean) => ({ submittingFilters }),
  setAcquisitionJourneyInfoModalOpen: (acquisitionJourneyInfoModalOpen: boolean) => ({
    acquisitionJourneyInfoModalOpen,
  }),
});

export const reducer = createReducer<CaptureState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    SET_KEYWORD_CAPTURE_MODAL_OPEN: storeFields('keywordCaptureModalOpen', 'keywordCaptureMode'),
    SET_SUBMITTED_KEYWORDS: storeFields('submittingKeyword'),
    SET_FILTERS_CAPTURE_MODAL_OPEN: storeFields('filtersCaptureModalOpen', 'filtersToShowList'),
    SET_FILTERS_CAPTURED_DATA: (state, { filterType, filtersCaptured }) => ({
      ...state,
      filtersCapturedData: withValue(state.filtersCapturedData, filterType, filtersCaptured),
    }),
    SET_SUBMITTED_FILTERS: storeFields('submittingFilters'),
    SET_ACQUISITION_JOURNEY_INFO_MODAL_OPEN: storeFields('acquisitionJourneyInfoModalOpen'),
  },
  { onSignOut: 'reset' },
);
