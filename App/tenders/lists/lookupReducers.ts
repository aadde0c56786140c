/*
 * Keeps the answers of the lookups in the store: tender counts, filed by mode and then by
 * criteria, and the choices for forms, each kind in a field of its own. A request marks its entry
 * as fetching, and the success or failure that follows takes that mark away. A failure writes its
 * message and leaves earlier values in place.
 */
import { type Handlers, storeFields } from '../../core/store/slices';
import { withValue } from '../../core/textMap';
import type { TendersAction } from '../slice/tendersActions';
import type { ByMode, TendersState } from '../slice/tendersState';
import type { TenderMode } from '../tenderModes';

interface CountList {
  readonly tenderCountCriteria: string;
  readonly tenderMode: TenderMode;
}

/** Writes the value of one count list; those of the mode's other criteria stay. */
const inCountList = <T>(
  lists: ByMode<{ readonly [criteria: string]: T }>,
  { tenderMode, tenderCountCriteria }: CountList,
  value: T,
) => ({
  ...lists,
  [tenderMode]: withValue(lists[tenderMode] ?? {}, tenderCountCriteria, value),
});

const markFetching = (state: TendersState, list: CountList, isFetching: boolean): TendersState => ({
  ...state,
  isFetchingTenderCountList: inCountList(state.isFetchingTenderCountList, list, isFetching),
});

/** Tender counts, and the lists that forms choose from. */
export const lookupReducers: Handlers<TendersState, TendersAction> = {
  // Asking again drops the old error of this entry at once, but its old counts stay until new ones
  // arrive.
  GET_TENDER_COUNT_LIST: (state, list) => ({
    ...markFetching(state, list, true),
    tenderCountListError: inCountList(state.tenderCountListError, list, ''),
  }),
  // What is left of the action once the two values are taken out still holds the mode and the
  // criteria, by which both helpers find the entry.
  GET_TENDER_COUNT_LIST_SUCCESS: (state, { tenderCountList, fetchTime, ...list }) => ({
    ...markFetching(state, list, false),
    tenderCountList: inCountList(state.tenderCountList, list, tenderCountList),
    tenderCountListLastFetchTime: inCountList(state.tenderCountListLastFetchTime, list, fetchTime),
  }),
  GET_TENDER_COUNT_LIST_FAILURE: (state, { tenderCountListError, ...list }) => ({
    ...markFetching(state, list, false),
    tenderCountListError: inCountList(state.tenderCountListError, list, tenderCountListError),
  }),

  GET_BUSINESS_TYPES: (state) => ({ ...state, fetchingBusinessTypes: true }),
  SET_BUSINESS_TYPES: (state, { allBusinessTypes }) => ({
    ...state,
    allBusinessTypes,
    fetchingBusinessTypes: false,
  }),
  // Types from an earlier success stay, so a failed refresh doesn't empty a form.
  GET_BUSINESS_TYPES_FAILURE: (state, { error }) => ({
    ...state,
    businessTypesError: error,
    fetchingBusinessTypes: false,
  }),
  GET_COMPANY_TYPES: (state) => ({ ...state, fetchingCompanyTypes: true }),
  SET_COMPANY_TYPES: (state, { allCompanyTypes }) => ({
    ...state,
    allCompanyTypes,
    fetchingCompanyTypes: false,
  }),
  GET_COMPANY_TYPES_FAILURE: (state, { error }) => ({
    ...state,
    companyTypesError: error,
    fetchingCompanyTypes: false,
  }),
  SET_ALL_COUNTRIES: storeFields('allCountries'),
};
