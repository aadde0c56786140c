/*
 * Binds the profile's server calls to an API client and returns them as one object of functions.
 * Most replies go through shapedReply with the shape expected of them, so callers get typed data;
 * those typed unknown are passed on as the client gives them. Nothing is kept between calls, and
 * options such as FRESH travel with the single request.
 */
import { roleDetail } from '../accounts/accountTypes';
import { address } from '../core/api/address';
import type { ApiClient } from '../core/api/client';
import { shapedReply } from '../core/api/shapedReply';
import { country } from '../core/contact/country';
import { gstTask } from '../core/gstTask';
import { choices, listOf, text } from '../core/shapes';
import {
  type CompanyLead,
  companyContacts,
  namedChoice,
  type ProfileUpdatePayload,
  type UserOffering,
  userOffering,
} from './profileTypes';

/** The state of a look-up changes by itself, and other phones change what this one saves. */
const FRESH = { fresh: true };

const offerings = listOf(userOffering);

export const profileEndpoints = (client: ApiClient) => ({
  // The answer about WhatsApp alerts is optional and travels in the same body as the profile
  // fields.
  updateProfile: (payload: ProfileUpdatePayload & { readonly whatsAppAlerts?: boolean }) =>
    shapedReply(roleDetail, client.post('/api/v1/login/account/profile', payload)),

  fetchCurrentCity: () => shapedReply(text, client.get('/api/v1/user-preference/city')),

  fetchLocations: (query: string) =>
    shapedReply(choices, client.get(address`/api/v1/locations?query=${query}`)),

  /** Starts the look-up of a GST number; the reply names it. */
  verifyGST: (gst: string) =>
    shapedReply(text, client.get(address`/api/v1/user/gstDetails/${gst}`, undefined, FRESH)),

  /** How far a look-up has come. */
  verifyGstDetail: (requestId: string) =>
    shapedReply(
      gstTask,
      client.get(address`/api/v1/user/fetch/gstDetails/${requestId}`, undefined, FRESH),
    ),

  verifyEmail: (body: { readonly email: string; readonly redirectUrl?: string }) =>
    client.post<unknown>('/api/v1/user/send/verification/link', body),

  saveCompanyLead: (lead: CompanyLead) =>
    shapedReply(companyContacts, client.post('api/v1/companyLead/save', lead)),

  getCompanyLead: () =>
    shapedReply(companyContacts, client.get('api/v1/companyLead/get', undefined, FRESH)),

  // The removal is a GET request, so the changes option has to tell the client that it alters
  // data. A contact without an id is sent with an empty one.
  deleteCompanyLead: ({ companyLeadId = '' }: CompanyLead) =>
    shapedReply(
      companyContacts,
      client.get(address`/api/v1/companyLead/delete?companyLeadId=${companyLeadId}`, undefined, {
        changes: true,
      }),
    ),

  getUserOfferings: () => shapedReply(offerings, client.get('/api/v1/userOffering')),

  getSearchOfferings: (search: { readonly query: string }) =>
    shapedReply(offerings, client.get('/api/v1/userOffering/searchMeta', search)),

  // The reply carries no checked list, so what the server now holds has to be read through
  // getUserOfferings. The same goes for the deletion below.
  addUserOfferings: (added: readonly UserOffering[]) =>
    client.post<unknown>('/api/v1/userOffering', added),

  deleteUserOffering: (offering: UserOffering) =>
    client.post<unknown>('/api/v1/userOffering/delete', offering),

  getBusinessTypes: () =>
    shapedReply(listOf(namedChoice), client.get('/api/v1/commons/businessTypes')),

  getCompanyTypes: () =>
    shapedReply(listOf(text), client.get('/api/v1/companyResource/companyTypes')),

  getAllCountries: () => shapedReply(listOf(country), client.get('/api/v1/countries')),
});

/**
 * Derived from the factory, so a call added or altered there changes this type without a second
 * declaration.
 */
export type ProfileEndpoints = ReturnType<typeof profileEndpoints>;
