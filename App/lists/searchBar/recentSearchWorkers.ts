import { put, select } from 'typed-redux-saga';
import LoginActions from '../../accounts/loginSlice';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import type TendersActions from '../../tenders/slice/tendersSlice';

/** The server has added a search that it answered to the account's recent ones. */
export function* refreshRecentSearches({
  search,
}: ReturnType<typeof TendersActions.tendersSuccess>) {
  if (search.searchBar && (yield* select(getIsLoggedIn))) yield* put(LoginActions.fetchPrefs());
}
