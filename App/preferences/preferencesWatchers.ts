import { on, type Watcher } from '../core/watchers';
import type { SearchEndpoints } from '../search/searchEndpoints';
import { PreferencesTypes } from './preferencesSlice';
import { fetchAuthorities, fetchAuthoritiesNext } from './preferencesWorkers';

export const preferencesWatchers = (api: SearchEndpoints): readonly Watcher[] => [
  on(PreferencesTypes.FETCH_AUTHORITIES, 'latest', fetchAuthorities, api),
  on(PreferencesTypes.FETCH_AUTHORITIES_NEXT, 'latest', fetchAuthoritiesNext, api),
];
