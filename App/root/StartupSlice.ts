/*
 * Keeps how the app's start went in the store. The creators and the reducer share one set of
 * actions: a success or a failure clears fetching and sets its own flag, while the other flag
 * stays as it was.
 */
import { type ActionsOf, createActions, createReducer } from '../core/slices';

declare module '../core/AppState' {
  interface AppState {
    startup: StartupState;
  }
}

export interface StartupState {
  readonly fetching: boolean;
  readonly error: unknown;
  readonly failed: boolean;
  readonly success: boolean;
}

export const INITIAL_STATE: StartupState = {
  fetching: false,
  error: null,
  failed: false,
  success: false,
};

const { creators, types } = createActions('startup', {
  startup: () => ({}),
  startupSuccess: () => ({}),
  // The error travels unchanged as the payload, and the reducer stores it beside failed.
  startupFailure: (error: unknown) => ({ error }),
});

export const StartupTypes = types;
export type StartupAction = ActionsOf<typeof creators>;
export default creators;

export const reducer = createReducer<StartupState, StartupAction>(
  INITIAL_STATE,
  {
    STARTUP_SUCCESS: (state) => ({ ...state, fetching: false, success: true }),
    STARTUP_FAILURE: (state, { error }) => ({ ...state, fetching: false, failed: true, error }),
  },
  { onSignOut: 'keep' },
);
