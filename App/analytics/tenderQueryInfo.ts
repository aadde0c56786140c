import { type AppState, appStore } from '../core/processSlots';
import { absoluteAmount } from '../search/amountUnits';
import type { Bound, FilterEntry, FilterKey } from '../search/filterTypes';
import { chosenValues, OPEN_RANGE, rangeOf } from '../search/filterValues';
import { getFixedDisplayName } from '../search/fixedValues';
import { isGlobalTenderResultsMode, isTenderResultsMode } from '../search/tenderModes';
import {
  getAppliedFilters,
  isFiltersApplied,
  sortSelector,
  tendersTotalItemSelector,
} from '../search/tendersSelectors';
import type { EventProperties } from './recordEvent';
import { getSubScreenName } from './screenNames';

/** A range that wasn't changed is not part of the query. */
const changedRange = (entry?: FilterEntry) => (entry?.changed ? rangeOf(entry) : OPEN_RANGE);

const fromTo = (name: string, first?: Bound, second?: Bound): EventProperties => ({
  [`${name} from`]: first,
  [`${name} to`]: second,
});

const dates = (name: string, entry?: FilterEntry): EventProperties => {
  const { first, second } = changedRange(entry);
  return fromTo(name, first, second);
};

const amounts = (name: string, entry?: FilterEntry): EventProperties => {
  if (!entry?.changed) return fromTo(name, '', '');
  const { first, second } = rangeOf(entry);
  const whole = (bound: Bound, unit?: string) =>
    unit === undefined ? 0 : (absoluteAmount(bound, unit)?.toNumber() ?? 0);
  return fromTo(name, whole(first, entry.misc?.firstUnit), whole(second, entry.misc?.secondUnit));
};

const filterProperties = (state: AppState): EventProperties => {
  const { tenderMode, archivedYear } = state.tenders;
  const applied = getAppliedFilters(state);
  const isResults = isTenderResultsMode(tenderMode) || isGlobalTenderResultsMode(tenderMode);
  const isGlobal = tenderMode === 'GLOBAL_TENDERS';
  const chosen = (key: FilterKey) => Object.keys(chosenValues(applied[key]));
  const list = (key: FilterKey) => chosen(key).join(', ');
  const names = (key: FilterKey) =>
    chosen(key)
      .map((value) => getFixedDisplayName(value) ?? '')
      .join(', ');
  return {
    ...(isResults
      ? dates('Contract date', applied.CONTRACT_DATE)
      : dates('Closing date', applied.BID_DEADLINE)),
    ...(isResults
      ? amounts('Contract amount', applied.CONTRACT_VALUE)
      : amounts('Tender amount', applied.VALUE)),
    ...amounts('EMD', applied.EMD),
    ...dates('Modified date', isResults ? applied.DATE_CREATED : applied.DATE_PUBLISHED),
    ...dates('Opening date', applied.POSTING_DATE),
    Authority: list(isGlobal ? 'MFA' : 'PURCHASER_NAME'),
    Keyword: list('KEYWORD'),
    'Search term': list('KEYWORD'),
    Category: list('CATEGORY'),
    Location: list(isGlobal ? 'COUNTRY' : 'LOCATION_STRING'),
    District: list('DISTRICT_LOCATION'),
    'Geo Region': list('GEO_REGION'),
    'Political Region': list('POLITICAL_REGION'),
    'Sub screen': getSubScreenName(state, archivedYear),
    'Result Stage': list('RESULT_STAGE'),
    Competition: chosen('COMPETITION_TYPE')[0] ?? '',
    'Procurement Type': names('TYPE_OF_CONTRACT'),
    'Authority Ownership': names('PURCHASER_OWNERSHIP'),
    'Procurement Source': names('PROCUREMENT_SOURCE'),
    'Authority Group': names('PURCHASER_GROUP'),
  };
};

/** What an event tells about the search in force. */
export const getTenderQueryInfo = (state = appStore().getState()): EventProperties => {
  const active = tendersTotalItemSelector(state, 'active');
  const archived = tendersTotalItemSelector(state, 'archived');
  const isFiltered = isFiltersApplied(state);
  const [sortBy = '', order = ''] = (sortSelector(state) ?? '').split(':');
  return {
    'Filter applied': isFiltered,
    'Results found': active > 0 || archived > 0,
    'Active result': active,
    'Archived result': archived,
    'Search results count': active,
    ...(isFiltered ? filterProperties(state) : {}),
    'Sort By': sortBy,
    'Sorting Order': order,
  };
};
