/*
 * Ties each action that changes or fetches profile data to the worker that handles it, and settles
 * which of them may overlap. Changes of the profile share one queue, contacts take turns among
 * themselves, and so do offerings, so a slow contact doesn't hold up an offering. Searches follow
 * the latest query, and the checks and location lookups run for every action. The whole set is
 * wrapped in a single `untilSignOut`.
 */
import type { SetUpApi } from '../accounts/session/postLoginWorkers';
import { untilSignOut } from '../accounts/session/untilSignOut';
import { MiscTypes } from '../core/MiscSlice';
import { createQueue, inTurn, on, turn, type Watcher } from '../core/store/watchers';
import type { PreferenceEndpoints } from '../preferences/preferenceEndpoints';
import { getCompanyLead, saveCompanyLead } from './companyLeadWorkers';
import { verifyEmail } from './emailVerification';
import { verifyGst } from './gstWorkers';
import { LocationTypes } from './location/locationSlice';
import { fetchCurrentCity, fetchLocations } from './location/locationWorkers';
import {
  addUserOfferings,
  deleteUserOffering,
  getSearchOfferings,
  getUserOfferings,
} from './offeringWorkers';
import type { ProfileEndpoints } from './profileEndpoints';
import { ProfileTypes } from './profileSlice';
import { updateProfile } from './profileWorkers';

type ProfileApi = SetUpApi & ProfileEndpoints & PreferenceEndpoints;

/** What changes and fetches the profile of whoever is signed in, and fills its forms. */
export const profileWatchers = (api: ProfileApi): readonly Watcher[] => {
  // Made once per call and handed to each `updateProfile`. The worker starts at once, so it can
  // note which forms are open at the press, and only its save waits in this queue. A queue made
  // per action would let saves overlap, and an older account could replace a newer one.
  const changes = createQueue();
  return [
    untilSignOut([
      on(ProfileTypes.PROFILE_REQUEST, 'every', (action) => updateProfile(api, changes, action)),
      // Each answer holds the whole list, so one that came late would undo what followed it.
      inTurn([
        turn(ProfileTypes.GET_COMPANY_LEAD, (action) => getCompanyLead(api, action)),
        turn(ProfileTypes.SAVE_COMPANY_LEAD, (action) => saveCompanyLead(api, action)),
      ]),
      inTurn([
        turn(ProfileTypes.GET_USER_OFFERINGS, (action) => getUserOfferings(api, action)),
        turn(ProfileTypes.ADD_USER_OFFERINGS, (action) => addUserOfferings(api, action)),
        turn(ProfileTypes.DELETE_USER_OFFERING, (action) => deleteUserOffering(api, action)),
      ]),
      on(ProfileTypes.GET_SEARCH_OFFERINGS, 'latest', (action) => getSearchOfferings(api, action)),
      on(MiscTypes.VERIFY_GST, 'every', (action) => verifyGst(api, action)),
      on(LocationTypes.FETCH_CURRENT_CITY, 'every', (action) => fetchCurrentCity(api, action)),
      on(LocationTypes.FETCH_LOCATIONS, 'every', (action) => fetchLocations(api, action)),
      on(MiscTypes.VERIFY_EMAIL, 'every', (action) => verifyEmail(api, action)),
    ]),
  ];
};
