/*
 * Reads and changes the preference of the signed-in account. Each route reads its body first and
 * then hands a function to one shared step, which applies it to the current preference, stores the
 * result and sends it back whole. The functions build new objects instead of altering the stored
 * one.
 */
import { type Context, Hono } from 'hono';
import { withoutKeys, withValue } from '../../App/core/textMap';
import { type Preference, withAll, withChannels, withKind } from '../accounts/preference';
import { type Env, signedIn } from '../accounts/session';
import { INDIAN_STATES } from '../data/places';
import { readBody, readJson, refuse, succeed } from '../replies';

/**
 * The code becomes the name and the name becomes the text to show: a state { name: 'Goa', code:
 * 'GA' } is sent as { name: 'GA', displayName: 'Goa' }.
 */
const STATES = INDIAN_STATES.map(({ name, code }) => ({ name: code, displayName: name }));

/** What an account follows and how it wants to hear of it. Every change answers with it all. */
export const preferenceRoutes = (): Hono<Env> => {
  // Reading and storing happen without an await in between, so two requests at once can't undo
  // each other's change. An update that had to wait for something would break this.
  const change = (c: Context<Env>, update: (preference: Preference) => Preference) => {
    const account = signedIn(c);
    account.preference = update(account.preference);
    return succeed(c, account.preference);
  };

  return new Hono<Env>()
    .get('/api/v1/states', (c) => succeed(c, STATES))
    .get('/api/v1/user-preference', (c) => succeed(c, signedIn(c).preference))
    .post('/api/v1/user-preference', async (c) => {
      const edited = await readJson(c);
      return change(c, (preference) => withAll(preference, edited));
    })
    .post('/api/v1/user-preference/notificationChannel', async (c) => {
      const settings = await readBody(c);
      return change(c, (preference) => withChannels(preference, settings));
    })
    .post('/api/v1/user-preference/reminders', async (c) => {
      // The body is a pair: first is the tender's id, second the time as a number.
      const { first: tenderId, second: reminderTime } = await readBody(c);
      if (typeof tenderId !== 'string' || typeof reminderTime !== 'number')
        return refuse(400, 'A reminder needs a tender and a time.');
      // Reminders are keyed by tender, so there is one per tender, and the rest of the map is
      // carried over.
      return change(c, (preference) => ({
        ...preference,
        tenderReminderDtoMap: withValue(preference.tenderReminderDtoMap, tenderId, {
          reminderTime,
        }),
      }));
    })
    .delete('/api/v1/user-preference/reminders', (c) =>
      change(c, (preference) => ({
        ...preference,
        tenderReminderDtoMap: withoutKeys(preference.tenderReminderDtoMap, [
          c.req.query('tenderId') ?? '',
        ]),
      })),
    )
    .post('/api/v1/user-preference/:kind', async (c) => {
      // This route must stay the last of its method: Hono tries handlers in the order they were
      // added, and above the others it would take "reminders" and "notificationChannel" for kinds.
      const value = await readJson(c);
      return change(c, (preference) => withKind(preference, c.req.param('kind'), value));
    });
};
