import LoginActions from '../../accounts/loginSlice';
import type { ContractEndpoints } from '../../contracts/contractEndpoints';
import { consent, handleRequest } from '../../core/api/handleRequest';
import { asHeld, preventDuplicates } from '../../core/api/preventDuplicates';
import { withPayload } from '../../core/api/reply';
import type { Awaited } from '../../core/store/slices';
import { tendersActions } from '../slice/tendersActions';
import type { ContractContact } from '../slice/tendersState';
import { noteAct } from './accountMarks';

const once = preventDuplicates<ContractContact, true>({
  isSame: (one, other) =>
    one.contractId === other.contractId && one.isInterest === other.isInterest,
  // Nobody can press for one that shows.
  isSeen: () => false,
});

/**
 * Of what the owner was told, a contract shows its reader only that there is an interest, or that
 * no further call can be asked for. What has changed since is sent again.
 */
const tellOwner = (api: ContractEndpoints, contact: ContractContact) =>
  once(contact, {
    find: async (lost) => {
      const reply = await api.getContractDetail(contact.contractId);
      const { interested, contactEnabled } = reply.data?.data?.contract ?? {};
      const isTold = contact.isInterest ? interested === true : contactEnabled === false;
      const isUnchanged = lost.every((one) => JSON.stringify(one) === JSON.stringify(contact));
      return withPayload(reply, isTold && isUnchanged ? [true] : []);
    },
    ask: async (isHeld) => {
      if (isHeld) return asHeld<unknown>(true);
      const send = contact.isInterest ? api.submitContractInterest : api.submitContact;
      const reply = await send(contact);
      // The consent may come without anything else.
      return reply.ok ? asHeld<unknown>(true) : reply;
    },
  });

/** Sends a form to the owner of a contract. The form itself says why that failed. */
export function* submitContact(
  api: ContractEndpoints,
  action: { readonly contact: ContractContact } & Awaited,
) {
  const { contact } = action;
  yield* handleRequest(action, {
    ask: tellOwner(api, contact),
    read: consent,
    succeeded: () => [
      tendersActions.setInterestChanged(true),
      // The next form begins with the experience that this one has declared.
      ...(contact.isInterest ? [LoginActions.getRoleDetail()] : []),
    ],
    failed: () => tendersActions.submitContactFailure(contact),
    fallback: 'some error in contact details submission',
  });
  noteAct();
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
