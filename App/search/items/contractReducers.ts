/*
 * Keeps the last contact form, the marks of contracts that were contacted, and the lists of users
 * who called or showed interest. The form has to be stored before its contract can be marked,
 * because the mark reads the id from it. Each list has its own flag and error, so both can load at
 * the same time.
 */
import { type Handlers, storeFields } from '../../core/slices';
import { withValue } from '../../core/textMap';
import type { TendersAction } from '../slice/tendersActions';
import { INITIAL_STATE, type TendersState } from '../slice/tendersState';

/** Remembers which contract the last form was about. */
const markContacted = (state: TendersState): TendersState => {
  const { contractId, isInterest } = state.contact ?? {};
  // Without a form or an id the same state object comes back, so nothing that depends on it
  // changes.
  if (!contractId) return state;
  // A form marks one map only: one that shows interest leaves `contactedContract` as it was.
  return isInterest
    ? { ...state, interestedContract: withValue(state.interestedContract, contractId, true) }
    : { ...state, contactedContract: withValue(state.contactedContract, contractId, true) };
};

/** What users and the owners of contracts want of each other. */
export const contractReducers: Handlers<TendersState, TendersAction> = {
  SUBMIT_CONTACT: storeFields('contact'),
  SET_CONTACT_SUBMITTED: storeFields('contactSubmitted'),
  SET_CONTRACT_CONTACTED: markContacted,
  SET_SUBMIT_INTEREST_OPEN_ID: (state, { contractIdForInterest }) => ({
    ...state,
    setSubmitInterestOpenId: contractIdForInterest,
  }),

  // Empties the list right away, so the users of one contract don't show under the next while it
  // loads. The error is cleared here too, which is why a success needn't do it.
  FETCH_CALLED_USERS: (state) => ({
    ...state,
    isFetchingCalledUsers: true,
    calledUsers: INITIAL_STATE.calledUsers,
    calledUsersError: null,
  }),
  FETCH_CALLED_USERS_SUCCESS: (state, { calledUsers }) => ({
    ...state,
    isFetchingCalledUsers: false,
    calledUsers,
  }),
  // The list stays as the request left it, at its initial value.
  FETCH_CALLED_USERS_FAILURE: (state, { error }) => ({
    ...state,
    isFetchingCalledUsers: false,
    calledUsersError: error,
  }),
  FETCH_INTERESTED_USERS: (state) => ({
    ...state,
    isFetchingInterestedUsers: true,
    interestedUsers: INITIAL_STATE.interestedUsers,
    interestedUsersError: null,
  }),
  FETCH_INTERESTED_USERS_SUCCESS: (state, { interestedUsers }) => ({
    ...state,
    isFetchingInterestedUsers: false,
    interestedUsers,
  }),
  FETCH_INTERESTED_USERS_FAILURE: (state, { error }) => ({
    ...state,
    isFetchingInterestedUsers: false,
    interestedUsersError: error,
  }),
};
