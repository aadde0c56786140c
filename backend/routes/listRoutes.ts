import { type Context, Hono } from 'hono';
import type { TenderEntityKey } from '../../App/search/tenderModes';
import type { Activity } from '../accounts/account';
import { type Env, signedIn } from '../accounts/session';
import type { Catalogue } from '../data/catalogue';
import { readListRequest } from '../lists/listRequest';
import { searchList } from '../lists/search';
import { readBody, refuse, succeed } from '../replies';

const TENDERS = ['TENDER_LISTING', 'GLOBAL_TENDER'] as const;
const RESULTS = ['TENDER_RESULT', 'GLOBAL_TENDER_RESULT'] as const;
const CONTRACTS = ['CONTRACT'] as const;

const CLEARABLE: ReadonlyMap<string, Activity> = new Map([
  ['viewed', 'VIEWED'],
  ['saved', 'FOLLOWED'],
  ['followed', 'FOLLOWED'],
  ['downloaded', 'DOWNLOADED'],
  ['interested', 'INTERESTED'],
]);

/** The lists of tenders, results and contracts, and the clearing of an account's own ones. */
export const listRoutes = (catalogue: Catalogue, now: () => number): Hono<Env> => {
  const list =
    (entities: readonly TenderEntityKey[], own = false) =>
    async (c: Context<Env>) => {
      const request = readListRequest(await readBody(c), entities, own, now());
      return succeed(c, searchList(catalogue, request, c.get('account'), now()));
    };

  const clear = (entities: readonly TenderEntityKey[]) => (c: Context<Env>) => {
    const { marks } = signedIn(c);
    const kind = c.req.path.slice(c.req.path.lastIndexOf('/') + 1).split('-')[0] ?? '';
    const activity = CLEARABLE.get(kind);
    if (!activity) return refuse(404, `There is no list "${kind}".`);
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
