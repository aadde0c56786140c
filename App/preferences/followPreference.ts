import { put, select, take } from 'typed-redux-saga';
import LoginActions, { LoginTypes, preference } from '../accounts/loginSlice';
import type { AppState } from '../core/store/AppState';
import { deepCompareEntities } from '../tenders/records/deepCompareEntities';
import TendersActions, { TendersTypes } from '../tenders/slice/tendersSlice';
import { withChangedPreference } from './preferredList';

const followed = (state: AppState) => {
  const { locations, authorities, keywords, value, emd } = preference(state);
  return { locations, authorities, keywords, value, emd };
};

/** Whether the account is rewarded for a preference that it lacks. */
const isPreferenceOffered = ({ login }: AppState): boolean =>
  Object.keys(login.account?.appUserInfoDto?.availableRewardEvent ?? {}).some((name) =>
    name.startsWith('PREFERENCE_'),
  );

/** After these, a list may be that of the preferences again. */
const NARROWED = [TendersTypes.REMOVE_FILTER, TendersTypes.APPLY_FILTERS_WITHOUT_FORMATION];

/**
 * Fetches the preferred list anew once the user has changed what it is about. One that another list
 * covers follows when the way back reaches it.
 */
export function* followPreference() {
  let before = yield* select(followed);
  while (true) {
    yield* take([LoginTypes.FETCH_PREFS_SUCCESS, ...NARROWED]);
    const state = yield* select((current: AppState) => current);
    const after = followed(state);
    const isChanged = !deepCompareEntities(before, after);
    before = after;
    // The answer to a mere fetch changes no list under the user's eyes.
    if (isChanged && !preference(state).isPreferenceFromLoginFetched) {
      yield* put(TendersActions.notePreferenceChange(Date.now()));
      // The next step on offer may be to say what has just been said.
      if (isPreferenceOffered(state)) yield* put(LoginActions.getRoleDetail());
    }
    const renewed = yield* select(withChangedPreference);
    if (renewed) yield* put(TendersActions.setStateExplicitly(renewed));
  }
}
