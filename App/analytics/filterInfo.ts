/*
 * Flattens filters and sorting into the flat, named properties that events carry. The caller
 * supplies a reader, so the same description serves filters in force and saved ones; the tender
 * mode in the state decides which filter keys are asked for. Lists become one text and ranges
 * become two properties.
 */
import type { AppState } from '../core/store/AppState';
import type { FilterKey } from '../tenders/filters/filterTypes';
import { getFixedDisplayName } from '../tenders/filters/fixedValues';
import { archivedYearSelector, sortSelector } from '../tenders/slice/tendersSelectors';
import { isResultsMode } from '../tenders/tenderModes';
import type { EventProperties, EventValue } from './eventValues';
import { getSubScreenName } from './screenNames';

type Ends = readonly [from: EventValue, to: EventValue];

/** How filters are read: those in force and those of a saved filter are kept differently. */
interface FilterReader {
  readonly dates: (key: FilterKey) => Ends;
  readonly amounts: (key: FilterKey) => Ends;
  /**
   * These are the stored values, not display names; an empty list ends up as an empty text in the
   * event.
   */
  readonly chosen: (key: FilterKey) => readonly string[];
}

export const joined = (values: readonly string[]): string => values.join(', ');

/**
 * The name becomes the stem of two properties: 'EMD' with [1, 2] gives 'EMD from': 1 and 'EMD to':
 * 2.
 */
const range = (name: string, [from, to]: Ends): EventProperties => ({
  [`${name} from`]: from,
  [`${name} to`]: to,
});

/** What events tell of any set of filters. */
export const describeFilters = (
  state: AppState,
  { dates, amounts, chosen }: FilterReader,
): EventProperties => {
  const list = (key: FilterKey) => joined(chosen(key));
  // A value without a display name keeps its place as an empty text, so the number of separators
  // still matches the number of chosen values.
  const names = (key: FilterKey) =>
    joined(chosen(key).map((value) => getFixedDisplayName(value) ?? ''));
  // Results are filtered by other keys than open tenders, so the unused group is left out
  // entirely. 'Modified date' appears in both, read from DATE_CREATED or DATE_PUBLISHED.
  const ofMode = isResultsMode(state.tenders.tenderMode)
    ? {
        ...range('Contract date', dates('CONTRACT_DATE')),
        ...range('Contract amount', amounts('CONTRACT_VALUE')),
        ...range('Modified date', dates('DATE_CREATED')),
      }
    : {
        ...range('Closing date', dates('BID_DEADLINE')),
        ...range('Tender amount', amounts('VALUE')),
        ...range('Modified date', dates('DATE_PUBLISHED')),
      };
  return {
    ...ofMode,
    ...range('Opening date', dates('POSTING_DATE')),
    ...range('EMD', amounts('EMD')),
    Authority: list('PURCHASER_NAME'),
    Keyword: list('KEYWORD'),
    'Search term': list('KEYWORD'),
    Category: list('CATEGORY'),
    Location: list('LOCATION_STRING'),
    District: list('DISTRICT_LOCATION'),
    'Geo Region': list('GEO_REGION'),
    'Political Region': list('POLITICAL_REGION'),
    'Sub screen': getSubScreenName(archivedYearSelector(state), state),
    'Result Stage': list('RESULT_STAGE'),
    'Procurement Type': names('TYPE_OF_CONTRACT'),
    'Authority Ownership': names('PURCHASER_OWNERSHIP'),
    'Authority Group': names('PURCHASER_GROUP'),
    'Procurement Source': names('PROCUREMENT_SOURCE'),
  };
};

export const describeSort = (state: AppState): EventProperties => {
  // 'RELEVANCE:DESC' splits into 'RELEVANCE' and 'DESC'. With no sorting chosen, both parts come
  // out as empty texts.
  const [field = '', direction = ''] = (sortSelector(state) ?? '').split(':');
  return { 'Sort By': field, 'Sorting Order': direction };
};
