/*
 * Answers searches for tenders, results and contracts, and clears the lists that an account has
 * marked. A guest's request goes straight to the search. For an account, the request is first
 * completed with a saved filter, then remembered, either as a search in the preference or as
 * values in filteredBy, and only then searched. Clearing works on the account's marks and never
 * touches the catalogue.
 */
import { type Context, Hono } from 'hono';
import { LIST_KINDS } from '../../App/core/listKinds';
import { ownValue, type TextMap } from '../../App/core/textMap';
import { DEFAULT_SORT } from '../../App/tenders/lists/defaultSearch';
import type { TenderEntityKey } from '../../App/tenders/tenderModes';
import type { Account } from '../accounts/account';
import { withSearch } from '../accounts/preference';
import { savedFilterOfId, standingFilter } from '../accounts/savedFilters';
import { type Env, signedIn } from '../accounts/session';
import { CONTRACTS, RESULTS, TENDERS } from '../lists/entities';
import { type ListRequest, readListRequest, readSort } from '../lists/listRequest';
import type { ListSearch } from '../lists/search';
import { readBody, refuse, succeed } from '../replies';

/** A list that is asked for without filters starts with those that the account has saved. */
const withSavedFilter = (
  request: ListRequest,
  { filterId, defaultFilter }: TextMap<unknown>,
  account: Account,
): ListRequest => {
  const { entity, type, filter, sort } = request;
  // Filters in the request win over saved ones, and lists other than ACTIVE and ARCHIVED don't
  // take saved filters at all.
  if (filter.size > 0 || (type !== 'ACTIVE' && type !== 'ARCHIVED')) return request;
  // A filter named by its id comes first; the standing one is used only if defaultFilter is
  // exactly true.
  const saved =
    savedFilterOfId(account, entity, filterId) ??
    (defaultFilter === true ? standingFilter(account, entity) : undefined);
  if (!saved) return request;
  // The saved sort replaces only the default one, so an order that the user has picked stays.
  // Spreading false adds nothing.
  return {
    ...request,
    ...(sort === DEFAULT_SORT && readSort(saved.sort)),
    filter: new Map(Object.entries(saved.filter)),
  };
};

/** The lists of tenders, results and contracts, and the clearing of an account's own ones. */
export const listRoutes = (search: ListSearch, now: () => number): Hono<Env> => {
  const list =
    (entities: readonly TenderEntityKey[], own = false) =>
    async (c: Context<Env>) => {
      const body = await readBody(c);
      const request = readListRequest(body, entities, own, now());
      const account = c.get('account');
      if (!account) return succeed(c, search(request, account));
      const filtered = withSavedFilter(request, body, account);
      if (c.req.query('searchBar') === 'true') {
        // Remembers the filter as it was sent, without what a saved filter has added.
        account.preference = withSearch(account.preference, request.filter, account.filteredBy);
      } else {
        // The values of all fields end up in one collection, so it no longer shows which field a
        // value came from.
        for (const value of [...filtered.filter.values()].flat()) account.filteredBy.add(value);
      }
      return succeed(c, search(filtered, account));
    };

  const clear = (entities: readonly TenderEntityKey[]) => (c: Context<Env>) => {
    const { marks } = signedIn(c);
    // Takes the part before the first dash: "seen-tenders" gives "seen", which must be a key of
    // LIST_KINDS.
    const kind = c.req.param('list')?.split('-')[0] ?? '';
    const activity = ownValue(LIST_KINDS, kind)?.serverName;
    // ACTIVE and ARCHIVED are known kinds too, but they aren't lists of marks that could be
    // cleared.
    if (!activity || activity === 'ACTIVE' || activity === 'ARCHIVED')
      return refuse(404, `There is no list "${kind}".`);
    // Tenders and results share one map per activity, so the entity decides what goes. Deleting
    // the current key while iterating over a Map is allowed and skips no other entry.
    for (const [id, { entity }] of marks[activity])
      if (entities.includes(entity)) marks[activity].delete(id);
    return succeed(c, null);
  };

  return new Hono<Env>()
    .post('/api/tender/v2', list(TENDERS))
    .post('/api/bidaward/v2', list(RESULTS))
    .post('/api/v1/contract/search', list(CONTRACTS))
    .post('/api/v1/contract/search/user', list(CONTRACTS, true))
    .delete('/api/v1/user-preference/:list{[a-z]+-tenders}', clear(TENDERS))
    .delete('/api/v1/user-preference/:list{[a-z]+-bidAwards}', clear(RESULTS));
};
