import { put, select, take } from 'typed-redux-saga';
import LoginActions, { LoginTypes, preference } from '../accounts/loginSlice';
import type { AppState } from '../core/store/AppState';
import { appliedSearch } from '../lists/searchBar/appliedSearch';
import { setSearchItem } from '../tenders/lists/searchTransformers';
import { deepCompareEntities } from '../tenders/records/deepCompareEntities';
import TendersActions, { TendersTypes } from '../tenders/slice/tendersSlice';
import { askForPreferences, isPreferredList } from './preferredList';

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
 * Fetches the preferred list anew once the user has changed what it is about. One that they have
 * narrowed themselves follows when it isn't any more.
 */
export function* followPreference() {
  let before = yield* select(followed);
  let isBehind = false;
  while (true) {
    yield* take([LoginTypes.FETCH_PREFS_SUCCESS, ...NARROWED]);
    const state = yield* select((current: AppState) => current);
    const after = followed(state);
    const isChanged = !deepCompareEntities(before, after);
    before = after;
    // The answer to a mere fetch changes no list under the user's eyes.
    if (isChanged && !preference(state).isPreferenceFromLoginFetched) {
      isBehind = true;
      // The next step on offer may be to say what has just been said.
      if (isPreferenceOffered(state)) yield* put(LoginActions.getRoleDetail());
    }
    // A search hides what the list goes back to without it.
    const unsearched = setSearchItem(state.tenders, {});
    if (!isBehind || !isPreferredList(unsearched)) continue;
    isBehind = false;
    const searchItem = appliedSearch(state);
    const renewed = setSearchItem(askForPreferences(unsearched), { searchItem });
    yield* put(TendersActions.setStateExplicitly(renewed));
  }
}
