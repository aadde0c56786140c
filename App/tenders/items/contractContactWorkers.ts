import type { ContractEndpoints } from '../../contracts/contractEndpoints';
import { consent, handleRequest } from '../../core/api/handleRequest';
import { createOnce, ifHeld } from '../../core/api/madeOnce';
import type { Awaited } from '../../core/store/slices';
import { tendersActions } from '../slice/tendersActions';
import type { ContractContact } from '../slice/tendersState';

const once = createOnce<unknown>();

/** Only an interest can be looked up again; who has called is told to the owner alone. */
const showInterest = (api: ContractEndpoints, contact: ContractContact) =>
  once(contact.contractId, {
    ask: () => api.submitContractInterest(contact),
    find: () =>
      ifHeld(api.getContractDetail(contact.contractId, true), (answer) =>
        Boolean(answer?.contract?.interested),
      ),
  });

/** Sends a form to the owner of a contract. The form itself says why that failed. */
export function* submitContact(
  api: ContractEndpoints,
  action: { readonly contact: ContractContact } & Awaited,
) {
  const { contact } = action;
  yield* handleRequest(action, {
    ask: contact.isInterest ? showInterest(api, contact) : () => api.submitContact(contact),
    read: consent,
    succeeded: () => tendersActions.setInterestChanged(true),
    failed: () => tendersActions.submitContactFailure(contact),
    fallback: 'some error in contact details submission',
  });
}

type OfContract = Awaited & { readonly contractId: string };

export function* fetchCalledUsers(api: ContractEndpoints, action: OfContract) {
  yield* handleRequest(action, {
    ask: () => api.getCalledUsers(action.contractId),
    read: (page) => page?.content ?? [],
    succeeded: tendersActions.fetchCalledUsersSuccess,
    failed: tendersActions.fetchCalledUsersFailure,
    fallback: 'Some error in getting users',
  });
}

export function* fetchInterestedUsers(api: ContractEndpoints, action: OfContract) {
  yield* handleRequest(action, {
    ask: () => api.getInterestedUsers(action.contractId),
    read: (page) => page?.content ?? [],
    succeeded: tendersActions.fetchInterestedUsersSuccess,
    failed: tendersActions.fetchInterestedUsersFailure,
    fallback: 'Some error in getting interested user',
  });
}
