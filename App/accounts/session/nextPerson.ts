import { put } from 'typed-redux-saga';
import { rootNavigation } from '../../navigation/rootNavigation';
import LoginActions from '../loginSlice';

/** Hands the screens that are open on to somebody else, who finds nothing of the last user in them. */
export function* nextPerson() {
  // Only its author can go on with a contract.
  rootNavigation.close('SelectCategory');
  yield* put(LoginActions.nextPerson());
}
