/*
 * Keeps the list of states that forms offer, with a flag for a fetch under way. A request sets the
 * flag, and either outcome clears it. The reducer is told to keep this state on sign-out.
 */
import { type ActionsOf, createActions, createReducer } from '../core/store/slices';
import type { NamedChoice } from '../profile/profileTypes';

interface StatesListState {
  /** The Indian states, for the lists of forms. */
  readonly statesList: readonly NamedChoice[];
  readonly fetchingStateList: boolean;
}

export const INITIAL_STATE: StatesListState = { statesList: [], fetchingStateList: false };

export const { creators, types } = createActions('preferences', {
  getStatesList: () => ({}),
  getStatesListSuccess: (statesList: readonly NamedChoice[]) => ({ statesList }),
  getStatesListFailed: (statesListError: string) => ({ statesListError }),
});

export const reducer = createReducer<StatesListState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    GET_STATES_LIST: (state) => ({ ...state, fetchingStateList: true }),
    // Builds the state anew without the former one, so a field added to it has to be set here too.
    GET_STATES_LIST_SUCCESS: (_, { statesList }) => ({ statesList, fetchingStateList: false }),
    // The list from an earlier success stays available after a failure.
    GET_STATES_LIST_FAILED: (state) => ({ ...state, fetchingStateList: false }),
  },
  { onSignOut: 'keep' },
);
