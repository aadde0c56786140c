/*
 * Keeps whether a contact question is being sent and how the last attempt failed. The question
 * itself travels in the request action to the worker and isn't stored here.
 */
import {
  type ActionsOf,
  type Awaited,
  createActions,
  createReducer,
} from '../../core/store/slices';
import type { ContactQuery } from '../supportEndpoints';

declare module '../../core/store/AppState' {
  interface AppState {
    contactus: ContactUsState;
  }
}

interface ContactUsState {
  readonly isSubmitting: boolean;
  readonly error: string | null;
}

export const INITIAL_STATE: ContactUsState = { isSubmitting: false, error: null };

/**
 * `Awaited` is the store's own type and hides TypeScript's built-in one of that name.
 */
interface QueryRequest extends Awaited {
  readonly payload: ContactQuery;
}

const { creators, types } = createActions('contactus', {
  queryRequest: (payload: ContactQuery): QueryRequest => ({ payload }),
  querySuccess: () => ({}),
  queryFailure: (error: string) => ({ error }),
});

export const ContactUsTypes = types;
type ContactUsAction = ActionsOf<typeof creators>;
export default creators;

export const reducer = createReducer<ContactUsState, ContactUsAction>(
  INITIAL_STATE,
  {
    // An earlier error stays in place during a new attempt, until success clears it or another
    // failure replaces it.
    QUERY_REQUEST: (state) => ({ ...state, isSubmitting: true }),
    QUERY_SUCCESS: () => INITIAL_STATE,
    QUERY_FAILURE: (_, { error }) => ({ isSubmitting: false, error }),
  },
  { onSignOut: 'reset' },
);
