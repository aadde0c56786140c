/*
 * Connects the actions about preferences with the workers that carry them out. Changes of the
 * record take turns in one queue, whichever slice their action comes from: saving locations
 * belongs to the profile but alters the same record. These changes end with the session, while the
 * lists of states and authorities are fetched outside both the queue and that limit.
 */
import { untilSignOut } from '../accounts/session/untilSignOut';
import { inTurnOf, on, type Queue, turn, type Watcher } from '../core/store/watchers';
import { LocationTypes } from '../profile/location/locationSlice';
import type { SearchEndpoints } from '../tenders/searchEndpoints';
import { TendersTypes } from '../tenders/slice/tendersActions';
import { fetchAuthorities, fetchAuthoritiesNext } from './authorityWorkers';
import { followPreference } from './followPreference';
import type { PreferenceEndpoints } from './preferenceEndpoints';
import { PreferencesTypes } from './preferencesSlice';
import {
  applyAllPreferences,
  clearAllPreferences,
  getStatesList,
  resetPreference,
  saveAuthorities,
  saveKeywords,
  saveLocations,
  saveNotificationChannel,
  savePreference,
} from './preferencesWorkers';

/**
 * The queue is handed in because others change things that depend on the record: saving the filter
 * that is made of the preferences waits in turn with these changes. A queue created here would let
 * the two overtake each other. Any new action that stores the record needs a turn in the list too.
 */
export const preferencesWatchers = (
  api: SearchEndpoints & PreferenceEndpoints,
  preferenceChanges: Queue,
): readonly Watcher[] => [
  untilSignOut([
    on(TendersTypes.PREFERENCE_CHANGED, 'latest', followPreference),
    // Each answer holds the whole record, so an early one that came late would undo the others.
    inTurnOf(preferenceChanges, [
      turn(PreferencesTypes.SAVE_KEYWORDS, (action) => saveKeywords(api, action)),
      turn(PreferencesTypes.SAVE_AUTHORITIES, (action) => saveAuthorities(api, action)),
      turn(PreferencesTypes.SAVE_PREFERENCE, (action) => savePreference(api, action)),
      turn(LocationTypes.SAVE_LOCATIONS, (action) => saveLocations(api, action)),
      turn(PreferencesTypes.APPLY_ALL_PREFERENCES, (action) => applyAllPreferences(api, action)),
      turn(PreferencesTypes.CLEAR_ALL_PREFERENCES, (action) => clearAllPreferences(api, action)),
      turn(PreferencesTypes.RESET_PREFERENCE, (action) => resetPreference(api, action)),
      turn(PreferencesTypes.SAVE_NOTIFICATION_CHANNEL, (action) =>
        saveNotificationChannel(api, action),
      ),
    ]),
  ]),
  on(PreferencesTypes.GET_STATES_LIST, 'latest', (action) => getStatesList(api, action)),
  on(PreferencesTypes.FETCH_AUTHORITIES, 'every', (action) => fetchAuthorities(api, action)),
  on(PreferencesTypes.FETCH_AUTHORITIES_NEXT, 'every', (action) =>
    fetchAuthoritiesNext(api, action),
  ),
];
