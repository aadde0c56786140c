import { joinReducers } from '../core/store/slices';
import * as authorityLists from './authorityLists';
import * as preferenceSaves from './preferenceSaves';
import * as statesList from './statesList';

declare module '../core/store/AppState' {
  interface AppState {
    readonly preferences: PreferencesState;
  }
}

/** What people can follow, and how far their changes of it have come. */
interface PreferencesState
  extends authorityLists.AuthorityListsState,
    preferenceSaves.PreferenceSavesState,
    statesList.StatesListState {}

export const INITIAL_STATE: PreferencesState = {
  ...authorityLists.INITIAL_STATE,
  ...preferenceSaves.INITIAL_STATE,
  ...statesList.INITIAL_STATE,
};

export const PreferencesTypes = {
  ...authorityLists.types,
  ...preferenceSaves.types,
  ...statesList.types,
};

const PreferencesActions = {
  ...authorityLists.creators,
  ...preferenceSaves.creators,
  ...statesList.creators,
};
export default PreferencesActions;

export const reducer = joinReducers<PreferencesState>(INITIAL_STATE, [
  authorityLists.reducer,
  preferenceSaves.reducer,
  statesList.reducer,
]);
