/*
 * Builds the body of a list request from a search as the app holds it. What the search leaves out
 * of sort, page number and page size comes from the defaults of its tender mode. Two sets of
 * filters are joined into one, and a mode that manages contracts sends no list kind at all.
 */
import { LIST_KINDS } from '../../core/listKinds';
import type { TextMap } from '../../core/textMap';
import { filterLists, removeEmptyFilters } from '../filters/chips/filterText';
import type { SavedFilterId } from '../filters/savedFilter';
import { apiKeyOf, isManageContractMode, type TenderEntityKey } from '../tenderModes';
import { isAccountList } from './accountList';
import { getDefaultSearchInfo } from './defaultSearch';
import type { SearchInfo } from './searchTypes';

/** The body of every list request. */
export interface TenderSearchRequest {
  readonly filter: TextMap<readonly string[]> | null;
  readonly sort: string;
  readonly pageNumber: number;
  readonly pageSize: number;
  /** The list kind in the server's words; the account's own contracts have none. */
  readonly tenderType?: string;
  readonly meta: false;
  readonly searchType: string;
  /** Apply the account's standing preferences. */
  readonly defaultFilter: boolean;
  /**
   * False when the search has no filterId; a null in the search goes out as null.
   */
  readonly filterId: SavedFilterId | null | false;
  readonly year: number;
  readonly tenderEntity: TenderEntityKey;
}

/**
 * A key in both sets takes its whole value from `filter`, which is spread last; the two lists are
 * not merged.
 */
const requestFilters = ({ passthroughFilters, filter, askedAt }: SearchInfo) =>
  removeEmptyFilters({ ...filterLists(passthroughFilters), ...filterLists(filter, askedAt) });

export const tenderSearchRequest = (search: SearchInfo, now = new Date()): TenderSearchRequest => {
  // The default 'active' serves only the account-list check below. The body reads `search.type`
  // itself, so a search without a type does not ask for 'active'.
  const { tenderMode = 'ALL_TENDERS', type: tenderType = 'active' } = search;
  const defaults = getDefaultSearchInfo(tenderMode);
  return {
    filter: requestFilters(search) ?? null,
    sort: search.sort ?? defaults.sort,
    pageNumber: search.number ?? defaults.number,
    pageSize: search.size ?? defaults.size,
    ...(isManageContractMode(tenderMode)
      ? {}
      : { tenderType: search.type ? LIST_KINDS[search.type].serverName : '' }),
    meta: false,
    searchType: search.searchItem?.searchType || 'NEW',
    defaultFilter: search.isPreference === true && !isAccountList({ tenderMode, tenderType }),
    filterId: search.filterId === undefined ? false : search.filterId,
    year: search.year ?? now.getFullYear(),
    tenderEntity: apiKeyOf(tenderMode),
  };
};
