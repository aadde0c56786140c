/*
 * Reads and changes an account's saved filters over HTTP. Each handler takes the account and the
 * kind of list from the request and leaves the work to the functions of savedFilters. The changing
 * routes then end in the same handler that serves the plain list.
 */
import { type Context, Hono } from 'hono';
import {
  deleteFilter,
  presentFilters,
  renameFilter,
  resetFilter,
  saveFilter,
  standingFilter,
} from '../accounts/savedFilters';
import { type Env, signedIn } from '../accounts/session';
import { entityOf } from '../lists/entities';
import { readBody, succeed } from '../replies';

/** The filters that an account saves. Every change answers with all that are left. */
export const savedFilterRoutes = (now: () => number): Hono<Env> => {
  // Reads the account anew, so a change must be done before this is called.
  const all = (c: Context<Env>) => succeed(c, presentFilters(signedIn(c), entityOf(c)));
  const nameOf = (c: Context<Env>) => c.req.query('filterName') ?? '';

  const save = async (c: Context<Env>) => {
    const { newFilterName, isResultPreference, isTenderPreference } = c.req.query();
    // Just the exact text "true" in either parameter shares the filter; "1" or "TRUE" doesn't.
    const request = {
      name: nameOf(c),
      newName: newFilterName,
      body: await readBody(c),
      share: isResultPreference === 'true' || isTenderPreference === 'true',
    };
    saveFilter(signedIn(c), entityOf(c), request, now());
    return all(c);
  };

  return new Hono<Env>()
    .get('/api/filters', all)
    .get('/api/filters/filter', (c) => succeed(c, standingFilter(signedIn(c), entityOf(c))))
    .post('/api/filters/tender-listing', save)
    .post('/api/filters/bidawards', save)
    .put('/api/filters/rename', (c) => {
      // A name left out becomes an empty string, so renameFilter gets two strings in any case.
      const { oldFilterName = '', newFilterName = '' } = c.req.query();
      renameFilter(signedIn(c).savedFilters, entityOf(c), oldFilterName, newFilterName);
      return all(c);
    })
    .put('/api/filters/reset-filter', (c) => {
      resetFilter(signedIn(c), entityOf(c), nameOf(c));
      return all(c);
    })
    .delete('/api/filters', (c) => {
      deleteFilter(signedIn(c).savedFilters, entityOf(c), nameOf(c));
      return all(c);
    });
};
