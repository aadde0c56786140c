/*
 * Builds the calls about preferences around one API client. Each reply goes through shapedReply
 * with the shape that is expected: the list of states for getStatesList, the whole record for the
 * others, so a caller can put the answer to a change in place of the record it had.
 */
import { userPreference } from '../accounts/accountTypes';
import { address } from '../core/api/address';
import type { ApiClient } from '../core/api/client';
import { shapedReply } from '../core/api/shapedReply';
import { listOf } from '../core/shapes';
import { namedChoice } from '../profile/profileTypes';

export const preferenceEndpoints = (client: ApiClient) => ({
  /** The server adds each search to it by itself. */
  getPreference: () =>
    shapedReply(userPreference, client.get('/api/v1/user-preference', undefined, { fresh: true })),

  // Posts the object as it is, so the caller has to pass the complete record. Without an argument
  // this would be the same request as clearPreference.
  setPreference: (preferences: object) =>
    shapedReply(userPreference, client.post('/api/v1/user-preference', preferences)),

  /** The same address without a body clears everything. */
  clearPreference: () => shapedReply(userPreference, client.post('/api/v1/user-preference')),

  /** Stores the values of one preference. */
  savePreference: (key: string, values: object, isAllSelected = false, isReset = false) =>
    shapedReply(
      userPreference,
      client.post(
        address`/api/v1/user-preference/${key}?isAllSelected=${isAllSelected}&isReset=${isReset}`,
        values,
      ),
    ),

  getStatesList: () => shapedReply(listOf(namedChoice), client.get('/api/v1/states')),

  saveNotificationChannel: (payload: object) =>
    shapedReply(
      userPreference,
      client.post('/api/v1/user-preference/notificationChannel', payload),
    ),
});

export type PreferenceEndpoints = ReturnType<typeof preferenceEndpoints>;
