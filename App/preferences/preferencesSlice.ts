import { joinParts } from '../core/store/slices';
import * as authorityLists from './authorityLists';
import * as preferenceSaves from './preferenceSaves';
import * as statesList from './statesList';

declare module '../core/store/AppState' {
  interface AppState {
    readonly preferences: typeof preferences.INITIAL_STATE;
  }
}

/** What people can follow, and how far their changes of it have come. */
const preferences = joinParts(authorityLists, preferenceSaves, statesList);

export const { types: PreferencesTypes, reducer } = preferences;
export default preferences.creators;
