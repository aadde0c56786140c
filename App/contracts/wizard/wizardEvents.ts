import { dateOf, type EventProperties, wholeAmount } from '../../analytics/eventValues';
import { recordEvent } from '../../analytics/recordEvent';
import type { ContractDetail } from '../../tenders/records/detailRecords';

/** Tells how far a user has come with a contract. */
export const recordCreation = (screen: string, properties: EventProperties = {}): void =>
  void recordEvent('CONTRACT_CREATED', {
    'Flow action': 'Initiated',
    Screen: screen,
    ...properties,
  });

/** The contract as the events of its later steps describe it. */
export const contractProperties = (contract: Partial<ContractDetail>): EventProperties => ({
  'Contract id': contract.contractId,
  'Opening date': dateOf(contract.startDate),
  'Closing date': dateOf(contract.endDate),
  'Contract amount': wholeAmount(contract.contractAmount),
  'Contract classification': contract.contractClassification,
  Location: contract.rawLocation,
});
