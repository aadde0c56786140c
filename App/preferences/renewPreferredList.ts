import { appStore } from '../core/store/processSlots';
import TendersActions from '../tenders/slice/tendersSlice';
import { withChangedPreference } from './preferredList';

/** For a change of the preferences: every list that is made of them is asked for anew. */
export const renewPreferredList = (): void => {
  const { dispatch, getState } = appStore();
  dispatch(TendersActions.notePreferenceChange(Date.now()));
  const renewed = withChangedPreference(getState());
  if (renewed) dispatch(TendersActions.setStateExplicitly(renewed));
};
