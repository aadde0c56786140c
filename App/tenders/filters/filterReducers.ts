/*
 * Turns each filter action into the next state, mostly by handing the edit to the transformers and
 * adding the flags around it. A fetch action only marks that something is awaited; the answer
 * comes back as a success or failure action, which stores it and lowers the flag. The snapshot
 * links three handlers: one takes it, one restores it, and one passes its filters on as those from
 * before the edits. Searched words can stand in for a filter's values, so clearing and snapshots
 * treat `searchItem` together with `filters`.
 */
import { type Handlers, storeFields } from '../../core/store/slices';
import { mergeDeep } from '../../core/textMap';
import { applyEdits } from '../lists/searchTransformers';
import { withWords } from '../lists/searchWords';
import { hasSubItems, withPage, withToggled } from '../lists/suggestionPages';
import type { TendersAction } from '../slice/tendersActions';
import { INITIAL_STATE, type TendersState } from '../slice/tendersState';
import { withEntry } from './chips/removeFilterMap';
import { addFilterValues, editFilter, loadDescriptors } from './filterTransformers';
import type { FilterEntry, FilterKey } from './filterTypes';
import { withChosen, withoutChosen } from './filterValues';
import type { SavedFilterId } from './savedFilter';

/** In what is searched for, too. */
const clearFilter = (state: TendersState, name: FilterKey): TendersState => ({
  ...state,
  filters: withEntry(state.filters, name, state.defaultFilters[name]),
  searchItem: withWords(state.searchItem, name, []),
});

const clearFilterValues = (
  state: TendersState,
  { tenderFilterName: name }: { readonly tenderFilterName: FilterKey },
): TendersState => {
  // The district is cleared on top of this result. Starting from `state` again would bring the
  // place itself back.
  const cleared = clearFilter(state, name);
  // A place's district is chosen within its state, and goes with it.
  return name === 'LOCATION_STRING' ? clearFilter(cleared, 'DISTRICT_LOCATION') : cleared;
};

/** A link gives every id as a text. */
const isMadeOf = (state: TendersState, id: SavedFilterId): boolean =>
  String(state.filterId) === String(id);

/** A list that was made of a saved filter keeps what it brought as its user's own choice. */
const withoutSource = (state: TendersState, id: SavedFilterId): TendersState =>
  isMadeOf(state, id) ? { ...state, filterId: null, isPreference: false } : state;

/**
 * Drops what belongs to a visit of the screens: messages, flags and the snapshot. Chosen values,
 * searched words and suggestions already loaded stay.
 */
const resetPartial = (state: TendersState): TendersState => ({
  ...state,
  fetchingFilters: INITIAL_STATE.fetchingFilters,
  isAnyFilterChanged: INITIAL_STATE.isAnyFilterChanged,
  fetchFiltersFailureError: INITIAL_STATE.fetchFiltersFailureError,
  fetchingSuggestions: INITIAL_STATE.fetchingSuggestions,
  errorSuggestions: INITIAL_STATE.errorSuggestions,
  filterSnapshot: INITIAL_STATE.filterSnapshot,
});

