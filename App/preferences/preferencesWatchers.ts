import { untilSignOut } from '../accounts/untilSignOut';
import { inTurn, on, turn, type Watcher } from '../core/store/watchers';
import { LocationTypes } from '../profile/location/locationSlice';
import { saveLocations } from '../profile/location/locationWorkers';
import type { SearchEndpoints } from '../search/searchEndpoints';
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
  saveNotificationChannel,
  savePreference,
} from './preferencesWorkers';

export const preferencesWatchers = (
  api: SearchEndpoints & PreferenceEndpoints,
): readonly Watcher[] => [
  untilSignOut([
    followPreference,
    // Each answer holds the whole record, so an early one that came late would undo the others.
    inTurn([
      turn(PreferencesTypes.SAVE_KEYWORDS, saveKeywords, api),
      turn(PreferencesTypes.SAVE_AUTHORITIES, saveAuthorities, api),
      turn(PreferencesTypes.SAVE_PREFERENCE, savePreference, api),
      turn(LocationTypes.SAVE_LOCATIONS, saveLocations, api),
      turn(PreferencesTypes.APPLY_ALL_PREFERENCES, applyAllPreferences, api),
      turn(PreferencesTypes.CLEAR_ALL_PREFERENCES, clearAllPreferences, api),
      turn(PreferencesTypes.RESET_PREFERENCE, resetPreference, api),
      turn(PreferencesTypes.SAVE_NOTIFICATION_CHANNEL, saveNotificationChannel, api),
    ]),
  ]),
  on(PreferencesTypes.GET_STATES_LIST, 'latest', getStatesList, api),
  on(PreferencesTypes.FETCH_AUTHORITIES, 'latest', fetchAuthorities, api),
  on(PreferencesTypes.FETCH_AUTHORITIES_NEXT, 'latest', fetchAuthoritiesNext, api),
];
