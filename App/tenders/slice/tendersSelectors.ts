import type { ListKind } from '../../core/Constants';
import type { TenderCountSection } from '../../core/countEntry';
import type { AppState } from '../../core/store/AppState';
import { isEmptyRecord, mapOf, type TextMap } from '../../core/textMap';
import { filterLists, removeEmptyFilters } from '../filters/chips/filterText';
import type { FilterMap } from '../filters/filterTypes';
import { chosenValues } from '../filters/filterValues';
import { getDefaultSearchInfo } from '../lists/defaultSearch';
import type { PageData, SearchInfo, SearchItem } from '../lists/searchTypes';
import { searchedFilters } from '../lists/searchWords';
import type { ListRecord } from '../records/listRecords';
import type { TenderMode } from '../tenderModes';
import { type ByList, INITIAL_STATE, type TendersState } from './tendersState';

/** Selectors read this slice only, whatever else the store holds. */
type Root = Pick<AppState, 'tenders'>;

/** Names one list; without a mode, that of the current tender mode. */
export interface ListName {
  readonly tenderType: ListKind;
  readonly tenderMode?: TenderMode | null;
}

// One object each, so that a list that was never written looks the same at every look.
const NO_SEARCH: SearchInfo = {};
const NO_ROWS: readonly ListRecord[] = [];
const NO_PAGE: PageData = {};
const NO_COUNTS: readonly TenderCountSection[] = [];

const ofList = <T>(
  state: TendersState,
  { tenderType, tenderMode }: ListName,
  lists: ByList<T>,
  initial: ByList<T>,
): T | undefined => {
  const mode = tenderMode || state.tenderMode;
  return lists[mode]?.[tenderType] ?? initial[mode]?.[tenderType];
};

export const getSafeSeacrh = (state: TendersState, list: ListName): SearchInfo =>
  ofList(state, list, state.search, INITIAL_STATE.search) ?? NO_SEARCH;

export const getSafeTenders = (state: TendersState, list: ListName): readonly ListRecord[] =>
  ofList(state, list, state.tenders, INITIAL_STATE.tenders) ?? NO_ROWS;

export const getSafeData = (state: TendersState, list: ListName): PageData =>
  ofList(state, list, state.data, INITIAL_STATE.data) ?? NO_PAGE;

export const getSafeIsFetching = (state: TendersState, list: ListName): boolean =>
  ofList(state, list, state.fetching, INITIAL_STATE.fetching) ?? false;

export const getSafeIsFetchingNext = (state: TendersState, list: ListName): boolean =>
  ofList(state, list, state.fetchingNext, INITIAL_STATE.fetchingNext) ?? false;

export const currentSelectedTenderTypeSelector = (state: TendersState): ListKind =>
  state.selectedTenderType[state.tenderMode] ?? 'active';

/** The name of the list on screen. */
export const currentList = (state: TendersState) => ({
  tenderMode: state.tenderMode,
  tenderType: currentSelectedTenderTypeSelector(state),
});

/** Whether the user is where they went by themselves, and not where the app took them. */
export const isModeChosen = ({ tenderMode, openedMode, namedMode }: TendersState): boolean =>
  tenderMode !== openedMode || tenderMode === namedMode;

/** The others keep their rows, but nothing that happens to them reaches the app. */
export const isListOnScreen = (
  { tenders }: Root,
  { tenderType, tenderMode = tenders.tenderMode }: ListName,
): boolean =>
  tenderMode === tenders.tenderMode && tenderType === currentSelectedTenderTypeSelector(tenders);

export const searchSelector = ({ tenders }: Root, list: ListName): SearchInfo =>
  getSafeSeacrh(tenders, list);

/**
 * The page that follows the rows on screen. It is counted from the last page received, since a
 * search's own number goes back to 0 while its rows stay.
 */
export const nextPageNumber = (state: TendersState, list: ListName): number =>
  (getSafeData(state, list).number ?? -1) + 1;

/**
 * What a further page asks: the very search that fetched the rows on screen, whatever has been
 * typed or chosen since. Each call makes an object of its own, by which its answer is known.
 */
export const nextPageSearchSelector = ({ tenders }: Root, list: ListName): SearchInfo => {
  const { tenderType, tenderMode } = list;
  const shown = tenders.shown[tenderMode || tenders.tenderMode]?.[tenderType];
  return {
    ...(shown ?? getSafeSeacrh(tenders, list)),
    number: nextPageNumber(tenders, list),
  };
};

/** The states chosen in the filters being edited; they narrow what is suggested there. */
export const chosenPlacesSelector = ({ tenders }: Root): readonly string[] =>
  chosenValues(searchedFilters(tenders).LOCATION_STRING);
