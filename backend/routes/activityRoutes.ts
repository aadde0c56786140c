/*
 * Records which tenders, contracts and other records an account has followed or viewed, and keeps
 * its notes on them. All routes that set or clear a mark go through change, which looks the record
 * up first and refuses an unknown id with 404 before it touches the marks.
 */
import { type Context, Hono } from 'hono';
import { mapOf } from '../../App/core/textMap';
import type { Activity } from '../accounts/account';
import { type Env, signedIn } from '../accounts/session';
import type { Catalogue } from '../data/catalogue';
import { readBody, refuse, succeed } from '../replies';

/** What an account does with single records; most of it shows in the account's own lists. */
export const activityRoutes = (catalogue: Catalogue, now: () => number): Hono<Env> => {
  const change = (c: Context<Env>, activity: Activity, id: string, add: boolean) => {
    const marks = signedIn(c).marks[activity];
    const entry =
      catalogue.find(id) ??
      catalogue.findListedContract(id) ??
      refuse(404, 'This record is no longer available.');
    // A Map keeps the old place of a key that is set again. Deleting first moves a repeated mark
    // to the end, and is all that happens when the mark is to go.
    marks.delete(entry.id);
    if (add) marks.set(entry.id, { entity: entry.entity, time: now() });
  };
  const follow = (c: Context<Env>) => {
    // A missing "add", or any value but "true", takes the mark away.
    change(c, 'FOLLOWED', c.req.param('id') ?? '', c.req.query('add') === 'true');
    return succeed(c, null);
  };
  const view = (c: Context<Env>) => {
    change(c, 'VIEWED', c.req.param('id') ?? '', true);
    return succeed(c, null);
  };

  return new Hono<Env>()
    .post('/api/v1/user-preference/saved-tenders/v2/:id', follow)
    .post('/api/v1/user-preference/userEntityActivity/:id', follow)
    .post('/api/v1/user-preference/viewed-tenders/:id', view)
    .post('/api/v1/user-preference/viewed-bidAwards/:id', view)
    .post('/api/v1/userNote', async (c) => {
      const account = signedIn(c);
      const { tenderId, ...fields } = await readBody(c);
      // Drops blank fields and those that aren't text: { a: "x", b: " " } keeps a alone.
      const note = mapOf(
        Object.entries(fields).flatMap(([key, text]) =>
          typeof text === 'string' && text.trim() ? [[key, text] as const] : [],
        ),
      );
      if (typeof tenderId !== 'string' || Object.keys(note).length === 0)
        return refuse(400, 'Please enter at least one value.');
      // The app tells the user that a tender with notes is followed.
      change(c, 'FOLLOWED', tenderId, true);
      // Replaces an earlier note as a whole, so a field that is left out now is gone. An unknown
      // tender has been refused by then.
      account.notes.set(tenderId, { ...note, tenderId });
      return succeed(c, null);
    });
};
