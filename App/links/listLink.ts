import type { LinkQuery } from '../core/linkQuery';
import { kindWord, type ListKind } from '../core/listKinds';
import { mapOf, ownValue, type TextMap } from '../core/textMap';
import { joinValues } from '../core/valueList';
import type { ListToOpen } from '../lists/openList';
import { PATH_FILTERS } from '../tenders/addresses/pathFilters';
import { slugToText } from '../tenders/addresses/webSlugs';
import type { FilterInfo } from '../tenders/filters/filterTypes';
import { getSortData, sortValue } from '../tenders/filters/sortOptions';
import { homeKinds } from '../tenders/lists/homeKinds';
import { isManageContractMode, type TenderMode } from '../tenders/tenderModes';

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

const textOf = (query: LinkQuery, key: string): string | undefined => {
  const value = ownValue(query, key);
  return typeof value === 'string' && value ? value : undefined;
};

/** Reads the address of a list. Where path and query name the same filter, the path counts. */
export const readList = (
  tenderMode: TenderMode,
  isPreference: boolean,
  segments: TextMap<string | undefined>,
  query: LinkQuery,
): ListLink => ({
  tenderMode,
  kind: readKind(tenderMode, segments.tenderType),
  isPreference,
  filters: { ...query.filter, ...pathFilters(segments) },
  sort: getSortData(tenderMode)
    .map(sortValue)
    .find((sort) => sort === query.sort),
  filterId: textOf(query, 'filterId'),
  year: /^\d{4}$/.test(textOf(query, 'year') ?? '') ? Number(query.year) : undefined,
  query,
});
