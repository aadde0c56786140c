/*
 * Holds in the store whether the start of the app has succeeded, and defines the two actions
 * around it. `STARTUP` has no handler here: it is the signal for a watcher, and `STARTUP_SUCCESS`
 * records the result.
 */
import { type ActionsOf, createActions, createReducer } from '../../core/store/slices';

declare module '../../core/store/AppState' {
  interface AppState {
    startup: StartupState;
  }
}

interface StartupState {
  readonly fetching: boolean;
  readonly success: boolean;
}

export const INITIAL_STATE: StartupState = {
  fetching: false,
  success: false,
};

const { creators, types } = createActions('startup', {
  startup: () => ({}),
  startupSuccess: () => ({}),
});

export const StartupTypes = types;
type StartupAction = ActionsOf<typeof creators>;
export default creators;

export const reducer = createReducer<StartupState, StartupAction>(
  INITIAL_STATE,
  {
    STARTUP_SUCCESS: (state) => ({ ...state, fetching: false, success: true }),
  },
  { onSignOut: 'keep' },
);
