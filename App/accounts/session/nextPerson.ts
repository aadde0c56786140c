import { put, select } from 'typed-redux-saga';
import { rootNavigation } from '../../navigation/rootNavigation';
import { preferenceVersionSelector } from '../../tenders/slice/tendersSelectors';
import TendersActions from '../../tenders/slice/tendersSlice';
import LoginActions from '../loginSlice';

/** Hands the screens that are open on to somebody else, who finds nothing of the last user in them. */
export function* nextPerson() {
  // Only its author can go on with a contract.
  rootNavigation.close('SelectCategory');
  // Nor does the way back lead to what somebody else has seen. Nobody has named the list, and what is
  // known of the preferences was theirs.
  const preferenceVersion = (yield* select(preferenceVersionSelector)) + 1;
  const next = { coveredLists: [], namedMode: undefined, preferenceVersion };
  yield* put(TendersActions.setStateExplicitly(next, true));
  yield* put(LoginActions.nextPerson());
}
