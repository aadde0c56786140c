import { put, select, take } from 'typed-redux-saga';
import type { UserPreference } from '../accounts/accountTypes';
import LoginActions, { LoginTypes, preference } from '../accounts/loginSlice';
import type { AppState } from '../core/store/AppState';
import { isEmptyRecord } from '../core/textMap';
import { deepCompareEntities } from '../tenders/records/deepCompareEntities';
import TendersActions, { TendersTypes } from '../tenders/slice/tendersSlice';
import { PreferencesTypes } from './preferencesSlice';
import { withChangedPreference } from './preferredList';

const followed = ({ locations, authorities, keywords, value, emd }: UserPreference) => ({
  locations,
  authorities,
  keywords,
  value,
  emd,
});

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
  let before = yield* select(preference);
  let isAnswerLost = false;
  while (true) {
    const { PREFERENCE_UNANSWERED } = PreferencesTypes;
    const { type } = yield* take([
      LoginTypes.FETCH_PREFS_SUCCESS,
      PREFERENCE_UNANSWERED,
      ...NARROWED,
    ]);
    if (type === PREFERENCE_UNANSWERED) {
      // The record that is fetched for it stands in for the answer.
      isAnswerLost = true;
      yield* put(LoginActions.fetchPrefs());
      continue;
    }
    const state = yield* select((current: AppState) => current);
    const after = preference(state);
    // The answer to a mere fetch changes no list under the user's eyes. It may hold a change whose own
    // answer is late, though, and that one still counts.
    const isSaved = isAnswerLost || !after.isPreferenceFromLoginFetched;
    if (type === LoginTypes.FETCH_PREFS_SUCCESS) isAnswerLost = false;
    const isChanged = isSaved && !deepCompareEntities(followed(before), followed(after));
    if (isSaved || isEmptyRecord(before)) before = after;
    if (isChanged) {
      yield* put(TendersActions.notePreferenceChange(Date.now()));
      // The next step on offer may be to say what has just been said.
      if (isPreferenceOffered(state)) yield* put(LoginActions.getRoleDetail());
    }
    const renewed = yield* select(withChangedPreference);
    if (renewed) yield* put(TendersActions.setStateExplicitly(renewed));
  }
}
