/*
 * Records the call as an analytics event and then passes the user's number to callNumber. Both
 * kinds send the name, the email and the number; interested users add what they filled in about
 * their experience.
 */
import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import { getTenderInfo } from '../../analytics/itemInfo';
import { recordEvent } from '../../analytics/recordEvent';
import { callNumber } from '../../core/contact/callNumber';
import type { ListRecord } from '../../tenders/records/listRecords';
import type { ContractResponder } from '../../tenders/records/recordParts';
import type { ResponderKind } from './useResponders';

/** Opens the dialler with the number of a user who answered a contract. */
export const callResponder = (
  record: ListRecord,
  page: ResponderKind,
  responder: ContractResponder,
): void => {
  // The result is not awaited, so dialling does not wait for the event. For a called user the
  // inner spread gets false, which adds no keys.
  void recordEvent(EVENT_TYPES.CONTRACT_CALLED, {
    ...getTenderInfo(record, 'CONTRACTS', page),
    Name: responder.contactName,
    Email: responder.contactEmail,
    'Contact Phone': responder.contactNumber,
    ...(page === 'INTERESTED' && {
      Message: responder.message,
      'Experience in Years': responder.experienceInYears,
      GST: responder.gstNumber,
      'No of contracts done': responder.numberOfContractsDone,
      'Size of largest contract completed': responder.sizeOfLargestContract,
    }),
    'Flow action': 'Submitted',
  });
  callNumber(responder.contactNumber);
};
