import { untilSignOut } from '../accounts/untilSignOut';
import { on, type Watcher } from '../core/watchers';
import type { SearchEndpoints } from '../search/searchEndpoints';
import type { PreferenceEndpoints } from './preferenceEndpoints';
import { PreferencesTypes } from './preferencesSlice';
import {
  fetchAuthorities,
  fetchAuthoritiesNext,
  getStatesList,
  saveNotificationChannel,
} from './preferencesWorkers';

export const preferencesWatchers = (
  api: SearchEndpoints & PreferenceEndpoints,
): readonly Watcher[] => [
  on(PreferencesTypes.GET_STATES_LIST, 'latest', getStatesList, api),
  untilSignOut([
    on(PreferencesTypes.SAVE_NOTIFICATION_CHANNEL, 'every', saveNotificationChannel, api),
  ]),
  on(PreferencesTypes.FETCH_AUTHORITIES, 'latest', fetchAuthorities, api),
  on(PreferencesTypes.FETCH_AUTHORITIES_NEXT, 'latest', fetchAuthoritiesNext, api),
];