/** What the filter screens, the chips and the suggestion lists change. */
export const filterReducers: Handlers<TendersState, TendersAction> = {
  FETCH_FILTERS: (state) => ({ ...state, fetchFilters: true }),
  // The flags must follow the spread, since `loadDescriptors` copies the old state along, with
  // `fetchFilters` still true in it.
  FETCH_FILTERS_SUCCESS: (state, { filters }) => ({
    ...loadDescriptors(state, filters),
    fetchFilters: false,
    fetchFiltersFailureError: null,
  }),
  // The filters in use stay, so the screens can go on working with them.
  FETCH_FILTERS_FAILURE: (state, { fetchFiltersFailureError }) => ({
    ...state,
    fetchFilters: false,
    fetchFiltersFailureError,
  }),
  SET_SELECTED_TENDER_FILTER_NAME: storeFields('selectedTenderFilterName'),
  // Merged, not replaced: fields of the entry that the edit doesn't name are kept.
  UPDATE_AMOUNT_FILTER: (state, { tenderFilterName, amountFilterVal, errors = {} }) =>
    editFilter(state, tenderFilterName, (entry) =>
      mergeDeep<FilterEntry>(entry, { ...amountFilterVal, errors }),
    ),
  ADD_FILTER_VALUE: (state, { tenderFilterName, value }) =>
    addFilterValues(state, { tenderFilterName, values: [value] }),
  // Removing comes last, so a value in both lists is gone afterwards. The check keeps an update
  // from creating an entry for a filter that isn't held.
  UPDATE_FILTER_VALUES: (state, { tenderFilterName, removeValues = [], addValues = [] }) =>
    state.filters[tenderFilterName]
      ? editFilter(state, tenderFilterName, (entry) =>
          withoutChosen(withChosen(entry, addValues), removeValues),
        )
      : state,
  CLEAR_FILTER_VALUES: clearFilterValues,
  SET_IS_FILTER_CHANGED: storeFields('isAnyFilterChanged'),
  // Holds the objects themselves, without copying. That works as long as edits build new objects
  // and never change these in place.
  TAKE_FILTER_SNAPSHOT: (state) => ({
    ...state,
    filterSnapshot: { filters: state.filters, searchItem: state.searchItem },
  }),
  // The emptied snapshot has to come after the spread of the old one. With no snapshot taken, the
  // spread overrides nothing.
  APPLY_FILTER_SNAPSHOT: (state) => ({
    ...state,
    ...state.filterSnapshot,
    filterSnapshot: INITIAL_STATE.filterSnapshot,
  }),
  REPLACE_FILTERS: storeFields('filters'),
  RESET_PARTIAL: resetPartial,
  APPLY_FILTERS_WITHOUT_FORMATION: (state) => applyEdits(state, state.filterSnapshot.filters),
  // A removed saved filter must vanish from the current list and also from the states kept under
  // it, or going back to one of those would revive its id. Ids are compared as texts, so 7 and "7"
  // are the same.
  REMOVE_FILTER_ID: (state, { filterId }) => {
    const { coveredLists, ...others } = withoutSource(state, filterId);
    // If no covered state was made of this filter, the array stays the same object.
    return {
      ...others,
      coveredLists: coveredLists.some(({ before }) => isMadeOf(before, filterId))
        ? coveredLists.map((left) => ({ ...left, before: withoutSource(left.before, filterId) }))
        : coveredLists,
    };
  },
  // The flag is raised for an empty list too, which tells "no chips" from "not set yet".
  SET_DEFAULT_CHIPS: (state, { defaultChips }) => ({
    ...state,
    defaultChips,
    isDefaultChipsSet: true,
  }),
  SET_USER_CLICKED_TO_SAVE_PREFERENCE: storeFields('userClickedToSavePreference'),
  SET_TENDER_DETAIL_DATA_FOR_FILTER_CHIPS: storeFields('tenderDetailDataForFilterChips'),

  // A new question ends the one before it, whichever filter that was for.
  FETCH_SUGGESTIONS: (state, { tenderFilterName, queryObj }) => ({
    ...state,
    fetchingSuggestions:
      !queryObj.isNextLoad || state.fetchingSuggestions[tenderFilterName]
        ? { [tenderFilterName]: true }
        : {},
    errorSuggestions: { ...state.errorSuggestions, [tenderFilterName]: '' },
  }),
  // Files the page under the mode that holds when the answer arrives, not the one it was asked in.
  // Whoever dispatches this must first drop answers that belong to an earlier mode.
  FETCH_SUGGESTIONS_SUCCESS: (state, { tenderFilterName, queryObj, suggestions }) => {
    const { tenderMode } = state;
    // Fields missing from the question mean the first page of the empty text. Whether rows are
    // nested depends on filter and mode together: categories have parents, but not in
    // GLOBAL_TENDERS.
    const pages = withPage(state.suggestions[tenderFilterName], {
      query: queryObj.query ?? '',
      startsWith: queryObj.startsWith ?? '',
      number: queryObj.pageNumber ?? 0,
      page: suggestions,
      isFurther: queryObj.isNextLoad === true,
      isNested: hasSubItems(tenderFilterName, tenderMode),
      tenderMode,
    });
    return {
      ...state,
      suggestions: { ...state.suggestions, [tenderFilterName]: pages },
      fetchingSuggestions: { ...state.fetchingSuggestions, [tenderFilterName]: false },
      errorSuggestions: { ...state.errorSuggestions, [tenderFilterName]: '' },
    };
  },
  // Pages loaded earlier stay, so a failed further page doesn't empty the list.
  FETCH_SUGGESTIONS_ERROR: (state, { tenderFilterName, error }) => ({
    ...state,
    fetchingSuggestions: { ...state.fetchingSuggestions, [tenderFilterName]: false },
    errorSuggestions: { ...state.errorSuggestions, [tenderFilterName]: error },
  }),
  // The index counts rows in the list of this query, so the same number means another row under
  // another text.
  TOGGLE_SUGGESTION_EXPAND: (state, { tenderFilterName, index, query }) => {
    const pages = state.suggestions[tenderFilterName];
    if (!pages) return state;
    const toggled = withToggled(pages, query, index);
    return { ...state, suggestions: { ...state.suggestions, [tenderFilterName]: toggled } };
  },
};
