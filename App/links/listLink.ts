import type { LinkQuery } from '../core/linkQuery';
import { kindWord, type ListKind } from '../core/listKinds';
import { isEmptyRecord, mapOf, ownValue, type TextMap } from '../core/textMap';
import { joinValues, splitValues } from '../core/valueList';
import type { ListToOpen } from '../lists/openList';
import { PATH_FILTERS } from '../tenders/addresses/pathFilters';
import { slugToText } from '../tenders/addresses/webSlugs';
import { PLACE_KEYS } from '../tenders/filters/filterTables';
import type { FilterInfo } from '../tenders/filters/filterTypes';
import { placeName } from '../tenders/filters/filterValues';
import type { SavedFilterId } from '../tenders/filters/savedFilter';
import { getSortData, sortValue } from '../tenders/filters/sortOptions';
import { homeKinds } from '../tenders/lists/homeKinds';
import { isAnyContractMode, isManageContractMode, type TenderMode } from '../tenders/tenderModes';

/** A list as its address describes it. One without a kind is the home screen as it is. */
export interface ListLink extends ListToOpen {
  readonly query: LinkQuery;
}

/** A mode may lack a kind that others have. An account's own contracts need no name. */
const readKind = (mode: TenderMode, word = ''): ListKind | undefined => {
  const name = word.toLowerCase() || (isManageContractMode(mode) ? 'active' : '');
  const named = homeKinds('ALL_TENDERS').find((kind) => kind === name || kindWord(kind) === name);
  return named && (homeKinds(mode).includes(named) ? named : 'active');
};

/** The server knows these by their codes. */
const CODES: readonly string[] = ['PROCUREMENT_SOURCE', 'TYPE_OF_CONTRACT'];

const pathFilters = (segments: TextMap<string | undefined>): FilterInfo =>
  mapOf(
    Object.entries(PATH_FILTERS).flatMap(([part, key]) => {
      const name = slugToText(ownValue(segments, part)?.toLowerCase());
      return name
        ? [[key, joinValues([CODES.includes(key) ? name.toUpperCase() : name])] as const]
        : [];
    }),
  );

/** People write the places of a link in small letters. */
const withPlaces = (filters: FilterInfo): FilterInfo =>
  mapOf(
    Object.entries(filters).map(([key, text]) => {
      const isPlace = PLACE_KEYS.some((place) => place === key);
      return [key, isPlace ? joinValues(splitValues(text).map(placeName)) : text] as const;
    }),
  );

const textOf = (query: LinkQuery, key: string): string | undefined => {
  const value = ownValue(query, key);
  return typeof value === 'string' && value ? value : undefined;
};

/** The server numbers them; it finds none by its number in letters. */
const savedFilterId = (text?: string): SavedFilterId | undefined =>
  text !== undefined && String(Number(text)) === text ? Number(text) : text;

/**
 * Reads the address of a list. Where path and query name the same filter, the path counts. One that
 * says nothing but mode and kind, and perhaps the order, leaves the user's filters alone.
 */
export const readList = (
  tenderMode: TenderMode,
  isPreference: boolean,
  segments: TextMap<string | undefined>,
  query: LinkQuery,
): ListLink => {
  const filters = { ...withPlaces(query.filter), ...pathFilters(segments) };
  const filterId = savedFilterId(textOf(query, 'filterId'));
  // Contracts have filters of their own, which no mode bar takes along.
  const isPlain =
    isEmptyRecord(filters) && !filterId && !isPreference && !isAnyContractMode(tenderMode);
  return {
    tenderMode,
    kind: readKind(tenderMode, segments.tenderType),
    isPreference,
    filters: isPlain ? undefined : filters,
    sort: getSortData(tenderMode)
      .map(sortValue)
      .find((sort) => sort === query.sort),
    filterId,
    year: /^\d{4}$/.test(textOf(query, 'year') ?? '') ? Number(query.year) : undefined,
    query,
  };
};
