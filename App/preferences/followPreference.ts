import { call, put, select } from 'typed-redux-saga';
import LoginActions from '../accounts/loginSlice';
import type { AppState } from '../core/store/AppState';
import { renewOnReturn } from '../lists/listFetching';

/** Whether the account is rewarded for a preference that it lacks. */
const isPreferenceOffered = ({ login }: AppState): boolean =>
  Object.keys(login.account?.appUserInfoDto?.availableRewardEvent ?? {}).some((name) =>
    name.startsWith('PREFERENCE_'),
  );

/**
 * Fetches the list on screen anew if it is made of the preferences, which the user has just changed.
 * One that another list covers follows when the way back reaches it.
 */
export function* followPreference() {
  // The next step on offer may be to say what has just been said.
  if (yield* select(isPreferenceOffered)) yield* put(LoginActions.getRoleDetail());
  yield* call(renewOnReturn);
}
