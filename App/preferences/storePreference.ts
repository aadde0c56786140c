import type { Action } from 'redux';
import type { UserPreference } from '../accounts/accountTypes';
import LoginActions from '../accounts/loginSlice';
import { appStore } from '../core/store/processSlots';
import TendersActions from '../tenders/slice/tendersSlice';
import { listPart } from './preferenceKinds';

/**
 * Stores a record that was fetched, or that came with the answer to something else. Where another phone
 * has changed what the account follows, the lists that are made of it follow.
 */
export const storePreference = (preference: UserPreference): readonly Action[] => {
  const { knownPreference: known } = appStore().getState().tenders;
  const isChanged = known !== undefined && known !== listPart(preference);
  const stored = LoginActions.fetchPrefsSuccess(preference);
  return isChanged ? [TendersActions.preferenceChanged(), stored] : [stored];
};
