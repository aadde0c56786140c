import type { Action } from 'redux';
import { call, put, select } from 'typed-redux-saga';
import type { UserPreference } from '../accounts/accountTypes';
import LoginActions from '../accounts/loginSlice';
import type { AppState } from '../core/store/AppState';
import { appStore } from '../core/store/processSlots';
import { isEmptyRecord } from '../core/textMap';
import { renewOnReturn } from '../lists/listFetching';
import TendersActions from '../tenders/slice/tendersSlice';
import { listPart } from './preferenceKinds';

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

/**
 * Stores the record that an answer brings, or has it fetched where it couldn't be had. Where what the
 * account follows has changed, here or on another phone, the lists that are made of it follow.
 */
export const storePreference = (
  preference: UserPreference,
  isChangedHere = false,
): readonly Action[] => {
  const { knownPreference: known } = appStore().getState().tenders;
  const isThere = !isEmptyRecord(preference);
  const isChangedElsewhere = isThere && known !== undefined && known !== listPart(preference);
  const stored = isThere ? LoginActions.fetchPrefsSuccess(preference) : LoginActions.fetchPrefs();
  return isChangedHere || isChangedElsewhere
    ? [TendersActions.preferenceChanged(), stored]
    : [stored];
};
