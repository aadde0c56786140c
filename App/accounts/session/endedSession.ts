import { text } from '../../core/shapes';
import { isUnfiltered, withEdits } from '../../tenders/filters/compareFilters';
import type { FilterMap } from '../../tenders/filters/filterTypes';
import { applyFilters } from '../../tenders/lists/searchTransformers';
import type { SearchItem } from '../../tenders/lists/searchTypes';
import { EMPTY_SEARCH_ITEM, type TendersState } from '../../tenders/slice/tendersState';
import type { RoleDetail } from '../accountTypes';

interface Sought {
  readonly searchItem: SearchItem;
  readonly filters: FilterMap;
}

/** A session that the server ended, and what its user was looking for in each list that was open. */
export interface EndedSession {
  readonly accountId?: string;
  readonly lists: readonly Sought[];
}

export const endedSession = ({ accountId }: RoleDetail, tenders: TendersState): EndedSession => ({
  accountId: text(accountId),
  lists: [tenders, ...tenders.coveredLists.map(({ before }) => before)].map((list) => ({
    searchItem: list.searchItem,
    filters: list.filters,
  })),
});

/**
 * The lists without what the user of an ended session was looking for. What somebody has searched
 * and filtered for since is their own, and stays. A list that only the other user had narrowed, or that
 * their saved filter makes, gives way to that of the preferences.
 */
export const withoutSearchOf = ({ lists }: EndedSession, tenders: TendersState): TendersState => {
  const filters = lists.reduce(
    (own, theirs) => withEdits(own, theirs.filters, tenders.defaultFilters),
    tenders.filters,
  );
  const isSearchTheirs = lists.some(({ searchItem }) => searchItem === tenders.searchItem);
  const searchItem = isSearchTheirs ? EMPTY_SEARCH_ITEM : tenders.searchItem;
  const isTheirs = !isUnfiltered(tenders.filters) && isUnfiltered(filters);
  const isGone = isTheirs || tenders.filterId !== null;
  const left = { ...tenders, filters, searchItem };
  return applyFilters(left, isGone ? { isPreference: true, filterId: null } : {});
};
