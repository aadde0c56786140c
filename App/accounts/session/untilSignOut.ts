import { all, call, race, take } from 'typed-redux-saga';
import type { Watcher } from '../../core/store/watchers';
import { LoginTypes } from '../loginActions';

function* together(watchers: readonly Watcher[]) {
  yield* all(watchers.map((watch) => watch()));
}

/** Ends the work that is under way at each action of a type. Then the watchers listen anew. */
const until = (end: string, watchers: readonly Watcher[]) =>
  function* watch() {
    while (true) yield* race({ work: call(together, watchers), ended: take(end) });
  };

/**
 * Ends the work for an account with its session: a late answer changes nothing for the next user,
 * and whoever awaits it is told. Whatever begins, changes or ends a session, or writes what belongs
 * to an account, runs in here; so it needn't ask whose session it is when its answer comes.
 */
export const untilSignOut = (watchers: readonly Watcher[]) =>
  until(LoginTypes.LOGOUT_SUCCESS, watchers);

/** Ends a sign-in with its screen: who has left it isn't signed in by a late answer. */
export const untilSignInLeft = (watchers: readonly Watcher[]) =>
  until(LoginTypes.SIGN_IN_LEFT, watchers);
