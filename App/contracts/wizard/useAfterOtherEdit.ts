import { useStore } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import type { ContractDetail } from '../../tenders/records/detailRecords';
import { useAfterTwin } from '../../ui/useAfterTwin';

/** Gives a step its contract as it is by now, if that was edited once more on screens above it. */
export const useAfterOtherEdit = (
  step: string,
  contractId: string | undefined,
  onReturn: (newest: ContractDetail) => void,
): void => {
  const { getState } = useStore<AppState>();
  useAfterTwin(contractId && `${step} of contract ${contractId}`, () => {
    const newest = ownValue(getState().contract.editedContracts, contractId ?? '');
    if (newest) onReturn(newest);
  });
};
