/*
 * Answers where the phone is and which role the signed-in account has, and takes a rating of the
 * app. The place is worked out once from the configured country, so every request gets the same
 * one.
 */
import { Hono } from 'hono';
import type { IpLocation } from '../../App/accounts/accountTypes';
import { INDIA } from '../../App/core/contact/country';
import { ALL_COUNTRIES } from '../../App/profile/countries';
import { roleDetail } from '../accounts/account';
import { type Env, signedIn } from '../accounts/session';
import { readBody, refuse, succeed } from '../replies';

interface Place extends IpLocation {
  readonly city?: string;
}

/** Where every phone is. */
export const placeIn = (country: string): Place => {
  // India alone comes with a state and a city; other countries give just their country info.
  if (country === INDIA.name) return { countryInfo: INDIA, state: 'Maharashtra', city: 'Pune' };
  const countryInfo = ALL_COUNTRIES.find(({ name }) => name === country);
  if (!countryInfo) throw new Error(`There is no country "${country}".`);
  return { countryInfo };
};

/** What the app asks of, or tells about, the person who uses it. */
export const accountRoutes = (country: string, now: () => number): Hono<Env> => {
  // Looked up while the routes are built, so an unknown country name fails at the start and not at
  // a request.
  const place = placeIn(country);
  return new Hono<Env>()
    .get('/api/internal/address', (c) => succeed(c, place))
    .get('/api/v1/login/account/roledetail', (c) => succeed(c, roleDetail(signedIn(c))))
    .put('/api/v1/admin/user-misc/submitRating', async (c) => {
      const account = signedIn(c);
      const { rating } = await readBody(c);
      if (typeof rating !== 'number' || rating < 1 || rating > 5)
        return refuse(400, 'Please choose one to five stars.');
      // Of the rating, the account keeps the time and not the number of stars.
      account.userInfo = { ...account.userInfo, lastRatingDate: now() };
      return succeed(c, null);
    });
};
