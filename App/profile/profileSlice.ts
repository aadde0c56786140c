import { type ActionsOf, type Awaited, createActions, createReducer } from '../core/slices';

declare module '../core/AppState' {
  interface AppState {
    profile: ProfileState;
  }
}

export interface ProfileState {
  readonly isSubmitting: boolean;
  readonly error?: string;
}

/** The fields to change; the others stay as they are. */
export interface ProfileUpdatePayload {
  readonly email?: string;
}

interface ProfileRequest extends Awaited {
  readonly payload: ProfileUpdatePayload;
  /** The form that the change comes from. */
  readonly mode?: string;
  /** Stays on the screen that asked; else the account page opens. */
  readonly dontNavigate: boolean;
}

export const INITIAL_STATE: ProfileState = { isSubmitting: false };

const { creators, types } = createActions('profile', {
  profileRequest: (
    payload: ProfileUpdatePayload,
    mode?: string,
    dontNavigate = false,
  ): ProfileRequest => ({ payload, mode, dontNavigate }),
  profileSuccess: () => ({}),
  profileFailure: (error: string) => ({ error }),
});

export const ProfileTypes = types;
export type ProfileAction = ActionsOf<typeof creators>;
export default creators;

export const reducer = createReducer<ProfileState, ProfileAction>(
  INITIAL_STATE,
  {
    PROFILE_REQUEST: (state) => ({ ...state, isSubmitting: true }),
    PROFILE_SUCCESS: (state) => ({ ...state, isSubmitting: false }),
    PROFILE_FAILURE: (_state, { error }) => ({ isSubmitting: false, error }),
  },
  { onSignOut: 'reset' },
);