/** Those that stay when something else is searched for; they narrow what is suggested for that. */
export const placesUnderSearchSelector = ({ tenders }: Root): readonly string[] =>
  chosenValues(tenders.filters.LOCATION_STRING);

export const tendersSelector = ({ tenders }: Root, tenderType: ListKind): readonly ListRecord[] =>
  getSafeTenders(tenders, { tenderType });

export const tendersLengthSelector = (state: Root, tenderType: ListKind): number =>
  tendersSelector(state, tenderType).length;

export const tendersPageDataSelector = ({ tenders }: Root, tenderType: ListKind): PageData =>
  getSafeData(tenders, { tenderType });

export const tendersTotalItemSelector = (state: Root, tenderType: ListKind): number =>
  tendersPageDataSelector(state, tenderType).totalElements ?? 0;

/** The search behind the list on screen. */
export const searchItemSelector = ({ tenders }: Root): SearchItem => tenders.searchItem;
export const searchQuerySelector = ({ tenders }: Root): string | undefined =>
  tenders.searchItem.searchString;

export const sortSelector = ({ tenders }: Root): string | undefined =>
  getSafeSeacrh(tenders, { tenderType: currentSelectedTenderTypeSelector(tenders) }).sort;

export const tenderModeSelector = ({ tenders }: Root) => tenders.tenderMode;
export const isPreferenceSelector = ({ tenders }: Root) => tenders.isPreference;
export const preferenceVersionSelector = ({ tenders }: Root) => tenders.preferenceVersion;
export const archivedYearSelector = ({ tenders }: Root) => tenders.archivedYear;
/** What is chosen and searched for, applied or not. */
export const getFilters = ({ tenders }: Root): FilterMap => searchedFilters(tenders);
export const getAppliedFilters = ({ tenders }: Root): FilterMap => tenders.appliedFilters;

const hasValue = (value: unknown): boolean =>
  typeof value === 'object' ? !isEmptyRecord(value) : Boolean(value);

export const isFiltersApplied = ({ tenders }: Root): boolean =>
  Object.entries(tenders.appliedFilters).some(([key, entry]) =>
    key === 'sort'
      ? entry?.value !== getDefaultSearchInfo(tenders.tenderMode).sort
      : entry?.changed === true && hasValue(entry.value),
  );

/**
 * Whether a search or a filter keeps records of a list from its rows. Nobody knows what narrowed rows
 * that answer nothing, so they count as narrowed.
 */
export const isListNarrowed = (
  { tenders }: Root,
  { tenderType, tenderMode }: ListName,
): boolean => {
  const shown = tenders.shown[tenderMode || tenders.tenderMode]?.[tenderType];
  return (
    isEmptyRecord(shown) ||
    [shown?.filter, shown?.passthroughFilters, shown?.echo?.filter].some(
      (filters) => !isEmptyRecord(removeEmptyFilters(filterLists(filters))),
    )
  );
};

export const tenderCountListSelector =
  (tenderCountCriteria: string, tenderMode: TenderMode) =>
  ({ tenders }: Root): readonly TenderCountSection[] =>
    tenders.tenderCountList[tenderMode]?.[tenderCountCriteria] ?? NO_COUNTS;

export const tenderCountListLastFetchTimeSelector =
  (tenderCountCriteria: string, tenderMode: TenderMode) =>
  ({ tenders }: Root): number | undefined =>
    tenders.tenderCountListLastFetchTime[tenderMode]?.[tenderCountCriteria];

/** The sort and the filters of a list as requests outside the list search send them. */
export interface SortAndFilter {
  readonly sort?: string;
  readonly filter: TextMap<readonly string[]>;
}

/** The search of the current mode's list, with only those filters that `tenderMode` offers. */
export const sortAndFliterDataSelectorForTenderType = (
  tenderType: ListKind,
  tenderMode: TenderMode,
): ((state: Root) => SortAndFilter) => {
  let last: { search: SearchInfo; filters: FilterMap; result: SortAndFilter } | undefined;
  return ({ tenders }) => {
    const search = getSafeSeacrh(tenders, { tenderType });
    const { filters } = tenders;
    if (last?.search === search && last.filters === filters) return last.result;
    const offered = new Set(
      Object.entries(filters)
        .filter(([key, entry]) => key !== 'sort' && entry?.source?.includes(tenderMode))
        .map(([key]) => key),
    );
    const filter = mapOf(
      Object.entries(filterLists(search.filter, search.askedAt)).filter(
        ([key, values]) => offered.has(key) && values.length > 0,
      ),
    );
    const result = { sort: search.sort, filter };
    last = { search, filters, result };
    return result;
  };
};
