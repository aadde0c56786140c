/*
 * Records the opening and the sending of a contract's form. The kind of form picks the event, and
 * 'Flow action' tells the two steps apart.
 */
import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import type { EventProperties } from '../../analytics/eventValues';
import { getTenderInfo } from '../../analytics/itemInfo';
import { recordEvent } from '../../analytics/recordEvent';
import type { ContractForm } from '../../tenders/slice/tendersState';
import type { AnswerValues } from './answerFields';

const record = ({ item, isInterest }: ContractForm, properties: EventProperties): void => {
  // Nobody waits for the recording. The properties of the step come last, so they win over those
  // of the contract.
  void recordEvent(isInterest ? EVENT_TYPES.CONTRACT_INTERESTED : EVENT_TYPES.CONTRACT_CALLED, {
    ...getTenderInfo(item, 'CONTRACTS'),
    ...properties,
  });
};

export const recordOpened = (form: ContractForm): void =>
  record(form, { 'Flow action': 'Initiated' });

/**
 * A call tells only who asks; the message and the company's answers go with an interest alone.
 */
export const recordSent = (form: ContractForm, sent: AnswerValues): void =>
  record(form, {
    Name: sent.contactName,
    Email: sent.contactEmail,
    'Contact Phone': sent.contactNumber,
    ...(form.isInterest && {
      Message: sent.message,
      'Experience in Years': sent.experienceInYears,
      GST: sent.gstNumber,
      'No of contracts done': sent.numberOfContractsDone,
      'Size of largest contract completed': sent.sizeOfLargestContract,
    }),
    'Flow action': 'Submitted',
  });
