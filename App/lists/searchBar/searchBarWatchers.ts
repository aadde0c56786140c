import { MiscTypes } from '../../core/MiscSlice';
import { on, type Watcher } from '../../core/store/watchers';
import type { SearchEndpoints } from '../../tenders/searchEndpoints';
import { TendersTypes } from '../../tenders/slice/tendersActions';
import { fetchPopular } from './popularWorkers';
import { refreshRecentSearches } from './recentSearchWorkers';

/** What fetches the choices that search fields offer; suggestions come with the account's state. */
export const searchBarWatchers = (api: SearchEndpoints): readonly Watcher[] => [
  on(MiscTypes.FETCH_POPULAR, 'every', (action) => fetchPopular(api, action)),
  on(TendersTypes.TENDERS_SUCCESS, 'every', (action) => refreshRecentSearches(action)),
];
