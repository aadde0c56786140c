/*
 * Carries contact forms to the owners of contracts and fetches the users who called or showed
 * interest. A reply counts as a success only when the request went through and its body says
 * `success`. Anything else shows the server's message, or a fixed one, in the snack bar; after
 * that a form calls `reject`, while a fetch dispatches its failure.
 */
import { put } from 'typed-redux-saga';
import type { ContractEndpoints } from '../../contracts/contractEndpoints';
import { apiCall } from '../../core/api/apiCall';
import SnackBarActions from '../../core/SnackBarSlice';
import type { Awaited } from '../../core/slices';
import { tendersActions } from '../slice/tendersActions';
import type { ContractContact } from '../slice/tendersState';

/** Sends a contact form, or a form that shows interest, to the owner of a contract. */
export function* submitContact(
  api: ContractEndpoints,
  { contact, resolve, reject }: { readonly contact: ContractContact } & Awaited,
) {
  const send = contact.isInterest ? api.submitContractInterest : api.submitContact;
  const { ok, data } = yield* apiCall(send, contact);
  if (ok && data?.success) {
    yield* put(tendersActions.setContactSubmitted(true));
    yield* put(tendersActions.setInterestChanged(true));
    // Names no contract: the reducer takes the id from the form in the state, which therefore
    // still has to be the one just sent.
    yield* put(tendersActions.setContractContacted());
    resolve?.();
    return;
  }
  // An empty message from the server falls back to the fixed text as well.
  const message = data?.errorMessage || 'some error in contact details submission';
  yield* put(SnackBarActions.showErrorShort(message));
  reject?.();
}

interface OfContract {
  readonly contractId: string;
}

export function* fetchCalledUsers(api: ContractEndpoints, { contractId }: OfContract) {
  const { ok, data } = yield* apiCall(api.getCalledUsers, contractId);
  if (ok && data?.success) {
    // A success without content counts as an empty list, not as a failure.
    yield* put(tendersActions.fetchCalledUsersSuccess(data.data?.content ?? []));
    return;
  }
  const message = data?.errorMessage || 'Some error in getting users';
  yield* put(SnackBarActions.showErrorShort(message));
  // Also needed to end the loading state, which the snack bar doesn't touch.
  yield* put(tendersActions.fetchCalledUsersFailure(message));
}

export function* fetchInterestedUsers(api: ContractEndpoints, { contractId }: OfContract) {
  const { ok, data } = yield* apiCall(api.getInterestedUsers, contractId);
  if (ok && data?.success) {
    yield* put(tendersActions.fetchInterestedUsersSuccess(data.data?.content ?? []));
    return;
  }
  const message = data?.errorMessage || 'Some error in getting interested user';
  yield* put(SnackBarActions.showErrorShort(message));
  yield* put(tendersActions.fetchInterestedUsersFailure(message));
}
