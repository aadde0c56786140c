import { recordEvent } from '../../analytics/recordEvent';
import type { TextMap } from '../../core/textMap';
import type { ContractDetail } from '../../search/records/detailRecords';

/** Tells how far a user has come with a contract. */
export const recordCreation = (screen: string, properties: TextMap<unknown> = {}): void =>
  void recordEvent('CONTRACT_CREATED', {
    'Flow action': 'Initiated',
    Screen: screen,
    ...properties,
  });

const dayOf = (time?: number) => (time === undefined ? undefined : new Date(time));

/** The contract as the events of its later steps describe it. */
export const contractProperties = (contract: Partial<ContractDetail>): TextMap<unknown> => ({
  'Contract id': contract.contractId,
  'Opening date': dayOf(contract.startDate),
  'Closing date': dayOf(contract.endDate),
  'Contract amount': contract.contractAmount,
  'Contract classification': contract.contractClassification,
  Location: contract.rawLocation,
});
