import type { RoleDetail } from '../accounts/accountTypes';
import { address } from '../core/api/address';
import type { ApiClient } from '../core/api/client';
import type { Country } from '../core/country';
import type { TextMap } from '../core/textMap';

type ServerRecord = TextMap<unknown>;

export const profileEndpoints = (client: ApiClient) => ({
  updateProfile: (payload: object) =>
    client.post<RoleDetail>('/api/v1/login/account/profile', payload),

  fetchCurrentCity: () => client.get<unknown>('/api/v1/user-preference/city'),

  fetchLocations: (text: string) => client.get<unknown>(address`/api/v1/locations?query=${text}`),

  /** Starts a check of a GST number; the reply names it. */
  verifyGST: (gst: string) => client.get<string>(address`/api/v1/user/gstDetails/${gst}`),

  /** The state of a check. It is asked for again and again, so no cache may answer. */
  verifyGstDetail: (requestId: string) =>
    client.get<ServerRecord>(address`/api/v1/user/fetch/gstDetails/${requestId}`, undefined, {
      fresh: true,
    }),

  verifyEmail: (body: { readonly email: string; readonly redirectUrl?: string }) =>
    client.post<unknown>('/api/v1/user/send/verification/link', body),

  saveCompanyLead: (lead: object) => client.post<unknown>('api/v1/companyLead/save', lead),

  getCompanyLead: () => client.get<unknown>('api/v1/companyLead/get'),

  deleteCompanyLead: (lead: { readonly companyLeadId: string }) =>
    client.get<unknown>(
      address`/api/v1/companyLead/delete?companyLeadId=${lead.companyLeadId}`,
      undefined,
      { fresh: true },
    ),

  getUserOfferings: () => client.get<unknown>('/api/v1/userOffering'),

  getSearchOfferings: (query: ServerRecord) =>
    client.get<unknown>('/api/v1/userOffering/searchMeta', query),

  addUserOfferings: (body: object) => client.post<unknown>('/api/v1/userOffering', body),

  deleteUserOffering: (body: object) => client.post<unknown>('/api/v1/userOffering/delete', body),

  getShortUrl: (longUrl = '') =>
    client.get<string>(address`api/v1/admin/user-misc/firebase/shortner?longUrl=${longUrl}`),

  getBusinessTypes: () =>
    client.get<readonly ServerRecord[]>('/api/v1/commons/businessTypes', undefined, {
      background: true,
    }),

  getCompanyTypes: () =>
    client.get<readonly ServerRecord[]>('/api/v1/companyResource/companyTypes', undefined, {
      background: true,
    }),

  getAllCountries: () =>
    client.get<readonly Country[]>('/api/v1/countries', undefined, { background: true }),
});

export type ProfileEndpoints = ReturnType<typeof profileEndpoints>;
