/*
 * Stores the contact form and the two flags around it, where each handler copies the state and
 * replaces a single field.
 */
import type { Handlers } from '../core/slices';
import type { TendersAction } from './tendersActions';
import type { ContractContact, TendersState } from './tendersState';

/**
 * Picks `contact` alone out of the action, so callbacks that travel with it stay out of the state.
 */
export const submitContact = (
  state: TendersState,
  { contact }: { readonly contact: ContractContact },
): TendersState => ({ ...state, contact });

export const setContactSubmitted = (
  state: TendersState,
  { contactSubmitted }: Pick<TendersState, 'contactSubmitted'>,
): TendersState => ({ ...state, contactSubmitted });

/** What belongs to single records, apart from their lists. */
export const itemReducers: Handlers<TendersState, TendersAction> = {
  SUBMIT_CONTACT: submitContact,
  SET_CONTACT_SUBMITTED: setContactSubmitted,
  SET_INTEREST_CHANGED: (state, { interestChanged }) => ({ ...state, interestChanged }),
};
