/*
 * Turns the search in force into event properties: the counts of results, the sort and, if filters
 * apply, the filters. All of it is read from one state. The filters go through describeFilters,
 * which is handed three readers that look up dates, amounts and choices by the key of a filter.
 */
import type { AppState } from '../core/store/AppState';
import { appStore } from '../core/store/processSlots';
import type { Bound, FilterKey } from '../tenders/filters/filterTypes';
import { chosenValues, OPEN_RANGE, rangeOf } from '../tenders/filters/filterValues';
import {
  getAppliedFilters,
  isFiltersApplied,
  tendersTotalItemSelector,
} from '../tenders/slice/tendersSelectors';
import { dateOf, type EventProperties, wholeAmount } from './eventValues';
import { describeFilters, describeSort, joined } from './filterInfo';

const appliedFilters = (state: AppState): EventProperties => {
  const applied = getAppliedFilters(state);
  const chosen = (key: FilterKey) => chosenValues(applied[key]);
  /** A range that wasn't changed is not part of the query. */
  const ends = (key: FilterKey) => {
    // Without this test the ends held by an untouched range would be told as if the user had
    // chosen them.
    const { first, second } = applied[key]?.changed ? rangeOf(applied[key]) : OPEN_RANGE;
    return [first, second] as const;
  };
  const dates = (key: FilterKey) => {
    const [first, second] = ends(key);
    return [dateOf(first), dateOf(second)] as const;
  };
  const amounts = (key: FilterKey) => {
    const [first, second] = ends(key);
    const { firstUnit, secondUnit } = applied[key]?.misc ?? {};
    // An end that is given without its unit counts as 0; an open end still goes to wholeAmount and
    // stays empty.
    const amount = (end: Bound, unit?: string) =>
      end !== '' && unit === undefined ? 0 : wholeAmount(end, unit);
    return [amount(first, firstUnit), amount(second, secondUnit)] as const;
  };
  // Outside global tenders the last spread adds nothing, so Authority and Location are absent, not
  // empty.
  return {
    ...describeFilters(state, { dates, amounts, chosen }),
    Competition: chosen('COMPETITION_TYPE')[0] ?? '',
    // Global tenders are published by funding agencies and found by country.
    ...(state.tenders.tenderMode === 'GLOBAL_TENDERS' && {
      Authority: joined(chosen('MFA')),
      Location: joined(chosen('COUNTRY')),
    }),
  };
};

/** What an event tells about the search in force. */
export const getTenderQueryInfo = (state = appStore().getState()): EventProperties => {
  const active = tendersTotalItemSelector(state, 'active');
  const archived = tendersTotalItemSelector(state, 'archived');
  const isFiltered = isFiltersApplied(state);
  // Archived results alone count as found: 0 active and 3 archived give true, with a search count
  // of 0.
  return {
    'Filter applied': isFiltered,
    'Results found': active > 0 || archived > 0,
    'Active result': active,
    'Archived result': archived,
    'Search results count': active,
    ...(isFiltered && appliedFilters(state)),
    ...describeSort(state),
  };
};
