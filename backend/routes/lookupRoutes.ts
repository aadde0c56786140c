/*
 * Serves tables for forms and filters without asking for an account. The business types, company
 * types and countries go out as they stand, while the filter entries are worked out for each
 * request from the mode of its entity and the current time.
 */
import { Hono } from 'hono';
import { ALL_COUNTRIES } from '../../App/profile/countries';
import { preFetchedFilters } from '../../App/tenders/filters/filterEntries';
import type { Env } from '../accounts/session';
import { entityOf, readEntity } from '../lists/entities';
import { succeed } from '../replies';

/**
 * Each type has a fixed key in name and a separate text in displayName.
 */
const BUSINESS_TYPES = [
  { name: 'CONTRACTOR', displayName: 'Contractor' },
  { name: 'MANUFACTURER', displayName: 'Manufacturer' },
  { name: 'DEALER', displayName: 'Dealer' },
  { name: 'SERVICE_PROVIDER', displayName: 'Service Provider' },
  { name: 'CONSULTANT', displayName: 'Consultant' },
];

/**
 * Unlike the business types, these are plain texts without a key, so changing the wording changes
 * the value itself.
 */
const COMPANY_TYPES = [
  'Proprietorship',
  'Partnership',
  'Limited Liability Partnership',
  'Private Limited',
  'Public Limited',
];

/** Tables that forms and filters choose from. */
export const lookupRoutes = (now: () => number): Hono<Env> =>
  new Hono<Env>()
    .get('/api/v1/commons/businessTypes', (c) => succeed(c, BUSINESS_TYPES))
    .get('/api/v1/companyResource/companyTypes', (c) => succeed(c, COMPANY_TYPES))
    .get('/api/v1/countries', (c) => succeed(c, ALL_COUNTRIES))
    .get('/api/filter/v3/tender-listing', (c) =>
      succeed(c, preFetchedFilters(readEntity(entityOf(c)).mode, now())),
    );
