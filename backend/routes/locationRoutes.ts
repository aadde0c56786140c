import { Hono } from 'hono';
import type { Env } from '../accounts/session';
import { FOREIGN_COUNTRIES, INDIAN_STATES } from '../data/places';
import { succeed } from '../replies';

const NAMES = [
  ...new Set(
    [...INDIAN_STATES, ...FOREIGN_COUNTRIES].flatMap(({ name, cities }) => [name, ...cities]),
  ),
];
const MOST_FOUND = 30;

/** Names that begin with the text come before those that only hold it. */
const search = (query: string): readonly string[] => {
  const wanted = query.trim().toLowerCase();
  const place = (name: string) => name.toLowerCase().indexOf(wanted);
  return NAMES.filter((name) => place(name) >= 0)
    .sort((a, b) => Math.min(place(a), 1) - Math.min(place(b), 1))
    .slice(0, MOST_FOUND);
};

/** Places to choose from, and the city where every phone is; abroad none is known. */
export const locationRoutes = (city = ''): Hono<Env> =>
  new Hono<Env>()
    .get('/api/v1/locations', (c) => succeed(c, search(c.req.query('query') ?? '')))
    .get('/api/v1/user-preference/city', (c) => succeed(c, city));
