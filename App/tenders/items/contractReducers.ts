/*
 * Turns contract actions into new state, without changing the old one. A contact is marked at once
 * in one of two maps, and its failure takes the mark back, so both steps must find the same map
 * and key from the same contact. The two lists of users each run through a request, which notes
 * the contract and resets list and error, and then a success or a failure, which ends the
 * fetching.
 */
import { type Handlers, storeFields } from '../../core/store/slices';
import { withoutKeys, withValue } from '../../core/textMap';
import type { TendersAction } from '../slice/tendersActions';
import { type ContractContact, INITIAL_STATE, type TendersState } from '../slice/tendersState';

/**
 * Submitting and failing both pick their map here. Were they to differ, a refused contact would
 * stay marked.
 */
const marksOf = ({ isInterest }: ContractContact) =>
  isInterest ? 'interestedContract' : 'contactedContract';

/** What users and the owners of contracts want of each other. */
export const contractReducers: Handlers<TendersState, TendersAction> = {
  OPEN_CONTRACT_FORM: storeFields('contractForm'),
  CLOSE_CONTRACT_FORM: (state) => ({ ...state, contractForm: undefined }),
  // Marked before the server answers: who closes the form meanwhile must not send it twice.
  SUBMIT_CONTACT: (state, { contact }) => {
    const marks = marksOf(contact);
    return { ...state, [marks]: withValue(state[marks], contact.contractId ?? '', true) };
  },
  // The key is removed rather than set to false, so the map looks as if nothing had been sent.
  SUBMIT_CONTACT_FAILURE: (state, { contact }) => {
    const marks = marksOf(contact);
    return { ...state, [marks]: withoutKeys(state[marks], [contact.contractId ?? '']) };
  },

  // The list is reset together with the contract's id, so the users of one contract don't show
  // under the next while its reply is on the way.
  FETCH_CALLED_USERS: (state, { contractId }) => ({
    ...state,
    calledUsersOf: contractId,
    isFetchingCalledUsers: true,
    calledUsers: INITIAL_STATE.calledUsers,
    calledUsersError: null,
  }),
  FETCH_CALLED_USERS_SUCCESS: (state, { calledUsers }) => ({
    ...state,
    isFetchingCalledUsers: false,
    calledUsers,
  }),
  FETCH_CALLED_USERS_FAILURE: (state, { error }) => ({
    ...state,
    isFetchingCalledUsers: false,
    calledUsersError: error,
  }),
  FETCH_INTERESTED_USERS: (state, { contractId }) => ({
    ...state,
    interestedUsersOf: contractId,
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
