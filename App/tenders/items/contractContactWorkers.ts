import type { ContractEndpoints } from '../../contracts/contractEndpoints';
import { consent, handleRequest } from '../../core/api/handleRequest';
import { asHeld, createOnce } from '../../core/api/madeOnce';
import { withPayload } from '../../core/api/reply';
import type { Awaited } from '../../core/store/slices';
import { tendersActions } from '../slice/tendersActions';
import type { ContractContact } from '../slice/tendersState';

const once = createOnce<ContractContact>((one, other) => one.contractId === other.contractId);

/**
 * Only whether there is an interest can be looked up again. One that has changed since is sent
 * again; who has called is told to the owner alone.
 */
const showInterest = (api: ContractEndpoints, contact: ContractContact) =>
  once(contact, {
    find: async (lost) => {
      const reply = await api.getContractDetail(contact.contractId, true);
      const isUnchanged = lost.every((one) => JSON.stringify(one) === JSON.stringify(contact));
      return withPayload(reply, isUnchanged && reply.data?.data?.contract?.interested);
    },
    ask: (isHeld) => (isHeld ? asHeld<unknown>(true) : api.submitContractInterest(contact)),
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
