import { all, call, race, take } from 'typed-redux-saga';
import type { Watcher } from '../../core/store/watchers';
import { LoginTypes } from '../loginActions';

function* together(watchers: readonly Watcher[]) {
  yield* all(watchers.map((watch) => watch()));
}

/**
 * Ends the work for an account with its session: a late answer changes nothing for the next user,
 * and whoever awaits it is told. Then the watchers listen anew.
 */
export const untilSignOut = (watchers: readonly Watcher[]) =>
  function* watch() {
    while (true) {
      yield* race({
        work: call(together, watchers),
        signedOut: take(LoginTypes.LOGOUT_SUCCESS),
      });
    }
  };
